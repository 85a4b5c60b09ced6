import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, type Group, Image, type Parts, type Texture, Tween } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { BaseBattleManager } from './BaseBattleManager.ts';
import { eStoryBattleStep } from './steps.ts';

/** Pixels a second. */
const SPEED = 1200;
const SCROLL = 100;
/** How wide one repetition is of the lamps, and of the velvet. */
const TILE = { hem: 110, body: 100 };
/** The movement that ends it. */
const LAST = 99;
/** On a slow line the show begins without its cloth, which hangs there as soon as it has come. */
const PATIENCE = 2000;

/** Where a frame lies around its line: as much above as below, more above, or more below. */
export type FrameMode = 0 | 1 | -1;

export interface BattleScreenShow extends Parts<'BattleScreenShowSkin'> {}

/**
 * A curtain of an upper and a lower half. It closes on a line, opens to a gap, frames what shall be seen, and flies off.
 * At the end of each movement it reports a step to its manager. All heights are its own, from the top down.
 */
export class BattleScreenShow extends BaseUxComponent {
  /** The last movement that was asked for. */
  idx = 0;
  private isStarted = false;
  private isBodyThere = false;
  /** Milliseconds that it has waited for it. */
  private waited = 0;
  /** Pictures side by side that pass without end. */
  private belts: { pair: [Image, Image]; way: 1 | -1 }[] = [];
  /** Carry the pauses after movements, and within one. */
  private readonly pauses = {};
  private readonly opening = {};

  constructor(private readonly manager: BaseBattleManager) {
    super();
    this.skinName = 'BattleScreenShowSkin';
    this.percentWidth = this.percentHeight = 100;
    this.touchEnabled = this.touchChildren = false;
  }

  /** Both halves are off the screen. */
  reset(): void {
    const { grpUp, grpDown } = this;
    for (const moving of [grpUp, grpDown, this.pauses, this.opening]) Tween.removeTweens(moving);
    grpUp.y = -grpUp.height - 500;
    grpDown.y = App.StageUtils.getHeight() + 300;
  }

  // ---- its cloth

  /** Begins the show, which is told when the velvet is there, can't be had, or takes too long. */
  playCloseScreen([hem, body]: readonly [string, string]): void {
    App.TimerMgr.remove(this.tick, this);
    this.reset();
    const { grpUpEffect, grpDownEffect, grpUpBody, grpDownBody } = this;
    resources.load(hem, (picture: Texture | null) => this.hang(picture, TILE.hem, [grpUpEffect, grpDownEffect], -1));
    resources.load(body, (picture: Texture | null) => {
      this.hang(picture, TILE.body, [grpUpBody, grpDownBody], 1);
      this.isBodyThere = true;
    });
    App.TimerMgr.delayFrame(5, this.start, this);
  }

  private start(): void {
    App.TimerMgr.doFrame(1, 0, this.tick, this);
  }

  private hang(picture: Texture | null, tile: number, groups: readonly Group[], way: 1 | -1): void {
    if (!picture || !this.stage) return;
    // It may be at hand before the first layout.
    this.validateNow();
    const width = Math.ceil(this.width / tile) * tile;
    for (const group of groups) {
      const cloth = (x: number) =>
        group.addChild(
          Object.assign(new Image(picture), {
            fillMode: 'repeat',
            includeInLayout: false,
            x,
            width,
            height: group.height,
          }),
        );
      this.belts.push({ pair: [cloth(0), cloth(-way * width)], way });
    }
  }

  private tick(elapsed: number): void {
    this.waited += elapsed;
    if (!this.isBodyThere && this.waited < PATIENCE) return;
    if (!this.isStarted) {
      this.isStarted = true;
      this.manager.curState(eStoryBattleStep.show_screen_begin);
    }
    for (const { pair, way } of this.belts) {
      for (const cloth of pair) cloth.x += (way * elapsed * SCROLL) / 1000;
      for (const [i, cloth] of pair.entries()) {
        const isPast = way > 0 ? cloth.x > this.width : cloth.x < -cloth.width;
        if (isPast) cloth.x = pair[1 - i]!.x - way * cloth.width;
      }
    }
  }

