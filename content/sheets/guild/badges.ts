import { C, drawing, lin, rect, ring, text } from '../../art/kit/svg.ts';
import { sewnButton } from '../../art/places/people/buttonCounter.ts';
import { rosette } from '../../art/places/people/cloakroom.ts';
import type { Sprites } from '../../types.ts';

const medal = (place: number, tones: [string, string]) =>
  drawing(
    44,
    52,
    rosette(tones) + text(22, 19, String(place), 'caption', C.plum[900], { anchor: 'middle', weight: 700 }),
  );

const plate = (light: string, edge: string) =>
  drawing(96, 34, rect(1, 1, 94, 32, 16, lin([C.white, light])) + ring(1, 1, 94, 32, 16, edge, 1.6), {
    scale9: [16, 20, 16, 20],
  });

/** Ranks in a guild, and those of the guilds. */
export default {
  icon_cy: drawing(44, 52, sewnButton(22, 26, 17, C.mint[400])),
  icon_fhz: drawing(44, 52, rosette([C.lilac[300], C.lilac[500]])),
  icon_hz: drawing(44, 52, rosette([C.gold[300], C.gold[500]])),
  pic_fuhz: plate(C.lilac[200], C.lilac[500]),
  pic_hz: plate(C.gold[200], C.gold[500]),
  icon_no1: medal(1, [C.gold[300], C.gold[500]]),
  icon_no2: medal(2, ['#E9EDF4', '#A9B4C6']),
  icon_no3: medal(3, ['#F0C9A4', '#B9774A']),
} satisfies Sprites;
