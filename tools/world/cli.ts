import { buildWorld } from './index.ts';

/** npm run world */
const start = performance.now();
const { built, problems } = await buildWorld();
for (const problem of problems) console.error(problem);
const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(
  built ? `The demo world is built (${seconds} s), ${problems.length} faults` : 'The demo world is up to date',
);
process.exitCode = problems.length ? 1 : 0;
