import type { HeapProfiler } from 'node:inspector';
import { Session } from 'node:inspector/promises';

/** One line of the table that `npm run bench` prints. */
export interface Figure {
  name: string;
  value: number;
  /**
   * The budget. Only what a busy machine doesn't change has one: counts, bytes, and ratios within one run. Times are
   * printed for us to judge.
   */
  most?: number;
}

/** What every `*.bench.ts` exports, wherever it lies. */
export interface Bench {
  figures(): Promise<Figure[]>;
}

/** The bytes that the work asks of memory, whether it keeps them or not: about one in a thousand is looked at. */
export async function allocated(work: () => void): Promise<number> {
  const session = new Session();
  session.connect();
  await session.post('HeapProfiler.startSampling', {
    samplingInterval: 1024,
    includeObjectsCollectedByMajorGC: true,
    includeObjectsCollectedByMinorGC: true,
  } as object);
  work();
  const { profile } = await session.post('HeapProfiler.stopSampling');
  session.disconnect();
  return sizeOf(profile.head);
}

function sizeOf({ selfSize, children }: HeapProfiler.SamplingHeapProfileNode): number {
  return children.reduce((sum, child) => sum + sizeOf(child), selfSize);
}
