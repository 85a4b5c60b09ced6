import { bob } from '#common/bob';
import { WeifareEvents } from '#common/events/WeifareEvents';
import { RoomView } from '#common/RoomView';
import { ViewConf } from '#common/ViewConf';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { showAwards } from '#common/widgets/slots/showAwards';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { VipConf } from '#config/rows/welfare';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { fadeIn } from '#core/windows/fadeOut';
import {
  type DisplayObject,
  Ev,
  type Group,
  type Image,
  type ItemTap,
  type Parts,
  type StageTouch,
  Tween,
} from '#engine';
import { size } from '#engine/skin';
import { vipProgress } from './progress.ts';
import { FEET, SuitPictures } from './SuitPictures.ts';

/** A finger that has moved farther turns the page. */
const SWIPE = 50;
/** One figure comes as the other goes. */
const SLIDE = { by: 200, ms: 200 };
const PURSES = [{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }];

/** The gift of the week, as its box shows it. */
enum eWeekly {
  NOT_YET,
  WAITING,
  TAKEN,
}
const WEEKLY = { [eWeekly.NOT_YET]: '还没到这一级', [eWeekly.WAITING]: '本周可领', [eWeekly.TAKEN]: '本周领过了' };

export interface PrivilegeTipsView extends Parts<'PrivilegeTipsViewSkin'> {}

