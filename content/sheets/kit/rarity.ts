import { quality } from '#engine/skin/tokens';
import { gem } from '../../art/kit/marks.ts';
import { C, circle, drawing, glow, lin, line, path, range, rect, ring } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** rarity_1 to rarity_6: as many gems as an item has stars, in the tone of its ground, which is slot_0 to slot_5. */
const sprites: Sprites = {
  /** At the corner of a drawing: a pattern to sew after. */
  drawing_mark: drawing(
    36,
    36,
    circle(18, 18, 17, C.white) +
      circle(18, 18, 14.5, C.sky[500]) +
      line('M11 24L24 11M14 27L27 14M18 11L27 20M11 18L20 27', C.white, 2, { opacity: 0.9 }),
  ),
  /** Turns behind a gift that can be opened. */
  rays: drawing(
    160,
    160,
    glow(80, 80, 78, C.gold[300], 0.85) +
      range(12, i =>
        path(
          'M80 80L68 4Q80 0 92 4Z',
          lin([
            [i % 2 ? C.white : C.gold[300], 0, 0],
            [C.gold[300], 1, 0.9],
          ]),
          {
            transform: `rotate(${i * 30} 80 80)`,
          },
        ),
      ),
  ),
  /** Round the currency of which the player can store no more. */
  capsule_full: drawing(56, 48, ring(1.5, 1.5, 53, 45, 22.5, C.blush[500], 3), { scale9: [23, 24, 23, 24] }),
  /** Veil and tick over what has been collected. */
  slot_got: drawing(60, 60, rect(0, 0, 60, 60, 20, C.white, { opacity: 0.62 }), { scale9: [24, 24, 24, 24] }),
};
for (let stars = 1; stars <= 6; stars++) {
  const tone = quality[stars - 1]!.gem;
  sprites[`rarity_${stars}`] = drawing(
    2 + stars * 12,
    16,
    range(stars, i => gem(7 + i * 12, 8, 7, C.white) + gem(7 + i * 12, 8, 5, tone)),
  );
}

export default sprites;
