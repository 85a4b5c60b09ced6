/** A place on the shelves. */
export interface Slot {
  x: number;
  y: number;
  width: number;
  height: number;
  shelf: Shelf;
}

interface Shelf {
  y: number;
  height: number;
  /** Free stretches from left to right, never touching each other. */
  free: { x: number; width: number }[];
}

/** Shares out a rectangle among many small ones that come and go. Those of about one height stand side by side. */
export class Shelves {
  /** How many slots are taken. */
  used = 0;
  private readonly shelves: Shelf[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  /** Null when there is no room. */
  take(width: number, height: number): Slot | null {
    for (const shelf of this.shelves) {
      const wasteful = !this.isEmpty(shelf) && shelf.height > height * 1.3 + 4;
      const slot = height <= shelf.height && !wasteful ? this.takeFrom(shelf, width, height) : null;
      if (slot) return slot;
    }
    const last = this.shelves.at(-1);
    const y = last ? last.y + last.height : 0;
    if (y + height > this.height || width > this.width) return null;
    const shelf: Shelf = { y, height, free: [{ x: 0, width: this.width }] };
    this.shelves.push(shelf);
    return this.takeFrom(shelf, width, height);
  }

  release({ shelf, x, width }: Slot): void {
    this.used--;
    const { free } = shelf;
    const next = free.findIndex(f => f.x > x);
    const at = next < 0 ? free.length : next;
    free.splice(at, 0, { x, width });
    // Neighbours become one again.
    for (let i = Math.min(at + 1, free.length - 1); i > 0; i--) {
      const before = free[i - 1]!;
      if (before.x + before.width !== free[i]!.x) continue;
      before.width += free[i]!.width;
      free.splice(i, 1);
    }
    while (this.shelves.length > 0 && this.isEmpty(this.shelves.at(-1)!)) this.shelves.pop();
  }

  private takeFrom(shelf: Shelf, width: number, height: number): Slot | null {
    const i = shelf.free.findIndex(f => f.width >= width);
    const room = shelf.free[i];
    if (!room) return null;
    const slot = { x: room.x, y: shelf.y, width, height, shelf };
    room.x += width;
    room.width -= width;
    if (room.width === 0) shelf.free.splice(i, 1);
    this.used++;
    return slot;
  }

  private isEmpty({ free }: Shelf): boolean {
    return free[0]?.width === this.width;
  }
}
