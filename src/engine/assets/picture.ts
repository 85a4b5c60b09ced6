import { ImageSource } from '../display/Texture.ts';
import type { Bytes, Later } from './files.ts';

/** The longest side that can be drawn: browsers that hide which device they run on take less than any phone. */
export const longest = { side: Number.POSITIVE_INFINITY };

/**
 * A picture file's bytes made ready for drawing; `density` of its pixels make one unit. Where nothing can be drawn, its
 * size is all that is needed.
 */
export function decodePicture(bytes: Bytes, density = 1): Later<ImageSource> {
  const source = (width: number, height: number, picture?: ImageBitmap, scale = 1) =>
    new ImageSource(width / density, height / density, picture, density * scale);
  if (typeof createImageBitmap === 'undefined') return source(...sizeOf(bytes));
  return createImageBitmap(new Blob([bytes])).then(async picture => {
    const { width, height } = picture;
    const scale = longest.side / Math.max(width, height);
    if (scale >= 1) return source(width, height, picture);
    const [resizeWidth, resizeHeight] = [width, height].map(side => Math.floor(side * scale));
    const smaller = await createImageBitmap(picture, { resizeWidth, resizeHeight });
    picture.close();
    return source(width, height, smaller, scale);
  });
}

function sizeOf(bytes: Bytes): [width: number, height: number] {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (view.getUint32(0) === PNG) return [view.getUint32(16), view.getUint32(20)];
  // The extended form, which all pictures with transparency have.
  if (view.getUint32(0) === RIFF && view.getUint32(12) === VP8X) {
    const side = (at: number) => 1 + view.getUint16(at, true) + (view.getUint8(at + 2) << 16);
    return [side(24), side(27)];
  }
  // Two bits above each side are for something else.
  if (view.getUint32(0) === RIFF && view.getUint32(12) === VP8) {
    return [view.getUint16(26, true) & 0x3fff, view.getUint16(28, true) & 0x3fff];
  }
  if (view.getUint16(0) !== JPEG) throw new Error('Neither a PNG, a JPEG nor a lossy WebP picture');
  for (let at = 2; ; at += 2 + view.getUint16(at + 2)) {
    const marker = view.getUint16(at);
    if (marker >= 0xffc0 && marker <= 0xffc3) return [view.getUint16(at + 7), view.getUint16(at + 5)];
  }
}

const PNG = 0x89504e47;
const JPEG = 0xffd8;
const RIFF = 0x52494646;
const VP8X = 0x56503858;
const VP8 = 0x56503820;