/** The stairs of a ballroom: each step is a level of those who pay, with its gifts, and a suit that comes of them. */
export class PrivilegeTipsView extends RoomView {
  protected override lowest = size.stage.h;
  /** From 0: the page before that of level 1 doesn't exist. */
  private page = 0;
  /** Which of the two figures stands on the step. */
  private infoType = 0;
  private isAnim = false;
  /** NaN while no finger has come down here: one that ends here may have opened the window. */
  private touchX = Number.NaN;
  private readonly pictures: SuitPictures;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PrivilegeTipsViewSkin';
    const suits = new Set(this.rows.map(({ suitId }) => suitId));
    this.pictures = new SuitPictures(this.grpSuits, suits, suitId => this.developed(suitId));
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('PrivilegeTipsView');
    this.setMoneyTopBar(PURSES);
    this.validateNow();
    bob(this.btnLeft, -1);
    bob(this.btnRight, 1);
    for (const part of [this.grpWeek, this.btnReceive, this.btnLeft, this.btnRight, this.btnBack]) {
      this.addTouchEvent(part, this.onTouchEvent);
    }
    this.addEvent(Ev.ITEM_TAP, this.list, this.onTabClick);
    this.addEvent(Ev.TOUCH_BEGIN, this.grpTouch, this.onBeginTouch);
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE]) this.addEvent(end, this.grpTouch, this.onEndTouch);
  }

  /** At the level that brings an item, else at the first one whose gift she hasn't taken yet. */
  override open(itemId?: number): void {
    super.open();
    const level = itemId ? WeifareConfHelp.getVipLvByAwardId(itemId) : this.firstWaiting;
    this.page = Math.max(0, level - 1);
    App.getModel('WeifareModel').addEventListen(WeifareEvents.ACTOR_VIP_INFO_CHANGE, this.updataPage, this, true);
  }

  override destroy(removeChildren?: boolean): void {
    for (const figure of this.figures) figure.source = null;
    this.pictures.destroy();
    super.destroy(removeChildren);
  }

  private get firstWaiting(): number {
    const { level } = vipProgress();
    const reached = this.rows.filter(row => row.level <= level);
    const waiting = reached.find(row => WeifareConfHelp.getPrivilegeVipLevelRed(row.level));
    return waiting?.level ?? level;
  }

  private get rows(): VipConf[] {
    return Object.values(App._C.find('VipConf') ?? {});
  }

  // ---- a page

  private get level(): number {
    return this.page + 1;
  }
  private get row(): VipConf | undefined {
    return WeifareConfHelp.getVipConf(this.level);
  }

  private updataPage(): void {
    const { level } = this;
    const { exp, left, need, share, isTop, target, level: own } = vipProgress();
    this.btnLeft.visible = this.page > 0;
    this.btnRight.visible = WeifareConfHelp.getVipConf(level + 1) !== undefined;
    this.updatePageRed();

    this.pearls.show(share);
    this.labExp.text = `${exp}/${need}`;
    this.labOwn.text = `尊享${own}`;
    this.labStep.text = `尊享${level}`;
    this.labGift.text = `尊享${level}等级礼`;
    this.grpNext.visible = !isTop;
    this.labTop.visible = isTop;
    this.labLeft.text = `${left}`;
    this.labNext.text = `尊享${own + 1}`;
    this.labMissing.visible = (target?.level ?? 0) < WeifareConfHelp.getMaxVipLevel() && level > own;
    const missing = Math.max((this.row?.exp ?? 0) - exp, 0);
    const text = formatLang('再获得|C=0x1bae2d&T={0}|充值经验后可领取', missing);
    this.labMissing.textFlow = App.TextFlowMaker.generateTextFlow(text);

    const isTaken = !WeifareConfHelp.getPrivilegeVipLevelRed(level);
    this.btnReceive.visible = !isTaken;
    this.btnReceive.enabled = own >= level;
    this.imgRed.visible = !isTaken && own >= level;
    this.imgTaken.visible = isTaken;
    const { weekly } = this;
    this.week.rewardState = weekly;
    this.labWeek.text = WEEKLY[weekly];
    this.imgWeekRed.visible = weekly === eWeekly.WAITING;
    this.updataGiftList(isTaken);
    this.updateDress();
  }

  private get weekly(): eWeekly {
    if (waitsThisWeek(this.level)) return eWeekly.WAITING;
    return vipProgress().level >= this.level ? eWeekly.TAKEN : eWeekly.NOT_YET;
  }

  private updataGiftList(isTaken: boolean): void {
    showAwards(this.list, this.row?.awards ?? [], isTaken);
    this.scrollBack();
  }

  @delayFrame(3)
  private scrollBack(): void {
    this.list.scrollX = 0;
  }

  /** An arrow calls when something waits for her on that side. */
  private updatePageRed(): void {
    const waiting = this.rows
      .map(({ level }) => level)
      .filter(level => level <= vipProgress().level)
      .filter(level => WeifareConfHelp.getPrivilegeVipLevelRed(level) || waitsThisWeek(level));
    this.imgLeftRed.visible = waiting.some(level => level < this.level);
    this.imgRightRed.visible = waiting.some(level => level > this.level);
  }

  // ---- she in the level's suit

  private get figures(): [Image, Image] {
    return [this.imgSuit0, this.imgSuit1];
  }

  private updateDress(): void {
    this.showImg(this.row?.suitId ?? 0);
  }

  private showImg(suitId: number): void {
    const figure = this.figures[this.infoType]!;
    figure.source = this.pictures.get(suitId);
    Object.assign(figure, { anchorX: FEET.x, anchorY: FEET.y });
  }

  /** The page may have been turned meanwhile, or be on its way. */
  private developed(suitId: number): void {
    if (suitId !== this.row?.suitId) return;
    this.showImg(suitId);
    if (!this.isAnim) fadeIn(this.figures[this.infoType]!);
  }

  private updataPositionAnim(direction: 1 | -1): void {
    if (this.isAnim || !WeifareConfHelp.getVipConf(this.level + direction)) return;
    this.isAnim = true;
    this.page += direction;
    const going = this.figures[this.infoType]!;
    this.infoType = 1 - this.infoType;
    const coming = this.figures[this.infoType]!;
    Object.assign(coming, { x: SLIDE.by * direction, alpha: 0, visible: true });
    Tween.get<DisplayObject>(coming, { override: true }).to({ x: 0, alpha: 1 }, SLIDE.ms);
    Tween.get<DisplayObject>(going, { override: true })
      .to({ x: -SLIDE.by * direction, alpha: 0 }, SLIDE.ms)
      .set({ visible: false })
      .call(this.turned, this);
    this.updataPage();
  }

  private turned(): void {
    this.isAnim = false;
  }

  // ---- taps

  private onTouchEvent({ currentTarget }: StageTouch): void {
    if (currentTarget === this.btnBack) this.closeSelf();
    else if (currentTarget === this.btnLeft) this.updataPositionAnim(-1);
    else if (currentTarget === this.btnRight) this.updataPositionAnim(1);
    else if (currentTarget === this.btnReceive) this.receive();
    else if (this.weekly === eWeekly.WAITING) App.getCtrl('WeifareCtrl').CActorVipWeekAward(this.level);
    else App.ViewMgr.open(ViewConf.CommRewardTips, [this.row?.weekAwards ?? []]);
  }

  private receive(): void {
    const isWaiting = WeifareConfHelp.getPrivilegeVipLevelRed(this.level) && this.level <= vipProgress().level;
    if (isWaiting) App.getCtrl('WeifareCtrl').CActorVipAward(this.level);
  }

  private onTabClick({ row }: ItemTap): void {
    (row as SlotItem).popupItemTips();
  }

  private onBeginTouch({ stageX }: StageTouch): void {
    this.touchX = stageX;
  }

  private onEndTouch({ stageX }: StageTouch): void {
    const moved = stageX - this.touchX;
    this.touchX = Number.NaN;
    if (Math.abs(moved) > SWIPE) this.updataPositionAnim(moved > 0 ? -1 : 1);
  }
}

function waitsThisWeek(level: number): boolean {
  return App.getModel('WeifareModel').getVipInfo()?.weekAwardableLevels.includes(level) ?? false;
}
