import { RoomView } from '#common/RoomView';
import { eRunActionType } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { catchSecondTap } from '#core/stage/doubleTap';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { Ease, Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import type { Process } from '#proto/gen/business';
import type { BusinessScoreList } from './BusinessScoreList.ts';
import { BusinessScoreModel } from './BusinessScoreModel.ts';

const ROW = 220;
const TIME = 500;
const FOOT = 68;

export interface BusinessScoreView extends Parts<'BusinessScoreViewSkin'> {}

/** The player's shops before the public. A tap on one shows its stages. */
export class BusinessScoreView extends RoomView {
  /** The row whose stages show. */
  private opened: BusinessScoreList | null = null;
  private isMoving = false;
  /** How far the list was scrolled before. */
  private scrolledBefore = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BusinessScoreViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('BusinessScoreTips12');
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { attrEnum: AttrEnum.goldCoin },
    ]);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addEvent(Ev.ITEM_TAP, this.eList, this.onRow);
  }

  override open(): void {
    super.open();
    this.showShops();
    this.welcomeNew();
  }

  protected override addModelEvents(): void {
    const model = App.getModel('BusinessScoreModel');
    model.addEventListen(BusinessScoreModel.BUSINESSSCORE_INFO_CHANGE, this.showShops, this);
  }

  /** What the last judgement has brought, the player sees when she is back. */
  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    this.browser.catchUp();
  }

  override resetViewSize(): void {
    super.resetViewSize();
    if (!this.opened) this.scrollerList.height = this.listHeight;
  }

  private get listHeight(): number {
    return this.content.height - this.scrollerList.top - FOOT;
  }

  /** They come in once: news, and a way that leads here from here, find them in their places. */
  private showShops(): void {
    const entrance = this.eList.rowCount ? eRunActionType.Null : eRunActionType.EnterEff1;
    this.eList.updateSource(App.getModel('BusinessScoreModel').getProcessesList(), entrance);
  }

  private welcomeNew(): void {
    const model = App.getModel('BusinessScoreModel');
    if (!model.getNewScore().length) return;
    this.scrollerList.validateNow();
    const rows = this.eList.madeRows as BusinessScoreList[];
    const fresh = rows.filter(row => row.data && model.getIsNewScore(row.data.businessId));
    for (const row of fresh) row.playUnlock();
    model.clearNewScore();
    if (!fresh.length) return;
    const scrollY = Math.max(0, fresh[0]!.y + ROW - this.scrollerList.height);
    Tween.get(this.eList, { override: true }).to({ scrollY }, 100);
  }

  // ---- the stages of one shop

  private onRow({ row, item }: ItemTap<Process>): void {
    if (this.isMoving) return;
    App.SoundMgr.playUIClick();
    const shop = row as BusinessScoreList;
    if (shop.isLocked) return App.TipsCtrl.popTip(shop.lockText);
    if (this.opened) this.closeStages(this.opened);
    else this.openStages(shop, item);
  }

  /** Only its own row remains of the list. */
  private openStages(shop: BusinessScoreList, process: Process): void {
    const { browser, scrollerList, eList } = this;
    this.opened = shop;
    shop.isOpen = true;
    this.scrolledBefore = eList.scrollY;
    scrollerList.scrollPolicyY = 'off';
    browser.show(process);
    Object.assign(browser, { visible: true, alpha: 0 });
    this.move(1, { height: ROW }, { scrollY: shop.y });
  }

  private closeStages(shop: BusinessScoreList): void {
    this.opened = null;
    shop.isOpen = false;
    this.move(0, { height: this.listHeight }, { scrollY: this.scrolledBefore });
  }

  private move(alpha: 0 | 1, height: { height: number }, scroll: { scrollY: number }): void {
    const { browser, scrollerList, eList, grpTips } = this;
    this.isMoving = true;
    // Something else slides beneath the finger.
    catchSecondTap();
    Tween.get(browser, { override: true }).to({ alpha }, TIME);
    Tween.get(grpTips, { override: true }).to({ alpha: 1 - alpha }, TIME);
    Tween.get(eList, { override: true }).to(scroll, TIME, Ease.quadInOut);
    Tween.get(scrollerList, { override: true })
      .to(height, TIME, Ease.quadInOut)
      .call(() => {
        this.isMoving = false;
        browser.visible = alpha > 0;
        if (!alpha) scrollerList.scrollPolicyY = 'auto';
      });
  }
}
