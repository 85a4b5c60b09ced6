import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';

/** Where the drawing of a piece comes from: `getType` of its recipe. */
const [STORY, BOND] = [1, 2];

/** Where the player gets the drawing of a piece, in a sentence, and in a few words. */
export function originOf(clothesId: number): { long: string; short: string } {
  const { suitId } = ClosetConfHelp.getClosetConf(clothesId);
  const { getType } = ClothesMakeConfHelp.getMakeClothesConf(clothesId)!;
  const { unlock } = ClothesMakeConfHelp.getSuitDrawingConf(suitId)!;
  const section = getType === STORY && (PlotConfHelp.getMakeClothesUnlockPlot(clothesId) ?? PlotConfHelp.getMakeSuitUnlockPlot(suitId)); // biome-ignore format: one rule
  if (section) {
    const { chapterId, section: number } = section;
    return {
      long: formatLang(App._T.find('clothesMakeTips1'), chapterId, number),
      short: `通关${chapterId}-${number}`,
    };
  }
  const bond = getType === BOND && FetterConfHelp.getMakeClothesUnlockLevel(clothesId);
  if (bond) {
    const name = FetterConfHelp.getManConf(bond.manId)?.name;
    return { long: formatLang(App._T.find('clothesMakeTips2'), name, bond.level), short: `亲密度${bond.level}级` };
  }
  return { long: unlock, short: unlock };
}
