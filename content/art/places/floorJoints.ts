import { line, range } from '../kit/svg.ts';

interface Edge {
  y: number;
  /** From one joint to the next, there. */
  step: number;
}

/** The joints of boards or flagstones, which run from afar towards us on both sides of the middle. */
export const floorJoints = (
  count: number,
  middle: number,
  far: Edge,
  near: Edge,
  { tone, width, opacity }: { tone: string; width: number; opacity: number },
) =>
  range(count, i => {
    const place = i - (count - 1) / 2;
    const d = `M${middle + place * far.step} ${far.y}L${middle + place * near.step} ${near.y}`;
    return line(d, tone, width, { opacity });
  });
