import type { Armature } from './Armature.ts';

/** Lets time pass for many armatures at its own speed. */
export class SkeletonClock {
  private armatures: (Armature | null)[] = [];

  constructor(public timeScale = 1) {}

  contains(armature: Armature): boolean {
    return this.armatures.includes(armature);
  }

  add(armature: Armature): void {
    if (!this.contains(armature)) this.armatures.push(armature);
  }

  remove(armature: Armature): void {
    const index = this.armatures.indexOf(armature);
    // Only emptied: the clock may be on its way through the list.
    if (index >= 0) this.armatures[index] = null;
  }

  /** Those that join on the way wait for the next time. */
  advanceTime(seconds: number): void {
    const count = this.armatures.length;
    for (let i = 0; i < count; i++) this.armatures[i]?.advanceTime(seconds * this.timeScale);
    if (this.armatures.includes(null)) this.armatures = this.armatures.filter(Boolean);
  }
}
