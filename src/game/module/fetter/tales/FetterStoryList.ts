import type { StoryLine } from '#common/dialogue/StoryLine';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { StoryRewardConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { guoChangEff } from '#core/utils/curtain';
import type { Parts, StageTouch } from '#engine';
import { TaleRow } from './tales.ts';

export interface FetterStoryList extends Parts<'FetterStoryListSkin'> {}

/** A story: to be watched, to be watched again, or still to come. */
export class FetterStoryList extends TaleRow<StoryRewardConf> {
  constructor() {
    super();
    this.skinName = 'FetterStoryListSkin';
  }

  protected override dataChanged(): void {
    const { data, man } = this;
    if (!data || !man) return;
    const isOpen = FetterConfHelp.isStoryUnlocked(data, man);
    const isNew = isOpen && !man.storyRewarded.includes(data.id);
    this.eTitleLabel.text = data.name;
    this.labNum.text = `+${data.reward}`;
    this.grpNew.visible = this.grpLove.visible = this.btnCK.visible = isNew;
    this.btnHY.visible = isOpen && !isNew;
    this.grpNoGet.visible = !isOpen;
    this.labLock.text = lock(data.limit || (FetterConfHelp.getFetterStoryMap(data.id)?.level ?? 0));
  }

  protected override onClick({ target }: StageTouch): void {
    const { data, man } = this;
    if (!data || !man) return;
    App.SoundMgr.playUIClick();
    if (!FetterConfHelp.isStoryUnlocked(data, man)) App.TipsCtrl.popTip(lock(data.limit));
    else if (target.isWithin(this.btnCK) || target.isWithin(this.btnHY))
      this.watch(data, man.storyRewarded.includes(data.id));
  }

  /** The story plays behind the curtain, and opens it. */
  private watch({ id, plot }: StoryRewardConf, wasSeen: boolean): void {
    const story: StoryLine = { id: plot, step: 1, isNew: !wasSeen };
    const ended = () => {
      if (!wasSeen) App.getCtrl('FetterCtrl').CFetterStoryReward(id);
    };
    const begin = () => {
      const hasScript = DialogueConfHelp.getDialogueConf(plot, 1) !== undefined;
      const player = hasScript && App.ViewMgr.open(App.ViewConf.DialogueCommonView, [story], new CallFunc(ended, this));
      if (!player) guoChangEff(false);
    };
    guoChangEff(true, new CallFunc(begin, this));
  }
}

const lock = (level: number) => (level ? App.StringUtils.formatLang(App._T.find('FetterTips8'), level) : '奖励解锁');
