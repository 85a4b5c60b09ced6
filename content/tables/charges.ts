import type { Tables } from '#config/ConfigUtil';
import { eCharge } from '#config/chargeTypes';
import type { Award } from '#config/rows/award';
import type { ChargeConf } from '#config/rows/welfare';
import { diamonds, FILM, hours, item, WISH } from '../awards.ts';
import { PEDLAR } from '../ids/pedlar.ts';

type Product = Omit<ChargeConf, 'id' | 'type'>;

/** Of one kind, by their ids. */
const kind = (type: eCharge, rows: Record<number, Product>): Record<number, ChargeConf> =>
  Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), type, ...row }]));

const STONES = 10;
/** As many again the first time. */
const stones = (money: number): Product => ({ money, diamond: money * STONES, firstDiamond: money * STONES });
const card = (money: number): Product => ({ money, diamond: money * STONES });

type Pack = [name: string, money: number, countLimit: number, awards: Award[]];
/** Sold so many times a day, in this order. */
const PACKS: Pack[] = [
  ['蝴蝶结练习装', 6, 3, [hours(4), diamonds(60), item(2044, 3)]],
  ['愿望试用装', 12, 1, [item(WISH, 3), diamonds(120), item(2016, 5)]],
  ['一只猫的家庭装', 30, 1, [item(FILM, 5), diamonds(300), item(2022, 2)]],
  ['月光加量装', 68, 1, [item(WISH, 10), diamonds(680), item(2020, 6)]],
  ['双休日替班装', 98, 1, [hours(48), diamonds(980), item(2019, 8)]],
];

/** A drawing of the pedlar's for each shop, and tickets to see what he has missed. */
const BUNDLES = PEDLAR.flatMap(({ id, missed }) =>
  missed ? [{ name: missed, money: 12, awards: [item(id, 1), diamonds(120), item(FILM, 5)] }] : [],
);

/** From this id on. */
const numbered = (first: number, rows: Product[]) => Object.fromEntries(rows.map((row, i) => [first + i, row]));

export default {
  /** Everything that costs real money. A feature that sells something of its own puts its rows here. */
  ChargeConf: {
    ...kind(eCharge.DIAMONDS, {
      1: stones(6),
      2: stones(30),
      3: stones(68),
      4: stones(128),
      5: stones(198),
      6: stones(328),
      7: stones(648),
    }),
    ...kind(eCharge.CARD, { 9: card(30), 10: card(98) }),
    ...kind(eCharge.SEASON, { 11: { money: 30 }, 19: { money: 68 } }),
    ...kind(
      eCharge.DAILY_PACK,
      numbered(
        21,
        PACKS.map(([name, money, countLimit, awards], i) => ({ idx: i + 1, name, money, countLimit, awards })),
      ),
    ),
    ...kind(eCharge.BUNDLE, numbered(31, BUNDLES)),
    ...kind(eCharge.LIMITED_GIFT, { 41: { money: 6 }, 42: { money: 12 }, 43: { money: 30 } }),
  },
  ChargeMiscConf: { moneyToVipExp: 10 },
} satisfies Partial<Tables>;
