import { readdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { defineConfig, type Plugin } from 'vite';
import { page } from './tools/page/vitePlugin.ts';
import { skins } from './tools/skins/vitePlugin.ts';

/** The built demo world: served at the root, and part of the built client. */
const WORLD = '.build/world';

/** "build-", the date and the time, as the loading screen shows them. */
const stamp = new Date().toISOString().replace(/\D/g, '').slice(2, 14);

export default defineConfig({
  plugins: [skins(), page(WORLD), withoutLedgers()],
  publicDir: WORLD,
  define: { 'import.meta.env.VITE_BUILD': JSON.stringify(`build-${stamp}`) },
  build: {
    outDir: 'dist',
    target: 'es2022',
    // `npm run bench` watches over what is downloaded before the login.
    chunkSizeWarningLimit: 2000,
    license: { fileName: 'licenses.md' },
    rolldownOptions: {
      output: {
        // The client tells by these names whether an error is its own.
        entryFileNames: 'main.js',
        chunkFileNames: '[name].js',
      },
    },
  },
});

/** What the world's build notes for its next run is not for players. */
function withoutLedgers(): Plugin {
  return {
    name: 'without-ledgers',
    apply: 'build',
    writeBundle({ dir }) {
      for (const file of readdirSync(dir!)) if (file.startsWith('.')) rmSync(join(dir!, file), { recursive: true });
    },
  };
}
