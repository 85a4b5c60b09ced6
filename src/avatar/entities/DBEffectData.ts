import type { Callback } from '#core/CallFunc';
import { registerClasses } from '#core/classes';

/** Kinds of skeletons. The kind decides where the files lie. */
export const eDragonType = { BODY: 1, PART: 2, UI: 3, NPC: 4, BUILDING: 5, EFFECT: 6 } as const;

/** What a skeletal entity is to show. */
export interface IDBEffectData {
  /** The skeleton. */
  dbName?: string;
  /** An `eDragonType`; interface animations when missing. */
  dbType?: number;
  /** Off the stage the entity releases itself, or only rests. */
  autoClean?: boolean;
  /** Plays when the skeleton is there, and when the entity comes back to the stage. */
  autoPlayEffect?: string;
  /** Rounds of `autoPlayEffect`: 0 for ever, -2 only makes it ready. */
  loopTime?: number;
  /** What the entity returns to after anything else. */
  defaultIdle?: string;
  /** Called at the end of every round. */
  onceCB?: Callback | null;
  onceTar?: object | null;
  /** Called with the entity when its skeleton is there. */
  loadCompleteCallFunc?: Callback | null;
  funcObj?: object | null;
  isFlip?: boolean;
  /** The entity tells of taps on the skeleton. */
  bCanClick?: boolean;
}

export interface DBEffectData extends IDBEffectData {}
export class DBEffectData {}

registerClasses({ DBEffectData });
