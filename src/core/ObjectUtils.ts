import { classNameOf } from './classes.ts';

export class ObjectUtils {
  /** The property values that are set and not false, zero or empty. */
  static values<T>(object: Record<string, T>): T[] {
    return Object.values(object).filter(Boolean);
  }

  static getClassName(target: object): string {
    return classNameOf(typeof target === 'function' ? target : target.constructor);
  }

  /** Copies the source's own properties onto the target, but for those that are not set. */
  static clone(target: object, source: object | null | undefined): void {
    for (const [key, value] of Object.entries(source ?? {})) {
      if (value !== null && value !== undefined) (target as Record<string, unknown>)[key] = value;
    }
  }
}
