import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

// Tests play in April, but the client keeps the offset of the day on which it starts: where clocks change, winter's.
process.env.TZ = 'UTC';

/** Both kinds run in Node; those in `e2e` drive a browser and take longer. */
export default defineConfig({
  plugins: [compileGlobsAnew()],
  test: {
    // What tests print is of interest when they fail.
    silent: 'passed-only',
    // Compiled sources are kept from run to run: a test of the whole client has hundreds.
    experimental: { fsModuleCache: true },
    projects: [
      {
        extends: true,
        test: {
          name: 'unit',
          include: ['{src,content,server,tools}/**/*.test.ts?(x)'],
          globalSetup: 'tools/skins/globalSetup.ts',
          // Enough for a busy machine: what takes that long hangs.
          testTimeout: 60_000,
          hookTimeout: 60_000,
          setupFiles: 'tools/skins/testTheme.ts',
        },
      },
      {
        extends: true,
        test: {
          name: 'e2e',
          include: ['e2e/**/*.test.ts'],
          testTimeout: 400_000,
          hookTimeout: 400_000,
          // After the others: two browsers draw on all processors.
          maxWorkers: 2,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});

/** What a file finds by a pattern changes without it. Vitest itself overlooks patterns with type arguments. */
function compileGlobsAnew(): Plugin {
  return {
    name: 'compile-globs-anew',
    configureVitest({ experimental_defineCacheKeyGenerator }) {
      experimental_defineCacheKeyGenerator(({ sourceCode }) => !sourceCode.includes('import.meta.glob') && undefined);
    },
  };
}
