/*
 * Draws a sleeping cat and the letters of its snoring as two separate SVG strings with fixed
 * coordinates. The cat is layered from back to front: body with its markings, tail, paws, and last
 * the head, whose chin comes down over the paws. A change of order would therefore change what
 * lies in front.
 */
import { C, circle, clip, group, lin, line, oval, path, range, text } from '../../kit/svg.ts';

/** The street's orange cat, curled up and fast asleep. 330 x 200, lying on y 190. */

const FUR = ['#FBD2A0', '#F2AC6C', '#DE8A4C'];
/**
 * Shared by the marks on body, tail and head; they differ only in opacity, from 0.6 to 0.75.
 */
const STRIPE = '#C96F38';

export function sleepingCat(): string {
  // Used twice, as the painted body and as the shape that cuts its markings. The stripes start
  // above the back and the hind leg reaches y 196, so both rely on that cut to end at the outline.
  const body = 'M44 186C14 128 62 52 158 48C252 44 318 100 302 164C298 184 282 190 262 190H74Q52 192 44 186Z';
  return (
    path(body, lin([FUR[0]!, [FUR[1]!, 0.5], FUR[2]!])) +
    clip(
      path(body, '#000'),
      path(
        'M120 40Q130 76 118 100M156 38Q170 74 160 104M194 40Q212 74 206 108M232 52Q254 82 250 116M268 76Q290 100 286 132',
        'none',
        {
          stroke: STRIPE,
          'stroke-width': 11,
          'stroke-linecap': 'round',
          opacity: 0.62,
        },
      ) +
        // the hind leg, drawn up
        path('M190 192C176 140 212 112 252 118C292 124 306 160 296 196Z', lin([FUR[0]!, FUR[1]!])) +
        path('M190 192C176 140 212 112 252 118', 'none', { stroke: FUR[2]!, 'stroke-width': 3, opacity: 0.7 }) +
        oval(120, 60, 70, 16, C.white, { opacity: 0.28 }),
    ) +
    // the tail comes round in front
    line('M292 168C290 198 236 194 200 182C178 175 158 172 142 178', '#D07F47', 31) +
    line('M292 166C290 194 236 191 200 179C178 172 158 169 142 175', FUR[1]!, 27) +
    line('M276 184L284 196M244 178L246 196M212 170L208 188', STRIPE, 7, { opacity: 0.7 }) +
    line('M164 171Q152 171 143 175', '#FFF8EE', 27) +
    // paws below the chin
    oval(96, 182, 25, 11, '#F7DCC0') +
    oval(94, 180, 24, 10, '#FFF8EE') +
    line('M84 178v6M94 177v7', '#E7B98F', 2) +
    group(
      path('M-48-18L-50-62Q-48-70-40-66L-12-44ZM48-18L50-62Q48-70 40-66L12-44Z', lin([FUR[1]!, FUR[2]!])) +
        path('M-42-30L-43-56L-24-42ZM42-30L43-56L24-42Z', '#F3A9A0') +
        path(
          'M0-48C40-48 60-24 58 2C56 30 30 42 0 42C-30 42-56 30-58 2C-60-24-40-48 0-48Z',
          lin([FUR[0]!, [FUR[1]!, 0.7], FUR[2]!]),
        ) +
        line('M0-46V-26M-14-44V-30M14-44V-30', STRIPE, 6, { opacity: 0.75 }) +
        line('M-56-4L-42-2M-55 10L-43 9M56-4L42-2M55 10L43 9', STRIPE, 5, { opacity: 0.6 }) +
        path('M0 2C22 2 32 16 28 28C22 40 10 42 0 42C-10 42-22 40-28 28C-32 16-22 2 0 2Z', '#FFF8EE') +
        line('M-38-4Q-26 8-14-2M14-2Q26 8 38-4', '#5A2C2A', 3.6) +
        line('M-38-4L-42-7M38-4L42-7', '#5A2C2A', 2.4) +
        path('M-7 10H7Q6 17 0 18Q-6 17-7 10Z', '#E87F84') +
        line('M0 18Q-2 27-11 25M0 18Q2 27 11 25', '#7A4038', 2.6) +
        circle(-36, 14, 9, '#F58F86', { opacity: 0.42 }) +
        circle(36, 14, 9, '#F58F86', { opacity: 0.42 }) +
        line('M-30 20L-62 16M-30 26L-60 30M30 20L62 16M30 26L60 30', '#FFF8EE', 1.8, { opacity: 0.9 }),
      { transform: 'translate(88 138) rotate(-7)' },
    )
  );
}

/** What it says in its sleep, 120 x 110: the smallest sign comes first. */
export const snore = () =>
  range(3, i =>
    text([14, 42, 76][i]!, [92, 64, 28][i]!, 'z', 'strong', '#7E3550', {
      size: [26, 36, 50][i]!,
      weight: 700,
      attributes: { stroke: '#FFF6DC', 'stroke-width': 7, 'stroke-linejoin': 'round', 'paint-order': 'stroke' },
    }),
  );
