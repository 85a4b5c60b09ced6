import { type Later, whenThere } from '#engine/assets/files';

/** The parts that the main screen needs. */
export const MAIN_SCRIPT = ['town', 'firstWindows'];

/**
 * The later parts of the script, which load while the player logs in: "town" with all controllers and models but those of
 * the login, the features' windows in a few parts, and "skins", which all of these need. `compose.ts` tells what there is;
 * where everything is there from the beginning, as in tests, nothing has to come.
 */
class LaterScript {
  /** By name, what loads it. */
  private readonly parts = new Map<string, () => Promise<unknown>>();
  /** Whoever wants a part that travels already waits for that journey. */
  private readonly journeys = new Map<string, Promise<void>>();

  add(part: string, load: () => Promise<unknown>): void {
    this.parts.set(part, load);
  }

  isMissing(part: string): boolean {
    return this.parts.has(part);
  }

  /** The names of those that are still to come. */
  get missing(): string[] {
    return [...this.parts.keys()];
  }

  /** Fetches these parts, as far as they are missing. Fails when all have been tried and some have failed. */
  load(parts: readonly string[] = this.missing): Later<void> {
    const missing = parts.filter(part => this.parts.has(part));
    if (!missing.length) return;
    return Promise.allSettled(missing.map(part => this.fetch(part))).then(results => {
      const failed = results.find(result => result.status === 'rejected');
      if (failed) throw failed.reason;
    });
  }

  private fetch(part: string): Promise<void> {
    const journey = this.journeys.get(part) ?? this.travel(part).finally(() => this.journeys.delete(part));
    this.journeys.set(part, journey);
    return journey;
  }

  private async travel(part: string): Promise<void> {
    await this.parts.get(part)!();
    this.parts.delete(part);
  }

  whenLoaded(parts: readonly string[] | undefined, done: () => void, failed: () => void): void {
    whenThere(() => this.load(parts), done, failed);
  }
}

export const laterScript = new LaterScript();

/**
 * Chrome and Firefox never ask again for a script that could not be had. From another address they take it: their error
 * names the one that failed. Safari's doesn't, but Safari asks again. What the script imports is out of reach here: where
 * that is lost, only a new page helps.
 */
export function retryable<T>(load: () => Promise<T>): () => Promise<T> {
  let tries = 0;
  let next = load;
  return () =>
    next().catch((error: unknown) => {
      const [, address] = /imported module: ([^?\s]+)/.exec(String(error)) ?? [];
      if (address) {
        // What has come is the same from now on: a script must not run twice.
        const again = `${address}?${++tries}`;
        next = () => import(/* @vite-ignore */ again);
      }
      throw error;
    });
}
