import type { CountProgressBar } from '#common/widgets/bars/CountProgressBar';
import type { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { FetterConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { DisplayObject, Image, Label } from '#engine';
import type { Man } from '#proto/gen/fetter';

/** What shows how close they are. */
export interface LevelParts {
  eProgressBar: CountProgressBar;
  eNumberLabel: Label;
  eLevelLabel: Label;
  imgQmd: Image;
  labMaxLevel: DisplayObject;
  /** Fills the locket from below. */
  imgFill: Image;
  mcProgressEff: MovieClipSetter;
}
/** How far the locket's filling sinks when the heart is empty. */
const DEPTH = 92;
/** The sparkles stream behind the end of the bar. */
const BEHIND = 60;
const STILL = 10;

/**
 * The bar, the locket and the numbers of a bond. When a level has been gained, the bar sweeps once, and then a popup
 * tells of all levels since the last one.
 */
export class BondLevel {
  private man: Man | null = null;
  /** The level shown last; the player has been told of it, or is about to be. */
  private shown: FetterConf | null = null;
  /** The level before a rise that she hasn't been told of. */
  private before: FetterConf | null = null;
  private isRising = false;
  private _isHeld = false;
  /** For so many ticks the bar has not moved. */
  private still = 0;
  private lastValue = 0;

  constructor(private readonly parts: LevelParts) {}

  /** A popup is due. */
  get isDue(): boolean {
    return this.before !== null;
  }

  get isHeld(): boolean {
    return this._isHeld;
  }
  /** While gifts follow each other the popup waits for the last one. */
  set isHeld(value: boolean) {
    if (this._isHeld === value) return;
    this._isHeld = value;
    if (value || !this.man) return;
    this.write();
    this.note();
    this.tell();
  }

  /** He is shown, or something about him has changed. */
  show(man: Man): void {
    const isOther = man.id !== this.man?.id;
    this.man = man;
    if (isOther) this.begin();
    else if (this._isHeld) this.slide();
    else if (!this.isRising) this.follow();
  }

  /** Nobody is there any more, or somebody else comes: what was due is dropped. */
  drop(): void {
    this.parts.eProgressBar.stopEx();
    this.isRising = false;
    this.man = this.shown = this.before = null;
    this.rest();
  }

  private get row(): FetterConf {
    return FetterConfHelp.getFetterConfInfo(this.man!.id, this.man!.fetter)!;
  }

  private begin(): void {
    const { man } = this;
    this.drop();
    this.man = man;
    this.shown = this.row;
    this.write();
    const { done, all } = this.progress();
    this.parts.eProgressBar.stop(done, all);
    this.fill();
  }

  private follow(): void {
    if (this.row.level > this.shown!.level) return this.rise();
    this.write();
    this.slide();
  }

  private slide(): void {
    this.write();
    const { done, all } = this.progress();
    const { eProgressBar: bar } = this.parts;
    const value = (100 * done) / all;
    if (bar.value === value) return;
    bar.slideDuration = 500;
    bar.value = value;
    this.stream();
  }

  /** One sweep, however many levels it were. On the last level the bar stays full. */
  private rise(): void {
    this.note();
    this.isRising = true;
    const { eProgressBar: bar } = this.parts;
    const { done, all } = this.progress();
    const swept = () => {
      this.write();
      if (this.row.nextFetter) return;
      bar.stop(1, 1);
      this.settled();
    };
    bar.changeEx(1, done, all, new CallFunc(swept, this), new CallFunc(this.settled, this));
    this.stream();
  }

  private settled(): void {
    this.isRising = false;
    // More may have come meanwhile: the popup tells of that too.
    this.note();
    this.slide();
    if (this.row.nextFetter) this.tell();
    else this.before = null;
  }

  /** Remembers from where the level has risen. */
  private note(): void {
    const { row, shown } = this;
    if (row.level > shown!.level) this.before ??= shown;
    this.shown = row;
  }

  private tell(): void {
    const { before, row } = this;
    this.before = null;
    if (before && row.level > before.level) App.ViewMgr.open(App.ViewConf.FettrtUpgradeTipsView, [before, row]);
  }

  /** How much of the level is done, and how much there is to do. */
  private progress(): { done: number; all: number } {
    const { manId, level, nextFetter } = this.row;
    const start = startOf(manId, level);
    if (!nextFetter) return { done: 1, all: 1 };
    return { done: Math.min(this.man!.fetter, nextFetter) - start, all: nextFetter - start };
  }

  private write(): void {
    const { eNumberLabel, eLevelLabel, imgQmd, labMaxLevel } = this.parts;
    const { manId, level, nextFetter } = this.row;
    const { done, all } = this.progress();
    const last = startOf(manId, level) - startOf(manId, level - 1);
    eNumberLabel.text = nextFetter ? `${done} /${all}` : `${last}/${last}`;
    eLevelLabel.text = `${level}`;
    labMaxLevel.visible = !nextFetter;
    const stage = FetterConfHelp.getFetterLevelStageConf(level)?.stage;
    imgQmd.source = stage ? `icon_qmd_${String(stage).padStart(2, '0')}_png` : '';
  }

  // ---- sparkles and the locket follow the bar

  private stream(): void {
    this.still = 0;
    if (App.TimerMgr.isExists(this.move, this)) return;
    this.parts.mcProgressEff.play();
    App.TimerMgr.doTimer(10, 0, this.move, this);
  }

  private move(): void {
    const { eProgressBar: bar, mcProgressEff: sparkles } = this.parts;
    const value = bar.shownValue;
    sparkles.x = bar.x + (bar.width * value) / 100 - BEHIND;
    this.fill();
    this.still = value === this.lastValue ? this.still + 1 : 0;
    this.lastValue = value;
    if (this.still >= STILL) this.rest();
  }

  private fill(): void {
    this.parts.imgFill.y = DEPTH * (1 - this.parts.eProgressBar.shownValue / 100);
  }

  private rest(): void {
    App.TimerMgr.remove(this.move, this);
    this.parts.mcProgressEff.stop();
  }
}

/** All points with which a level begins. */
const startOf = (manId: number, level: number) => FetterConfHelp.getFetterConf(manId, level - 1)?.nextFetter ?? 0;
