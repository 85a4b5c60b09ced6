import type { Theme } from '#engine/skin/theme';
import type { Drawing, Lazy } from '../../content/types.ts';
import { Cache } from './cache.ts';
import { Output } from './output.ts';
import { Problems } from './sources.ts';
import { buildFiles, buildLines, buildLists, buildTables, buildTexts } from './steps/data.ts';
import { buildFonts } from './steps/fonts.ts';
import type { Step } from './steps/names.ts';
import { buildPictures } from './steps/pictures.ts';
import { buildClips, buildSheets } from './steps/sheets.ts';
import { buildSkeletons } from './steps/skeletons.ts';
import { buildTheme, loadSkins } from './steps/skins.ts';
import { buildSounds } from './steps/sounds.ts';
import { buildVideos } from './steps/videos.ts';

const STEPS: Record<Step, (build: Build) => Promise<unknown>> = {
  tables: buildTables,
  texts: buildTexts,
  lines: buildLines,
  skins: buildTheme,
  files: buildFiles,
  sheets: buildSheets,
  pictures: buildPictures,
  clips: buildClips,
  skeletons: buildSkeletons,
  fonts: buildFonts,
  sounds: buildSounds,
  videos: buildVideos,
};

export interface Paths {
  /** The sources of the world. */
  content: string;
  /** The client's code, where the skins are. */
  src: string;
  /** The folder that the client loads from. */
  out: string;
  cache: string;
}

/** Makes these parts and returns the faults. A broken source never stops the others. */
export async function compile(paths: Paths, steps: Step[], complete: boolean, announce = false): Promise<string[]> {
  const say = (text: string) => announce && process.stdout.write(text);
  const build = new Build(paths, await Output.open(paths.out), complete);
  const clean = new Set<string>();
  say('Building the demo world:');
  for (const step of steps) {
    say(` ${step}`);
    const before = build.problems.list.length;
    await build.problems.guard(step, () => STEPS[step](build));
    if (build.problems.list.length === before) clean.add(step);
  }
  say('\n');
  await build.output.removeStale(step => clean.has(step));
  await build.problems.guard('lists', () => buildLists(build));
  await build.output.save();
  if (complete) await build.cache.sweep();
  return build.problems.list;
}

/** What every step is handed. */
export class Build {
  readonly problems = new Problems();
  readonly content: string;
  readonly src: string;
  readonly cache: Cache;
  private skins?: Promise<Theme>;

  constructor(
    paths: Paths,
    readonly output: Output,
    /** All parts are there afterwards, so a resource that is missing then is missing. */
    readonly complete: boolean,
  ) {
    this.content = paths.content;
    this.src = paths.src;
    this.cache = new Cache(paths.cache);
  }

  /** All skins of the client. */
  theme(): Promise<Theme> {
    this.skins ??= loadSkins(this);
    return this.skins;
  }

  /** The drawings of the entries. One that fails is noted and left out. */
  async draw(entries: Map<string, { file: string; value: Lazy<Drawing> }>): Promise<Map<string, Drawing>> {
    const drawings = new Map<string, Drawing>();
    for (const [name, { file, value }] of entries)
      await this.problems.guard(`content/${file}, "${name}"`, () => drawings.set(name, checked(value)));
    return drawings;
  }

  /** Works on all of them side by side. What fails is noted, the others go on. */
  async each<T>(list: Iterable<T>, where: (item: T) => string, work: (item: T) => Promise<unknown>) {
    await Promise.all([...list].map(item => this.problems.guard(where(item), () => work(item))));
  }
}

function checked(value: Lazy<Drawing>): Drawing {
  const drawing = typeof value === 'function' ? value() : value;
  if (typeof drawing?.svg !== 'string' || !(drawing.width > 0 && drawing.height > 0)) throw new Error('is no drawing');
  return drawing;
}
