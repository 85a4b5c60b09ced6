import { BagEvents } from '#common/events/BagEvents';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { WishConfHelp } from '#config/helpers/WishConfHelp';
import { eBagType } from '#config/itemTypes';
import { eStoreType } from '#config/rows/shop';
import type { WishPoolConf } from '#config/rows/wish';
import { App } from '#core/App';
import { callLater } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type DisplayObject, type Group, type Label, Shape, Tween } from '#engine';
import { WishModel } from '../WishModel.ts';

const FADE = 500;
/** Of the great bubble, without its film. */
const RADIUS = 296;
/** The rules; in the edition that lives on adverts, others. */
const [RULES, ADVERT_RULES] = [22, 44];

/**
 * A pool of wishes, as a page of the window: that gives it its `poolId`, sets it up and opens it each time that it shows it,
 * and closes it when another one comes.
 */
export abstract class BaseWishView extends BaseUxComponent {
  /** A `WishPoolConf` key; 0 before the first time. */
  poolId = 0;
  protected rewardLibId = 1;
  /** Which of the two layers in the great bubble is in front, and whom it shows: nobody yet. */
  protected bgIdx = 0;
  protected iconIdx = -1;

  protected get pool(): WishPoolConf {
    return WishConfHelp.getWishPoolConf(this.poolId)!;
  }

  /** The first time comes with the window, which has not said yet what to show. */
  override initUI(): void {
    if (!this.poolId) return;
    const model = App.getModel('WishModel');
    model.addEventListen(WishModel.ON_WISH_INFO_CHANGED, this.updateBtns, this);
    model.addEventListen(WishModel.ON_LOTTERY_DO, this.onLotteryDo, this);
    App.getModel('ClosetModel').addEventListen(ClosetEvents.ADD_CLOTHE, this.showOwned, this);
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.DEL_ITEM, BagEvents.UPDATE_ITEMS])
      bag.addEventListen(bag.getSubEvent(event, eBagType.ipBag), this.updateItem, this);
    const ruleBtn = this.part('ruleBtn')!;
    this.addTouchEvent(ruleBtn, this.showRules);
    this.addTouchEvent(this.part('btnPreview')!, this.preview);
    if (!App.getModel('StoreModel').bCache(eStoreType.QI_YUAN)) {
      App.getCtrl('StoreCtrl').CGetGoodsList(eStoreType.QI_YUAN);
    }
  }

  open(): void {
    this.rewardLibId = this.pool.rewardLibId;
    this.updateBtns();
    this.showOwned();
    this.initBgIcon();
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
    for (const layer of this.layers) Tween.removeTweens(layer);
    // The window may go before it has ever shown this page.
    if (this.poolId) App.getModel('WishModel').openIdxAndBg.set(this.poolId, this.bgIdx);
  }

  // ---- what the pools share

  /** What the buttons say; each pool has its own. */
  protected abstract updateBtns(): void;

  /** A purchase changes several things at once. */
  @callLater(1)
  protected updateItem(): void {
    this.updateBtns();
  }

  protected onLotteryDo(): void {
    App.ViewMgr.open(App.ViewConf.NewWishDrawEffView, [App.getModel('WishModel').getLotteryInfo()!.awards]);
    this.updateBtns();
  }

  private preview(): void {
    App.SoundMgr.playUIClick();
    App.ViewMgr.open(App.ViewConf.TreasureView, [this.rewardLibId]);
  }

  private showRules(): void {
    App.showRuleTipsById(AppVars.isAd ? ADVERT_RULES : RULES);
  }

  private showOwned(): void {
    const prizes = Object.values(WishConfHelp.geWishRewardConfs(this.rewardLibId));
    const closet = App.getModel('ClosetModel');
    const owned = prizes.filter(({ goods: { id } }) => {
      const row = ClosetConfHelp.getClosetConf(id);
      return row && closet.getClothesData(id, row.type);
    });
    this.part<Label>('labHasCount')!.text = `已拥有:${owned.length}/${prizes.length}`;
  }

  // ---- who shows in the great bubble

  /** What is in the great bubble shows nowhere else. */
  protected clipBubble(): void {
    const grpBubble = this.part<Group>('grpBubble')!;
    const disc = new Shape().circle(grpBubble.width / 2, grpBubble.height / 2, RADIUS);
    disc.includeInLayout = false;
    grpBubble.mask = grpBubble.addChild(disc);
  }

  /** The two layers that take turns, each a moment above the other. */
  protected abstract get layers(): readonly [DisplayObject, DisplayObject];

  /** How many there are, and how whoever `iconIdx` names gets into a layer. */
  protected abstract get guests(): number;
  protected abstract fill(layer: number): void;

  /** The layer that was in front last begins. While the window is open, a page that is set up anew keeps its guest. */
  protected initBgIcon(): void {
    this.bgIdx = App.getModel('WishModel').openIdxAndBg.get(this.poolId) ?? 0;
    this.iconIdx = (this.iconIdx < 0 ? this.bgIdx : this.iconIdx) % this.guests;
    this.layers.forEach((layer, i) => {
      Tween.removeTweens(layer);
      layer.visible = i === this.bgIdx;
      layer.alpha = 1;
    });
    this.fill(this.bgIdx);
    App.TimerMgr.remove(this.turn, this);
    App.TimerMgr.doTimer(WishConfHelp.getWishCommConf().bgIconTabTime, 0, this.turn, this);
  }

  private turn(): void {
    const back = this.layers[this.bgIdx]!;
    this.bgIdx = 1 - this.bgIdx;
    const front = this.layers[this.bgIdx]!;
    (front.parent as Group).setChildIndex(front, Number.POSITIVE_INFINITY);
    this.iconIdx = (this.iconIdx + 1) % this.guests;
    this.fill(this.bgIdx);
    front.visible = true;
    front.alpha = 0.4;
    Tween.get(front, { override: true }).to({ alpha: 1 }, FADE);
    Tween.get(back, { override: true }).to({ alpha: 0 }, FADE);
  }
}
