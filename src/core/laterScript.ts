import { type Later, whenThere } from '#engine/assets/files';

/**
 * The part of the script that comes after the login screen: the classes of the features' windows. `main.ts` tells how it
 * is loaded; where everything is there from the beginning, as in tests, nothing has to come.
 */
export const laterScript = {
  load: (): Later<void> => {},

  /** Calls back when it is there. */
  whenLoaded(done: () => void, failed: () => void): void {
    whenThere(laterScript.load, done, failed);
  },
};
