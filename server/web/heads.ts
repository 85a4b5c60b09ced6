import { headPicture } from '#content/art/heroine/headPicture';
import type { Game } from '../Game.ts';
import type { PlayerFile } from '../Store.ts';

/** The renderer breaks down over large drawings on a small ground: the picture is a corner of this one. */
const GROUND = 640;

/** Keeps what the player wears on her latest head picture. */
export function keepHead(game: Game, player: PlayerFile, clothes: readonly number[]): void {
  player.state.profile!.headClothes = [...clothes];
  game.store.save(player);
}

/** The picture at an address that names a player and its version; nothing for any other address. */
export async function headAt({ pathname }: URL, game: Game): Promise<Uint8Array | undefined> {
  const [, actorId] = pathname.match(/^\/heads\/(\d+)_\d+\.png$/) ?? [];
  const player = game.store.byId(Number(actorId));
  if (!player) return undefined;
  return drawn(player.state.profile?.headClothes ?? []);
}

/** By the clothes on them: a list of people asks for twenty at once, and each takes a while. */
const pictures = new Map<string, Promise<Uint8Array>>();
const MOST = 300;

function drawn(clothes: readonly number[]): Promise<Uint8Array> {
  const key = clothes.join();
  const picture = pictures.get(key) ?? draw(clothes);
  // The one that was asked for last stays longest.
  pictures.delete(key);
  pictures.set(key, picture);
  if (pictures.size > MOST) pictures.delete(pictures.keys().next().value!);
  return picture;
}

async function draw(clothes: readonly number[]): Promise<Uint8Array> {
  // Only who looks at a picture waits for the renderer.
  const [{ renderAsync }, { createCanvas, ImageData }] = await Promise.all([
    import('@resvg/resvg-js'),
    import('@napi-rs/canvas'),
  ]);
  const { svg, width, height } = headPicture(clothes);
  const picture = await renderAsync(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${GROUND}" height="${GROUND}">${svg}</svg>`,
    { font: { loadSystemFonts: false }, crop: { left: 0, top: 0, right: width, bottom: height } },
  );
  // As WebP it is a fifth of its PNG; browsers look at the content, not at the address.
  const canvas = createCanvas(width, height);
  canvas.getContext('2d').putImageData(new ImageData(new Uint8ClampedArray(picture.pixels), width, height), 0, 0);
  return canvas.encode('webp', 84);
}
