import { figure } from '../../cast/figure.ts';
import type { PersonName } from '../../cast/people/index.ts';
import { at, C, clip, fading, group, lin, line, path, range, rect, ring } from '../../kit/svg.ts';
import { HOURS, view } from './bondTerrace.ts';

/** The men of the bonds: each has an hour of the terrace and a colour. */
export const FRIENDS = {
  designer: { hour: HOURS.dusk, tone: '#4FA58E' },
  photographer: { hour: HOURS.dawn, tone: '#5C93CC' },
  partner: { hour: HOURS.night, tone: '#8A5A9E' },
} as const satisfies Partial<Record<PersonName, object>>;
export type FriendName = keyof typeof FRIENDS;

export const [ARCH_W, ARCH_H] = [216, 560];
const ARCH = `M6 ${ARCH_H - 26}V108A102 102 0 0 1 210 108V${ARCH_H - 26}Q210 ${ARCH_H - 6} 190 ${ARCH_H - 6}H26Q6 ${ARCH_H - 6} 6 ${ARCH_H - 26}Z`;

/** He stands in a window of his terrace; as long as she hasn't met him, somebody stands there in the dark. */
export function archPortrait(name: FriendName, met: boolean): string {
  const him = at(108 - 360 * 0.46, 66, figure(name, { mood: 'happy' }), 0.46);
  const inside = at(-192, -60, view(FRIENDS[name].hour), 0.62);
  const dark =
    `<filter id="unmet" filterUnits="userSpaceOnUse" x="0" y="0" width="${ARCH_W}" height="${ARCH_H}"><feFlood flood-color="#3E2E56"/><feComposite in2="SourceAlpha" operator="in"/></filter>` +
    rect(0, 0, ARCH_W, ARCH_H, 0, fading('#4B3F70', 0.45, 0.7)); // biome-ignore format: a table
  return (
    path(ARCH, '#3A1B3C', { opacity: 0.28, transform: 'translate(0 6)' }) +
    clip(path(ARCH, '#000'), inside + (met ? him : dark + group(him, { filter: 'url(#unmet)' }))) +
    path(ARCH, 'none', { stroke: C.gold[500], 'stroke-width': 9 }) +
    path(ARCH, 'none', { stroke: lin([C.gold[200], C.gold[400]], 'd'), 'stroke-width': 6 })
  );
}

/** Cloth of his colour with a hem of lace: it covers where his picture ends. It stretches. */
export const curtainHem = (name: FriendName, w: number, h: number) =>
  range(
    w / 40,
    i => path(`M${i * 40} 24a20 20 0 0 1 40 0Z`, C.white) + ring(i * 40 + 13, 10, 14, 14, 7, '#F3D9DE', 2),
  ) +
  rect(0, 22, w, h - 22, 0, lin([FRIENDS[name].tone, [C.plum[700], 1]])) +
  rect(0, 22, w, 7, 0, C.white, { opacity: 0.9 }) +
  line(`M0 44H${w}`, C.gold[300], 2, { 'stroke-dasharray': '10 8' });
