import { shadow as shadows, size } from '#engine/skin/tokens';
import { type ButtonKind, pill, roundButton, type Tone } from '../../art/kit/buttons.ts';
import { card } from '../../art/kit/panels.ts';
import { C, drawing, rect, ring, shadow } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

const { bleed } = shadows.rest;
const sprites: Sprites = {};

/** btn_<kind>_<s, m, l>, with _down while it is pressed; btn_off_<size> for all kinds. */
for (const name of ['s', 'm', 'l'] as const) {
  const h = size.button[name].h;
  const w = h + 8;
  const more = { bleed, scale9: [h / 2 - 1, h / 2, h / 2 - 1, h / 2] as [number, number, number, number] };
  for (const kind of ['primary', 'go', 'reward', 'plain'] satisfies ButtonKind[]) {
    sprites[`btn_${kind}_${name}`] = drawing(w, h, pill(0, 0, w, h, kind), more);
    sprites[`btn_${kind}_${name}_down`] = drawing(w, h, pill(0, 0, w, h, kind, 'down'), more);
  }
  sprites[`btn_off_${name}`] = drawing(w, h, pill(0, 0, w, h, 'plain', 'off'), more);
}

/** Round buttons without a sign, 64 wide: round_<tone>. */
for (const tone of ['light', 'plum', 'rose', 'go'] satisfies Tone[])
  sprites[`round_${tone}`] = drawing(64, 64, roundButton(32, 32, undefined, { tone }), { bleed });
sprites.round_light_down = drawing(64, 64, roundButton(32, 32, undefined, { state: 'down' }), { bleed });
sprites.round_off = drawing(64, 64, roundButton(32, 32, undefined, { state: 'off' }), { bleed });

/** The ones that every window has. */
for (const sign of ['close', 'back', 'info'] as const) {
  sprites[`btn_${sign}`] = drawing(64, 64, roundButton(32, 32, sign), { bleed });
  sprites[`btn_${sign}_down`] = drawing(64, 64, roundButton(32, 32, sign, { state: 'down' }), { bleed });
}

/** Answer in a story scene. */
const choice = (fill: string, edge: string) =>
  drawing(100, 84, shadow(0, 0, 100, 84, 42) + rect(0, 0, 100, 84, 42, fill) + ring(5, 5, 90, 74, 37, edge), {
    bleed,
    scale9: [41, 42, 41, 42],
  });
sprites.choice = choice(C.cream[50], C.gold[300]);
sprites.choice_down = choice(C.blush[200], C.blush[500]);

/** Ground of a chosen category tab, 84 x 100. */
sprites.tab_card = drawing(84, 100, card(0, 0, 84, 100, { r: 24 }) + ring(1, 1, 82, 98, 23, C.gold[300]), {
  bleed,
  scale9: [26, 26, 26, 26],
});

export default sprites;
