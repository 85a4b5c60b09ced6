import { at, drawing } from '../../art/kit/svg.ts';
import { nightShop, nightSill, slip, takings } from '../../art/places/shops/nightShop.ts';
import { sleepingCat, snore } from '../../art/places/shops/sleepingCat.ts';
import type { Pictures } from '../../types.ts';

/** The little shop that earns by itself, its cat and its takings: wherever incomes are told. */
export default {
  'ui/income/night_shop.png': () => drawing(700, 1020, at(30, 40, nightShop()), { scale: 1.5 }),
  'ui/income/night_sill.png': () => drawing(640, 400, nightSill(), { scale: 1.5 }),
  'ui/income/takings.png': () => drawing(500, 150, takings(500, 150), { scale: 1.5 }),
  'ui/income/takings_front.png': () => drawing(440, 70, takings(440, 70, 46, 5), { scale: 1.5 }),
  'ui/income/sleeping_cat.png': () => drawing(330, 216, sleepingCat(), { scale: 2 }),
  'ui/income/snore.png': () => drawing(120, 110, snore(), { scale: 2 }),
  'ui/income/till_slip.png': () => drawing(560, 260, at(10, 0, slip()), { scale: 1.5 }),
  /** With room for all shops. */
  'ui/income/long_slip.png': () => drawing(580, 310, at(10, 0, slip(560, 290)), { scale: 1.5 }),
} satisfies Pictures;
