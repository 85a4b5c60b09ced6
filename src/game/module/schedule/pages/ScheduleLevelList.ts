/*
 * Fills one row of the theme level list, whose data is a theme number. dataChanged reads the level
 * and progress through the helpers of themes.ts, draws the clock, the labels and the bar, then
 * hands the level to showNext, which sets it beside the level after it. Levels are read anew on
 * each call; what the row keeps is the ring.
 */
import { ArcProgressBar } from '#common/loading/ArcProgressBar';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { color } from '#engine/skin';
import { barOf, buffText, clockOf, kindName, levelOf, percentOf, progressOf, themeName } from '../themes.ts';

/**
 * Width and height of the ring's mask; the skin draws imgRing at the same 160, so change both
 * together.
 */
const FACE = 160;
/** In the colours of the clocks. */
const INKS = ['', color.blush[700], color.lilac[700], color.gold[700]];

export interface ScheduleLevelList extends Parts<'ScheduleLevelListSkin'> {}

/** A theme's level: what it does for her clothes, and the next milestone. */
export class ScheduleLevelList extends BaseItemRender<number> {
  private readonly ring = new ArcProgressBar();

  constructor() {
    super();
    this.skinName = 'ScheduleLevelListSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  /**
   * A missing theme or 0 leaves the row as it was.
   */
  protected override dataChanged(): void {
    const theme = this._data;
    if (!theme) return;
    const at = levelOf(theme);
    const { hub, face, ring } = clockOf(theme);
    this.imgFace.source = face;
    this.imgRing.source = ring;
    this.imgHub.source = hub;
    // Rows are filled again on each refresh, but the ring is tied to its image just once.
    if (!this.ring.bInit) {
      this.ring.initProgressBar(this.imgRing);
      this.ring.setMaskArea(FACE, FACE);
    }
    this.ring.value = percentOf(theme, at);
    this.labKind.text = `${themeName(theme)} · ${kindName(theme)}`;
    this.labLevel.text = `${at.level}${App._T.find('LEVEL')}`;
    this.labBuff.text = buffText(theme, at.level);
    // Themes count from 1, so the first ink is a filler: theme 2 takes the lilac.
    this.labLevel.textColor = this.labBuff.textColor = INKS[theme]!;
    this.bar.thumbSoure = barOf(theme);
    const { value, maximum } = progressOf(theme, at);
    // Written in the order given: the slide is set to 0 before the value moves, and the maximum is
    // there before the value.
    Object.assign(this.bar, { slideDuration: 0, maximum, value });
    this.labExp.text = ScheduleConfHelp.getScheduleLevelConf(theme, at.level)?.upgradeExp
      ? `${value}/${maximum}`
      : '满级';
    this.showNext(theme, at.level);
  }

  private showNext(theme: number, level: number): void {
    const now = ScheduleConfHelp.getScheduleLevelConf(theme, level);
    const next = ScheduleConfHelp.getScheduleLevelConf(theme, level + 1);
    // The last level has no row after it; the line then also gives up its place in the layout.
    this.grpNext.visible = this.grpNext.includeInLayout = Boolean(next);
    this.labNow.text = `${now?.clothesBuff ?? 0}%`;
    this.labNext.text = `${next?.clothesBuff ?? 0}%`;
    this.labExtra.text = `+${now?.extraBuff ?? 0}%`;
    // Takes the first row, in list order, that beats the present extra: at 5, rows of 5, 5 and 10
    // give the 10.
    const milestone = ScheduleConfHelp.getScheduleLevelList(theme).find(row => row.extraBuff > (now?.extraBuff ?? 0));
    this.grpMilestone.visible = this.grpMilestone.includeInLayout = Boolean(milestone);
    this.labMilestone.text = `${milestone?.level}${App._T.find('LEVEL')}额外`;
    this.labMilestoneBuff.text = `+${milestone?.extraBuff}%`;
  }
}
