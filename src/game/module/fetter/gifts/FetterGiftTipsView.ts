import { BagEvents } from '#common/events/BagEvents';
import { FetterEvents } from '#common/events/FetterEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { GiftItemConfHelp } from '#config/helpers/GiftItemConfHelp';
import { eBagType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, Ev, type Group, Image, type Parts, type StageTouch, stage, Tween } from '#engine';
import type { Item } from '#proto/gen/bag';
import type { Man } from '#proto/gen/fetter';
import { ProtoMap } from '#proto/ProtoMap';
import type { FetterView } from '../FetterView.ts';
import type { FetterGiftTipsList } from './FetterGiftTipsList.ts';

export interface FetterGiftTipsView extends Parts<'FetterGiftTipsViewSkin'> {}

/** Items that can be given. */
const GIFT = 1;
const NONE = 0;
const HOLD = 500;
const AGAIN = 100;
/** A finger that has gone so far wants something else. */
const STRAY = 20;

/** What she can give him: a tap gives one of the chosen kind, a long press one after the other. */
export class FetterGiftTipsView extends BaseUxView {
  private manId = 0;
  private gifts: Item[] = [];
  /** The chosen kind: places change while answers are on their way. It stays so while she looks at his other pages. */
  private chosen: number | undefined;
  private press: { x: number; y: number } | null = null;
  private isHolding = false;
  /** His points before the gifts whose sum she hasn't been told. */
  private initFetters: number | null = null;

