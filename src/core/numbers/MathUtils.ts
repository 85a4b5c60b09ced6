import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    MathUtils: MathUtils;
  }
}

export interface Point {
  x: number;
  y: number;
}

/** Geometry on the screen, where y grows downwards. */
export class MathUtils extends SingtonClass {
  /** Degrees of an angle in radians. */
  getAngle(radians: number): number {
    return (radians * 180) / Math.PI;
  }

  /** Radians of an angle in degrees. */
  getRadian(degrees: number): number {
    return (degrees / 180) * Math.PI;
  }

  /** A point on a circle: 0 degrees lies below the centre, 90 to its right, 180 above it. */
  getCirclePos(centre: Point, radius: number, degrees: number): Point {
    const angle = this.getRadian(degrees);
    return { x: centre.x + radius * Math.sin(angle), y: centre.y + radius * Math.cos(angle) };
  }

  /** The direction from the first point to the second, in radians. */
  getRadian2(x1: number, y1: number, x2: number, y2: number): number {
    return Math.atan2(y2 - y1, x2 - x1);
  }

  getDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1);
  }

  /** The point that lies `distance` beyond `to`, seen from `from`; a negative distance goes back. */
  getPByDistance(from: Point, to: Point, distance: number): Point {
    const angle = this.getRadian2(from.x, from.y, to.x, to.y);
    return { x: to.x + distance * Math.cos(angle), y: to.y + distance * Math.sin(angle) };
  }

  /** Points spread on a circle, the first to the right; a single one lies in the centre. */
  getDispresePos(centre: Point, count: number, radius: number): Point[] {
    if (count === 1) return [centre];
    const step = Math.floor(360 / count);
    return Array.from({ length: count }, (_, i) => this.getCirclePos(centre, radius, (90 + step * i) % 360));
  }
}
