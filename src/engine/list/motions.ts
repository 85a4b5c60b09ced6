/** A way from a beginning to a rest, by the milliseconds since it began. */
export interface Motion {
  readonly end: number;
  readonly duration: number;
  position(time: number): number;
  /** Pixels a millisecond. */
  velocity(time: number): number;
}

/**
 * Slows down to a stand at exactly `end`: the way of a thrown list. Its first speed is 4 ways in a duration, which is
 * how `glide` makes it go on as fast as the finger went.
 */
class Glide implements Motion {
  constructor(
    private readonly begin: number,
    readonly end: number,
    readonly duration: number,
  ) {}

  position(time: number): number {
    return this.end - (this.end - this.begin) * (1 - time / this.duration) ** 4;
  }

  velocity(time: number): number {
    return (4 * (this.end - this.begin) * (1 - time / this.duration) ** 3) / this.duration;
  }
}

const THROW_TIME = 1800;
const SNAP_TIME = 300;

/** How far a throw carries. */
export function reach(velocity: number): number {
  return (velocity * THROW_TIME) / 4;
}

/** To a given end, at the speed of the throw where that leads there. */
export function glide(begin: number, end: number, velocity: number): Motion {
  const time = (4 * (end - begin)) / velocity;
  return new Glide(begin, end, time > 0 ? Math.min(Math.max(time, SNAP_TIME), THROW_TIME) : SNAP_TIME);
}

/** In a given time, for scrolling by program. */
export function travel(begin: number, end: number, duration: number): Motion {
  return new Glide(begin, end, Math.max(1, duration));
}

/** A spring without swing, that pulls the content back to the edge of its range. */
export class Spring implements Motion {
  private static readonly PULL = 0.012;
  readonly duration: number;
  private readonly push: number;

  /** `beyond`: how far it stands outside of the edge. */
  constructor(
    readonly end: number,
    private readonly beyond: number,
    velocity: number,
  ) {
    // However hard the throw, the edge gives way by little more than a row.
    this.push = Math.max(-3, Math.min(velocity, 3)) + Spring.PULL * beyond;
    let time = 1 / Spring.PULL;
    while (Math.abs(this.position(time) - end) > 0.5) time += 16;
    this.duration = time;
  }

  position(time: number): number {
    return this.end + (this.beyond + this.push * time) * Math.exp(-Spring.PULL * time);
  }

  velocity(time: number): number {
    return (this.push - Spring.PULL * (this.beyond + this.push * time)) * Math.exp(-Spring.PULL * time);
  }
}

/** The rubber band: how far the content gives way when the finger pulls it this far out of its range. */
export function stretched(pull: number, length: number): number {
  return length * (1 - 1 / ((pull * 0.55) / length + 1));
}

/** The pull behind a stretched band. */
export function pullOf(stretch: number, length: number): number {
  return (stretch * length) / (0.55 * Math.max(1, length - stretch));
}

/** How fast the content follows the finger there, as a part of the finger's speed. */
export function slowness(stretch: number, length: number): number {
  return 0.55 * (1 - stretch / length) ** 2;
}
