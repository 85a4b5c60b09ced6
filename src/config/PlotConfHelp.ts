import { registerClasses } from '#core/classes';
import { table } from './ConfigUtil.ts';
import { eItemType } from './itemTypes.ts';
import type { PlotChapterConf } from './rows/PlotChapterConf.ts';
import type { PlotSectionConf } from './rows/PlotSectionConf.ts';
import type { PlotSettingConf } from './rows/PlotSettingConf.ts';

export class PlotConfHelp {
  static getPlotChapterConf(id: number): PlotChapterConf | undefined {
    return table('PlotChapterConf')[id];
  }

  static getPlotSectionConf(id: number): PlotSectionConf | undefined {
    return table('PlotSectionConf')[id];
  }

  /** The end of the story. */
  static getMaxPlotSectionConf(): PlotSectionConf {
    const sections = table('PlotSectionConf');
    return sections[Object.keys(sections).length]!;
  }

  static getPlotSettingConf(): PlotSettingConf {
    return table('PlotSettingConf');
  }

  // ---- the section that awards it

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

  /** The reward of a chapter waits. */
  static getAllChapterAwardRed(): boolean {
    return false;
  }
}

const sectionWith = (kind: eItemType, thing: number) =>
  Object.values(table('PlotSectionConf')).find(({ awards }) =>
    awards.some(({ type, id }) => type === kind && id === thing),
  );

registerClasses({ PlotConfHelp });
