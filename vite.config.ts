import { defineConfig } from 'vite';
import { versions } from './tools/page/versions.ts';
import { notices, page, slimRenderer, withoutLedgers } from './tools/page/vitePlugin.ts';
import { skins } from './tools/skins/vitePlugin.ts';

/** The built demo world: served at the root, and part of the built client. */
const WORLD = '.build/world';

/** "build-", the date and the time, as the loading screen shows them. */
const stamp = new Date().toISOString().replace(/\D/g, '').slice(2, 14);

export default defineConfig(({ mode }) => ({
  // Tests play in a build without versions, as the local server serves it.
  plugins: [
    slimRenderer(),
    skins(),
    page(WORLD),
    ...(mode === 'production' ? [versions(WORLD)] : []),
    withoutLedgers(),
    notices(),
  ],
  optimizeDeps: { rolldownOptions: { plugins: [slimRenderer()] } },
  base: './',
  publicDir: WORLD,
  define: { 'import.meta.env.VITE_BUILD': JSON.stringify(`build-${stamp}`) },
  build: {
    outDir: 'dist',
    target: 'es2022',
    // `npm run bench` watches over what is downloaded before the login.
    chunkSizeWarningLimit: 2000,
    license: { fileName: 'licenses.md' },
    // Only the page's own. Safari doesn't ask again for a script that was preloaded in vain.
    modulePreload: { resolveDependencies: (_, files, { hostType }) => (hostType === 'html' ? files : []) },
    rolldownOptions: {
      output: {
        // The client tells by these names whether an error is its own. The folders change with the content.
        entryFileNames: '[hash]/main.js',
        chunkFileNames: ({ facadeModuleId }) => {
          const part = /src\/windows\/(\w+)\.ts$/.exec(facadeModuleId ?? '')?.[1];
          return `[hash]/${part ? `windows-${part}` : '[name]'}.js`;
        },
        codeSplitting: {
          // Two files for the start, one for what later parts share; the windows stay in parts of their own.
          groups: [
            // What runs first stands in the first of them.
            { name: 'packages', test: /node_modules|firstPacks/, tags: ['$initial'] },
            { name: 'main', tags: ['$initial'] },
            { name: 'town', minShareCount: 2 },
          ],
          includeDependenciesRecursively: false,
        },
      },
    },
  },
}));
