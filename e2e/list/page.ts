import { openSample, rowsOf } from '../../src/engine/list/testing/sampleWindow.tsx';

/** The sample window on the stage of e2e/paint, for tests that put a real finger on it. */
const tools = { open: openSample, rowsOf };

declare global {
  var sample: typeof tools & { window?: ReturnType<typeof openSample> };
}
globalThis.sample = tools;
