import { decodePicture } from '../assets/picture.ts';
import { painter } from '../main.ts';
import { encodePng } from './png.ts';
import { capture, RenderTexture } from './RenderTexture.ts';
import { Sprite } from './Sprite.ts';
import { Texture } from './Texture.ts';

const PNG_URL = 'data:image/png;base64,';

/** The texture as the address of a PNG file that holds it, to be stored or sent as text. */
export function toDataUrl(texture: Texture): string {
  if (!(texture instanceof RenderTexture)) {
    const copy = capture(new Sprite(texture), undefined, texture.source.resolution);
    const url = toDataUrl(copy);
    copy.release();
    return url;
  }
  const { source } = texture;
  const width = Math.round(source.width * source.resolution);
  const height = Math.round(source.height * source.resolution);
  const file = encodePng(painter.readPixels(source), width, height);
  let text = '';
  // In pieces: a call takes only so many arguments.
  for (let at = 0; at < file.length; at += 8192) text += String.fromCharCode(...file.subarray(at, at + 8192));
  return PNG_URL + btoa(text);
}

/** The way back. Rejects what holds no picture. */
export async function fromDataUrl(url: string): Promise<Texture> {
  const bytes = Uint8Array.from(atob(url.slice(url.indexOf(',') + 1)), c => c.charCodeAt(0));
  return new Texture(await decodePicture(bytes));
}
