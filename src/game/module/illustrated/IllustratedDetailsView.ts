import { bob } from '#common/bob';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { RoomView } from '#common/RoomView';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import type { SuitConf } from '#config/rows/closet';
import { App } from '#core/App';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { type DisplayObject, Ease, Ev, type Group, type Parts, type StageTouch, Tween } from '#engine';
import { TO_COME } from './IllustratedDetailsList.ts';
import { IllustratedModel } from './IllustratedModel.ts';
import { Mannequin } from './Mannequin.ts';

/** A finger that has moved further turns the page. */
const SWIPE = 50;
const FADE = 200;
/** The reward box: closed, ready, open. */
const [CLOSED, READY, OPEN] = [0, 1, 2];

export interface IllustratedDetailsView extends Parts<'IllustratedDetailsViewSkin'> {}

/** An issue of the magazine: the heroine on its cover, what the suit is made of, and what it brings. */
export class IllustratedDetailsView extends RoomView {
  /** All suits, as they lay on the rack. */
  private listData: readonly SuitConf[] = [];
  private index = 0;
  /** The one on the page, and the one who comes with the next. */
  private mannequins!: [Mannequin, Mannequin];
  private isSliding = false;
  /** NaN while no finger has come down here: one that ends here may have opened the window. */
  private pressedAt = Number.NaN;
  private isViewing = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'IllustratedDetailsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.mannequins = [new Mannequin(this.grpHer), new Mannequin(this.grpHerNext)];
    this.gift.showBg(false);
    this.eProgressBar.slideDuration = 0;
    this.grpList.visible = false;
    this.addTouchEvent(this, this.onTap);
    this.addEvent(Ev.TOUCH_BEGIN, this.grpPage, this.pressed);
    for (const type of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE]) this.addEvent(type, this.grpPage, this.released);
    bob(this.btnLeft, -1);
    bob(this.btnRight, 1);
  }

  protected override addModelEvents(): void {
    const handbook = App.getModel('IllustratedModel');
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_INFO_CHANGE, this.refresh, this);
    handbook.addEventListen(IllustratedModel.ILLUSTRATION_GETAWARD_CHANGE, this.refresh, this);
    App.getModel('ClosetModel').addEventListen(ClosetEvents.ADD_CLOTHE, this.refresh, this);
  }

  override open(suitId: number): void {
    super.open();
    this.listData = IllustratedConfHelp.getSuitConfs();
    this.show(Math.max(0, this.listData.findIndex(({ id }) => id === suitId))); // biome-ignore format: one rule
  }

  private get suit(): SuitConf {
    return this.listData[this.index]!;
  }

  // ---- the page

  private show(index: number): void {
    this.index = index;
    const { id, name, icon, mainAttr, quality } = this.suit;
    // After a way that has led elsewhere, the window comes back with this suit.
    App.ViewMgr.setViewParam(this.viewKey, [id]);
    this.mannequins[0].show(this.suit);
    this.imgGround.source = `assets/ui/book/big_${icon}.jpg`;
    this.imgTitle.source = `assets/ui/book/title_${icon}.png`;
    this.labName.text = [...name].join('\n');
    this.imgAttr.source = getClotheAttrBigIcon(mainAttr);
    this.starCom.show(quality);
    this.showProgress();
  }

  @delayFrame(3)
  private refresh(): void {
    this.mannequins[0].wake();
    this.showProgress();
    if (this.grpList.visible) this.fillList();
  }

  private showProgress(): void {
    const { id } = this.suit;
    const all = ClosetConfHelp.getConfListBySuitId(id)?.length ?? 0;
    const missing = App.getModel('IllustratedModel').checkSuitLessNum(id);
    this.labDone.text = missing ? `还差${missing}件` : '本期已集齐';
    this.labCount.text = `${all - missing}/${all}`;
    this.eProgressBar.maximum = all;
    this.eProgressBar.value = all - missing;
    const isAwarded = App.getModel('IllustratedModel').getISuit(id)?.isAwarded;
    this.gift.rewardState = missing ? CLOSED : isAwarded ? OPEN : READY;
    this.imgRed.visible = this.gift.rewardState === READY;
  }

  private openGift(): void {
    if (this.gift.rewardState === READY) {
      App.SoundMgr.playUIGetAward();
      App.getCtrl('IllustratedCtrl').CIllustrationGetAward(this.suit.id);
    } else {
      App.SoundMgr.playUIClick();
      App.ViewMgr.open(App.ViewConf.CommRewardTips, [this.suit.awards]);
    }
  }

  // ---- paging

  private pressed({ stageX }: StageTouch): void {
    this.pressedAt = stageX;
  }

  private released({ stageX }: StageTouch): void {
    const moved = stageX - this.pressedAt;
    this.pressedAt = Number.NaN;
    if (Math.abs(moved) > SWIPE && !this.grpList.visible) this.turnPage(moved > 0 ? -1 : 1);
  }

  /** From the last suit to the first there is no slide. */
  private turnPage(step: -1 | 1): void {
    if (this.isSliding) return;
    const next = this.index + step;
    const wraps = next < 0 || next >= this.listData.length;
    this.fadeGround();
    if (wraps) return this.show(next < 0 ? this.listData.length - 1 : 0);
    this.isSliding = true;
    this.mannequins.reverse();
    const [comes, goes] = this.mannequins;
    goes.leave(step, () => {
      this.isSliding = false;
    });
    this.show(next);
    comes.enter(step);
  }

  private fadeGround(): void {
    this.imgGroundOld.source = this.imgGround.source;
    Tween.get(this.imgGroundOld, { override: true }).set({ alpha: 1 }).to({ alpha: 0 }, FADE);
  }

  // ---- taps

  private onTap({ target }: StageTouch): void {
    const isOn = (part: DisplayObject) => target.isWithin(part);
    if (this.grpList.visible && !isOn(this.btnList) && !isOn(this.grpList)) this.toggleList();
    if (isOn(this.btnBack)) this.closeSelf();
    else if (isOn(this.gift)) this.openGift();
    else if (isOn(this.btnList)) this.toggleList();
    else if (isOn(this.btnLeft)) this.turnPage(-1);
    else if (isOn(this.btnRight)) this.turnPage(1);
    else if (isOn(this.btnView)) this.view(true);
    else if (!isOn(this.grpList) && this.isViewing) this.view(false);
  }

  private toggleList(): void {
    const { grpList } = this;
    grpList.visible = !grpList.visible;
    if (!grpList.visible) return;
    this.fillList();
    this.scroller.viewport!.scrollY = 0;
    Tween.get(grpList, { override: true })
      .set({ scaleX: 1.1, scaleY: 0.2, alpha: 0 })
      .to({ scaleX: 0.9, scaleY: 1.1, alpha: 1 }, 150)
      .to({ scaleX: 1, scaleY: 1 }, 75);
  }

  /** Suits whose card brings an effect show that too, and a place for it while it is still to come. */
  private fillList(): void {
    const { id, effClosetId } = this.suit;
    const pieces = [...(ClosetConfHelp.getConfListBySuitId(id) ?? [])].sort(ClosetConfHelp.sortCloset2);
    UxUtils.setList(this.list, pieces);
    const hasEffect = Boolean(GuardHeartConfHelp.getGuardHeartSuitAwardConf(id));
    this.grpEffect.visible = this.grpEffect.includeInLayout = hasEffect;
    if (hasEffect)
      UxUtils.setList(this.listEffect, [effClosetId ? ClosetConfHelp.getClosetConf(effClosetId) : TO_COME]);
  }

  /** Everything but her leaves the page, until the next tap. */
  private view(on: boolean): void {
    App.SoundMgr.playUIClick();
    this.isViewing = on;
    for (const part of [this.grpSigns, this.grpBottom, this.btnBack]) {
      part.touchEnabled = part.touchChildren = !on;
      Tween.get<DisplayObject>(part, { override: true }).to({ alpha: on ? 0 : 1 }, FADE, Ease.quadOut);
    }
  }
}
