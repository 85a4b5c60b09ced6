/**
 * Checks which way imports run, and that the server reaches none of the client. Type imports are free.
 *
 *   npx tsx tools/lint/imports.ts
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve, sep } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = resolve(fileURLToPath(import.meta.url), '../../..');

/** The rooms have forward slashes on every system. */
const fromRoot = (path: string) => relative(root, path).split(sep).join('/');

/** Each room and the rooms that it may import from, besides itself. */
const rooms: Record<string, string[]> = {
  'src/proto': [],
  'src/engine': [],
  'src/core': ['src/engine', 'src/proto'],
  'src/platform': ['src/core', 'src/engine', 'src/proto'],
  'src/config': ['src/core', 'src/engine', 'src/proto'],
  'src/avatar': ['src/config', 'src/core', 'src/engine', 'src/proto'],
  'src/common': ['src/avatar', 'src/platform', 'src/config', 'src/core', 'src/engine', 'src/proto'],
  'src/game': ['src/common', 'src/avatar', 'src/platform', 'src/config', 'src/core', 'src/engine', 'src/proto'],
  content: ['src/engine', 'src/config', 'src/proto', 'src/common'],
  server: ['src/proto', 'src/config', 'content'],
};

/** Tests, tools and the composition root may lean anywhere. */
const free = /\.(test|bench|look)\.tsx?$|^(tools|e2e)\/|^src\/[^/]+\.ts$|\/testing\//;

const aliases = Object.entries(
  JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).imports as Record<string, string>,
);

interface Import {
  from: string;
  to: string;
  line: number;
}

export function sourceFiles(folders = ['src', 'content', 'server', 'tools', 'e2e']): string[] {
  return folders.flatMap(folder =>
    readdirSync(join(root, folder), { recursive: true, withFileTypes: true })
      .filter(entry => entry.isFile() && /\.tsx?$/.test(entry.name))
      .map(entry => fromRoot(join(entry.parentPath, entry.name))),
  );
}

function importsOf(file: string): Import[] {
  const text = readFileSync(join(root, file), 'utf8');
  const found: Import[] = [];
  const pattern = /^(?:import|export)\s+(?!type\b)(?:([^'"]*?)\s+from\s+)?['"]([^'"]+)['"]/gm;
  for (const match of text.matchAll(pattern)) {
    if (onlyTypes(match[1])) continue;
    const to = locate(file, match[2]!);
    if (to) found.push({ from: file, to, line: text.slice(0, match.index).split('\n').length });
  }
  return found;
}

/** `import { type A, type B }` leaves nothing at run time. */
function onlyTypes(names: string | undefined): boolean {
  const list = names?.match(/^\{([\s\S]*)\}$/)?.[1];
  if (list === undefined) return false;
  return list
    .split(',')
    .map(name => name.trim())
    .filter(Boolean)
    .every(name => name.startsWith('type '));
}

function locate(from: string, name: string): string | null {
  if (name.startsWith('.')) return fromRoot(resolve(root, dirname(from), name));
  for (const [alias, target] of aliases) {
    const [head, tail] = alias.split('*') as [string, string?];
    if (tail === undefined ? name === alias : name.startsWith(head)) {
      return fromRoot(resolve(root, target.replace('*', name.slice(head.length))));
    }
  }
  return null;
}

function roomOf(file: string): string | undefined {
  return Object.keys(rooms).find(room => file.startsWith(`${room}/`));
}

function wrongDirection({ from, to }: Import): boolean {
  const room = roomOf(from);
  const other = roomOf(to);
  if (!room || free.test(from)) return false;
  if (!other) return to.startsWith('src/') || to.startsWith('tools/');
  if (room !== other) return !rooms[room]!.includes(other);
  const feature = /^src\/game\/module\/([^/]+)\//;
  return room === 'src/game' && feature.exec(from)?.[1] !== feature.exec(to)?.[1];
}

/**
 * Followed to their end, the server's imports meet nothing that belongs to the running client: of its rooms only files that
 * stand alone, like a palette.
 */
function clientBehindServer(graph: Map<string, string[]>): string[] {
  const server = [...graph.keys()].filter(file => roomOf(file) === 'server' && !free.test(file));
  const ways = new Map(server.map(file => [file, file]));
  for (const [file, way] of ways) {
    for (const next of graph.get(file) ?? []) if (!ways.has(next)) ways.set(next, `${way} -> ${next}`);
  }
  const isShared = (file: string) => ['server', 'content', 'src/config', 'src/proto'].includes(roomOf(file) ?? '');
  return [...ways].filter(([file]) => !isShared(file) && graph.has(file)).map(([, way]) => way);
}

const all = sourceFiles().flatMap(importsOf);
const graph = new Map<string, string[]>();
for (const { from, to } of all) graph.set(from, [...(graph.get(from) ?? []), to]);

const complaints = [
  ...all.filter(wrongDirection).map(i => `${i.from}:${i.line} may not import ${i.to}`),
  ...clientBehindServer(graph).map(way => `the server reaches the client: ${way}`),
];
for (const complaint of complaints) console.error(complaint);
process.exitCode = complaints.length ? 1 : 0;
