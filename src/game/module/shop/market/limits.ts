import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Label } from '#engine';

/** While something is left, and when nothing is: darker than elsewhere, since these words stand on paint. */
const ON_PAINT = [0x12701c, 0xb3202f] as const;

/** "今日限购：2/3": how much of something can still be had. */
export function showLeft(
  label: Label,
  key: 'ShopTips7' | 'ShopTips14' | 'ShopTips15',
  left: number,
  of: number,
  [some, none]: readonly [number, number] = ON_PAINT,
): void {
  const color = left > 0 ? some : none;
  const words = App._T.find(key);
  const text =
    key === 'ShopTips7' ? formatLang(words, `|C=${color}&T=${left}|`, of) : formatLang(words, color, left, of);
  label.textFlow = App.TextFlowMaker.generateTextFlow(text);
}
