/*
 * Presents one newly opened system: its picture rides in a slot of an effect, between a backdrop
 * effect and sparkles. Opening hides the parts and starts two waits, one for the time before a
 * touch may close the window, one for the pictures to load. Only then are the parts measured,
 * centred and put into the effect, since a picture has no size before its texture is there.
 * Closing ends the waits and gives back what the effects hold.
 */
import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { UIDBEffect } from '#avatar/entities/UIDBEffect';
import { App } from '#core/App';
import { type SlotOwner, slotInsertCom } from '#core/effects/effectSlots';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Group, Image, type Parts } from '#engine';
import { type Notice, noticeOf } from './notice.ts';
import type { NewSystem } from './SysPreviewModel.ts';

/** The player shall see it before she taps it away. */
const LEAST_TIME = 2000;
const CARD_SCALE = 0.63;

/**
 * Merges the skin's parts, by their ids, into the class below, so that touchBg, labName and the
 * others are typed without being declared.
 */
export interface SysOpenTipsView extends Parts<'SysOpenTipsViewSkin'> {}

/** Tells, with some pomp, that a new system has opened. */
export class SysOpenTipsView extends BaseUxView {
  private notice!: Notice;
  /** What the effect carries: the pictures at their size, about its middle. */
  private readonly slot = new Group();
  private readonly picture = new Group();
  private readonly icon = new Image();
  private readonly nameImage = new Image();
  private effects: CommonDBEffect[] = [];
  private sparkles: UIDBEffect | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'SysOpenTipsViewSkin';
  }

  override open({ sysId }: NewSystem): void {
    super.open();
    const { slot, picture, icon, nameImage, labName } = this;
    this.notice = noticeOf(sysId);
    // Touches stay off until allowClose turns them on again, together with the hint.
    this.touchBg.touchEnabled = this.grpTouchClose.visible = labName.visible = slot.visible = false;
    App.TimerMgr.doTimer(LEAST_TIME, 1, this.allowClose, this);
    this.grpContent.removeChildren();
    slot.includeInLayout = false;
    picture.addChild(icon);
    picture.addChild(nameImage);
    slot.addChild(picture);
    this.grpContent.addChild(slot);
    labName.text = this.notice.name;
    icon.source = this.notice.icon;
    nameImage.source = this.notice.nameImage;
    nameImage.visible = this.notice.isLarge;
    // Without a namePlace nothing is copied; the picture of the name is hidden then. The tower's
    // card gives y 311 and horizontalCenter 87.
    Object.assign(nameImage, this.notice.namePlace);
    this.grpTouchClose.bottom = this.notice.isLarge ? 450 : 520;
    App.TimerMgr.doFrame(1, 0, this.waitForPictures, this);
  }

  override close(): void {
    super.close();
    // The check for the pictures repeats until it removes itself, so a window closed early must
    // drop it here.
    App.TimerMgr.removeAll(this);
    for (const effect of this.effects) effect.release();
    this.effects = [];
    this.sparkles?.destroy();
    // The slot is a field that outlives the effects: it leaves the released one, and the next
    // opening adds it anew.
    this.slot.removeFromParent();
  }

  private allowClose(): void {
    this.touchBg.touchEnabled = this.grpTouchClose.visible = true;
  }

  private waitForPictures(): void {
    const { icon, nameImage, notice } = this;
    // Only a card shows the picture of its name, so only a card waits for it.
    if (!icon.texture || (notice.isLarge && !nameImage.texture)) return;
    App.TimerMgr.remove(this.waitForPictures, this);
    App.TimerMgr.delayFrame(1, this.play, this);
  }

  private play(): void {
    const { slot, picture, labName, notice, grpContent } = this;
    const size = notice.isLarge ? 's' : 'm';
    const [enter, loop] = [`xgnjs_${size}_2`, `xgnjs_${size}_1`];
    picture.scaleX = picture.scaleY = notice.isLarge ? CARD_SCALE : 1;
    for (const part of [picture, labName]) {
      // The layout has to be settled first, or width and height would be out of date and the
      // anchor off the middle.
      part.validateNow();
      part.anchorX = part.width / 2;
      part.anchorY = part.height / 2;
    }
    this.addEffect('xgnjs_3', 'xgnjs_2', 'xgnjs_1', 0);
    const holder = this.addEffect('xgnjs_1', enter, loop, 1) as SlotOwner;
    if (!notice.isLarge) slotInsertCom(holder, 'bg_xgnjs_zi', labName);
    slotInsertCom(holder, `ui-${size}`, slot);
    this.sparkles = new UIDBEffect('xgnjs_2', grpContent.addChild(new Group()), enter, loop);
  }

  /** Comes in with one animation and goes on with another, `loops` times or, with 0, for good. */
  private addEffect(dbName: string, enter: string, loop: string, loops: number): CommonDBEffect {
    let isThere = false;
    // The guard lets the second animation start only once, however often the effect calls back.
    const goOn = () => {
      if (!isThere) effect.play(loop, loops, undefined, false, false);
      isThere = true;
    };
    const effect = new CommonDBEffect({
      dbName,
      dbType: eDragonType.EFFECT,
      autoClean: false,
      autoPlayEffect: enter,
      loopTime: 1,
      onceCB: goOn,
      onceTar: this,
    });
    this.effects.push(effect);
    return this.grpContent.addChild(effect);
  }
}
