import { ClosetCatalogue } from '#config/outfits/ClosetCatalogue';
import { DEFAULT_PART, DEFAULT_PART_IDS, eClosetSlot } from '#config/outfits/closetTypes';
import type { CommonDBEffect } from '../entities/CommonDBEffect.ts';
import type { BodySlots } from './BodySlots.ts';
import { groupsOf, type Outfit } from './outfit.ts';
import type { PartEntities } from './PartEntities.ts';

const { CLS_HAIR, CLS_SKIRT, CLS_CLOTHES, CLS_PANTS, CLS_MAKEUP } = eClosetSlot;

/** The parts that a body wears now. */
export class WornParts {
  private readonly drawn = new Map<number, number>();
  /** Slots whose part must be put on again. */
  private readonly stale = new Set<number>();
  /** What moves by itself, in time with the body. */
  private moving: readonly CommonDBEffect[] = [];

  constructor(
    private readonly body: BodySlots,
    private readonly parts: PartEntities,
  ) {}

  get outfit(): Outfit {
    return this.drawn;
  }

  /** Asks for every part to be put on again. */
  redraw(): void {
    for (const slot of this.drawn.keys()) this.stale.add(slot);
  }

  /** Puts on what is there. What it takes the place of stays until then, and default parts cover her where nothing is. */
  update(wanted: Outfit): void {
    for (const group of groupsOf(this.drawn, wanted)) {
      const isThere = (slot: number) => !wanted.has(slot) || this.parts.isReady(wanted.get(slot)!);
      if (group.every(isThere)) this.change(group, wanted);
      else if (group.every(slot => isDefault(this.drawn.get(slot)))) this.cover(group);
    }
  }

  /** Nothing is missing and nothing too much. */
  isComplete(wanted: Outfit): boolean {
    if (this.stale.size || this.drawn.size !== wanted.size) return false;
    for (const [slot, part] of wanted) if (this.drawn.get(slot) !== part) return false;
    return true;
  }

  /** She can be seen: with hair, make-up and clothes, be they default parts, or with all of her own. */
  isDecent(wanted: Outfit, own: boolean): boolean {
    const { drawn } = this;
    // What can't be had is not waited for.
    const has = (slot: number) => (own || !wanted.has(slot) ? drawn.get(slot) === wanted.get(slot) : drawn.has(slot));
    if (!has(CLS_HAIR) || !has(CLS_MAKEUP)) return false;
    if (own && ![CLS_SKIRT, CLS_CLOTHES, CLS_PANTS].every(has)) return false;
    return drawn.has(CLS_SKIRT) || (drawn.has(CLS_CLOTHES) && drawn.has(CLS_PANTS));
  }

  /** Brings what moves by itself to frame f of the body's n. */
  follow(f: number, n: number): void {
    if (!n) return;
    for (const entity of this.moving) if (entity.getCurFrameNum() !== f) entity.updateByBodyFrame('idle', f, n);
  }

  /** Takes out the skeletons that hang in the body as a whole, until the next `redraw`. */
  recover(): void {
    for (const part of this.drawn.values()) this.body.recover(this.parts.get(part));
  }

  private cover(group: readonly number[]): void {
    for (const slot of group) {
      const part = DEFAULT_PART[slot];
      if (part !== undefined && !this.drawn.has(slot) && this.parts.isReady(part)) this.putOn(slot, part);
    }
  }

  private change(group: readonly number[], wanted: Outfit): void {
    const changed = group.filter(slot => this.drawn.get(slot) !== wanted.get(slot) || this.stale.has(slot));
    for (const slot of changed) if (this.drawn.get(slot) !== wanted.get(slot)) this.takeOff(slot);
    for (const slot of changed) if (wanted.has(slot)) this.putOn(slot, wanted.get(slot)!);
  }

  private putOn(slot: number, part: number): void {
    this.body.attach(part, this.parts.get(part), this.drawn.get(slot) === part);
    this.drawn.set(slot, part);
    this.stale.delete(slot);
    this.findMoving();
  }

  private takeOff(slot: number): void {
    const part = this.drawn.get(slot);
    if (part === undefined) return;
    this.body.takeOff(part, this.parts.get(part));
    this.drawn.delete(slot);
    this.stale.delete(slot);
    this.findMoving();
  }

  private findMoving(): void {
    this.moving = [...this.drawn.values()].flatMap(part =>
      this.parts.get(part).slice(ClosetCatalogue.getClosetConf(part).tarSlot ? 0 : 1),
    );
  }
}

function isDefault(part: number | undefined): boolean {
  return part === undefined || DEFAULT_PART_IDS.includes(part);
}