  protected override onRemoved(): void {
    super.onRemoved();
    App.TimerMgr.remove(this.tick, this);
    this.isStarted = this.isBodyThere = false;
    this.waited = 0;
    for (const { pair } of this.belts) for (const cloth of pair) cloth.removeFromParent();
    this.belts = [];
  }

  // ---- its movements

  /** Closes on a line. */
  playOpenCloseScreen(y: number, speed = SPEED): void {
    this.idx = 0;
    const ms = this.getMoveTime(this.grpUp.y, this.topFor(y), speed);
    this.moveTo(y, y, ms);
    this.after(ms, () => this.manager.curState(eStoryBattleStep.screen_close));
  }

  /** Opens to a gap around a line. Gives how long that takes. */
  playOpenScreen(idx: number, y: number, gap: number, callback: CallFunc | null = null, speed = SPEED): number {
    this.idx = idx;
    this.waitFor(eStoryBattleStep.screen_open, callback);
    const [up, down] = [y - gap / 2, y + gap / 2];
    const ms = Math.max(
      this.getMoveTime(this.grpUp.y, this.topFor(up), speed),
      this.getMoveTime(this.grpDown.y, down, speed),
    );
    this.moveTo(up, down, ms);
    this.after(ms, () => this.manager.curState(eStoryBattleStep.screen_open, [idx]));
    return ms;
  }

  /**
   * Closes on a line, unless its closing speed is 0, and then opens around it: to `gap` above and `extra` below with
   * mode 1, the other way round with -1, and to half the gap on both sides with 0.
   */
  playMoveCapture(
    idx: number,
    y: number,
    gap: number,
    extra: number,
    mode: FrameMode,
    callback: CallFunc | null = null,
    closingSpeed = SPEED,
    openingSpeed = SPEED,
    pause = 50,
  ): void {
    this.idx = idx;
    this.waitFor(eStoryBattleStep.screen_capture, callback);
    const closing = closingSpeed > 0 ? this.getMoveTime(this.grpUp.y, this.topFor(y), closingSpeed) : 0;
    if (closingSpeed > 0) this.moveTo(y, y, closing);
    const [above, below] = mode === 0 ? [gap / 2, gap / 2] : mode === 1 ? [gap, extra] : [extra, gap];
    const opening = gap ? this.getMoveTime(0, Math.max(above, below), openingSpeed) : 0;
    const open = () => this.moveTo(y - above, y + below, opening);
    if (gap)
      Tween.get(this.opening, { override: true })
        .wait(closing + pause)
        .call(open);
    this.after(closing + opening, () => this.manager.curState(eStoryBattleStep.screen_capture, [idx]));
  }

  /** Closes in the middle of the screen, opens, and flies off. */
  playEnd(duration = 600): void {
    const height = App.StageUtils.getHeight();
    const fly = () => {
      this.moveTo(-200, height + 200, duration);
      this.after(duration, () => {
        this.manager.curState(eStoryBattleStep.show_screen_end);
        this.removeFromParent();
      });
    };
    this.playMoveCapture(LAST, height / 2, height / 2, 0, 0, new CallFunc(fly, this), 500, 800);
  }

  getMoveTime(from: number, to: number, speed: number): number {
    return (Math.abs(to - from) / speed) * 1000;
  }

  /** Where the upper half stands when its lower edge is there. */
  private topFor(edge: number): number {
    return edge - this.grpUp.height;
  }

  /** A movement takes the place of the one before, which may still have a moment to go. */
  private moveTo(up: number, down: number, ms: number): void {
    Tween.removeTweens(this.opening);
    Tween.get(this.grpUp, { override: true }).to({ y: this.topFor(up) }, ms, Ease.sineInOut);
    Tween.get(this.grpDown, { override: true }).to({ y: down }, ms, Ease.sineInOut);
  }

  private waitFor(step: eStoryBattleStep, callback: CallFunc | null): void {
    if (callback) this.manager.addEventStepChange(step, callback);
  }

  private after(ms: number, then: () => void): void {
    Tween.get(this.pauses, { override: true }).wait(ms).call(then);
  }
}

registerClasses({ BattleScreenShow });
