import { TowerConfHelp } from '#config/helpers/TowerConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { lookOf } from './looks.ts';

export interface TowerRewardTipsView extends Parts<'TowerRewardTipsViewSkin'> {}

/** What all floors of a tower bring. The top floor always shows, below the others. */
export class TowerRewardTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TowerRewardTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    App.TimerMgr.doFrame(1, 0, this.onSliderDragMove, this);
  }

  override open(attrType: number): void {
    super.open();
    const floors = TowerConfHelp.getTowerConfs(attrType);
    const cleared = App.getModel('TowerModel').getTower(attrType)?.level ?? 0;
    this.title = `${lookOf(attrType).name}奖励`;
    this.labProgress.text = formatLang(App._T.find('BusinessScoreTips6'), cleared, floors.length);
    UxUtils.setList(this.list, floors);
    this.topFloor.data = floors.at(-1)!;
    this.setScrollH(cleared);
  }

  /** The last floor that she has cleared stands at the top. */
  private setScrollH(cleared: number): void {
    this.validateNow();
    UxUtils.scrollToIndex(this.scroller, this.list, Math.max(0, cleared - 1));
  }

  /** There is more below. */
  private onSliderDragMove(): void {
    const { list, scroller, imgMore } = this;
    imgMore.visible = list.scrollY + scroller.height < list.contentHeight - 1;
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
  }
}
