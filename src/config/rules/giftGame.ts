import type { GiftGameMiscConf } from '../rows/giftGame.ts';

/** How many of a floor's four boxes hold bombs. */
export function bombsOn(floor: number, { bombLevel1, bombLevel2 }: GiftGameMiscConf): number {
  return Number(floor >= bombLevel1) + Number(floor >= bombLevel2);
}
