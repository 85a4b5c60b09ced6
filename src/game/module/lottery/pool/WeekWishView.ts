/*
 * Runs the page of this week's pool, whose guests are the suits in herdSuit. initUI sets the
 * orders of the two wish buttons, starts the countdown to the pool's end and lists the suits by
 * name, so poolId has to be set before it. For the bubble two groups stand ready, and fill puts
 * the suit at iconIdx into one of them.
 */
import { Star } from '#common/widgets/StarCom';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { RES_DIR_SUIT_IMAGE } from '#core/res/directories';
import { DateUtils } from '#core/time/DateUtils';
import { fillTimeToStr } from '#core/time/dateTexts';
import { GameLogic } from '#core/time/GameLogic';
import { TimeDownController } from '#core/time/TimeDownController';
import type { Parts } from '#engine';
import { BaseWishView } from './BaseWishView.ts';
import { WishButtonDataType } from './WishButton.ts';

export interface WeekWishView extends Parts<'WeekWishViewSkin'> {}

/** The pool of this week, and the suits that are its guests. */
export class WeekWishView extends BaseWishView {
  private readonly countdown: TimeDownController;

  constructor() {
    super();
    this.skinName = 'WeekWishViewSkin';
    this.countdown = new TimeDownController(this.labLeftTime);
    this.countdown.setFormatFunc(leftText);
    this.clipBubble();
  }

  override initUI(): void {
    super.initUI();
    if (!this.poolId) return;
    const { indexs, endTime = '' } = this.pool;
    this.btnWish2.data = { index: indexs.one, type: WishButtonDataType.ONCE };
    this.btnWish3.data = { index: indexs.ten, type: WishButtonDataType.TEN_TIMES };
    const left = DateUtils.getDatas(endTime).getTime() - GameLogic.getInstance().serverTime;
    this.countdown.start(Math.max(0, left));
    this.labSuitShow.text = this.suits.map(suit => suit.name).join('、');
    this.addTouchEvent(this.btnNextWeek, this.showNextWeek);
  }

  override close(): void {
    super.close();
    this.countdown.stop();
  }

  private get suits() {
    return suitsOf((this.pool.herdSuit ?? []).map(({ id }) => id));
  }

  private showNextWeek(): void {
    // The outer array holds the arguments of open, so the list of suits is the first of them.
    App.ViewMgr.open(App.ViewConf.NextWeekPreview, [suitsOf(this.pool.nextNotice ?? [])]);
  }

  protected override updateBtns(): void {
    this.btnWish2.refresh();
    this.btnWish3.refresh();
  }

  // ---- who shows in the great bubble

  protected get layers() {
    return [this.grp1, this.grp2] as const;
  }

  protected get guests(): number {
    return this.pool.herdSuit!.length;
  }

  protected fill(layer: number): void {
    const { id, bg } = this.pool.herdSuit![this.iconIdx]!;
    const suit = ClosetConfHelp.getSuitConf(id);
    // Pictures go by layer, in the order of layers; the name and the stars exist once and change
    // with whichever layer is filled.
    [this.imgBg1, this.imgBg2][layer]!.source = `${bg}_jpg`;
    [this.imgClothe1, this.imgClothe2][layer]!.source = `${RES_DIR_SUIT_IMAGE}${id}.png`;
    this.labSuitName.text = suit?.name ?? '';
    // The stars of the suit before must go first, or they would add up.
    this.grpStar.removeChildren();
    for (let i = 0; i < (suit?.quality ?? 0); i++) this.grpStar.addChild(Object.assign(new Star(), { data: 1 }));
  }
}

/**
 * An id without a config row gives an empty list, which flatMap drops: of two ids with one known,
 * one suit is left.
 */
const suitsOf = (ids: readonly number[]) => ids.flatMap(id => ClosetConfHelp.getSuitConf(id) ?? []);

function leftText(left: number): string {
  const { MS_PER_DAY } = DateUtils;
  // Days are rounded up, so 1.5 days read as 2天; exactly one day is not above the limit and
  // already shows as a clock.
  return `剩余时间：${left > MS_PER_DAY ? `${Math.ceil(left / MS_PER_DAY)}天` : fillTimeToStr(left, '{3}:{2}:{1}', true)}`;
}
