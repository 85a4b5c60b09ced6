import { clock } from '../time/Clock.ts';
import { Ease, type EaseFunction } from './Ease.ts';

export interface TweenOptions {
  /** Begins again after the last step, without end, and every round goes the way of the first. */
  loop?: boolean;
  /** Called after every change of the target, with `onChangeObj` as its receiver. */
  onChange?: () => void;
  onChangeObj?: unknown;
  /** Ends the target's other tweens. */
  override?: boolean;
}

/** The target's number fields. */
export type TweenProps<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/**
 * Leads number fields of an object through a chain of steps, driven by the clock:
 *
 *   Tween.get(label).wait(50).to({ alpha: 0, y: 20 }, 300, Ease.quadOut).call(this.done, this);
 *
 * Time is exact: what a step leaves over of a tick belongs to the next one.
 */
export class Tween<T extends object = object> {
  static get<T extends object>(target: T, options?: TweenOptions): Tween<T> {
    if (options?.override) Tween.removeTweens(target);
    const tween = new Tween(target, options);
    running.push(tween);
    return tween;
  }

  static removeTweens(target: object): void {
    for (const tween of running) if (tween.target === target) tween.over = true;
  }

  static removeAllTweens(): void {
    for (const tween of running) tween.over = true;
  }

  static pauseTweens(target: object): void {
    for (const tween of running) if (tween.target === target) tween.paused = true;
  }

  static resumeTweens(target: object): void {
    for (const tween of running) if (tween.target === target) tween.paused = false;
  }

  static hasTweens(target: object): boolean {
    return running.some(t => t.target === target && !t.over);
  }

  private readonly steps: Step[] = [];
  private index = 0;
  /** Since the current step began. */
  private passed = 0;
  private roundTime = 0;
  private seen = clock.now;
  private paused = false;
  over = false;

  private constructor(
    private readonly target: T,
    private readonly options: TweenOptions = {},
  ) {}

  wait(ms: number): this {
    return this.add(new Step(ms));
  }

  /**
   * A first step starts from the values of this moment, so that a layout before the next tick can't spoil it; a later
   * one from those that it finds when its turn comes. A field without a number takes its end value at once.
   */
  to(props: TweenProps<T>, ms = 0, ease: EaseFunction = Ease.linear): this {
    const step = new Step(ms);
    step.keys = Object.keys(props);
    step.ends = Object.values<number>(props as Record<string, number>);
    step.ease = ease;
    if (!this.steps.length) step.findStarts(this.target);
    return this.add(step);
  }

  set(props: Partial<T>): this {
    const step = new Step(0);
    step.action = () => Object.assign(this.target, props);
    step.changes = true;
    return this.add(step);
  }

  call<A extends unknown[]>(action: (...args: A) => void, receiver?: unknown, args?: A): this {
    const step = new Step(0);
    step.action = () => action.apply(receiver, args ?? ([] as unknown as A));
    return this.add(step);
  }

  /** Lets time pass. Only the clock's tick calls it. */
  advance(now: number): void {
    const elapsed = now - this.seen;
    this.seen = now;
    if (this.paused) return;
    this.passed += elapsed;
    while (!this.over) {
      const step = this.steps[this.index];
      if (!step) {
        if (!this.options.loop) {
          this.over = true;
          return;
        }
        this.index = 0;
        // Whole rounds that went by while the app slept are not made up for; one without length waits for the next tick.
        if (!(this.roundTime > 0)) return;
        this.passed %= this.roundTime;
      } else if (this.passed < step.duration) {
        if (step.keys) this.move(step, step.ease(this.passed / step.duration));
        return;
      } else {
        this.passed -= step.duration;
        this.index++;
        if (step.keys) this.move(step, 1);
        step.action?.();
        if (step.changes) this.changed();
      }
    }
  }

  private add(step: Step): this {
    this.steps.push(step);
    this.roundTime += step.duration;
    return this;
  }

  private move(step: Step, way: number): void {
    const target = this.target as Record<string, number>;
    const starts = step.starts ?? step.findStarts(target);
    const { keys, ends } = step;
    for (let i = 0; i < keys!.length; i++) {
      target[keys![i]!] = way === 1 ? ends[i]! : starts[i]! + (ends[i]! - starts[i]!) * way;
    }
    this.changed();
  }

  private changed(): void {
    this.options.onChange?.call(this.options.onChangeObj);
  }
}

class Step {
  keys: string[] | null = null;
  ends: number[] = [];
  starts: number[] | null = null;
  ease: EaseFunction = Ease.linear;
  action: (() => void) | null = null;
  changes = false;

  constructor(readonly duration: number) {}

  findStarts(target: object): number[] {
    this.starts = this.keys!.map((key, i) => {
      const value = (target as Record<string, unknown>)[key];
      return typeof value === 'number' && Number.isFinite(value) ? value : this.ends[i]!;
    });
    return this.starts;
  }
}

// biome-ignore lint/suspicious/noExplicitAny: tweens of every kind of target
const running: Tween<any>[] = [];

/** A tween whose callback throws keeps neither the others nor its own next steps from their turn. */
clock.onTick((_, now) => {
  let failure: { error: unknown } | undefined;
  let kept = 0;
  // Those that callbacks add now are visited too, but no time has passed for them.
  for (let i = 0; i < running.length; i++) {
    const tween = running[i]!;
    try {
      tween.advance(now);
    } catch (error) {
      failure ??= { error };
    }
    if (!tween.over) running[kept++] = tween;
  }
  running.length = kept;
  if (failure) throw failure.error;
});
