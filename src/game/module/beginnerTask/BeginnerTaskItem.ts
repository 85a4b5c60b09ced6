import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { BeginnerQuestStageConf } from '#config/rows/days';
import { App } from '#core/App';
import type { Parts, StageTouch } from '#engine';

/** The states of a chest. */
const [CLOSED, CLAIMABLE, CLAIMED] = [0, 1, 2];
const BLOSSOMS = ['bud', 'ready', 'open'];

export interface BeginnerTaskItem extends Parts<'BeginnerTaskItemSkin'> {}

/** A chest of the first week, in a blossom: it buds, opens when it can be had, and is in full bloom afterwards. */
export class BeginnerTaskItem extends BaseItemRender<BeginnerQuestStageConf> {
  private state = CLOSED;

  constructor() {
    super();
    this.skinName = 'BeginnerTaskItemSkin';
    this.clickSound = true;
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { stage, activityExp, award } = this._data;
    const info = App.getModel('BeginnerTaskModel').getInfoData();
    const isReached = (info?.activityExp ?? 0) >= activityExp;
    this.state = info?.awardedStages.includes(stage) ? CLAIMED : isReached ? CLAIMABLE : CLOSED;
    const isPrize = this.skinName === 'BeginnerTaskPrizeSkin';
    if (!isPrize) this.imgBlossom.source = `assets/ui/places/task/${BLOSSOMS[this.state]}.png`;
    this.labExp.text = `${activityExp}`;
    this.imgIcon.source = award.length > 1 ? this.box : iconOf(award[0]!);
    // A bud hides what it holds.
    this.imgIcon.visible = isPrize || this.state === CLAIMABLE;
    this.imgTick.visible = this.state === CLAIMED;
    this.imgRed.visible = this.state === CLAIMABLE;
  }

  private get box(): string {
    return `beginner_task_json.ui_fzlihe_${this.state === CLAIMED ? 'open' : 'nor'}`;
  }

  protected override onClick(event: StageTouch): void {
    super.onClick(event);
    if (!this._data) return;
    const { stage, award } = this._data;
    if (this.state === CLAIMABLE) App.getCtrl('BeginnerTaskCtrl').CBeginnerGetLoginAward(stage);
    else App.ViewMgr.open(App.ViewConf.CommRewardTips, [award]);
  }
}

function iconOf(award: BeginnerQuestStageConf['award'][number]): string {
  const { itemConfig, type } = ItemDataFactory.getItemDataBySerData(award);
  return itemConfig ? ItemConfHelp.getItemIcon(itemConfig, type) : '';
}
