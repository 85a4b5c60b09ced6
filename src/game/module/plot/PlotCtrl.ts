import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ViewConf } from '#common/ViewConf';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import { BattleDataVo, type CarriedCard } from '#core/utils/BattleDataVo';
import type { CMatchClothes, SectionData, SInfo, SMatchClothes, SUpdateExtraPlot } from '#proto/gen/plot';
import { ProtoMap } from '#proto/ProtoMap';
import { PlotModel } from './PlotModel.ts';

declare module '#core/App' {
  interface Ctrls {
    PlotCtrl: PlotCtrl;
  }
}

const STORY_MUSIC = { id: 4, kind: 1 };

/** The story's requests, and the way from a contest's verdict to the stage and back. */
export class PlotCtrl extends BaseController<PlotModel> {
  constructor() {
    super();
    new PlotModel(this);
    this.addS2CPushEvent(ProtoMap.plotInfo, this.SPlotInfo, this);
    this.addS2CPushEvent(ProtoMap.plotUpdateExtraPlot, this.SPlotUpdateExtraPlot, this);
  }

  SPlotUpdateExtraPlot(update: SUpdateExtraPlot): void {
    this.getModel().onPlotUpdateExtraPlotChange(update);
  }

  SPlotInfo(info: SInfo): void {
    const model = this.getModel();
    const left = model.getSectionId();
    if (left && left !== info.sectionId) model.preAchieveSectionId = left;
    model.onPlotInfoChange(info);
  }

  playMusic(): void {
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(STORY_MUSIC.id, STORY_MUSIC.kind));
  }

  // ---- requests

  CPlotFinishDialogue(dialogueId: number): void {
    App.getCtrl('CommCtrl').isPopup = true;
    this.sendRequest(ProtoMap.plotFinishDialogue, { dialogueId });
  }

  CPlotGetAward(sectionId: number): void {
    App.getCtrl('CommCtrl').isPopup = true;
    this.sendRequest(ProtoMap.plotGetAward, { sectionId });
  }

  /** What the shops had to earn is there. */
  CPlotNextSection(): void {
    this.sendRequest(ProtoMap.plotNextSection);
  }

  CPlotNextChapter(): void {
    this.sendRequest(ProtoMap.plotNextChapter);
  }

  /** The chapter is looked at, or no longer. */
  ProcessSwitch(enable: boolean): void {
    this.sendRequest(ProtoMap.plotProcessSwitch, { enable });
  }

  /** Whether the story before a contest has been read. */
  CGetSectionData(sectionId: number): void {
    this.sendRequest(ProtoMap.plotGetSectionData, { sectionId }, this.SSectionData, this);
  }

  SSectionData(reply: SectionData): void {
    this.getModel().setStoryReadSate(reply);
  }

  CSetSectionData(sectionId: number, data: string): void {
    this.sendRequest(ProtoMap.plotSetSectionData, { sectionId, data });
  }

  // ---- contests

  /** What the section awards is shown when the contest has been. */
  CPlotMatchClothes(sectionId: number, clothesList: { id: number }[], cardSlots: CarriedCard[]): void {
    App.getCtrl('CommCtrl').isPopup = false;
    const sent = { sectionId, clothesList, cardSlots };
    this.sendRequest(ProtoMap.plotMatchClothes, sent, this.SPlotMatchClothes, this, sent);
  }

  SPlotMatchClothes(verdict: SMatchClothes, sent: CMatchClothes): void {
    this.getModel().onPlotMatchClothesChange(verdict, sent);
    const { result, power, sectionId } = verdict;
    const { clothesList, cardSlots } = sent;
    const rule = PlotConfHelp.getPlotMatchRuleConf(sectionId);
    // It has been won already, and she never heard of it.
    if (!rule) {
      App.getCtrl('CommCtrl').isPopup = true;
      App.ViewMgr.close('PlotClothesTipsView');
      return;
    }
    const { theme } = rule;
    const record = new BattleDataVo(
      clothesList.map(({ id }) => id),
      cardSlots,
      power,
      theme,
      rule.power,
      Number(result),
      ViewConf.MatchTrialBattleTipsView,
      MatchTrialConfHelp.getClothesAllAttrArr(clothesList, cardSlots, theme),
    );
    const showResult = () => {
      const done = new CallFunc(() => {
        App.getCtrl('CommCtrl').isPopup = true;
        App.ViewMgr.close('StoryBattleSceneView');
      }, this);
      const rows = [{ curTotalScore: power, theme }];
      App.ViewMgr.open(ViewConf.MatchTrialBattleTipsView, [result, rows, rule.power], done);
      if (!result) NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.plotLose, sectionId);
    };
    const afterwards = new CallFunc(() => this.leaveStage(result, rule), this);
    App.ViewMgr.open(ViewConf.StoryBattleSceneView, [record, new CallFunc(showResult, this), true], afterwards);
  }

  private leaveStage(isWon: boolean, { theme, power, clothes }: PlotMatchRuleConf): void {
    this.playMusic();
    App.ViewMgr.close('PlotClothesTipsView');
    const model = this.getModel();
    if (isWon || !model.hasPassed(PlotConfHelp.getPlotSettingConf().openTipsDress)) return;
    App.ViewMgr.open(ViewConf.PlotRecommendTipsView, [model.position, theme, power, clothes]);
  }
}
