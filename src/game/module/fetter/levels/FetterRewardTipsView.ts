import { FetterEvents } from '#common/events/FetterEvents';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface FetterRewardTipsView extends Parts<'FetterRewardTipsViewSkin'> {}

const ROW = 163;

/** What the levels of a bond bring. */
export class FetterRewardTipsView extends BaseUxView {
  private manId = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FetterRewardTipsViewSkin';
  }

  override open(manId: number): void {
    this.manId = manId;
    super.open();
    this.title = App._T.find('TITLE14');
    this.list.alpha = 0;
    this.scrollToNext();
  }

  protected override addModelEvents(): void {
    App.getModel('FetterModel').addEventListen(FetterEvents.FETTER_LIST_CHANGE, this.fill, this, true);
  }

  private fill(): void {
    UxUtils.setList(this.list, FetterConfHelp.getFetterLevelConfs(this.manId));
  }

  /** The first level whose reward hasn't been claimed stands at the top. */
  @delayFrame(3)
  private scrollToNext(): void {
    const claimed = App.getModel('FetterModel').getFetterManData(this.manId)?.fetterRewarded ?? [];
    const levels = FetterConfHelp.getFetterLevelConfs(this.manId);
    const next = levels.findIndex(({ level }) => !claimed.includes(level));
    const end = Math.max(0, this.list.contentHeight - this.scroller.height);
    this.list.scrollY = next < 0 ? end : Math.min(end, ROW * next);
    this.list.alpha = 1;
  }
}
