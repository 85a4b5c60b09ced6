import { readdirSync, readFileSync } from 'node:fs';
import { ILLUSTRATIONS } from '../art/story/illustrations/index.ts';
import { PLACES } from '../art/story/index.ts';
import { CAST } from '../ids/cast.ts';
import { type Note, readScripts, type Script } from './script.ts';
import type { Names } from './staging.ts';

const nameOf = (drawn: Record<string, readonly [name: string, draw: unknown]>): Record<string, string> =>
  Object.fromEntries(Object.entries(drawn).map(([key, [name]]) => [key, name]));

export const NAMES: Names = {
  people: CAST,
  places: nameOf(PLACES),
  pictures: nameOf(ILLUSTRATIONS),
};

/** All scripts of this folder, in the order of their numbers, and what the comments say of the sections. */
export const scripts: Script[] = [];
export const notes = new Map<number, Note>();

const known = {
  people: Object.keys(NAMES.people),
  places: Object.keys(NAMES.places),
  pictures: Object.keys(NAMES.pictures),
};
for (const file of readdirSync(new URL('.', import.meta.url))) {
  if (!file.endsWith('.txt')) continue;
  const read = readScripts(`content/story/${file}`, readFileSync(new URL(file, import.meta.url), 'utf8'), known);
  scripts.push(...read.scripts);
  for (const [section, note] of read.notes) notes.set(section, note);
}
scripts.sort((a, b) => a.number - b.number);

/** Small numbers are those of the story's sections: their dialogues are counted from here on, without gaps. */
const FIRST_DIALOGUE = 10_001;
const isSection = ({ number }: Script) => number < FIRST_DIALOGUE;
const sections = scripts.filter(isSection);

/** The number of a script's dialogue in the game. */
export const dialogueOf = (script: Script): number =>
  isSection(script) ? FIRST_DIALOGUE + sections.indexOf(script) : script.number;

/** The dialogue of a section of the story; 0 for one without. */
export function dialogueOfSection(section: number): number {
  const script = sections.find(({ number }) => number === section);
  return script ? dialogueOf(script) : 0;
}
