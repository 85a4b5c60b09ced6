import { decodeSound, type Sound } from '../audio/Sound.ts';
import { Texture } from '../display/Texture.ts';
import { type Bytes, type Later, toText } from './files.ts';
import { decodePicture } from './picture.ts';
import type { SpriteSheet } from './SpriteSheet.ts';
import type { ResourceData } from './sheetFormat.ts';

export type ResourceType = ResourceData['type'];

/** What becomes of a resource of each type. */
export interface ResourceContents {
  json: unknown;
  text: string;
  bin: Bytes;
  image: Texture;
  sheet: SpriteSheet;
  sound: Sound;
  font: Bytes;
}
export type ResourceContent = ResourceContents[ResourceType];

/** A sheet is only its data here: its picture is a resource of its own. */
export function decodeContent(item: ResourceData, bytes: Bytes): Later<unknown> {
  switch (item.type) {
    case 'json':
    case 'sheet':
      return JSON.parse(toText(bytes));
    case 'text':
      return toText(bytes);
    case 'sound':
      return decodeSound(item.name, bytes);
    case 'image': {
      const picture = decodePicture(bytes, item.density);
      const whole = (source: Awaited<typeof picture>) => new Texture(source, item.scale9 && { scale9: item.scale9 });
      return picture instanceof Promise ? picture.then(whole) : whole(picture);
    }
    default:
      return bytes;
  }
}

const TYPES: [RegExp, ResourceType][] = [
  [/^data:image\/|\.(png|jpe?g|webp|gif)$/i, 'image'],
  [/\.json$/i, 'json'],
  [/\.txt$/i, 'text'],
  [/\.(mp3|ogg|wav|m4a)$/i, 'sound'],
  [/\.(ttf|otf|woff2?)$/i, 'font'],
];

/** The type of a file that no list names. */
export function typeOfUrl(url: string): ResourceType {
  const path = url.startsWith('data:') ? url : url.replace(/[?#].*/, '');
  return TYPES.find(([pattern]) => pattern.test(path))?.[1] ?? 'bin';
}
