/*
 * Puts a dress-up screen over the home stage and ties it to the shared try-on data in the model's
 * tempModel. One touch handler sorts the taps, mostly through a map from button to action; edits
 * go into tempModel, and its change event leads back here, where the avatar is dressed and the
 * controls are refreshed. Saving and choosing the worn outfit go through the controller, and the
 * model's events bring the result. The avatar is borrowed from the home stage, may arrive after
 * this view has opened, and is dressed in the worn outfit again when the view closes.
 */
import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { admire, celebrate, prepareMoments } from '#common/dressUp/admire';
import { DressUpEvents, TryOnEvents } from '#common/events/DressUpEvents';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { ClothSearch } from '#config/helpers/ClosetConfHelp';
import { DressUpConfHelp } from '#config/helpers/DressUpConfHelp';
import { eClosetSlot } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { catchSecondTap } from '#core/stage/doubleTap';
import { UxUtils } from '#core/stage/UxUtils';
import { callLater } from '#core/time/wrappers';
import { updateAvatarDbData } from '#core/utils/dressing';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeIn, showSoftly } from '#core/windows/fadeOut';
import {
  Button,
  capture,
  type DisplayObject,
  Ease,
  Ev,
  type Group,
  type ItemTap,
  type Parts,
  type StageTouch,
  Tween,
} from '#engine';
import type { ClothesWallSceneView } from './ClothesWallSceneView.ts';
import { DressUpHeadPictureView } from './headPicture/DressUpHeadPictureView.ts';
import type { Outfit, OutfitPlan } from './Outfit.ts';
import { OperationTime } from './operationTime.ts';
import { missingCard, offerCard } from './plans/planCards.ts';

/**
 * The slots that decide whether she may go out: a skirt alone is enough, otherwise both of the
 * others must be filled.
 */
const { CLS_SKIRT, CLS_CLOTHES, CLS_PANTS } = eClosetSlot;
/** Her head, as she stands. */
const HEAD = { x: -100, y: -768, width: 200, height: 200 };
/**
 * Length of the entrance tween that each control gets in enter.
 */
const ENTRY = 400;
const MENU = 120;

/** What the main screen does for this one. */
interface MainScreen extends BaseUxView {
  /**
   * All three are optional and called with ?., so a main screen that lacks one is simply left as
   * it is.
   */
  removeRightFunBtns?(): void;
  updateRightFunBtns?(): void;
  showTopGrp?(show: boolean): void;
}

/**
 * Merges with the class below, so the parts of the skin are typed fields of the view without being
 * declared there.
 */
export interface DressUpView extends Parts<'DressUpViewSkin'> {}

/**
 * The player tries clothes on her avatar at home, saves outfits, and chooses the one that she wears. Edits that she
 * doesn't save are gone when she leaves.
 */
export class DressUpView extends BaseUxView {
  private readonly model = App.getModel('DressUpModel');
  private readonly ctrl = App.getCtrl('DressUpCtrl');
  /** The avatar of the home stage, as long as this is open. */
  private avatarDBEffect: AvatarDBEffect | null = null;
  /**
   * Write it through the setter, which keeps both child views and tempModel in step with it.
   */
  private _curSuitId = 0;
  /** The player waits to hear that her outfit is kept. */
  private isSaving = false;
  /** What she has been given to wear shows in a moment. */
  private isChanging = false;
  /**
   * Counts taps on controls and reports when she leaves by the back button.
   */
  private readonly operationTime = new OperationTime();
  /**
   * Keyed by the touched object itself, so onTap finds an action by identity and not by name.
   */
  private readonly actions: Map<DisplayObject, () => void>;

  constructor(layer: Group) {
    super(layer);
    // Must come before the map is built: the buttons themselves are its keys, so the parts of the
    // skin have to exist by then.
    this.skinName = 'DressUpViewSkin';
    // Taken once, so undo, redo and clear stay bound to this object; the model must not replace
    // its tempModel while the view lives.
    const { tempModel } = this.model;
    this.actions = new Map<DisplayObject, () => void>([
      [this.btnLeft, () => this.showPlans(!this.listPlan.visible)],
      [this.btnUseSuit, () => this.ifPossible('设置默认形象', () => this.ctrl.CDressUpUseSuit(this._curSuitId))],
      [this.btnSaveSuit, () => this.ifPossible('保存搭配', () => this.save())],
      [this.btnNext, () => tempModel.redoData()],
      [this.btnPrev, () => tempModel.undoData()],
      [this.btnClearSuit, () => tempModel.clearData()],
      [this.btnHead, () => this.takeHeadPicture()],
      [this.btnBrowse, () => this.browse(true)],
      [this.btnSearch, () => this.openSearch()],
    ]);
  }

