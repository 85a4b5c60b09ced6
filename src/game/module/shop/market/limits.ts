import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Label } from '#engine';

/** Darker than elsewhere: these words stand on paint. */
export const [SOME, NONE] = [0x12701c, 0xb3202f];

/** "今日限购：2/3": how much of something can still be had. */
export function showLeft(label: Label, key: 'ShopTips7' | 'ShopTips14' | 'ShopTips15', left: number, of: number): void {
  const color = left > 0 ? SOME : NONE;
  const words = App._T.find(key);
  const text =
    key === 'ShopTips7' ? formatLang(words, `|C=${color}&T=${left}|`, of) : formatLang(words, color, left, of);
  label.textFlow = App.TextFlowMaker.generateTextFlow(text);
}
