import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import { eItemType } from '../itemTypes.ts';
import { isOpen } from '../openSystems.ts';
import {
  ePlotTarget,
  type PlotChapterConf,
  type PlotExtraConf,
  type PlotMatchRuleConf,
  type PlotSectionAwardConf,
  type PlotSectionConf,
  type PlotSettingConf,
} from '../rows/plot.ts';
import { SystemInfo } from '../SystemInfo.ts';

export class PlotConfHelp {
  // ---- chapters and sections

  static getPlotChapterConf(id: number): PlotChapterConf | undefined {
    return table('PlotChapterConf')[id];
  }

  static getPlotChapterList(): PlotChapterConf[] {
    return Object.values(table('PlotChapterConf'));
  }

  static getPlotSectionConf(id: number): PlotSectionConf | undefined {
    return table('PlotSectionConf')[id];
  }

  /** The end of the story. */
  static getMaxPlotSectionConf(): PlotSectionConf {
    const sections = table('PlotSectionConf');
    return sections[Object.keys(sections).length]!;
  }

  static getPlotSectionAll(chapterId: number): PlotSectionConf[] {
    return Object.values(table('PlotSectionConf')).filter(row => row.chapterId === chapterId);
  }

  /** Those that the player has come to. */
  static getPlotSectionMap(chapterId: number, onlyDialogues = false): PlotSectionConf[] {
    const current = App.getModel('PlotModel').getSectionId();
    return PlotConfHelp.getPlotSectionAll(chapterId).filter(
      ({ id, target }) => id <= current && (!onlyDialogues || target[0] === ePlotTarget.DIALOGUE),
    );
  }

  static getPlotMatchRuleConf(id: number): PlotMatchRuleConf | undefined {
    return table('PlotMatchRuleConf')[id];
  }

  static getPlotExtraConf(id: number): PlotExtraConf | undefined {
    return table('PlotExtraConf')[id];
  }

  /** The side stories of a chapter that have opened: as far as the next one, or all. */
  static getPlotExtraList(chapterId: number, all = false): PlotExtraConf[] {
    const plot = App.getModel('PlotModel');
    const stories = Object.values(table('PlotExtraConf')).filter(
      ({ sectionId }) => PlotConfHelp.getPlotSectionConf(sectionId)?.chapterId === chapterId,
    );
    const told = stories[0] && (plot.getExtraPlot(stories[0].sectionId)?.extraId ?? 0);
    return stories.filter(({ id, sectionId }) => plot.getSectionId() > sectionId && (all || id <= told! + 1));
  }

  static getPlotSettingConf(): PlotSettingConf {
    return table('PlotSettingConf');
  }

  // ---- the section that awards it, the last one where there are several

  static getMakeClothesUnlockPlot(clothesId: number): PlotSectionConf | undefined {
    return sectionWith(eItemType.CLOTHES_DRAWING, clothesId);
  }

  static getMakeSuitUnlockPlot(suitId: number): PlotSectionConf | undefined {
    return sectionWith(eItemType.SUIT_DRAWING, suitId);
  }

  static getFetterManUnlockPlot(manId: number): PlotSectionConf | undefined {
    return sectionWith(eItemType.FETTER_MAN, manId);
  }

  static getFetterChatUnlockPlot(talkId: number): PlotSectionConf | undefined {
    return sectionWith(eItemType.FETTER_CHAT, talkId);
  }

  // ---- the rewards of chapters

  static getPlotSectionAwardConf(id: number): PlotSectionAwardConf | undefined {
    return table('PlotSectionAwardConf')[id];
  }

  static getPlotSectionAwardList(chapterId: number): PlotSectionAwardConf[] {
    return Object.values(table('PlotSectionAwardConf')).filter(
      ({ sectionId }) => PlotConfHelp.getPlotSectionConf(sectionId)?.chapterId === chapterId,
    );
  }

  /** The player has passed its section, and not claimed it yet. */
  static isClaimable({ sectionId }: PlotSectionAwardConf): boolean {
    const plot = App.getModel('PlotModel');
    return plot.isPassed(sectionId) && !plot.getIsAward(sectionId);
  }

  static getChapterAwardRed(chapterId: number): boolean {
    return PlotConfHelp.getPlotSectionAwardList(chapterId).some(PlotConfHelp.isClaimable);
  }

  /** The reward of a chapter waits. */
  static getAllChapterAwardRed(): boolean {
    return isOpen(SystemInfo.PLOT) && Object.values(table('PlotSectionAwardConf')).some(PlotConfHelp.isClaimable);
  }
}

const sectionWith = (kind: eItemType, thing: number) => givers().get(`${kind}:${thing}`);

const givers = derived(() => {
  const rows = Object.values(table('PlotSectionConf'));
  return new Map(rows.flatMap(row => row.awards.map(({ type, id }) => [`${type}:${id}`, row] as const)));
});

registerClasses({ PlotConfHelp });
