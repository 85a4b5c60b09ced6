import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';
import type { SGetAward } from '#proto/gen/arena';
import { eSettlement } from '../ArenaCtrl.ts';
import { badgeOf, danName } from '../ArenaDanList.ts';

const STATES = { [eSettlement.WEEK]: 'week', [eSettlement.SEASON]: 'season', [eSettlement.PROMOTION]: 'promotion' };

export interface ArenaSettleAccountsTipsView extends Parts<'ArenaSettleAccountsTipsViewSkin'> {}

/** The end of a week or of a season, or a new dan, with what it has brought. */
export class ArenaSettleAccountsTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaSettleAccountsTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.closeSelf);
    this.addEvent(Ev.ITEM_TAP, this.list, ({ row }: ItemTap<Award>) => (row as SlotItem).popupItemTips());
  }

  override open({ type, dan, rank }: SGetAward): void {
    super.open();
    this.currentState = STATES[type as eSettlement];
    this.labDanLevel.text = danName(dan);
    this.imgDanLevel.source = badgeOf(dan);
    this.labRank.text = `结算排名:${ArenaConfHelp.getArenaRank(rank)}`;
    if (type === eSettlement.PROMOTION) this.labDes.text = ArenaConfHelp.getArenaRankConf(dan)?.des ?? '';
    const awards = awardsOf(type, dan, rank);
    UxUtils.setList(this.list, awards);
    App.getModel('CommModel').setAwardList(awards);
  }

  override showAction(): void {
    super.showAction(VIEW_ACTION_SCALE);
  }

  /** What has come can be shown now, like a card that it has completed. */
  override close(): void {
    super.close();
    App.RewardPopupViewCtrl.popupView();
  }
}

function awardsOf(type: eSettlement, dan: number, rank: number): readonly Award[] {
  if (type === eSettlement.WEEK) return ArenaConfHelp.getArenaWeekAwards(dan, rank);
  if (type === eSettlement.SEASON) return ArenaConfHelp.getArenaSeasonAward(dan, rank);
  return ArenaConfHelp.getArenaDanUpAwardConf(dan);
}
