import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { isOpen } from '../openSystems.ts';
import type { Award } from '../rows/award.ts';
import type { GiftGameBonusConf, GiftGameMiscConf } from '../rows/giftGame.ts';
import { SystemInfo } from '../SystemInfo.ts';

export class GiftGameAwardConfHelp {
  /** The last level of the game. */
  static maxLv = 0;

  static initConf(): void {
    GiftGameAwardConfHelp.maxLv = Math.max(0, ...Object.values(table('GiftGameAwardConf') ?? {}).map(row => row.level));
  }

  static getGiftGameAwardConf(id: number): Award | null {
    return table('GiftGameAwardConf')[id]?.award ?? null;
  }

  /** The gifts that the boxes of a level may hold. */
  static getGiftByLv(level: number): number[] | undefined {
    return byLevel().get(level);
  }

  static getGiftGameBonusConfs(): Record<number, GiftGameBonusConf> {
    return table('GiftGameBonusConf');
  }

  /** Every bonus up to this level. */
  static getExtraBigGiftList(level: number): Award[] {
    const rows = Object.entries(table('GiftGameBonusConf')).filter(([key]) => Number(key) <= level);
    return rows.flatMap(([, { award }]) => award);
  }

  static getGiftGameMiscConf(): GiftGameMiscConf {
    return table('GiftGameMiscConf');
  }

  /** Whether her energy is full. */
  static getRed(): boolean {
    const game = isOpen(SystemInfo.GIFT_GAME) && App.getModel('GiftOpenMiniGameModel')?.gameInfo;
    return !!game && game.energy >= game.energyMax;
  }
}

const byLevel = derived(() => {
  const gifts = new Map<number, number[]>();
  for (const { level, awardId } of Object.values(table('GiftGameAwardConf'))) {
    gifts.set(level, [...(gifts.get(level) ?? []), awardId]);
  }
  return gifts;
});

registerClasses({ GiftGameAwardConfHelp });
