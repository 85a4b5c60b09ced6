export type CanvasPen = OffscreenCanvasRenderingContext2D;

/** A pen on a canvas of its own; null where there are none, as in Node. */
export function newPen(width: number, height: number, options?: CanvasRenderingContext2DSettings): CanvasPen | null {
  if (typeof OffscreenCanvas !== 'undefined') return new OffscreenCanvas(width, height).getContext('2d', options);
  if (typeof document === 'undefined') return null;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas.getContext('2d', options) as CanvasPen | null;
}