  /**
   * Looked up at each use and not kept, because the home stage may be absent or appear later;
   * callers must expect undefined.
   */
  private get clothesWallSceneView(): ClothesWallSceneView | undefined {
    return App.ViewMgr.getView<ClothesWallSceneView>(ViewConf.ClothesWallSceneView.key);
  }

  private get mainScreen(): MainScreen | undefined {
    return App.ViewMgr.getView<MainScreen>(ViewConf.MainUIView.key);
  }

  /** The outfit that is being edited. Another one begins a new history. */
  get curSuitId(): number {
    return this._curSuitId;
  }
  /**
   * There is no check for an equal id: setting the same one again loads the model's plan and
   * replaces whatever was being tried on.
   */
  set curSuitId(id: number) {
    this._curSuitId = id;
    this.viewSuitEditor.curSuitId = id;
    this.viewItemSelector.curSuitId = id;
    this.model.tempModel.data = this.plan;
  }

  /**
   * An id without data gives an empty, unnamed plan, so an outfit that was never filled can be
   * edited like the others.
   */
  private get plan(): OutfitPlan {
    const id = this._curSuitId;
    return this.model.getSuitData(id) ?? { id, suitName: '', clotheMap: {} };
  }

  // ---- life

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('DressUpViewTitle');
    this.viewItemSelector.editor = this;
    prepareMoments();
    // One listener on the whole view; onTap tells the controls apart by the touch target.
    this.addTouchEvent(this, this.onTap);
    addButtonClickSound(this.btnLeft);
    this.addEvent(Ev.ITEM_TAP, this.listPlan, this.onPlan);
    // Outfit 1 is the start when the model has no data yet. This has to precede initDbEffect,
    // which dresses the avatar in the plan of this id.
    this.curSuitId = this.model.data?.suitId ?? 1;
    this.initDbEffect();
    this.enter();
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    // The edited clothes stay the same here, but the button for choosing this outfit has to vanish
    // once it is the worn one.
    this.model.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.onOutfitChanged, this);
    this.model.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.onSaved, this);
    this.model.addEventListen(DressUpEvents.SUIT_NAME_CHANGED, this.onRenamed, this);
    this.model.tempModel.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.onTried, this);
  }

  override open(): void {
    super.open();
    // Pairs with the calls in close, which give the main screen its buttons and top group back.
    this.mainScreen?.removeRightFunBtns?.();
    this.mainScreen?.showTopGrp?.(false);
    this.refreshUICom();
  }

  /** The controls come in from the sides. */
  private enter(): void {
    const { btnBack, btnSaveSuit, grpBottom, viewItemSelector } = this;
    fadeIn(this.grpBrowse);
    // Sets the start values at once, with alpha 0, and then tweens to the resting place: btnBack
    // jumps to x -96 and moves to 5 while it fades in.
    const slide = <T extends DisplayObject>(object: T, from: Partial<T>, to: Parameters<Tween<T>['to']>[0]) => {
      Object.assign(object, from, { alpha: 0 });
      Tween.get(object, { override: true }).to({ ...to, alpha: 1 }, ENTRY, Ease.sineOut);
    };
    slide(btnBack, { x: -96 }, { x: 5 });
    slide(btnSaveSuit, { x: -242 }, { x: 12 });
    slide(grpBottom, { x: -70 }, { x: 20 });
    slide(viewItemSelector, { right: -242 }, { right: 0 });
  }

  override close(): void {
    super.close();
    this.viewItemSelector.destroy();
    App.getModel('ClosetModel').hideMenu(false);
    // Taken from the worn outfit, not from the edited one, so the avatar loses whatever was only
    // tried on. It must happen while avatarDBEffect is still set.
    const worn = this.model.getSuitClothes(this.model.data?.suitId ?? 0);
    if (this.avatarDBEffect) updateAvatarDbData(this.avatarDBEffect.avatarDBData, worn);
    // Only the reference goes; the avatar itself belongs to the home stage.
    this.avatarDBEffect = null;
    this.mainScreen?.updateRightFunBtns?.();
    this.mainScreen?.showTopGrp?.(true);
    this.clothesWallSceneView?.modelMoveCenter();
  }

  override destroy(): void {
    super.destroy();
    // tempModel is part of the shared model and outlives this view, and the dressing step of role
    // creation uses the same one, so no edits may stay in it.
    this.model.tempModel.clear();
  }

  // ---- her avatar

  /** Borrows the avatar of the home stage, which calls this when it makes one later. */
  initDbEffect(): void {
    const stage = this.clothesWallSceneView;
    // Returns when the avatar is already borrowed, so a second call adds no second listener, and
    // when the stage has none to lend yet.
    if (this.avatarDBEffect || !stage?.avatarDBEffect) return;
    this.avatarDBEffect = stage.avatarDBEffect;
    this.addEvent(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.avatarDBEffect, this.onDressed);
    this.updateModel(this.plan);
    stage.modelMoveLeft();
  }

  /**
   * Takes a saved plan as well as a try-on step; a plan has no unSelectedId, so nothing is taken
   * off first. Without an avatar nothing happens, and initDbEffect dresses her when she arrives.
   */
  private updateModel({ clotheMap, unSelectedId }: Outfit): void {
    const outfit = this.avatarDBEffect?.avatarDBData;
    if (!outfit) return;
    if (unSelectedId) outfit.takeOffDress(unSelectedId);
    // Emptied slots hold 0 and are dropped: a map of {2: 0, 7: 501} hands over [501].
    updateAvatarDbData(outfit, Object.values(clotheMap).filter(Boolean));
  }

  // ---- what has changed

  private onTried(): void {
    // Set before the avatar is dressed, so that a completion reported during that very call is
    // admired too.
    this.isChanging = true;
    this.onOutfitChanged();
  }

  private onDressed(): void {
    // Clearing the flag afterwards means that two completions after one change are admired once.
    if (this.isChanging) admire(this.avatarDBEffect!);
    this.isChanging = false;
  }

  /** Also when a plan has been saved: she may have put on more since. */
  private onOutfitChanged(): void {
    this.updateModel(this.model.tempModel.data);
    this.refreshUICom();
  }

  private save(): void {
    // Set before the request goes out, so that even an immediate answer finds it.
    this.isSaving = true;
    this.ctrl.CDressUpUpdateSuit(this.model.tempModel.dataToInfo());
  }

  private onSaved(): void {
    // When no save of hers is pending, the event only refreshes the avatar and the controls,
    // without message or celebration.
    if (this.isSaving) {
      App.TipsCtrl.popTip('搭配已保存');
      if (this.avatarDBEffect) celebrate(this.avatarDBEffect);
    }
    this.isSaving = false;
    this.onOutfitChanged();
  }

  private onRenamed(): void {
    this.viewSuitEditor.updateUI();
  }

  private refreshUICom(): void {
    const { data, tempModel } = this.model;
    this.viewSuitEditor.updateUI();
    this.viewItemSelector.updateUI();
    // Offered for an unlocked outfit that isn't the worn one: with 1 worn and 1, 2 and 3 unlocked,
    // it shows while 2 is edited and hides for 1. Without data it stays hidden.
    this.btnUseSuit.visible =
      data !== null && data.suitId !== this._curSuitId && data.maxUnlockSuitIds.includes(this._curSuitId);
    this.btnClearSuit.alpha = tempModel.canClear() ? 1 : 0.5;
    ShaderUtil.setGray(this.btnClearSuit, !tempModel.canClear(), ShaderUtil.GRAY_BTN_FILTERS);
  }

  // ---- taps

  private onTap(touch: StageTouch): void {
    const { target } = touch;
    // Kept out of the map because leaving reports the counted taps first and isn't counted itself.
    if (target === this.btnBack) {
      this.operationTime.report();
      this.closeSelf();
    } else if (target === this.rect) this.onBackground(touch);
    else {
      this.actions.get(target)?.();
      const isUse = (o: unknown) => o instanceof Button || o instanceof BaseItemRender;
      // Buttons and item tiles count even if this view has no action for them. The parent is asked
      // too, since the touch may land on a child inside one of them.
      if (this.actions.has(target) || isUse(target) || isUse(target.parent)) this.countTap();
    }
  }

  @callLater(1)
  private countTap(): void {
    this.operationTime.count();
  }

  private onBackground(touch: StageTouch): void {
    // While the controls are hidden, the first tap only brings them back; it doesn't reach the
    // sheet.
    if (!this.grpBrowse.visible) return this.browse(false);
    this.viewItemSelector.onTap(touch);
    this.showPlans(false);
  }

  /** Nothing but her. */
  private browse(on: boolean): void {
    for (const controls of [this.grpBrowse, this.btnBack]) showSoftly(controls, !on);
    // She stands in the middle while she is alone, and moves left again to leave room for the
    // sheet.
    if (on) this.clothesWallSceneView?.modelMoveCenter();
    else this.clothesWallSceneView?.modelMoveLeft();
  }

  /** Dressed as one goes out; and the card that has brought the outfit may have ended since she began. */
  private ifPossible(wish: string, then: () => void): void {
    // Asked before the clothes, so a missing card is offered even when she is half dressed.
    const card = missingCard(this._curSuitId);
    if (card) return offerCard(card);
    const { clotheMap } = this.model.tempModel.data;
    // An emptied slot holds 0 and counts as bare: clothes 210 with pants 0 is refused, clothes 210
    // with pants 330 passes, and any skirt passes by itself.
    if (clotheMap[CLS_SKIRT] || (clotheMap[CLS_CLOTHES] && clotheMap[CLS_PANTS])) return then();
    const answer = new CommonTipsViewParam('装扮', `需要换好上下装或连衣裙才可${wish}哦`, 1, ['好的']);
    App.ViewMgr.open(ViewConf.CommonTipsView, [answer]);
  }

  private openSearch(): void {
    // Receives the search from the popup. The marker imgSearch shows when a theme or at least one
    // quality is set; an empty list of qualities leaves it hidden.
    const found = new CallFunc((search: ClothSearch) => {
      this.viewItemSelector.searchs = search;
      this.viewItemSelector.updateUI();
      this.imgSearch.visible = Boolean(search.theme || search.quality?.length);
    }, this);
    App.ViewMgr.open(ViewConf.DressUpSearchTips, [this.viewItemSelector.searchs], found);
  }

  private takeHeadPicture(): void {
    const avatar = this.avatarDBEffect;
    // The picture is captured from the avatar as she stands, so one that is absent or still
    // dressing gets a message instead.
    if (!avatar?.bDressCompleted) return App.TipsCtrl.popTip(App._T.find('PopTips18'));
    catchSecondTap();
    const panel = this.addChild(new DressUpHeadPictureView());
    Object.assign(panel, { width: this.width, height: this.height });
    // Has to come before the capture, so that the picture shows the start of the idle pose and not
    // a chance frame of the animation.
    avatar.gotoAndStopByFrame(ActionStateConst.IDLE, 0, () => avatar.rePlay());
    panel.setHead(capture(avatar, HEAD), Object.values(avatar.avatarDBData.partDic));
  }

  // ---- saved outfits

  private showPlans(show: boolean): void {
    catchSecondTap();
    // The rows first: a list that is filled stops moving, and would never fade in.
    if (show) this.fillPlans();
    showSoftly(this.listPlan, show, MENU);
    this.imgLeft.rotation = show ? 0 : -90;
  }

  private fillPlans(): void {
    const { isAd } = AppVars;
    // The edited outfit is left out. Those that miss a card are left out only when isAd is set;
    // otherwise they stay listed, and onPlan offers the card.
    const ids = DressUpConfHelp.maxSuitIds.filter(id => id !== this._curSuitId && !(isAd && missingCard(id)));
    UxUtils.setList(
      this.listPlan,
      ids.map(id => this.model.getSuitData(id)).filter(plan => plan !== undefined),
    );
  }

  private onPlan({ item: { id } }: ItemTap<OutfitPlan>): void {
    App.SoundMgr.playUIClick();
    // Checked before curSuitId changes, so a refused outfit leaves the current one and its edits
    // untouched.
    const card = missingCard(id);
    if (card) return offerCard(card);
    this.curSuitId = id;
    this.showPlans(false);
  }
}
