export type CanvasPen = OffscreenCanvasRenderingContext2D;

/** A pen on a canvas of its own; null where there are none, as in Node. */
export function newPen(width: number, height: number, options?: CanvasRenderingContext2DSettings): CanvasPen | null {
  return typeof OffscreenCanvas === 'undefined' ? null : new OffscreenCanvas(width, height).getContext('2d', options);
}