  constructor(layer: Group | null = null) {
    super(layer);
    this.skinName = 'FetterGiftTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.ITEM_TAP, this.list, () => {
      App.SoundMgr.playUIClick();
      this.chosen = (this.list.selectedItem as Item | null)?.id ?? NONE;
    });
    this.addTouchEvent(this.btnQw, () => GameWinManager.setWinID(SystemInfo.GIFT_GAME));
    this.addEvent(Ev.TOUCH_BEGIN, this.eGiveBtn, this.pressed);
    // The button doesn't hear of a finger that has left it.
    this.addEvent(Ev.TOUCH_MOVE, stage, this.strayed);
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]) {
      this.addEvent(end, this.eGiveBtn, this.released);
    }
  }

  override open(man?: Man): void {
    super.open();
    const isOther = this.manId !== (man?.id ?? 0);
    this.manId = man?.id ?? 0;
    this.gifts = App.getModel('BagModel')
      .getGiftItemData(GIFT)
      .sort((a, b) => this.rank(a) - this.rank(b));
    // It may have been the last of its kind; and for another man it lies elsewhere, maybe out of sight.
    const isThere = this.gifts.some(({ id }) => id === this.chosen);
    if (!isThere || isOther) this.chosen = undefined;
    if (isOther) this.initFetters = null;
    this.refresh();
    // Once he has had it, it lies behind all that is new to him.
    UxUtils.scrollToIndex(this.scroller, this.list, this.list.selectedIndex);
  }

  protected override addModelEvents(): void {
    const fetters = App.getModel('FetterModel');
    fetters.addEventListen(FetterEvents.FETTER_LIST_CHANGE, this.refresh, this);
    const bag = App.getModel('BagModel');
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.DEL_ITEM, BagEvents.UPDATE_ITEMS]) {
      bag.addEventListen(bag.getSubEvent(event, eBagType.ipBag), this.refresh, this);
    }
    bag.addEventListen(BagEvents.UPDATE_BAG_LIST, this.refresh, this);
  }

  override close(): void {
    super.close();
    this.letGo();
    this.initFetters = null;
  }

  private get screen(): FetterView | undefined {
    return App.ViewMgr.getView<FetterView>('FetterView');
  }

  private get man(): Man | undefined {
    return App.getModel('FetterModel').getFetterManData(this.manId);
  }

  /** What he hasn't had yet comes first, then what he likes best. */
  private rank({ id }: Item): number {
    if (!this.man?.sentGifts.includes(id)) return 0;
    const lover = GiftItemConfHelp.getGiftItemConf(id)?.manId;
    return lover === this.manId ? 1 : lover ? 3 : 2;
  }

  /** Gifts keep their places while he gets them; new ones stand at the end. */
  private refresh(): void {
    const owned = new Map(
      App.getModel('BagModel')
        .getGiftItemData(GIFT)
        .map(item => [item.id, item]),
    );
    const kept = this.gifts.flatMap(({ id }) => owned.get(id) ?? []);
    const known = new Set(kept.map(({ id }) => id));
    this.gifts = [...kept, ...[...owned.values()].filter(({ id }) => !known.has(id))];
    UxUtils.setList(this.list, this.gifts);
    this.chosen ??= this.gifts[0]?.id;
    this.list.selectedIndex = this.gifts.findIndex(({ id }) => id === this.chosen);
    const isEmpty = !this.gifts.length;
    this.imgNoGift.visible = isEmpty;
    this.eGiveBtn.visible = this.eTipsLabel.visible = !isEmpty;
  }

  // ---- giving

  private pressed({ stageX, stageY }: StageTouch): void {
    this.letGo();
    this.press = { x: stageX, y: stageY };
    if (this.screen?.markObj) return;
    stage.keepsFinger = true;
    App.TimerMgr.doTimer(HOLD, 1, this.hold, this);
  }

  private hold(): void {
    if (this.screen) this.screen.isTouch = true;
    App.TimerMgr.doTimer(AGAIN, 0, this.giveOn, this);
  }

  /** Until the first one is given this way it was a tap, which gives one when it ends. */
  private giveOn(): void {
    this.isHolding = true;
    this.give();
  }

  /** She has thought better of it: nothing more is given. What a hold has brought is told when she lets go. */
  private strayed({ stageX, stageY }: StageTouch): void {
    if (!this.press || Math.hypot(stageX - this.press.x, stageY - this.press.y) <= STRAY) return;
    if (this.isHolding) this.rest();
    else this.letGo();
  }

  private released(): void {
    if (!this.press) return;
    if (!this.isHolding) this.give();
    this.letGo();
    this.tellPoints();
    if (this.man && this.isFull) App.TipsCtrl.popTip(App._T.find('PopTips20'));
  }

  private letGo(): void {
    this.rest();
    this.press = null;
    this.isHolding = false;
  }

  private rest(): void {
    stage.keepsFinger = false;
    App.TimerMgr.remove(this.hold, this);
    App.TimerMgr.remove(this.giveOn, this);
    if (this.screen) this.screen.isTouch = false;
  }

  private get isFull(): boolean {
    return !FetterConfHelp.getFetterConfInfo(this.manId, this.man?.fetter)?.nextFetter;
  }

  private give(): void {
    const gift = this.list.selectedItem as Item | null;
    if (!gift || !this.man || this.isFull) return;
    const row = this.list.getRow<FetterGiftTipsList>(this.list.selectedIndex);
    if (row && this.screen) fly(row.eIconImage, this, this.screen.imgEff);
    // The next kind isn't given by mistake.
    if (gift.count === 1) {
      this.chosen = NONE;
      this.list.selectedIndex = -1;
    }
    this.initFetters ??= this.man.fetter;
    App.getCtrl('FetterCtrl').CFetterGift(gift.id, this.manId, 1);
    App.Session.whenOver(() => this.tellPoints());
  }

  /** Says how many points the gifts have brought, all together: those on their way too. */
  private tellPoints(): void {
    if (this.isHolding || this.initFetters === null || App.Session.isWaitingFor(ProtoMap.fetterGift)) return;
    const gained = (this.man?.fetter ?? 0) - this.initFetters;
    this.initFetters = null;
    if (gained > 0) App.TipsCtrl.popTip(App.StringUtils.formatLang(App._T.find('PopTips19'), gained));
  }
}

/** A gift leaves its cup and flies to his hands, below the mark for touches. */
function fly(icon: Image, page: Group, mark: Image): void {
  const at = (object: Image) => {
    const { x, y } = object.localToStage(0, 0);
    return page.stageToLocal(x, y);
  };
  const { x, y } = at(icon);
  const goal = at(mark);
  const gift = page.addChild(new Image(icon.source));
  Object.assign(gift, { x, y, width: icon.width, height: icon.height });
  Tween.get(gift)
    .to({ y: y - 24 }, 160, Ease.quadOut)
    .to({ x: goal.x, y: goal.y + 290, scaleX: 0.6, scaleY: 0.6 }, 300, Ease.quadIn)
    .call(() => gift.removeFromParent());
}
