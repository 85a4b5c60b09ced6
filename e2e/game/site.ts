import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Site } from '#tools/browser';

const TYPES: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.css': 'text/css',
  '.txt': 'text/plain',
};

/** Serves a folder as web servers do: texts packed, and what has its content in its address for good. */
export function serveFolder(folder: string): Promise<Site> {
  const packed = new Map<string, Buffer>();
  const server = createServer(async ({ url = '/' }, response) => {
    const path = decodeURIComponent(new URL(url, 'http://host').pathname);
    const file = join(folder, path.endsWith('/') ? `${path}index.html` : path);
    const type = TYPES[extname(file)];
    try {
      const content = packed.get(file) ?? (type ? gzipSync(await readFile(file)) : await readFile(file));
      packed.set(file, content);
      response.writeHead(200, {
        'Content-Type': type ?? 'application/octet-stream',
        'Content-Length': content.length,
        ...(type && { 'Content-Encoding': 'gzip' }),
        'Cache-Control': 'no-cache',
      });
      response.end(content);
    } catch {
      response.writeHead(404).end();
    }
  });
  return new Promise(resolve =>
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number };
      const close = () => new Promise<void>(done => server.close(() => done()));
      resolve({ url: `http://127.0.0.1:${port}/`, close });
    }),
  );
}
