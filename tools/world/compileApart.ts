import { compile } from './compile.ts';

/** The other end of `compileApart` in index.ts. */
process.once('message', async task => {
  process.send!(await compile(...(task as Parameters<typeof compile>)), () => process.disconnect());
});
