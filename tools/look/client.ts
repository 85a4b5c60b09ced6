import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { SourceMap, type SourceMapPayload } from 'node:module';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';
import { projectRoot } from '../skins/parts.ts';
import { loadFolder, Problems } from '../world/sources.ts';

const WORLD = join(projectRoot, '.build/world');
const PAGE = `<!doctype html><meta charset="utf-8" />
<style>html, body, #game { margin: 0; width: 100%; height: 100%; overflow: hidden }</style>
<div id="game"></div><script type="module" src="/client.js"></script>`;

interface Client {
  script: string;
  /** A message of the page's with the lines of the sources, in place of those of the script. */
  inSources(message: string): string;
}

/** The client and all skins as one script: a second, where hundreds of files would take the browser many. */
export async function bundleClient(): Promise<Client> {
  const result = await build({
    root: projectRoot,
    configFile: false,
    // Any mode but that for players talks to a server on this machine.
    mode: 'test',
    logLevel: 'error',
    publicDir: false,
    build: {
      write: false,
      minify: false,
      sourcemap: 'hidden',
      target: 'esnext',
      rolldownOptions: {
        input: join(projectRoot, 'tools/look/page.ts'),
        output: { codeSplitting: false },
        shimMissingExports: true,
      },
    },
    plugins: [unfinished],
  });
  const [{ code, map }] = (result as Rolldown.RolldownOutput).output;
  const places = new SourceMap(map as unknown as SourceMapPayload);
  const placeOf = (script: string, line: string, column: string) => {
    const origin = places.findOrigin(Number(line), Number(column));
    return 'fileName' in origin ? `${origin.fileName.replace(/^(\.\.\/)+/, '')}:${origin.lineNumber}` : script;
  };
  return { script: code, inSources: text => text.replace(/http:\S*?\/client\.js:(\d+):(\d+)/g, placeOf) };
}

/** Others are at work: what they have not written yet fails when it is used, not before. */
const unfinished: Plugin = {
  name: 'unfinished',
  enforce: 'post',
  async resolveId(id, importer) {
    if (!/^[.#]/.test(id) || !importer) return null;
    return (await this.resolve(id, importer, { skipSelf: true })) ?? `\0missing:${id}`;
  },
  load: id => (id.startsWith('\0missing:') ? `throw new Error(${JSON.stringify(`${id.slice(9)} is missing`)})` : null),
};

/** The tables and texts as they stand in their sources: the client can't run all that they are made with. */
async function readWorld(): Promise<string> {
  const problems = new Problems();
  const read = async (folder: string) => {
    const sources = await loadFolder(join(projectRoot, 'content'), folder, problems);
    return Object.assign({}, ...sources.map(source => source.value));
  };
  const [tables, texts] = await Promise.all([read('tables'), read('texts')]);
  for (const problem of problems.list) console.error(`Left out: ${problem}`);
  return JSON.stringify({ tables, texts });
}

/** Serves the client, with the demo world as its files, as long as the process lasts. Gives its address. */
export async function serveClient(script: string): Promise<string> {
  const world = await readWorld();
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url!, 'http://localhost');
    const type = TYPES[extname(pathname)] ?? (pathname === '/' ? 'text/html' : 'application/octet-stream');
    const own = { '/': PAGE, '/client.js': script, '/world.json': world }[pathname];
    const body = own ?? (await readFile(join(WORLD, pathname)).catch(() => null));
    response.writeHead(body === null ? 404 : 200, { 'Content-Type': type }).end(body);
  });
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  server.unref();
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}

const TYPES: Record<string, string> = {
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
};
