import type { Tables } from '#config/ConfigUtil';
import { eCharge } from '#config/chargeTypes';
import type { ChargeConf } from '#config/rows/ChargeConf';

type Product = Omit<ChargeConf, 'id' | 'type'>;

/** Of one kind, by their ids. */
const kind = (type: eCharge, rows: Record<number, Product>): Record<number, ChargeConf> =>
  Object.fromEntries(Object.entries(rows).map(([id, row]) => [id, { id: Number(id), type, ...row }]));

const STONES = 10;
/** As many again the first time. */
const stones = (money: number): Product => ({ money, diamond: money * STONES, firstDiamond: money * STONES });
const card = (money: number): Product => ({ money, diamond: money * STONES });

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
    ...kind(eCharge.LIMITED_GIFT, { 41: { money: 6 }, 42: { money: 12 }, 43: { money: 30 } }),
  },
  ChargeMiscConf: { moneyToVipExp: 10 },
} satisfies Partial<Tables>;
