import type { DisplayObject } from '../display/DisplayObject.ts';
import { Ev } from '../display/events.ts';
import { Group } from '../display/Group.ts';
import type { Rect } from '../display/Matrix.ts';
import { Sprite } from '../display/Sprite.ts';
import { AnimationPlayer, type AnimationState } from './Animation.ts';
import { cachedPose, Pose } from './Pose.ts';
import type { Rig } from './Rig.ts';
import { Slot } from './Slot.ts';

/**
 * An animated figure: its bones move its slots, each of which shows a picture. It stands with its origin at its place,
 * and moves only while somebody lets time pass for it, mostly a `SkeletonClock`.
 *
 * At the end of each round of an animation it sends `Ev.LOOP_COMPLETE`, after the last one `Ev.COMPLETE` too, both with
 * the `AnimationState` as data.
 */
export class Armature extends Group {
  /** Back to front. */
  readonly slots: readonly Slot[];
  readonly animation: AnimationPlayer;
  /** Moves in 24 steps a second, which all armatures of its kind share. */
  cachesFrames = false;

  /** What the slots show now: a shared pose, or the own one. */
  private pose: Pose | null = null;
  private readonly ownPose: Pose;
  private fade: { from: Pose; seconds: number; passed: number } | null = null;
  private readonly inners: Armature[] = [];

  constructor(readonly rig: Rig) {
    super();
    this.name = rig.name;
    this.ownPose = new Pose(rig);
    this.slots = rig.slots.map(slot => new Slot(this, slot));
    this.animation = new AnimationPlayer(rig.animations, fadeTime => this.begin(fadeTime));
    this.settle();
  }

  getSlot(name: string): Slot | null {
    return this.slots.find(slot => slot.name === name) ?? null;
  }

  getSlotByDisplay(display: DisplayObject): Slot | null {
    return this.slots.find(slot => slot.display === display) ?? null;
  }

  /** Lets time pass. */
  advanceTime(seconds: number): void {
    for (const inner of this.inners) if (inner.parent === this) inner.advanceTime(seconds);
    const state = this.animation.lastState;
    if (!state?.isPlaying) return;
    const passed = seconds * this.animation.timeScale;
    state.elapsed += passed;
    if (state.isCompleted) state.isPlaying = false;
    if (this.fade) {
      this.fade.passed += passed;
      if (this.fade.passed >= this.fade.seconds || !state.isPlaying) this.fade = null;
    }
    this.settle();
    if (state.currentPlayTimes > state.reported) {
      state.reported = state.currentPlayTimes;
      this.tell(Ev.LOOP_COMPLETE, state);
    }
    if (!state.isPlaying && state.isCompleted) this.tell(Ev.COMPLETE, state);
  }

  /** The box around all that shows, in the armature's own space. */
  get bounds(): Rect {
    let [left, top, right, bottom] = [Number.MAX_VALUE, Number.MAX_VALUE, -Number.MAX_VALUE, -Number.MAX_VALUE];
    for (const { display } of this.slots) {
      if (!display?.visible) continue;
      const matrix = display.localMatrix();
      const { x, y, width, height } = boxOf(display);
      for (const corner of [
        matrix.apply(x, y),
        matrix.apply(x + width, y),
        matrix.apply(x, y + height),
        matrix.apply(x + width, y + height),
      ]) {
        left = Math.min(left, corner.x);
        top = Math.min(top, corner.y);
        right = Math.max(right, corner.x);
        bottom = Math.max(bottom, corner.y);
      }
    }
    if (right < left) return { x: 0, y: 0, width: 0, height: 0 };
    return { x: left, y: top, width: right - left, height: bottom - top };
  }

  /** Only where something is drawn, to the pixel. */
  override containsPoint(x: number, y: number): boolean {
    return this.children.some(child => {
      if (!child.visible) return false;
      const p = child.localMatrix().unapply(x, y);
      return child.containsPoint(p.x, p.y);
    });
  }

  /** Takes it off the stage and gives back what others put into its slots. */
  dispose(): void {
    this.animation.stop();
    this.removeFromParent();
    this.removeChildren();
  }

  // ---- for its slots

  /** An armature that belongs to a slot and lives by this one's time. */
  inner(rig: Rig): Armature {
    const armature = new Armature(rig);
    armature.cachesFrames = this.cachesFrames;
    this.inners.push(armature);
    return armature;
  }

  /** Puts a slot's object between those of the slots behind it and before it. */
  hang(object: DisplayObject, owner: Slot): void {
    let index = 0;
    for (const slot of this.slots) {
      if (slot === owner) break;
      if (slot.hangs) index++;
    }
    this.addChildAt(object, index);
  }

  override removeChild(child: DisplayObject): void {
    super.removeChild(child);
    this.slots.find(slot => slot.hangs === child)?.lose();
  }

  /** Bones place the children, so nothing about them asks for a layout of the armature or around it. */
  override childChanged(): void {
    this.markUpwards();
  }

  // ---- poses

  private begin(fadeTime: number): void {
    this.fade =
      fadeTime > 0 && this.pose ? { from: new Pose(this.rig).copy(this.pose), seconds: fadeTime, passed: 0 } : null;
    this.settle();
  }

  /** Brings the slots to where the animation is. */
  private settle(): void {
    const state = this.animation.lastState;
    const animation = state?.animation ?? null;
    const time = state?.currentTime ?? 0;
    const next = animation && this.cachesFrames ? cachedPose(this.rig, animation, time) : null;
    if (next && next === this.pose && !this.fade) return;
    let pose = next ?? this.ownPose.take(this.rig, animation, time);
    if (this.fade) pose = this.ownPose.mix(this.fade.from, pose, this.fade.passed / this.fade.seconds);
    this.pose = pose;
    for (let i = 0; i < this.slots.length; i++) this.slots[i]!.follow(pose, i, Boolean(animation?.shown[i]));
  }

  private tell(type: string, state: AnimationState): void {
    if (this.hasListener(type)) this.emit(type, state);
  }
}

/** A picture's frame may be much larger than what is drawn in it. */
function boxOf(display: DisplayObject): Rect {
  if (display instanceof Armature) return display.bounds;
  const texture = display instanceof Sprite ? display.texture : null;
  if (!texture) return { x: 0, y: 0, width: display.width, height: display.height };
  return { x: texture.offsetX, y: texture.offsetY, width: texture.frame.width, height: texture.frame.height };
}
