import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { eRunActionType } from '#common/widgets/rowMotions';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';

const ROW = 145;
/** Free below the last level. */
const END = 20;

export interface PassCheckRewardPanel extends Parts<'PassCheckRewardPanelSkin'> {}

/** What every level brings, along a zip that closes as she learns. The next great reward is pinned below. */
export class PassCheckRewardPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'PassCheckRewardPanelSkin';
    this.nextReward.isPinned = true;
    this.list.on(Ev.SCROLL, () => this.pin(), this);
  }

  protected override initUI(): void {
    super.initUI();
    this.nextReward.visible = false;
  }

  /** With the id of a reward: the first level that gives it. */
  open(wanted?: number): void {
    const model = App.getModel('PassCheckModel');
    model.addEventListen(PassCheckEvents.PASS_UPDATA_QUEST_CHANGE, this.updateList, this);
    model.addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.updateList, this);
    const levels = PassCheckConfHelp.getPassLevelList();
    const isWanted = ({ id }: { id: number }) => id === wanted;
    const place = levels.findIndex(row => row.baseAwards.some(isWanted) || row.extraAwards.some(isWanted));
    this.initList(wanted ? place : 0);
  }

  override close(): void {
    super.close();
    this.scroller.stop();
    this.list.updateSource([], eRunActionType.Null);
  }

  @delayFrame(1)
  private initList(index: number): void {
    this.list.visible = false;
    this.list.updateSource(PassCheckConfHelp.getPassLevelList(), eRunActionType.Null);
    this.initScrollV(index);
  }

  @delayFrame(1)
  private initScrollV(index: number): void {
    this.list.visible = true;
    this.scroller.stop();
    const rows = PassCheckConfHelp.getPassLevelList().length;
    const row = index > 0 ? index : this.getIdx();
    const last = ROW * rows + END - this.scroller.height;
    this.list.scrollY = row ? Math.max(0, Math.min(ROW * row, last)) : 0;
    this.nextReward.visible = true;
    this.pin(true);
  }

  /** Where something waits, else the first level that is still to come. */
  private getIdx(): number {
    const {
      level = 0,
      isPaid = false,
      baseAwarded = [],
      extraAwarded = [],
    } = App.getModel('PassCheckModel').getPassInfo() ?? {};
    const place = PassCheckConfHelp.getPassLevelList().findIndex(row => {
      const waits = row.baseAwards.length > 0 && !baseAwarded.includes(row.level);
      const alsoWaits = isPaid && row.extraAwards.length > 0 && !extraAwarded.includes(row.level);
      return row.level > level || waits || alsoWaits;
    });
    return Math.max(0, place);
  }

  private updateList(): void {
    this.list.updateSource(PassCheckConfHelp.getPassLevelList(), eRunActionType.Null);
    this.pin(true);
  }

  /** Below the last great one that stays. */
  private pin(isNews = false): void {
    const seen = Math.ceil((this.list.scrollY + this.scroller.height) / ROW);
    const great = PassCheckConfHelp.getPassLevelList().filter(({ isMax }) => isMax);
    const next = great.find(({ level }) => level >= seen) ?? great.at(-1) ?? null;
    if (isNews || this.nextReward.data !== next) this.nextReward.data = next;
  }
}
