import { fileURLToPath } from 'node:url';
import { findMissing } from './check.ts';
import { buildWorld } from './index.ts';

/**
 * npm run world                builds the demo world into .build/world
 * npm run world -- --check     and lists what code and skins name and the world lacks
 */
const start = performance.now();
const { built, problems } = await buildWorld({ announce: true });
for (const problem of problems) console.error(problem);
const seconds = ((performance.now() - start) / 1000).toFixed(1);
const faults = problems.length ? `, but for ${problems.length} of its sources` : '';
console.log(built ? `The demo world is built (${seconds} s)${faults}` : 'The demo world is up to date');

let missing: string[] = [];
if (process.argv.includes('--check')) {
  const path = (name: string) => fileURLToPath(new URL(`../../${name}`, import.meta.url));
  missing = await findMissing(path('src'), path('.build/world'));
  for (const line of missing) console.log(line);
  console.log(missing.length ? `${missing.length} things are named and missing` : 'Nothing is missing');
}
process.exitCode = problems.length || missing.length ? 1 : 0;
