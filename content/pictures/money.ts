import { MONEY } from '../art/items/money.ts';
import { drawing } from '../art/kit/svg.ts';
import type { Drawing, Pictures } from '../types.ts';

export default Object.fromEntries(
  Object.entries(MONEY).map(([name, draw]) => [
    `icon/item/${name}.png`,
    (): Drawing => drawing(128, 128, draw(), { scale: 2 }),
  ]),
) satisfies Pictures;
