import { glide, type Motion, pullOf, reach, Spring, slowness, stretched, travel } from './motions.ts';
import type { Scroller } from './Scroller.ts';

export type Axis = 'x' | 'y';

/** Below this speed a lifted finger throws nothing, in pixels a millisecond. */
const SLOW = 0.08;
const FASTEST = 12;
/** A finger that has rested so long throws nothing. */
const MEMORY = 64;
const WHEEL_TIME = 200;

/** One direction of a scroller: the content follows the finger, glides on, and comes back into its range. */
export class ScrollAxis {
  private motion: Motion | null = null;
  private passed = 0;
  /** Thrown by the player, as against scrolled by program: it may run out of its range, and a lock ends it. */
  private thrown = false;
  /** The position that the finger asks for, and the one that it got. */
  private pulled = 0;
  private written = Number.NaN;
  /** The finger's way so far: at the ticks of the clock, and now. */
  private readonly times: number[] = [];
  private readonly ways: number[] = [];
  private way = 0;

  constructor(
    private readonly scroller: Scroller,
    private readonly axis: Axis,
  ) {}

  get position(): number {
    const { viewport } = this.scroller;
    return (this.axis === 'x' ? viewport?.scrollX : viewport?.scrollY) ?? 0;
  }

  private get length(): number {
    return this.axis === 'x' ? this.scroller.width : this.scroller.height;
  }

  /** The furthest position: 0 when everything shows. */
  get max(): number {
    return this.axis === 'x' ? this.scroller.maxScrollX : this.scroller.maxScrollY;
  }

  /** Where the content will come to rest. */
  get target(): number {
    return this.motion?.end ?? this.position;
  }

  /** How much of the present motion is left. */
  get left(): number {
    return Math.abs(this.target - this.position);
  }

  grab(now: number): void {
    this.motion = null;
    this.written = Number.NaN;
    this.times.length = 0;
    this.ways.length = 0;
    this.way = 0;
    this.remember(now);
  }

  /** The finger moved on by that much. */
  drag(by: number): void {
    if (!this.scroller.canScroll(this.axis)) return;
    this.way += by;
    const { max, position, length } = this;
    // Somebody else has put the content elsewhere: the finger goes on from there.
    if (position !== this.written) this.pulled = unstretched(position, max, length);
    this.pulled -= by;
    if (!this.scroller.bounces) this.pulled = Math.max(0, Math.min(this.pulled, max));
    if (this.pulled < 0) this.write(-stretched(-this.pulled, length));
    else if (this.pulled > max) this.write(max + stretched(this.pulled - max, length));
    else this.write(this.pulled);
  }

  /** Called on every tick while the finger is down. */
  remember(now: number): void {
    while (this.times.length > 2 && now - this.times[0]! > MEMORY) {
      this.times.shift();
      this.ways.shift();
    }
    this.times.push(now);
    this.ways.push(this.way);
  }

  release(): void {
    const velocity = this.velocity();
    const from = this.position;
    const edge = this.edgeBeyond(from);
    if (edge !== null) {
      const beyond = from - edge;
      return this.run(new Spring(edge, beyond, velocity * slowness(Math.abs(beyond), this.length)), true);
    }
    const target = Math.round(from + reach(velocity));
    const end = this.scroller.canScroll(this.axis) ? this.scroller.flingTarget(this.axis, target, from) : from;
    if (Math.abs(end - from) < 1) this.write(end);
    else this.run(glide(from, end, velocity), true);
  }

  travel(to: number, ms: number): void {
    this.run(travel(this.position, to, ms), false);
  }

  /** The wheel turned by that much; false when there is nowhere to go. */
  roll(by: number): boolean {
    const to = Math.max(0, Math.min(this.target + by, this.max));
    if (to === this.target || !this.scroller.canScroll(this.axis)) return false;
    this.travel(to, WHEEL_TIME);
    return true;
  }

  /** The range has changed: a content at rest stays within it. */
  fit(): void {
    if (!this.motion && this.position > this.max) this.write(this.max);
  }

  /** Whether the content still moves. */
  advance(elapsed: number): boolean {
    if (this.thrown && !this.scroller.canScroll(this.axis)) this.stop();
    // Somebody else has put the content elsewhere: there it stays.
    if (this.position !== this.written) this.motion = null;
    const { motion } = this;
    if (!motion) return false;
    this.passed += elapsed;
    if (this.passed >= motion.duration) {
      this.motion = null;
      this.write(this.edgeBeyond(motion.end) ?? motion.end);
      return false;
    }
    const next = motion.position(this.passed);
    const edge = this.thrown && !(motion instanceof Spring) ? this.edgeBeyond(next) : null;
    if (edge === null) this.write(next);
    else if (this.scroller.bounces) this.bounce(edge, next, motion.velocity(this.passed));
    else {
      this.motion = null;
      this.write(edge);
    }
    return this.motion !== null;
  }

  /** A throw has run over the edge within this tick: from there on the spring holds it. */
  private bounce(edge: number, next: number, velocity: number): void {
    const spring = new Spring(edge, 0, velocity);
    this.run(spring, true);
    this.passed = (next - edge) / velocity;
    this.write(spring.position(this.passed));
  }

  /** Stands still at once, within the range. */
  stop(): void {
    if (!this.motion) return;
    this.motion = null;
    const edge = this.edgeBeyond(this.position);
    if (edge !== null) this.write(edge);
  }

  private run(motion: Motion, thrown: boolean): void {
    this.motion = motion;
    this.thrown = thrown;
    this.passed = 0;
    this.written = this.position;
  }

  private write(position: number): void {
    this.written = position;
    const { viewport } = this.scroller;
    if (!viewport) return;
    if (this.axis === 'x') viewport.scrollX = position;
    else viewport.scrollY = position;
  }

  /** The edge behind which the position lies, null within the range. */
  private edgeBeyond(position: number): number | null {
    if (position < 0) return 0;
    return position > this.max ? this.max : null;
  }

  /** The content's speed under the finger of late. */
  private velocity(): number {
    const last = this.times.length - 1;
    const time = this.times[last]! - this.times[0]!;
    // A flick between two ticks counts as one tick long.
    const speed = time > 0 ? (this.ways[last]! - this.ways[0]!) / time : this.way / 16;
    return Math.abs(speed) < SLOW ? 0 : -Math.max(-FASTEST, Math.min(speed, FASTEST));
  }
}

function unstretched(position: number, max: number, length: number): number {
  if (position < 0) return -pullOf(-position, length);
  return position > max ? max + pullOf(position - max, length) : position;
}
