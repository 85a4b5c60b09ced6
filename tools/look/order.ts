import { parseArgs } from 'node:util';
import type { Start } from '#server/feature';

const HELP = `Pictures of what the client shows, in .shots/:

  npm run look                                the names of all windows and scenes
  npm run look -- SettingView                 a window, opened for a demo player
  npm run look -- ItemTips --args '[1015, 2]' with parameters; else those of its windowSamples.ts
  npm run look -- LoginServerListSkin         a skin alone; --state down for one of its states
  npm run look -- slots buttons               scenes of the files *.look.tsx
  npm run look -- --all                       every window and scene, small, on a few sheets

  --player new       somebody who has just begun; else one who has played for weeks
  --size 720x1560    another screen
`;

/** What is to be pictured, and how. */
export interface Order {
  names: string[];
  all?: boolean;
  args?: unknown[];
  state?: string;
  player: Start;
  width: number;
  height: number;
}

/** Reads the command line. Whoever asks for help, or can't be understood, gets the help and nothing else. */
export function readOrder(): Order {
  try {
    const { values, positionals } = parseArgs({
      allowPositionals: true,
      options: {
        all: { type: 'boolean' },
        args: { type: 'string', default: '' },
        help: { type: 'boolean', short: 'h' },
        player: { type: 'string', default: 'played' },
        size: { type: 'string', default: '720x1280' },
        state: { type: 'string' },
      },
    });
    const { all, help, state, player } = values;
    if (help) return leave(0);
    const [, width, height] = /^(\d+)x(\d+)$/.exec(values.size) ?? [];
    if (!width || !height) throw new Error(`--size ${values.size}: a size is written 720x1560`);
    if (player !== 'new' && player !== 'played') throw new Error(`--player ${player}: there are only new and played`);
    const args = values.args ? parameters(values.args) : undefined;
    return { names: positionals, all, args, state, player, width: Number(width), height: Number(height) };
  } catch (error) {
    console.error(`${(error as Error).message}\n`);
    return leave(1);
  }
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
