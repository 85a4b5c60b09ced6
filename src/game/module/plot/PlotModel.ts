import { PlotEvents } from '#common/events/PlotEvents';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ePlotTarget, type PlotChapterConf, type PlotSectionConf, type StoryPoint } from '#config/rows/plot';
import { App } from '#core/App';
import { DateUtils } from '#core/time/DateUtils';
import type { CMatchClothes, ExtraPlot, SectionData, SInfo, SMatchClothes, SUpdateExtraPlot } from '#proto/gen/plot';

import type { OutfitPlan } from '../dressUp/Outfit.ts';

declare module '#core/App' {
  interface Models {
    PlotModel: PlotModel;
  }
}

/** How far the player has come in the story. */
export class PlotModel extends PlotEvents {
  /** The section that she has just completed; 0 once the story has told of it. */
  preAchieveSectionId = 0;

  /** What she was wearing when she left a contest's mirror to get something that she lacks. */
  keptOutfit: OutfitPlan | null = null;

  private info: SInfo | null = null;
  /** When the server told how far she is, on its clock. */
  private toldAt = 0;
  /** The contests whose story has been read. */
  private readonly storyReadStateDic = new Map<number, boolean>();
  /** How far she is with the side stories of each section. */
  private readonly extraPlots = new Map<number, ExtraPlot>();

  // ---- what the server tells

  onPlotInfoChange(info: SInfo): void {
    const before = this.info;
    if (before?.sectionId) App.getModel('SysPreviewModel').addClosetShopSysOpen(before.sectionId, info.sectionId);
    this.info = info;
    // Only those that have changed are told.
    for (const record of info.extraPlots) this.setExtraPlots(record);
    this.toldAt = App.GameLogic.serverTime;
    const isNextChapter = (before?.chapterId ?? 0) < info.chapterId;
    this.dispatch(isNextChapter ? PlotModel.PLOT_NEXT_CHANGE : PlotModel.PLOT_INFO_CHANGE, info);
  }

  setStoryReadSate({ sectionId, data }: SectionData): void {
    this.storyReadStateDic.set(sectionId, data !== '');
    this.dispatch(PlotModel.PLOT_UPDATE_STORY_READ_STATE, sectionId);
  }

  onPlotUpdateExtraPlotChange(update: SUpdateExtraPlot): void {
    if (update.extraPlot) this.setExtraPlots(update.extraPlot);
    this.dispatch(PlotModel.PLOT_UPDATE_EXTRA_PLOT_CHANGE, update);
  }

  setExtraPlots(record: ExtraPlot): void {
    this.extraPlots.set(record.sectionId, record);
  }

  getExtraPlot(sectionId: number): ExtraPlot | undefined {
    return this.extraPlots.get(sectionId);
  }

  /** The player wants to see another chapter. */
  upChapter(chapterId: number): void {
    this.dispatch(PlotModel.PLOT_UPCHAPTER_CHANGE, chapterId);
  }

  onPlotMatchClothesChange(verdict: SMatchClothes, sent: CMatchClothes): void {
    this.dispatch(PlotModel.PLOT_MATCH_CLOTHES_CHANGE, verdict, sent);
  }

  // ---- where she is

  /** The section that she is at; one beyond the last once the story is finished. */
  getSectionId(): number {
    return this.info?.sectionId ?? 0;
  }

  /** Its row; nothing once the story is finished. */
  getPlotSectionConf(): PlotSectionConf | undefined {
    return PlotConfHelp.getPlotSectionConf(this.getSectionId());
  }

  /** The same, but once the story is finished its last section. */
  get position(): PlotSectionConf {
    return this.getPlotSectionConf() ?? PlotConfHelp.getMaxPlotSectionConf();
  }

  /** She has come past this point; once the story is finished, past all but its last section. */
  hasPassed([chapter, section]: StoryPoint): boolean {
    const at = this.position;
    return at.chapterId > chapter || (at.chapterId === chapter && at.section > section);
  }

  isPassed(sectionId: number): boolean {
    return this.getIsAllFinish() || this.getSectionId() > sectionId;
  }

  /** The chapter that she has entered: its number, and its row. The section may lie in the next one already. */
  getChapterId(): number {
    return this.info?.chapterId ?? 0;
  }
  getSectionData(): PlotChapterConf | undefined {
    return PlotConfHelp.getPlotChapterConf(this.getChapterId());
  }

  /** The last section may stay the current one, and be complete. */
  getIsAllFinish(): boolean {
    const row = this.getPlotSectionConf();
    if (!row) return true;
    const [kind, , count] = row.target;
    if (kind === ePlotTarget.CONTEST || PlotConfHelp.getPlotSectionConf(row.id + 1)) return false;
    return this.getProgress() >= (kind === ePlotTarget.DIALOGUE ? 1 : count);
  }

  // ---- the section that she is at

  /** How far she is with it, as the server last told. */
  getProgress(): number {
    return Number(this.info?.progress ?? 0);
  }

  /** When a section that asks for heart coins will be complete, in the server's seconds. */
  getSectionFinishTime(): number {
    return this.info?.sectionFinishTime ?? 0;
  }

  /** When the shops will have earned what it asks for, in milliseconds of the server's clock; never without income. */
  getEndTime(row: PlotSectionConf, perSecond: number): number {
    const [kind, , count] = row.target;
    if (!perSecond) return Number.POSITIVE_INFINITY;
    if (kind === ePlotTarget.HEART_COINS) return DateUtils.formatClientTime(this.getSectionFinishTime());
    return this.toldAt + ((count - this.getProgress()) / perSecond) * 1000;
  }

  /** The story before the section's contest has been read. */
  getStoryReadState(sectionId: number): boolean {
    return this.storyReadStateDic.get(sectionId) ?? false;
  }

  // ---- what she has had

  /** The chapter's reward for this section has been claimed. */
  getIsAward(sectionId: number): boolean {
    return this.info?.awardedSections.includes(sectionId) ?? false;
  }

  /** What she wore in her last contest. */
  getSuit(): CMatchClothes | undefined {
    return this.info?.suit ?? undefined;
  }
}
