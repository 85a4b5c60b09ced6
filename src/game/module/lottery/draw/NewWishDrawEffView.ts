import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { screenRect, usableRect } from '#core/stage/screen';
import { delayFrame } from '#core/time/wrappers';
import { getDBEffectData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Group, Image, type Parts, type StageTouch, Tween } from '#engine';
import { size } from '#engine/skin/tokens';
import { NewWishPopo } from './NewWishPopo.ts';

const MUSIC = 2;
/** For one bubble, and for several; the shell opens with the second, and breathes with the first. */
const [ONE, MANY] = ['state1', 'state2'];
/** From this frame on the bubbles have their places. */
const PLACED = 20;
/** Nobody waits longer for a skeleton that doesn't come. */
const PATIENCE = 8000;

/** Between the taps of one finger, between bubbles that burst by themselves, and after a popup. */
const [TAP_GUARD, SECOND_TAP, STEP, RESUME] = [300, 250, 200, 300];
/** A popup that nobody sees any more for so long has been lost. */
const LOST = 1000;
/** What the buttons leave free below them: part of a bar's room. */
const ROOM = 28;
const RARE = 5;
const [DIVE, COMING] = [260, 240];

export interface NewWishDrawEffView extends Parts<'NewWishDrawEffSkin'> {}

/** What wishes have brought rises in bubbles, which the player bursts one by one, or all at once. */
export class NewWishDrawEffView extends BaseUxView {
  private _awards: readonly Award[] = [];
  popoArr: NewWishPopo[] = [];
  clickAreas: Group[] = [];
  /** By piece, which bubble has told that it is new. */
  private readonly newClotheIdxDic = new Map<number, number>();
  private openCount = 0;
  private clickContentCount = 0;

  private firstEnter = false;
  private bFirstDownBall = false;
  private bOpenBoomAction = false;
  private bShowNewClothes = false;
  private bOpenAllPopoAction = false;

