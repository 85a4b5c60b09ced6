import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';

/** The outfits that come with a privilege card, for as long as that runs. */
const CARDS: Record<number, { name: string; days: 'weekCardDays' | 'monthCardDays' }> = {
  101: { name: '星光卡', days: 'weekCardDays' },
  102: { name: '星耀卡', days: 'monthCardDays' },
};

/** The name of the card that an outfit waits for; nothing when it can be used. */
export function missingCard(planId: number): string | undefined {
  const card = CARDS[planId];
  if (!card) return undefined;
  const days = App.getModel('WeifareModel').getPrivilegeCardInfo()?.[card.days] ?? 0;
  return days > 0 ? undefined : card.name;
}

/** Asks whether the player wants the card. */
export function offerCard(name: string): void {
  const buy = new CallFunc(() => GameWinManager.setWinID(SystemInfo.WEIFARE_MONTH_CARD), CARDS);
  const question = `您还没有${name}\n是否前往购买${name}`;
  App.ViewMgr.open(ViewConf.CommonTipsView, [new CommonTipsViewParam(`暂无${name}`, question, 2, ['前往'], buy)]);
}
