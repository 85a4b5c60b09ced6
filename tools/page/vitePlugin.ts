import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';

/** Puts into index.html what must be there before anything else has been fetched. */
export function page(world: string): Plugin {
  return {
    name: 'page',
    transformIndexHtml: {
      order: 'pre',
      handler: html => {
        const font = readFileSync(join(world, 'font/cover.ttf')).toString('base64');
        return html.replace('%COVER_FONT%', `data:font/woff2;base64,${font}`);
      },
    },
  };
}

/** What the world's build notes for its next run is not for players. */
export function withoutLedgers(): Plugin {
  return {
    name: 'without-ledgers',
    apply: 'build',
    writeBundle({ dir }) {
      for (const file of readdirSync(dir!)) if (file.startsWith('.')) rmSync(join(dir!, file), { recursive: true });
    },
  };
}

/** The licences of the fonts and pictures want to go along with them. */
export function notices(): Plugin {
  const fileName = 'NOTICES.md';
  return {
    name: 'notices',
    apply: 'build',
    generateBundle() {
      this.emitFile({ type: 'asset', fileName, source: readFileSync(fileName) });
    },
  };
}

/** The renderer brings parts that nobody asks for: `StagePainter` names those that we use. */
export function slimRenderer(): Plugin {
  return {
    name: 'slim-renderer',
    transform: {
      filter: { id: /pixi\.js\/lib\/.*\binit\.mjs$/ },
      handler: () => ({ moduleSideEffects: false }),
    },
  };
}
