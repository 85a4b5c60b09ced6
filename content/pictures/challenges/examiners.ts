import { figure } from '../../art/cast/figure.ts';
import { drawing } from '../../art/kit/svg.ts';
import { CAST } from '../../ids/cast.ts';
import type { Pictures } from '../../types.ts';

/** All of the town judges once, as far as one sees them behind the examiners' table. */
export default Object.fromEntries(
  Object.values(CAST).map(name => [
    `icon/checkNpcIcon/${name}.png`,
    () => drawing(720, 880, figure(name, { mood: 'happy' })),
  ]),
) satisfies Pictures;
