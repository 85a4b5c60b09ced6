/** The way from 0 to 1, by the part of the time that has passed. */
export type EaseFunction = (t: number) => number;

const quad: EaseFunction = t => t * t;
const cubic: EaseFunction = t => t * t * t;
const quart: EaseFunction = t => t * t * t * t;
const quint: EaseFunction = t => t * t * t * t * t;
const sine: EaseFunction = t => 1 - Math.cos((t * Math.PI) / 2);
/** Takes a run-up of a tenth of the way. */
const back: EaseFunction = t => t * t * (2.70158 * t - 1.70158);

/** `In` begins slowly, `Out` ends slowly. */
export const Ease = {
  linear: (t: number) => t,
  quadIn: quad,
  quadOut: out(quad),
  quadInOut: inOut(quad),
  cubicIn: cubic,
  cubicOut: out(cubic),
  cubicInOut: inOut(cubic),
  quartIn: quart,
  quartOut: out(quart),
  quartInOut: inOut(quart),
  quintIn: quint,
  quintOut: out(quint),
  quintInOut: inOut(quint),
  sineIn: sine,
  sineOut: out(sine),
  sineInOut: inOut(sine),
  backIn: back,
  backOut: out(back),
  backInOut: inOut(back),
} satisfies Record<string, EaseFunction>;

function out(ease: EaseFunction): EaseFunction {
  return t => 1 - ease(1 - t);
}

function inOut(ease: EaseFunction): EaseFunction {
  return t => (t < 0.5 ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2);
}
