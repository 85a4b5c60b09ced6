/*
 * Checks the geometry of painting with plain numbers, without a renderer: how the stage fits a
 * screen, how textures are cut into quads, and how slots are shared out on a page. One test goes
 * through a sprite instead, so that hit testing has to agree with what stretching and repeating
 * show.
 */
import { expect, test } from 'vitest';
import { ImageSource, Sprite } from '#engine';
import { Texture } from '../display/Texture.ts';
import { fitStage } from './fitStage.ts';
import { covering, repeated, stretched } from './quads.ts';
import { Shelves, type Slot } from './Shelves.ts';

const DESIGN = { designWidth: 720, designHeight: 1280 };

// The long phone: the scale is 390 / 720, times 3 gives ratio 1.625, and 844 * 3 / 1.625 makes the
// stage 1558 high. A missing size counts as 1 by 1.
test.each<[string, number, number, number, number[]]>([
  ['the design itself', 360, 640, 2, [720, 1280, 1]],
  ['a long phone', 390, 844, 3, [720, 1558, 1.625]],
  ['a tablet', 768, 1024, 2, [960, 1280, 1.6]],
  ['a window on a desk', 1600, 800, 1, [2560, 1280, 0.625]],
  ['pixels that nobody sees', 1440, 2560, 3, [720, 1280, 2]],
  ['a page without a size', 0, 0, 1, [1280, 1280, 1 / 1280]],
])('the whole design fits into %s', (_, width, height, pixelRatio, expected) => {
  const fit = fitStage(width, height, pixelRatio, DESIGN);
  expect([Math.round(fit.width), Math.round(fit.height), fit.ratio]).toEqual(expected);
});

// 412 * 2.625 is 1081.5 and 915 * 2.625 is 2401.875, so both sides have to be rounded to whole
// pixels.
test("the canvas has exactly the screen's pixels", () => {
  const fit = fitStage(412, 915, 2.625, DESIGN);
  expect([fit.cssWidth * 2.625, fit.width * fit.ratio, fit.cssHeight * 2.625, fit.height * fit.ratio]).toEqual([
    expect.closeTo(1082),
    expect.closeTo(1082),
    expect.closeTo(2402),
    expect.closeTo(2402),
  ]);
});

const columns = (positions: Float32Array) => [...new Set([...positions].filter((_, i) => i % 2 === 0))];

test('edges are squeezed alike when there is too little room for both', () => {
  const texture = new Texture(new ImageSource(60, 60), { scale9: [10, 20, 10, 20] });
  expect(columns(stretched(texture, 200, 60).positions)).toEqual([0, 20, 180, 200]);
  // Both edges want 20, but only 20 is there for the two: each gets 10 and the middle shrinks to
  // nothing.
  expect(columns(stretched(texture, 20, 60).positions)).toEqual([0, 10, 20]);
  // Tiles of 60, 60 and a cut one of 10.
  expect(repeated(texture, 130, 60).count).toBe(3);
});

test('a touch is told from what a stretched picture shows there', () => {
  const source = new ImageSource(60, 60);
  source.alphaAt = (x, y) => (x < 20 && y < 60 ? 1 : 0);
  const sprite = Object.assign(new Sprite(new Texture(source, { scale9: [0, 20, 0, 20] })), {
    width: 200,
    pixelHit: true,
  });
  // Only the left 20 columns are opaque. The left edge keeps its size, so 19 hits, while 21
  // already lies in the stretched middle.
  expect([19, 21, 100, 181].map(x => sprite.containsPoint(x, 30))).toEqual([true, false, false, false]);
  sprite.texture = new Texture(source);
  // Without edges everything is stretched: 60 falls on column 18, 70 on column 21.
  expect([60, 70].map(x => sprite.containsPoint(x, 30))).toEqual([true, false]);
  sprite.fillMode = 'repeat';
  // The second tile begins at 60, so 79 falls on its column 19 and 90 on column 30.
  expect([60, 79, 90].map(x => sprite.containsPoint(x, 30))).toEqual([true, true, false]);
});

test('a picture that covers a wide place shows its middle, in its own shape', () => {
  const { uvs } = covering(new Texture(new ImageSource(100, 200)), 100, 50);
  // At scale 1 a strip 50 high is cut from the middle of 200: from 75 / 200 to 125 / 200.
  expect([uvs[0], uvs[1], uvs[4], uvs[5]]).toEqual([0, 0.375, 1, 0.625]);
});

test('texts that come and go never overlap, and leave the whole page when all are gone', () => {
  const page = new Shelves(500, 300);
  // A fixed seed makes every run take and release in the same order, so a failure can be repeated.
  let seed = 7;
  const random = (most: number) => {
    seed = (seed * 48271) % 2147483647;
    return 1 + (seed % most);
  };
  const taken: Slot[] = [];
  // Slots that merely touch don't count as overlapping.
  const overlaps = (a: Slot) =>
    taken.some(b => a.x < b.x + b.width && b.x < a.x + a.width && a.y < b.y + b.height && b.y < a.y + a.height);
  for (let i = 0; i < 3000; i++) {
    const slot = random(3) > 1 ? page.take(random(150), random(50)) : null;
    if (slot) {
      expect(overlaps(slot) || slot.x + slot.width > 500 || slot.y + slot.height > 300).toBe(false);
      taken.push(slot);
    } else if (taken.length > 0) page.release(taken.splice(random(taken.length) - 1, 1)[0]!);
  }
  expect(page.used).toBe(taken.length);
  for (const slot of taken) page.release(slot);
  // Succeeds only if the freed pieces have grown together again into one space.
  expect(page.take(500, 300)).toMatchObject({ x: 0, y: 0 });
});
