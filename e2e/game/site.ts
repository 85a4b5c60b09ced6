import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Site } from '#tools/browser';

const TEXTS: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.txt': 'text/plain',
};
/** In a production build all others have addresses that change with their content. */
const CHANGES = ['index.html', 'v.json'];

/** Not every operator has a web server for the game alone. */
const PLACE = '/town/';

/** Serves a built client as web servers do: in a folder, texts packed, and files kept by browsers for good. */
export async function serveFolder(folder: string): Promise<Site> {
  const packed = new Map<string, Promise<Buffer>>();
  const read = async (file: string) => {
    const content = await readFile(file);
    return TEXTS[extname(file)] ? gzipSync(content) : content;
  };
  const server = createServer(async (request, response) => {
    const address = decodeURIComponent(new URL(request.url!, 'http://host').pathname);
    if (!address.startsWith(PLACE)) return response.writeHead(404).end();
    const path = address.slice(PLACE.length) || 'index.html';
    const file = join(folder, path);
    if (!packed.has(file)) packed.set(file, read(file));
    const content = await packed.get(file)!.catch(() => null);
    if (!content) return response.writeHead(404).end();
    const type = TEXTS[extname(file)];
    response.writeHead(200, {
      'Content-Type': type ?? 'application/octet-stream',
      'Cache-Control': CHANGES.includes(path) ? 'no-cache' : 'max-age=31536000, immutable',
      ...(type && { 'Content-Encoding': 'gzip' }),
    });
    response.end(content);
  });
  await new Promise<void>(ready => server.listen(0, '127.0.0.1', ready));
  const { port } = server.address() as { port: number };
  return { url: `http://127.0.0.1:${port}${PLACE}`, close: async () => void server.close() };
}
