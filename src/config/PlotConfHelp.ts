import { registerClasses } from '#core/classes';
import { table } from './ConfigUtil.ts';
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

  static getMakeClothesUnlockPlot(_clothesId: number): PlotSectionConf | undefined {
    return undefined;
  }

  static getMakeSuitUnlockPlot(_suitId: number): PlotSectionConf | undefined {
    return undefined;
  }

  static getFetterManUnlockPlot(_manId: number): PlotSectionConf | undefined {
    return undefined;
  }

  static getFetterChatUnlockPlot(_chatId: number): PlotSectionConf | undefined {
    return undefined;
  }

  /** The reward of a chapter waits. */
  static getAllChapterAwardRed(): boolean {
    return false;
  }
}

registerClasses({ PlotConfHelp });
