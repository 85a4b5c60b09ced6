import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { buffAt, type TripLevel } from './ScheduleModel.ts';

const PICTURES = 'assets/ui/places/trips/';
const DRINK = 1016;

/** A picture of the theme's own: "sign", "carriage". */
export const pictureOf = (kind: string, theme: number) =>
  `${PICTURES}${kind}_${ArenaConfHelp.getThemeStrById(theme)}.png`;

/** Parts of the theme's clock. */
export function clockOf(theme: number): { hub: string; face: string; ring: string } {
  const name = `schedule_${ArenaConfHelp.getThemeStrById(theme)}`;
  return { hub: `${name}_1_png`, face: `${name}_2_png`, ring: `${name}_pro_2_png` };
}

export const tilePicture = (tripId: number) => `schedule_${tripId}_png`;

/** "魅力", and the kind of trips that it grows by: "娱乐". */
export const themeName = (theme: number) => App._T.find(`ScheduleTips${theme}`);
export const kindName = (theme: number) => App._T.find(`ScheduleTips${theme + 3}`);

export const levelOf = (theme: number): TripLevel =>
  App.getModel('ScheduleModel').getScheduleLevel(theme) ?? { level: 1, exp: 0 };

export const buffText = (theme: number, level: number) => `+${buffAt(theme, level)}%`;

/** How far she is in a level: at the last one it is all done. */
export function progressOf(theme: number, { level, exp }: TripLevel): { value: number; maximum: number } {
  const next = ScheduleConfHelp.getScheduleLevelConf(theme, level)?.upgradeExp;
  if (next) return { value: exp, maximum: next };
  const last = ScheduleConfHelp.getScheduleLevelConf(theme, level - 1)?.upgradeExp ?? 1;
  return { value: last, maximum: last };
}

export function percentOf(theme: number, at: TripLevel): number {
  const { value, maximum } = progressOf(theme, at);
  return Math.min(100, Math.floor((100 * value) / maximum));
}

/** Of all windows for trips. */
export const ruleOfTrips = () => (globalThis.AppVars?.isAd ? 42 : 5);

/** What brings more trips: to be drunk, or where to get it. */
export function showDrink(): void {
  const owned = App.getModel('BagModel').getItemData(DRINK);
  App.ViewMgr.open(App.ViewConf.ItemTips, [DRINK, eItemType.ITEM, owned?.series, true, owned ? 0 : 1]);
}

const BARS = ['', 'blush', 'lilac', 'gold'];
/** The fill of a progress bar in the theme's colour. */
export const barOf = (theme: number) => `kit_json.bar_${BARS[theme]}`;
