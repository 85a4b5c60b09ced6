import { lin } from './svg.ts';

/** Drawings of what is still to be made: pale lines on blue paper. */
export const PAPER = lin(['#6FA9D6', '#3F7FB3']);
/** Its back, where a corner is folded over. */
export const BACK = lin(['#CFE5F6', '#8FBFE2']);
/** What it throws on the wall. */
export const SHADOW = '#24567E';

/** A picture in one ink: pale lines and lights on blue. */
export const inInk = (picture: string) =>
  '<filter id="ink" color-interpolation-filters="sRGB"><feColorMatrix type="matrix" values=".3 .34 .2 0 .16 .26 .32 .2 0 .28 .2 .24 .14 0 .46 0 0 0 .94 0"/></filter>' +
  `<g filter="url(#ink)">${picture}</g>`;
