import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import type { Award } from '#config/rows/award';
import type { PassLevelConf } from '#config/rows/passCheck';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { type DisplayObject, Ease, type List, type Parts, type StageTouch, Tween } from '#engine';

const ROW = 145;
const MIDDLE = ROW / 2;
/** So long the slider runs, however many levels she has gained. */
const RUN = 500;

export interface PassCheckRewardList extends Parts<'PassCheckRewardListSkin'> {}

/** A level: at the left what everybody gets, at the right what the whole course brings, and its part of the zip. */
export class PassCheckRewardList extends BaseItemRender<PassLevelConf> {
  /** It stands apart from the track. */
  isPinned = false;
  /** What can be claimed: for everybody, and of the whole course. */
  list1Red = false;
  list2Red = false;
  private shownLevel = 0;
  private shownReached = 0;
  private _closed = 0;

  constructor() {
    super();
    this.skinName = 'PassCheckRewardListSkin';
    this.clickSound = true;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { level, baseAwards, extraAwards } = this._data;
    const course = App.getModel('PassCheckModel').getPassInfo();
    const { level: reached = 0, isPaid = false } = course ?? {};
    const isReached = reached >= level;
    const isTaken1 = course?.baseAwarded.includes(level) ?? false;
    const isTaken2 = course?.extraAwarded.includes(level) ?? false;
    this.list1Red = isReached && !isTaken1;
    this.list2Red = isReached && !isTaken2 && isPaid;
    const isOver = PassCheckConfHelp.isSeasonOver();
    this.showGifts(this.list1, baseAwards, { isReady: this.list1Red && !isOver, isTaken: isTaken1 || isOver });
    const isTaken = (isTaken2 && isPaid) || isOver;
    this.showGifts(this.list2, extraAwards, { isReady: this.list2Red && !isOver, isTaken, isLocked: !isPaid });
    this.showTrack(reached);
    this.shownLevel = level;
  }

  private showGifts(list: List, gifts: readonly Award[], { isReady, isTaken, isLocked = false }: Marks): void {
    UxUtils.setList(list, gifts);
    const isNews = this.shownLevel === this._data!.level;
    for (const i of gifts.keys()) {
      const slot = list.getRow<SlotItem>(i)!;
      RedPointUtils.showRedPoint2(slot, isReady, 0, 0.8, -4, -8);
      const [tick, lock] = [slot.part('imgGx')!, slot.part('grpLock')!];
      if (isNews && isTaken && !tick.visible) land(slot.part('imgTick')!);
      if (isNews && !isLocked && lock.visible) fall(lock);
      else lock.visible = isLocked;
      tick.visible = isTaken;
    }
  }

  /** The second of two taps on the same thing finds nothing left. */
  protected override onClick(touch: StageTouch): void {
    super.onClick(touch);
    const { target } = touch;
    if (this.list2Red || (this.list1Red && target.isWithin(this.grpReward1))) {
      return App.getCtrl('PassCheckCtrl').CPassPassAward(this._data!.level);
    }
    const slots = [...this.list1.madeRows, ...this.list2.madeRows] as SlotItem[];
    slots.find(slot => target.isWithin(slot))?.popupItemTips();
  }

  // ---- the zip

  private showTrack(reached: number): void {
    const { level } = this._data!;
    const last = PassCheckConfHelp.getPassLevelList().at(-1)?.level;
    this.grpPro.visible = !this.isPinned;
    this.labLevel.text = this.labNow.text = `${level}`;
    const end = level === 1 || level === last ? 1 : 2;
    this.imgProBg.source = `passCheck_json.jdt_${end}`;
    this.imgPro.source = `passCheck_json.jdt_${end}_${end}`;
    // The lower end is the upper one, turned round.
    this.imgProBg.scaleY = this.imgPro.scaleY = level === last ? -1 : 1;
    const way = reached < level ? 0 : reached === level ? MIDDLE : ROW;
    Tween.removeTweens(this);
    const gained = reached - this.shownReached;
    const isPassing = this.shownLevel === level && !this.isPinned && gained > 0 && way > this.closed;
    if (isPassing) {
      // It comes from the middle of the level before, from row to row.
      const aRow = RUN / gained;
      const before = Math.max(0, level - this.shownReached - 0.5) * aRow;
      Tween.get<PassCheckRewardList>(this)
        .wait(before)
        .to({ closed: way }, ((way - this.closed) / ROW) * aRow);
    } else {
      this.closed = way;
    }
    this.shownReached = reached;
  }

  /** How far the slider has closed it, from the upper edge. */
  get closed(): number {
    return this._closed;
  }
  set closed(way: number) {
    this._closed = way;
    const isHere = way > 0 && way < ROW && !this.isPinned;
    this.imgPro.visible = way > 0;
    this.imgPro.clip = way < ROW && this.imgPro.scaleY > 0 ? { x: 0, y: 0, width: 96, height: way } : null;
    this.grpSlider.visible = isHere;
    this.grpSlider.y = way - MIDDLE + 12;
    this.grpKnob.visible = !isHere;
    this.imgKnob.source = `assets/ui/places/course/knob${way > 0 ? '_on' : ''}.png`;
  }
}

/** A tick is set. */
function land(tick: DisplayObject): void {
  Tween.get(tick, { override: true }).set({ scaleX: 1.8, scaleY: 1.8 }).to({ scaleX: 1, scaleY: 1 }, 160, Ease.quadIn);
}

/** A lock comes off. */
function fall(lock: DisplayObject): void {
  const { y } = lock;
  Tween.get(lock, { override: true })
    .to({ y: y + 60, alpha: 0 }, 300, Ease.quadIn)
    .set({ y, alpha: 1, visible: false });
}

interface Marks {
  isReady: boolean;
  isTaken: boolean;
  isLocked?: boolean;
}
