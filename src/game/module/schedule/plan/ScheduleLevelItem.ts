/*
 * Moves a theme's clock from the level it last showed to the present one. dataChanged compares the
 * two: a difference goes to turn, which sets a speed and has step called by the frame timer until
 * rest puts the hand on its target; otherwise it goes straight to rest. The effect plays during a
 * turn and while isRunning is set, and the two overlap freely.
 */
import { ArcProgressBar } from '#common/loading/ArcProgressBar';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import type { Parts } from '#engine';
import type { TripLevel } from '../ScheduleModel.ts';
import { buffText, clockOf, kindName, levelOf, percentOf, pictureOf } from '../themes.ts';

/** The clock's face. */
const FACE = 159;
/** A change takes so many frames. */
const FRAMES = 60;
/**
 * A full turn, on the scale of percentOf.
 */
const ROUND = 100;

export interface ScheduleLevelItem extends Parts<'ScheduleLevelItemSkin'> {}

/** A clock of the station: a full turn is a level of a theme. */
export class ScheduleLevelItem extends BaseItemRender<number> {
  private readonly ring = new ArcProgressBar();
  private shown: TripLevel | null = null;
  /** Levels that the hand has still to go through, and how far it goes in a frame. */
  private turns = 0;
  private speed = 0;
  private isPlaying = false;
  private running = false;

  constructor() {
    super();
    this.skinName = 'ScheduleLevelItemSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  protected override dataChanged(): void {
    const theme = this._data;
    if (!theme) return;
    const { hub, face, ring } = clockOf(theme);
    this.imgFace.source = face;
    this.imgRing.source = ring;
    this.imgHub.source = hub;
    this.imgSign.source = pictureOf('sign', theme);
    this.eff.effectSource = `eff_${ArenaConfHelp.getThemeStrById(theme)}_n`;
    if (!this.ring.bInit) {
      this.ring.initProgressBar(this.imgRing);
      this.ring.setMaskArea(FACE, FACE);
    }
    // Null on the first filling, so a new clock shows its level without a turn.
    const before = this.shown;
    this.shown = levelOf(theme);
    const isSame = before?.level === this.shown.level && before.exp === this.shown.exp;
    if (before && !isSame) this.turn(before);
    else this.rest();
  }

  /** She is on a trip of this kind. */
  get isRunning(): boolean {
    return this.running;
  }
  set isRunning(value: boolean) {
    if (this.running === value) return;
    this.running = value;
    // Switched off in the middle of a turn, the effect plays on until rest stops it.
    if (value) this.play();
    else if (!this.speed) this.stop();
  }

  private get target(): number {
    return percentOf(this._data!, this.shown!);
  }

  private turn(before: TripLevel): void {
    const start = percentOf(this._data!, before);
    this.ring.value = start;
    // A fall in level counts as no turns.
    this.turns = Math.max(0, this.shown!.level - before.level);
    // From level 3 at 40 to level 4 at 10 the way is 100 - 40 + 10 = 70, or about 1.17 a frame.
    this.speed = (ROUND * this.turns - start + this.target) / FRAMES;
    this.write();
    this.play();
    App.TimerMgr.doFrame(1, 0, this.step, this);
  }

  private step(): void {
    const next = this.ring.value + this.speed;
    if (this.turns && next >= ROUND) {
      this.turns = 0;
      this.ring.value = 0;
      this.write();
    } else if (!this.turns && next >= this.target) this.rest();
    else this.ring.value = next;
  }

  private rest(): void {
    App.TimerMgr.remove(this.step, this);
    // Cleared before write, which takes turns off the level it shows.
    this.turns = this.speed = 0;
    // Set exactly, since the steps seldom add up to the target.
    this.ring.value = this.target;
    this.write();
    if (!this.running) this.stop();
  }

  private write(): void {
    const theme = this._data!;
    // Shows the old level until the hand has passed the full mark: level 4 with one turn to go
    // reads 3.
    const level = this.shown!.level - this.turns;
    this.labLevel.text = `${kindName(theme)}  ${level}${App._T.find('LEVEL')}`;
    this.labBuff.text = buffText(theme, level);
  }

  private play(): void {
    // A trip and a turn may both ask for the effect; the second must not start it over.
    if (this.isPlaying) return;
    this.isPlaying = true;
    this.eff.play();
  }

  private stop(): void {
    this.isPlaying = false;
    this.eff.stop();
  }
}
