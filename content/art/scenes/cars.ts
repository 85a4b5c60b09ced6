/*
 * Builds a car as one string of SVG around its own middle, facing right. The kind selects an
 * outline, its glass and a few extras, the light decides between day colours and lit lamps, and
 * only the last step moves the finished body into place and mirrors it if asked.
 */
import { at, C, circle, fading, lin, mix, oval, path, rect, text } from '../kit/svg.ts';
import { hung } from './clothes.ts';
import type { Light } from './light.ts';

const white = C.white;

type CarKind = 'mini' | 'van' | 'cab';
/** Cars, about 210 long, wheels on y = 0; facing right, flip with scale -1. kind: mini, van, cab. */
export const car = (
  x: number,
  y: number,
  L: Light,
  { tone = C.blush[400] as string, kind = 'mini' as CarKind, flip = false } = {},
) => {
  const t = L.t;
  // Mixing happens on the raw tone and the light is applied to the result, so the shading follows
  // any body colour by day and by night.
  const c = lin([t(mix(tone, white, 0.35)), [t(tone), 0.6], t(mix(tone, C.plum[700], 0.15))]);
  // A new kind needs an entry both here and in `glass`.
  const shape = {
    mini: 'M-96-22Q-100-54-78-60Q-66-100-34-104H18Q48-104 66-64Q96-60 98-38V-20Q98-14 90-14H-88Q-96-14-96-22Z',
    van: 'M-102-20V-92Q-102-112-82-112H30Q56-112 72-70Q102-64 104-40V-20Q104-14 96-14H-94Q-102-14-102-20Z',
    cab: 'M-104-24Q-106-56-70-60Q-56-94-26-96H24Q48-96 66-62Q104-58 106-38V-22Q106-14 98-14H-96Q-104-14-104-24Z',
  }[kind];
  const glass = {
    mini: 'M-68-62Q-58-92-34-94H-10V-62ZM0-62V-94H16Q40-94 56-62Z',
    van: 'M22-70V-100H30Q48-100 60-70Z',
    cab: 'M-60-60Q-48-86-26-87H-6V-60ZM4-60V-87H22Q42-87 56-60Z',
  }[kind];
  // Shadow and headlight beam come first so that the body covers where they start. The van's
  // lettering is mirrored once here when `flip` is set, and again with the whole car: -1 times -1
  // is 1, so it stays readable. It is centred on its own origin, so the first mirroring does not
  // shift it.
  const body =
    oval(0, 1, 108, 9, t(C.plum[900]), { opacity: 0.2 }) +
    (L.lit ? path('M98-40L300-66V14L98-24Z', fading('#FFEDB8', 0.5, 0, 'h')) : '') +
    path(shape, c) +
    path(glass, L.lit ? lin([t('#C4D7EE'), t('#93A9CB')]) : lin(['#E3F4FA', '#B9DCEB'])) +
    rect(-98, -40, 196, 4, 2, t(white), { opacity: 0.55 }) +
    (kind === 'van'
      ? rect(-92, -100, 100, 50, 8, t(white), { opacity: 0.9 }) +
        hung(-66, -97, 44, 'dress', 'rose') +
        at(
          -20,
          -75,
          text(0, 0, '送衣', 'caption', t(C.blush[600]), { weight: 700, family: 'display', anchor: 'middle' }),
          flip ? [-1, 1] : 1,
        )
      : '') +
    (kind === 'cab' ? rect(-18, -108, 34, 13, 5, L.lit ? '#FFE9A8' : t(C.gold[300])) : '') +
    (kind === 'mini' ? rect(-30, -112, 44, 9, 3, t('#D9A98A')) + rect(-24, -126, 30, 15, 4, t(C.lilac[300])) : '') +
    rect(86, -44, 14, 12, 5, L.lit ? '#FFF6D0' : t('#FFF3D0')) +
    rect(-102, -42, 9, 13, 4, L.lit ? '#FF7C8C' : t(C.blush[600])) +
    [-58, 58]
      .map(
        k =>
          circle(k, -15, 21, t(C.plum[900])) + circle(k, -15, 12, t(C.cream[300])) + circle(k, -15, 5, t(C.plum[400])),
      )
      .join('');
  return at(x, y, body, flip ? [-1, 1] : 1);
};
