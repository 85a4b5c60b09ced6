import { readdirSync } from 'node:fs';
import type { table as tableOfClient } from '#config/ConfigUtil';

type Tables = Record<string, object>;

/** The demo world's tables, straight from their sources: the client gets the same rows in its archive. */
async function loadTables(): Promise<Tables> {
  const folder = new URL('../content/tables/', import.meta.url);
  const files = readdirSync(folder).filter(file => file.endsWith('.ts') && !file.endsWith('.test.ts'));
  const modules = await Promise.all(
    files.map(file =>
      import(new URL(file, folder).href).catch(error => {
        // As in the build of the world: a broken source doesn't stop the others.
        console.error(`content/tables/${file} is left out: ${error.message}`);
        return {};
      }),
    ),
  );
  return Object.assign({}, ...modules.map(module => module.default));
}

const loaded = await loadTables();

export function tables(): Tables {
  return loaded;
}

/** One of them, with the type of its rows, as the client finds it. */
export const table: typeof tableOfClient = name => loaded[name] as never;
