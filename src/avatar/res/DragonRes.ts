import { registerClasses } from '#core/classes';

/**
 * The unpacked files of bodies and their parts, as "<skeleton>_ske_json", "_tex_json" and "_tex_png". They stay for the
 * life of the process, so that changing clothes back and forth loads nothing twice.
 */
export class DragonRes {
  private static readonly files = new Map<string, unknown>();

  static setRes(key: string, value: unknown): void {
    DragonRes.files.set(key, value);
  }

  static getRes<T = unknown>(key: string): T | null {
    return (DragonRes.files.get(key) as T | undefined) ?? null;
  }
}

registerClasses({ DragonRes });
