import { readFileSync } from 'node:fs';
import type { BondLine } from '#config/rows/fetter';
import { MOODS } from './script.ts';

/** What a man of the bonds says, as `bonds.md` has it. */
export interface Friend {
  /** Who he is, in a sentence. */
  is: string;
  firstMeeting: BondLine;
  /** By the touched area, then by the stage of the bond. */
  touched: BondLine[][][];
  /** By the gift. */
  given: Record<number, BondLine[]>;
  loves: number[];
}

type Cells = string[];

/** The tables below a heading, without their first rows. */
function tablesOf(text: string): Cells[][] {
  return text
    .split(/\n\n+/)
    .filter(block => block.startsWith('|'))
    .map(block =>
      block
        .split('\n')
        .slice(2)
        .map(row => row.split('|').slice(1, -1).map(cell => cell.trim())),
    ); // biome-ignore format: a chain
}

function lineOf(text: string): BondLine {
  const [, mood = '', str = ''] = /^（(..)）(.+)$/.exec(text) ?? [];
  const face = MOODS[mood];
  if (!face) throw new Error(`content/story/bonds.md: "${text}" is no line with a mood`);
  return { str, face };
}
const linesOf = (cell: string) => cell.split('<br>').map(lineOf);

/** A gift with a line of its own: its number and name, a mark for what he loves or hates, the line. */
function ownLine(cell: string) {
  const [gift = '', line = ''] = cell.split('<br>');
  return { id: Number.parseInt(gift, 10), isLoved: gift.includes('♥'), line: lineOf(line) };
}

function friend(text: string, kinds: Map<string, number[]>): Friend {
  const [about = [], touched = [], gifts = []] = tablesOf(text);
  const facts = Object.fromEntries(about);
  const given: Friend['given'] = {};
  const loves: number[] = [];
  for (const [kind, joy, polite, honest] of gifts) {
    for (const id of kinds.get(kind!) ?? []) given[id] = linesOf(polite!);
    for (const { id, isLoved, line } of [joy!, honest!].map(ownLine)) {
      given[id] = [line];
      if (isLoved) loves.push(id);
    }
  }
  return {
    is: facts['Who he is'],
    firstMeeting: lineOf(facts['First meeting']),
    touched: touched.map(([, ...stages]) => stages.map(linesOf)),
    given,
    loves,
  };
}

function read(): Record<string, Friend> {
  const text = readFileSync(new URL('bonds.md', import.meta.url), 'utf8');
  const chapters = new Map(text.split(/^## /m).map(chapter => [chapter.split('\n', 1)[0]!, chapter]));
  const [list = []] = tablesOf(chapters.get('Gifts')!);
  const kinds = new Map(list.map(([kind, gifts]) => [kind!, gifts!.split(',').map(gift => Number.parseInt(gift, 10))]));
  const men = [...chapters].filter(([title]) => /^\p{Script=Han}+$/u.test(title));
  return Object.fromEntries(men.map(([name, chapter]) => [name, friend(chapter, kinds)]));
}

/** By their names. */
export const FRIENDS = read();