  private ground!: CommonDBEffect;
  private content!: CommonDBEffect;
  private balls!: CommonDBEffect;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewWishDrawEffSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.ground = this.addEffect('qiyuan_1', this.entered);
    this.content = this.addEffect('qiyuan_10');
    this.balls = this.addEffect('qiyuan_8', this.ballsRested);
    this.content.visible = this.balls.visible = this.btnOpenAll.visible = this.grpTouchClose.visible = false;
    this.addTouchEvent(this, this.onTap);
    this.addTouchEvent(this.btnOpenAll, this.openAll);
    this.settle();
  }

  /** The shell lies on the ground, the bubbles float about the middle. */
  private settle(): void {
    this.ground.y = (screenRect().height - size.stage.h) / 2;
    const { y, height } = usableRect();
    this.grpFoot.bottom = Math.max(0, this.height - y - height - ROOM);
  }

  private addEffect(name: string, ended: (() => void) | null = null): CommonDBEffect {
    return this.grpBg.addChild(new CommonDBEffect(getDBEffectData(name, ended, this)));
  }

  override open(awards: readonly Award[]): void {
    super.open();
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC, 1));
    this.ground.play(MANY, 1);
    this._awards = App.ArrayUtils.shuffle([...awards]);
    this.popoArr = this._awards.map((prize, i) => new NewWishPopo(i, prize, () => this.appeared(i)));
    this.clickAreas = this._awards.map((_, i) => {
      const area = Object.assign(new Group(), { name: `clickArea_${i}`, touchEnabled: true, includeInLayout: false });
      return this.grpClickContent.addChild(area);
    });
    App.TimerMgr.doTimer(PATIENCE, 0, this.giveUp, this);
  }

  /** What is there will play to its end, however slow the phone is. */
  private giveUp(): void {
    if (!(this.firstEnter ? this.content : this.ground).dbAni) this.closeSelf();
  }

  /** The pool behind it still shows how the plane dives. */
  override showAction(): void {
    this.alpha = 0;
    Tween.get<BaseUxView>(this, { override: true })
      .wait(DIVE)
      .to({ alpha: 1 }, COMING)
      .call(() => super.showAction());
  }

  /** Now it is hers. What she has not seen, the award window tells. */
  override destroy(): void {
    App.TimerMgr.removeAll(this);
    const unseen = this._awards.filter((_, i) => !this.popoArr[i]?.bOpened);
    for (const popo of this.popoArr) popo.$onClose();
    super.destroy();
    App.SoundMgr.resetDefaultBg();
    App.getCtrl('LotteryCtrl').drawsShown(unseen);
  }

  // ---- they rise

  /** After each round of the shell; only the first one brings the bubbles. */
  private entered(): void {
    if (!this.firstEnter) {
      this.firstEnter = true;
      for (const effect of [this.balls, this.content]) {
        effect.visible = true;
        effect.play(this._awards.length > 1 ? MANY : ONE, effect === this.balls ? 1 : 0);
      }
      App.TimerMgr.doFrame(1, 0, this.lookForPlaces, this);
    }
    const { dbAni } = this.ground;
    if (dbAni && dbAni.getPlayName() !== ONE) dbAni.gotoAndPlayByFrame(ONE, 0);
  }

  /** A slow phone skips frames. */
  private lookForPlaces(): void {
    const { dbAni } = this.content;
    if (!dbAni || this.content.getCurFrameNum() < PLACED) return;
    App.TimerMgr.remove(this.lookForPlaces, this);
    App.TimerMgr.remove(this.giveUp, this);
    this.popoArr.forEach((popo, i) => {
      const slot = dbAni.getArmature().getSlot(`0${i + 1}`);
      if (!slot) return;
      slot.display = popo;
      popo.showStarState();
    });
    this.placeAreas();
  }

  /** Fingers find the bubbles, which float in a skeleton. */
  @delayFrame(3)
  private placeAreas(): void {
    this.clickAreas.forEach((area, i) => {
      const { width, height } = this.popoArr[i]!;
      const { x, y } = this.middleOf(i);
      Object.assign(area, { x: x - width / 2, y: y - height / 2, width, height });
    });
  }

  protected override onResize(): void {
    super.onResize();
    if (!this.isInit()) return;
    this.settle();
    this.placeAreas();
  }

  private middleOf(index: number): { x: number; y: number } {
    const popo = this.popoArr[index]!;
    const middle = popo.localToStage(popo.width / 2, popo.height / 2);
    return this.grpClickContent.stageToLocal(middle.x, middle.y);
  }

  /** On a slow line the bubbles come after that. */
  private ballsRested(): void {
    if (this.bFirstDownBall) return;
    if (!this.popoArr[0]?.stage) return App.TimerMgr.delayFrame(1, this.ballsRested, this);
    this.bFirstDownBall = true;
    this.btnOpenAll.visible = this._awards.length > 1;
  }

  // ---- taps

  private get isWhole(): boolean {
    return this.popoArr.length > 0 && this.openCount === this.popoArr.length;
  }

  private onTap({ target }: StageTouch): void {
    if (this.isWhole) return this.closeSelf();
    if (this.bOpenAllPopoAction || this.bShowNewClothes || this.bOpenBoomAction) return;
    const area = this.clickAreas.indexOf(target as Group);
    if (area >= 0) this.tapped(area);
    else if (target === this.grpClickContent && this.bFirstDownBall) {
      if (!this.clickContentCount++) App.TimerMgr.doTimer(SECOND_TAP, 1, this.decide, this);
    }
  }

  /** Beside the bubbles one tap bursts the next one, and two burst all. */
  private decide(): void {
    const isDouble = this.clickContentCount > 1;
    this.clickContentCount = 0;
    if (isDouble) this.openAll();
    // A bubble that she has tapped meanwhile may have held something new: that comes first.
    else if (!this.bShowNewClothes) {
      const next = this.popoArr.findIndex(({ bOpened }) => !bOpened);
      this.tapped(Math.max(0, next));
    }
  }

  private tapped(index: number): void {
    this.bOpenBoomAction = true;
    const piece = this.burst(index);
    if (piece) this.announce(piece);
    App.TimerMgr.doTimer(TAP_GUARD, 1, this.allowTaps, this);
  }

  private allowTaps(): void {
    this.bOpenBoomAction = false;
  }

  // ---- they burst

  /** Gives the piece if it is new to her. */
  private burst(index: number): number {
    const mark = this.balls.dbAni?.getArmature().getSlot(`icon_qp_0${index + 1}`);
    if (mark) mark.display = null;
    const popo = this.popoArr[index]!;
    if (popo.bOpened) return 0;
    const { itemId } = popo;
    const type = ClosetConfHelp.getClosetConf(itemId)?.type ?? 0;
    const isNew = !this.newClotheIdxDic.has(itemId) && !App.getModel('ClosetModel').getClothesData(itemId, type);
    if (isNew) this.newClotheIdxDic.set(itemId, index);
    popo.setNew(isNew);
    popo.showBoomEffect();
    return isNew ? itemId : 0;
  }

  private openAll(): void {
    this.bOpenAllPopoAction = true;
    this.btnOpenAll.visible = false;
    // It goes on when she has seen what is new.
    if (this.bShowNewClothes) return;
    const [first, ...others] = this.popoArr.flatMap(({ bOpened }, i) => (bOpened ? [] : i));
    others.forEach((index, k) => {
      App.TimerMgr.doTimer((k + 1) * STEP, 1, () => this.burstByItself(index), this);
    });
    // Last, since it may stop the others.
    if (first !== undefined) this.burstByItself(first);
  }

  /** A new piece stops the rest until she has seen it. */
  private burstByItself(index: number): void {
    const piece = this.burst(index);
    if (!piece) return;
    App.TimerMgr.removeAll(this);
    this.announce(piece);
  }

  private appeared(index: number): void {
    this.openCount++;
    if (this.popoArr[index]!.star >= RARE) this.shine(index);
    if (!this.isWhole) return;
    this.grpTouchClose.visible = true;
    this.touchChildren = false;
    this.btnOpenAll.visible = false;
  }

  /** Only the finest go on shining. */
  private shine(index: number): void {
    const gleam = new Image('assets/ui/places/draw/gleam.png');
    const { x, y } = this.middleOf(index);
    const { x: left, y: top } = this.grpGleam;
    Object.assign(gleam, { x: x - left, y: y - top, anchorX: 190, anchorY: 190, includeInLayout: false, alpha: 0 });
    this.grpGleam.addChild(gleam);
    Tween.get(gleam).to({ alpha: 1 }, COMING);
  }

  // ---- what is new

  private announce(piece: number): void {
    this.bShowNewClothes = true;
    this.showNew(piece);
  }

  @delayFrame(25)
  private showNew(piece: number): void {
    const closed = new CallFunc(this.goOn, this);
    App.ViewMgr.open(App.ViewConf.ClothesGetNewTipsView, [{ id: piece, count: 1 }, 'move', 300], closed);
    App.TimerMgr.doTimer(LOST, 0, this.lookForPopup, this);
  }

  /** Others may have taken the popup for their own, and its end with it. */
  private lookForPopup(): void {
    if (!App.ViewMgr.isShow('ClothesGetNewTipsView')) this.goOn();
  }

  private goOn(): void {
    if (!this.bShowNewClothes) return;
    this.bShowNewClothes = false;
    App.TimerMgr.remove(this.lookForPopup, this);
    if (this.bOpenAllPopoAction) App.TimerMgr.doTimer(RESUME, 1, this.openAll, this);
  }
}
