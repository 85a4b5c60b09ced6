import { mergeAwards } from '#common/rewards/sortAwards';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import type { Award } from '#config/rows/award';

/** All that a run has brought when so many floors are passed: the gifts first, then the bonuses. */
export function runGifts(awardIds: readonly number[], passed: number): Award[] {
  const gifts = awardIds.map(id => GiftGameAwardConfHelp.getGiftGameAwardConf(id));
  const found = gifts.filter((gift): gift is Award => gift !== null);
  return mergeAwards([], [...found, ...GiftGameAwardConfHelp.getExtraBigGiftList(passed)]);
}
