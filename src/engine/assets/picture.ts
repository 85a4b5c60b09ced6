import { ImageSource } from '../display/Texture.ts';
import type { Bytes, Later } from './files.ts';

/** A picture file's bytes made ready for drawing. Where nothing can be drawn, its size is all that is needed. */
export function decodePicture(bytes: Bytes): Later<ImageSource> {
  if (typeof createImageBitmap === 'undefined') return new ImageSource(...sizeOf(bytes));
  return createImageBitmap(new Blob([bytes])).then(picture => new ImageSource(picture.width, picture.height, picture));
}

function sizeOf(bytes: Bytes): [width: number, height: number] {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (view.getUint32(0) === PNG) return [view.getUint32(16), view.getUint32(20)];
  if (view.getUint16(0) !== JPEG) throw new Error('Neither a PNG nor a JPEG picture');
  for (let at = 2; ; at += 2 + view.getUint16(at + 2)) {
    const marker = view.getUint16(at);
    if (marker >= 0xffc0 && marker <= 0xffc3) return [view.getUint16(at + 7), view.getUint16(at + 5)];
  }
}

const PNG = 0x89504e47;
const JPEG = 0xffd8;
