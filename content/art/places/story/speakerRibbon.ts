import { C, lin, line, mix, path, shadow } from '../../kit/svg.ts';

/** The ribbon with a speaker's name, 190 x 56, in any colour; its folded end hangs below. It stretches. */
export const speakerRibbon = (tone: string) =>
  path('M8 50H34V70Z', mix(tone, C.plum[900], 0.42)) +
  shadow(0, 0, 178, 56, 8) +
  path('M0 6Q0 0 6 0H190L174 28L190 56H6Q0 56 0 50Z', lin([mix(tone, C.white, 0.2), mix(tone, C.plum[900], 0.1)])) +
  line('M10 7H178M10 49H178', C.white, 1.5, { 'stroke-dasharray': '7 6', opacity: 0.75 });
