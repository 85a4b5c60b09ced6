import { parseArgs } from 'node:util';
import type { Start } from '#server/feature';

const HELP = `Pictures of what the client shows, in .shots/:

  npm run look                                the names of all windows and scenes
  npm run look -- SettingView                 a window, opened for a demo player
  npm run look -- ItemTips --args '[1015, 2]' with parameters; else those of its windowSamples.ts
  npm run look -- LoginServerListSkin         a skin alone; --state down for one of its states
  npm run look -- slots buttons               scenes of the files *.look.tsx
  npm run look -- --all                       every window and scene, small, on a few sheets

  npm run look -- SettingView --film btnClose what a tap does: a picture every 80 ms on one sheet, with its sounds
  npm run look -- home --film DressUpView     ways between places too: home, city, wardrobe; a part, a row or a text
  npm run look -- city --film btnChangeScene,DressUpView   taps the first, and films what the second does
  npm run look -- SettingView --film          how it opens

  --every 40         of a film: another time between the pictures
  --length 4000      the whole film's, in ms
  --delay 300        each file takes so long to arrive
  --player new       somebody who has just begun; else one who has played for weeks
  --size 720x1560    another screen; 1440x900 is a computer's
  --at 2027-01-03T20:00   another time, for the server too
  --notch            a phone with a notch above and a bar below
`;

/** What is to be pictured, and how. */
export interface Order {
  names: string[];
  all?: boolean;
  args?: unknown[];
  state?: string;
  film?: Film;
  player: Start;
  notch?: boolean;
  /** So many milliseconds from now. */
  shift: number;
  width: number;
  height: number;
}

export interface Film {
  /** What is tapped, one after the other; the film shows the last. Without any it shows the opening. */
  taps: string[];
  /** These in milliseconds. */
  every: number;
  length: number;
  delay: number;
}

/** Reads the command line. Whoever asks for help, or can't be understood, gets the help and nothing else. */
export function readOrder(): Order {
  try {
    const { values, positionals } = parseArgs({
      allowPositionals: true,
      // A film without a part is one of the opening.
      args: process.argv.slice(2).map((word, i, { [i + 1]: next }) => {
        return word === '--film' && (!next || next.startsWith('--')) ? '--film=' : word;
      }),
      options: {
        all: { type: 'boolean' },
        at: { type: 'string' },
        args: { type: 'string', default: '' },
        delay: { type: 'string', default: '0' },
        every: { type: 'string', default: '80' },
        film: { type: 'string' },
        length: { type: 'string' },
        notch: { type: 'boolean' },
        help: { type: 'boolean', short: 'h' },
        player: { type: 'string', default: 'played' },
        size: { type: 'string', default: '720x1280' },
        state: { type: 'string' },
      },
    });
    const { all, help, notch, state, player } = values;
    if (help) return leave(0);
    const [, width, height] = /^(\d+)x(\d+)$/.exec(values.size) ?? [];
    if (!width || !height) throw new Error(`--size ${values.size}: a size is written 720x1560`);
    if (player !== 'new' && player !== 'played') throw new Error(`--player ${player}: there are only new and played`);
    const args = values.args ? parameters(values.args) : undefined;
    const film = values.film === undefined ? undefined : filmOf(values.film, values);
    const shift = values.at ? new Date(values.at).getTime() - Date.now() : 0;
    if (Number.isNaN(shift)) throw new Error(`--at ${values.at}: a time is written 2027-01-03T20:00`);
    const size = { width: Number(width), height: Number(height) };
    return { names: positionals, all, args, state, film, notch, shift, player, ...size };
  } catch (error) {
    console.error(`${(error as Error).message}\n`);
    return leave(1);
  }
}

function filmOf(taps: string, times: { every: string; length?: string; delay: string }): Film {
  const [every, length, delay] = [times.every, times.length ?? 20 * Number(times.every), times.delay].map(Number) as [
    number,
    number,
    number,
  ];
  if (!(every > 0 && length > 0 && delay >= 0)) throw new Error('--every, --length and --delay are milliseconds');
  return { taps: taps ? taps.split(',') : [], every, length, delay };
}

function parameters(text: string): unknown[] {
  try {
    const list: unknown = JSON.parse(text);
    if (Array.isArray(list)) return list;
  } catch {}
  throw new Error(`--args ${text}: parameters are a list in JSON, '[41, "text"]'`);
}

function leave(code: number): never {
  console.log(HELP);
  process.exit(code);
}
