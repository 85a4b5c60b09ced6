import type { GuideArea } from '#config/rows/guide';
import { registerClasses } from '#core/classes';
import { type Rect, usableRect } from '#core/stage/screen';
import { StringUtils } from '#core/texts/StringUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, Ev, type Group, type Parts, Tween } from '#engine';
import { size } from '#engine/skin/tokens';
import { GUIDE_WAIT_TIME, rectOf } from './areas.ts';

const NOWHERE: Rect = { x: 0, y: 0, width: 0, height: 0 };
/** The ring lies at the light's edge, with room for the needle. */
const RING = 1.16;
/** The hand's way to a place on the screen; to a component it is as short as it takes to fade in. */
const TRAVEL = 500;
/** Between the adviser and what she speaks of. */
const GAP = 34;

export interface NewGuideView extends Parts<'NewGuideViewSkin'> {}

/**
 * Lies over the whole game while a tutorial runs: only one place takes touches, the rest is in the shade, a hand points
 * and somebody explains.
 */
export class NewGuideView extends BaseUxView {
  /** Testers see where touches are held back. */
  static bShowMarkArea = false;

  /** Taps beside the lit place since the step began. */
  tryCount = 0;
  /** Called when the hand has arrived. */
  arrowMoveEndCb: (() => void) | null = null;
  /** Where the player may tap, and what is lit. */
  private area = NOWHERE;
  private lit = NOWHERE;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewGuideViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TAP, this, () => this.tryCount++);
    // Counting taps must not make the window itself take them.
    this.touchEnabled = false;
    this.clear();
    this.showGrpMarkColor();
  }

  override open(): void {
    super.open();
    this.tryCount = 0;
  }

  /** Everything goes; all of the screen takes touches. */
  clear(): void {
    this.surround(this.grpMark, null);
    this.surround(this.grpDrawMark, null);
    this.imgHole.visible = false;
    this.area = this.lit = NOWHERE;
    this.blockArea(false);
    this.removeLightEff();
    this.removeArrow();
    this.hideNpc(true);
    this.tryCount = 0;
  }

  /** What the step before has begun to move stands still. */
  stopPreGuide(): void {
    for (const part of [this.grpArrowContent, this.grpLightEffContent, this.grpNpc]) Tween.removeTweens(part);
    this.arrowMoveEndCb = null;
    this.tryCount = 0;
  }

  arrowArrived(): void {
    this.arrowMoveEndCb?.();
  }

  // ---- where touches go

  setOperationArea(area: GuideArea): void {
    this.setOperationAreaByRect(this.rectOf(area));
  }

  setOperationAreaByRect(rect: Rect): void {
    this.area = rect;
    Object.assign(this.grpGuideArea, rect);
    this.surround(this.grpMark, rect);
    this.blockArea(false);
  }

  /** The area itself may keep its touches from the game. */
  blockArea(block: boolean): void {
    this.grpGuideArea.touchEnabled = block;
  }

  isInArea(stageX: number, stageY: number): boolean {
    const { x, y } = this.stageToLocal(stageX, stageY);
    const { area } = this;
    return x >= area.x && y >= area.y && x < area.x + area.width && y < area.y + area.height;
  }

  showGrpMarkColor(): void {
    for (const part of this.grpMark.children) part.alpha = NewGuideView.bShowMarkArea ? 0.1 : 0;
  }

  // ---- light and shade

  setBlackMarkArea(area: GuideArea): void {
    this.lightUp(this.rectOf(area));
  }

  /** All but this place lies in the shade. Its light is round, and reaches beyond its edges. */
  lightUp(rect: Rect): void {
    this.lit = rect;
    Object.assign(this.imgHole, this.lit);
    this.surround(this.grpDrawMark, this.lit);
    this.imgHole.visible = this.lit.width > 0;
    Tween.get(this.grpDrawMark, { override: true }).set({ alpha: 0 }).to({ alpha: 1 }, GUIDE_WAIT_TIME);
  }

  setLightEffByArea(area: GuideArea, scale?: number): void {
    this.setLightEffByPos(this.rectOf(area), scale);
  }

  /** The needle sews the ring, then light runs along the thread. */
  setLightEffByPos({ x, y, width, height }: Rect, scale = 1): void {
    const ring = this.grpLightEffContent;
    const size = (width * RING * scale) / ring.width;
    Object.assign(ring, { x: x + width / 2, y: y + height / 2, scaleX: size, scaleY: size, visible: true });
    this.effYuan.playCount = 1;
    this.effYuan.effectSource = 'newGuildEff_sewn';
    this.effYuan.play(() => {
      this.effYuan.effectSource = 'newGuildEff';
      this.effYuan.playCount = -1;
      this.effYuan.play();
    });
  }

  removeLightEff(): void {
    this.grpLightEffContent.visible = false;
    this.effYuan.stop();
  }

  // ---- the hand

  setArrowByArea(area: GuideArea, animate = true): void {
    this.setArrowByPos(this.rectOf(area), animate, TRAVEL);
  }

  /** The finger rests at the edge of what is lit. It travels there from where it was, or fades in; then it taps. */
  setArrowByPos({ x, y, width, height }: Rect, move: boolean, ms = GUIDE_WAIT_TIME): void {
    const hand = this.grpArrowContent;
    const travels = move && hand.visible;
    // The arm comes from where there is more room.
    const side = x + width / 2 > this.width * 0.6 ? -1 : 1;
    const isHigh = y + height / 2 < this.height / 2;
    hand.scaleX = side;
    hand.scaleY = isHigh ? -1 : 1;
    hand.visible = true;
    const tip = { x: x + width * (0.5 + 0.34 * side), y: y + height * (isHigh ? 0.72 : 0.28) };
    if (!travels) Object.assign(hand, { ...tip, alpha: 0 });
    const way = Tween.get(hand, { override: true });
    if (travels) way.to({ ...tip, alpha: 1 }, ms, Ease.quadInOut);
    else way.to({ alpha: 1 }, GUIDE_WAIT_TIME);
    way.call(this.arrowArrived, this).call(this.tapOn, this);
  }

  removeArrow(): void {
    this.grpArrowContent.visible = false;
    Tween.removeTweens(this.grpArrowContent);
    Tween.removeTweens(this.imgArrow);
  }

  private tapOn(): void {
    Tween.get(this.imgArrow, { override: true, loop: true })
      .set({ scaleX: 1, scaleY: 1 })
      .to({ scaleX: 0.88, scaleY: 0.88 }, 140, Ease.quadOut)
      .to({ scaleX: 1, scaleY: 1 }, 220, Ease.quadOut)
      .wait(840);
  }

  // ---- the adviser

  setDes(markup: string): void {
    this.labContent.textFlow = StringUtils.parseHtmlText(markup);
  }

  hideNpc(hide: boolean): void {
    this.grpNpc.visible = !hide;
  }

  showNpcByArea(area: GuideArea): void {
    const { x, y } = this.rectOf(area);
    this.showNpc(x, y);
  }

  /** Above what the hand points at or below it, wherever there is room, and never over it. */
  showNpcFollowArrow(): void {
    const { x, y } = this.grpArrowContent;
    const target = this.lit.width ? this.lit : { x, y, width: 0, height: 0 };
    const { place } = this;
    const { width, height } = this.grpNpc;
    const above = target.y - height - GAP;
    const below = Math.min(target.y + target.height + GAP + 90, place.y + place.height - height - GAP);
    const isAbove = y >= place.y + place.height / 2 && above >= place.y;
    this.showNpc(place.x + (place.width - width) / 2, isAbove ? above : below);
  }

  private showNpc(x: number, y: number): void {
    // At once: a frame may be drawn before the tween begins.
    const npc = Object.assign(this.grpNpc, { x, y: y + 24, alpha: 0 });
    Tween.get(npc, { override: true }).to({ y, alpha: 1 }, GUIDE_WAIT_TIME, Ease.quadOut);
  }

  // ---- places

  /** What the player can use of the screen. */
  private get place(): Rect {
    const { x, y, width, height } = usableRect();
    return { ...this.stageToLocal(x, y), width, height };
  }

  private rectOf(area: GuideArea): Rect {
    return rectOf(area, this.place);
  }

  /** Four strips around a place: above, left, right and below. Without a place they are gone. */
  private surround(group: Group, rect: Rect | null): void {
    const { width, height } = this;
    const { x, y, width: w, height: h } = rect ?? { ...NOWHERE, width, height };
    const { notch } = size.stage;
    const andNotch = (room: number) => (room > 0 ? room + notch : 0);
    const strips: Rect[] = [
      { x: 0, y: -notch, width, height: andNotch(y) },
      { x: 0, y, width: Math.max(0, x), height: h },
      { x: x + w, y, width: Math.max(0, width - x - w), height: h },
      { x: 0, y: y + h, width, height: andNotch(height - y - h) },
    ];
    for (const [i, strip] of strips.entries()) Object.assign(group.children[i] as DisplayObject, strip);
  }
}

registerClasses({ NewGuideView });
