import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Puts into index.html what must be there before anything else has been fetched. */
export function page(world: string): Plugin {
  return {
    name: 'page',
    transformIndexHtml: html => {
      const font = readFileSync(join(world, 'font/cover.ttf')).toString('base64');
      return html.replace('%COVER_FONT%', `data:font/woff2;base64,${font}`);
    },
  };
}
