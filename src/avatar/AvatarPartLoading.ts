import { DEFAULT_PART_IDS } from '#config/outfits/closetTypes';
import { SingtonClass } from '#core/SingtonClass';

declare module '#core/App' {
  interface Services {
    AvatarPartLoading: AvatarPartLoading;
  }
}

/** A part that an avatar waits for. */
export interface PartLoadEntry {
  /** The garment; negative for a default part or one in its other shape. */
  id: number;
  /** The part has arrived. */
  bCompleted: boolean;
  armatureName: string;
  /** Default parts come first. */
  sortWeight: 0 | 1;
}

/** What each avatar that is being dressed waits for, by the avatar's `id`. The progress that the player sees reads it. */
export class AvatarPartLoading extends SingtonClass {
  private readonly avatarPartListDic = new Map<number, PartLoadEntry[]>();

  /** Adds the entry of a part or replaces it. */
  setCompleted(avatarKey: number, id: number, bCompleted: boolean, armatureName: string): void {
    const sortWeight = DEFAULT_PART_IDS.includes(id) ? 0 : 1;
    const entry: PartLoadEntry = { id, bCompleted, armatureName, sortWeight };
    const list = this.avatarPartListDic.get(avatarKey) ?? [];
    const at = list.findIndex(other => other.id === id);
    if (at < 0) list.push(entry);
    else list[at] = entry;
    this.avatarPartListDic.set(avatarKey, list);
  }

  /** Marks the part for every avatar that waits for it. */
  setPartCompleted(armatureName: string, completed: boolean): void {
    for (const list of this.avatarPartListDic.values()) {
      const entry = list.find(other => other.armatureName === armatureName);
      if (entry) entry.bCompleted = completed;
    }
  }

  checkAllPartCompleted(): boolean {
    return [...this.avatarPartListDic.keys()].every(key => this.checkCompleted(key));
  }

  checkCompleted(avatarKey: number): boolean {
    return this.avatarPartListDic.get(avatarKey)?.every(entry => entry.bCompleted) ?? true;
  }

  sortLoadingList(avatarKey: number): void {
    this.avatarPartListDic.get(avatarKey)?.sort((a, b) => a.sortWeight - b.sortWeight || a.id - b.id);
  }

  getInfo(avatarKey: number): readonly PartLoadEntry[] | undefined {
    return this.avatarPartListDic.get(avatarKey);
  }

  hasSetting(avatarKey: number, id: number): boolean {
    return this.avatarPartListDic.get(avatarKey)?.some(entry => entry.id === id) ?? false;
  }

  removeListener(avatarKey: number): void {
    this.avatarPartListDic.delete(avatarKey);
  }

  /** The share of all parts that has arrived, and the share with the next one; both 0 when nobody waits. */
  getLoadingProgress(): [done: number, next: number] {
    const entries = [...this.avatarPartListDic.values()].flat();
    const total = entries.length;
    if (!total) return [0, 0];
    const done = entries.filter(entry => entry.bCompleted).length;
    return [done / total, Math.min(done + 1, total) / total];
  }
}
