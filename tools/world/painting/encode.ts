import { createCanvas, ImageData } from '@napi-rs/canvas';

/** Straight (not multiplied by alpha) RGBA, four bytes a pixel. */
export interface Bitmap {
  width: number;
  height: number;
  data: Uint8Array;
}

export const encodePng = (bitmap: Bitmap): Promise<Buffer> => onCanvas(bitmap).encode('png');

/** A third of a PNG, and nobody sees the difference at the density of sheets. */
export const encodeWebp = (bitmap: Bitmap, quality = 84): Promise<Buffer> => onCanvas(bitmap).encode('webp', quality);

/** A whole scene: broad, soft gradients and fine lines ask for more. It is still half of a JPEG. */
export async function encodeScene(bitmap: Bitmap): Promise<Buffer> {
  const { data } = bitmap;
  // Where two shapes meet between pixels, a trace of the ground may shine through.
  for (let i = 3; i < data.length; i += 4) if (data[i]! < 240) throw new Error('a .jpg must fill its whole ground');
  return encodeWebp(bitmap, 90);
}

function onCanvas({ width, height, data }: Bitmap) {
  const canvas = createCanvas(width, height);
  const pixels = new Uint8ClampedArray(data.buffer as ArrayBuffer, data.byteOffset, data.byteLength);
  canvas.getContext('2d').putImageData(new ImageData(pixels, width, height), 0, 0);
  return canvas;
}
