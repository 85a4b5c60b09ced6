import { SuitFigure } from '#common/dressUp/SuitFigure';
import { FirstChargeEvents } from '#common/events/FirstChargeEvents';
import { showHomeAvatar } from '#common/homeAvatar';
import { pulse } from '#common/pulse';
import { shrinkIntoEntry } from '#common/shrinkIntoEntry';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { eFirstCharge } from '#config/chargeTypes';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { FirstChargeConfHelp } from '#config/helpers/FirstChargeConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { anchorInMiddle } from '#core/utils/middle';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, type StageTouch, Tween } from '#engine';
import { size } from '#engine/skin';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { FirstChargeList } from './FirstChargeList.ts';

/** Of each place, and of the picture in it: what is nearer is larger. */
const SCALES = [
  [0.82, 1],
  [0.86, 1],
  [0.94, 1],
  [1, 0.8],
  [1, 0.8],
  [1, 0.8],
  [0.94, 1],
  [0.86, 1],
  [0.82, 1],
  [0.75, 1],
] as const;
const STEP = 400;
/** From the sheet to her, and back. */
const FLIGHT = 300;
/** The words slide in from so far. */
const ASIDE = 100;

export interface FirstChargeView extends Parts<'FirstChargeViewSkin'> {}

/** A sheet of paper dolls: the outfit that she gets for her first purchase. */
export class FirstChargeView extends BaseUxView {
  protected override lowest = size.stage.h;
  private readonly her: SuitFigure;
  /** The sheet is being laid down, or taken away. */
  private isAnim = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FirstChargeViewSkin';
    this.her = new SuitFigure(this.grpPosition);
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onTouchEvent);
    addButtonClickSound(this.btnReceive);
  }

  override open(): void {
    super.open();
    this.openAnim();
    showHomeAvatar(false);
  }

  protected override addModelEvents(): void {
    const { ACTOR_FIRST_RECHARGE_CHANGE } = FirstChargeEvents;
    App.getModel('FirstChargeModel').addEventListen(ACTOR_FIRST_RECHARGE_CHANGE, this.updataSuit, this);
  }

  override close(): void {
    super.close();
    showHomeAvatar(true);
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
  }

  /** Once all is hers the sheet goes back into its button, which fades. */
  override closeSelf(immediate = false): void {
    if (immediate) return super.closeSelf();
    this.isAnim = true;
    Tween.get<DisplayObject>(this.backdrop, { override: true }).to({ alpha: 0 }, STEP);
    shrinkIntoEntry(this.grpAnim, SystemInfo.FIRST_CHARGE, () => super.closeSelf());
  }

  // ---- the sheet

  private openAnim(): void {
    this.isAnim = true;
    this.grpInfo.visible = this.grpList.visible = false;
    for (const part of [this.grpTips1, this.imgTips1, this.imgTips2]) part.alpha = 0;
    anchorInMiddle(this.btnReceive);
    this.btnReceive.scaleX = this.btnReceive.scaleY = 0.7;
    this.imgBg.alpha = 0.2;
    Tween.get<DisplayObject>(this.imgBg, { override: true })
      .to({ alpha: 1 }, STEP, Ease.quadOut)
      .call(this.showGifts, this);
  }

  private showGifts(): void {
    const { grpTips1, imgTips1, imgTips2, btnReceive } = this;
    Tween.get<DisplayObject>(grpTips1).to({ alpha: 1 }, STEP, Ease.quadOut);
    for (const words of [imgTips1, imgTips2]) {
      const { x } = words;
      words.x = x - ASIDE;
      Tween.get<DisplayObject>(words).to({ x, alpha: 1 }, STEP, Ease.quadOut);
    }
    Tween.get<DisplayObject>(btnReceive).to({ scaleX: 1, scaleY: 1 }, STEP, Ease.quadOut).call(this.awaitTaps, this);
    this.grpInfo.visible = this.grpList.visible = true;
    this.updataSuit();
  }

  private awaitTaps(): void {
    this.isAnim = false;
    pulse(this.btnReceive);
  }

  private updataSuit(): void {
    const state = App.getModel('FirstChargeModel').getFirstState();
    const isEarned = state === eFirstCharge.EARNED;
    this.imgIcon.source = `firstCharge_json.${isEarned ? 'wb_btn_linqu' : 'wb_btn_qwcz'}`;
    this.btnReceive.visible = state !== eFirstCharge.CLAIMED;
    this.imgRed.visible = isEarned;
    this.updataList();
  }

  private updataList(): void {
    const { pieces } = this;
    this.labTitle.text = ClosetConfHelp.getSuitConf(pieces[0]?.suitId ?? 0)?.name ?? '';
    this.labCount.text = `首充礼 · ${pieces.length}件`;
    for (const [i, scales] of SCALES.entries()) {
      const place = this.part<FirstChargeList>(`base${i + 1}`)!;
      place.data = pieces[i] ?? null;
      if (pieces[i]) place.setIconScale(scales);
    }
  }

  /** None before the server has told which ones are hers. */
  private get pieces(): ClosetConf[] {
    const row = FirstChargeConfHelp.getFirstChargeConf(App.getModel('FirstChargeModel').getFirstConfId() ?? 0);
    return (row?.awards ?? []).flatMap(({ id }) => ClosetConfHelp.getClosetConf(id) ?? []);
  }

  // ---- taps

  private onTouchEvent({ target }: StageTouch): void {
    if (this.isAnim) return;
    if (target.isWithin(this.eBackBtn)) this.closeSelf(true);
    else if (target.isWithin(this.btnBrowse)) this.setAnim1();
    else if (target.isWithin(this.btnReceive)) this.receive();
    else if (!this.grpInfo.visible) this.setAnim2();
  }

  private receive(): void {
    const isEarned = App.getModel('FirstChargeModel').getFirstState() === eFirstCharge.EARNED;
    if (isEarned) App.getCtrl('FirstChargeCtrl').CFriendDelFriend();
    else GameWinManager.setWinID(SystemInfo.WEIFARE_RECHARGE);
  }

  /** All pieces fly to her, who moves. */
  private setAnim1(): void {
    this.grpInfo.visible = false;
    this.updateModel();
    this.grpPosition.alpha = 0;
    for (const part of [this.imgBg, this.grpList]) {
      Tween.get<DisplayObject>(part, { override: true }).to({ alpha: 0 }, FLIGHT).set({ visible: false });
    }
    Tween.get<DisplayObject>(this.grpList).to({ scaleX: 0.3, scaleY: 0.3 }, FLIGHT, Ease.quadIn);
    Tween.get<DisplayObject>(this.grpPosition, { override: true }).to({ alpha: 1 }, FLIGHT, Ease.quadIn);
  }

  private updateModel(): void {
    this.her.showPieces(this.pieces);
  }

  private setAnim2(): void {
    this.her.hide();
    this.grpInfo.visible = true;
    for (const part of [this.imgBg, this.grpList]) {
      part.visible = true;
      Tween.get<DisplayObject>(part, { override: true }).to({ alpha: 1, scaleX: 1, scaleY: 1 }, FLIGHT, Ease.quadOut);
    }
  }
}
