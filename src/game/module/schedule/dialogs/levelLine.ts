import type { ProgressBarEx } from '#common/widgets/bars/ProgressBarEx';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Label } from '#engine';
import type { ScheduleMainAttr } from '../ScheduleMainAttr.ts';
import { barOf, buffText, levelOf, progressOf, themeName } from '../themes.ts';

/** The parts of a `LevelLine`. */
interface LevelLine {
  badge: ScheduleMainAttr;
  labLevel: Label;
  labAttr: Label;
  labBuff: Label;
  bar: ProgressBarEx;
}

const SLIDING = 500;

/** How far her trips have brought her in a theme. The first time the bar may fill before her eyes. */
export function showLevel({ badge, labLevel, labAttr, labBuff, bar }: LevelLine, theme: number, slides = false): void {
  const at = levelOf(theme);
  badge.setMainAttr(theme);
  labLevel.text = `${at.level}${App._T.find('LEVEL')}`;
  labAttr.text = formatLang(App._T.find('ScheduleTips7'), themeName(theme));
  labBuff.text = buffText(theme, at.level);
  bar.thumbSoure = barOf(theme);
  bar.slideDuration = slides && !bar.value ? SLIDING : 0;
  Object.assign(bar, progressOf(theme, at));
}
