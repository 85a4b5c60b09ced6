import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { Ev, type Group, type Parts } from '#engine';
import { flyToPurse, prepareCoins } from '../widgets/money/toPurse.ts';
import { RewardListPopupView } from './RewardListPopupView.ts';

export interface PopupView extends Parts<'PopupViewSkin'> {}

/** The award popup. Awards that come while it is open wait for its next page. */
export class PopupView extends BaseUxView {
  private page: RewardListPopupView | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PopupViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TAP, this.viewBg, this.clickViewBg);
  }

  override open(awards: Award[]): void {
    super.open();
    App.SoundMgr.playUIGetAward();
    prepareCoins();
    // The window manager has just taken the one before away.
    const { RewardPopupViewCtrl } = App;
    this.closeCb = new CallFunc(RewardPopupViewCtrl.popupNewCloset, RewardPopupViewCtrl);
    this.showPage(awards);
  }

  private showPage(awards: Award[]): void {
    this.closePage();
    const page = new RewardListPopupView(this);
    // Not the window manager's, but it sounds like its like.
    page.viewKey = App.ViewConf.RewardListPopupView.key;
    page.addToParent();
    page.open(awards);
    page.showAction(VIEW_ACTION_SCALE);
    this.page = page;
  }

  private closePage(): void {
    this.page?.close();
    this.page?.removeFromParent();
    this.page?.destroy();
    this.page = null;
  }

  clickViewBg(): void {
    const { RewardPopupViewCtrl } = App;
    if (!RewardPopupViewCtrl.awards.length) return flyToPurse(this.page?.gains ?? [], () => this.closeSelf());
    this.closePage();
    RewardPopupViewCtrl.popupView(true);
  }

  override close(): void {
    this.closePage();
    super.close();
  }
}

registerClasses({ PopupView });
