/**
 * One axis of a picture whose edges keep their size: where its parts lie when it is stretched.
 *
 * `near` and `far` are the edges' lengths. A length too short for both edges squeezes them alike.
 */
export function unstretch(at: number, length: number, original: number, near: number, far: number): number {
  const squeeze = Math.min(1, length / (near + far || 1));
  const first = near * squeeze;
  const last = length - far * squeeze;
  if (at < first) return at / squeeze;
  if (at >= last) return original - (length - at) / squeeze;
  return near + ((at - first) / (last - first)) * (original - near - far);
}
