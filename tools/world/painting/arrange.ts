/** Places boxes in the smallest rectangle that it finds, at most `limit` on a side. Boxes that don't fit are missing. */
export function arrange(boxes: Box[], limit: number): Packing {
  const tallFirst = boxes
    .map((box, index) => ({ ...box, index }))
    .sort((a, b) => b.height - a.height || b.width - a.width);
  const widest = Math.max(0, ...boxes.map(box => box.width));
  let best: Packing | undefined;
  for (let width = 128; width <= limit; width += 128) {
    if (width < Math.min(widest, limit)) continue;
    const packing = packInto(tallFirst, width, limit);
    if (
      !best ||
      packing.places.size > best.places.size ||
      (packing.places.size === best.places.size && area(packing) < area(best))
    )
      best = packing;
  }
  return best ?? { width: 0, height: 0, places: new Map() };
}

export interface Box {
  width: number;
  height: number;
}
export interface Packing extends Box {
  /** By the box's index. */
  places: Map<number, { x: number; y: number }>;
}

const area = (box: Box) => box.width * box.height;

/** The skyline: steps from left to right, each box put where it lies highest. */
function packInto(boxes: (Box & { index: number })[], width: number, limit: number): Packing {
  let skyline = [{ x: 0, y: 0, width }];
  const places: Packing['places'] = new Map();
  let right = 0;
  let bottom = 0;
  for (const box of boxes) {
    let best: { x: number; y: number } | undefined;
    for (const { x } of skyline) {
      if (x + box.width > width) break;
      const y = Math.max(...skyline.filter(s => s.x < x + box.width && s.x + s.width > x).map(s => s.y));
      if (y + box.height <= limit && (!best || y < best.y)) best = { x, y };
    }
    if (!best) continue;
    const { x, y } = best;
    places.set(box.index, best);
    right = Math.max(right, x + box.width);
    bottom = Math.max(bottom, y + box.height);
    skyline = skyline.flatMap(step => {
      const end = step.x + step.width;
      const left = { ...step, width: Math.min(end, x) - step.x };
      const rest = Math.max(step.x, x + box.width);
      const kept = left.width > 0 ? [left] : [];
      return end > rest ? [...kept, { x: rest, y: step.y, width: end - rest }] : kept;
    });
    skyline.push({ x, y: y + box.height, width: box.width });
    skyline.sort((a, b) => a.x - b.x);
  }
  return { width: right, height: bottom, places };
}
