import { CAST } from '#content/ids/cast';
import type { Store } from './Store.ts';

/** Why a name is refused. */
const NameError = { Taken: -6, Invalid: -12, Short: -16, Long: -17 } as const;

/** 0 for a name that a player may bear. */
export function nameError(name: string, store: Store): number {
  const length = [...name].length;
  if (length < 2) return NameError.Short;
  if (length > 7) return NameError.Long;
  if (!/^[\p{L}\p{N}]+$/u.test(name)) return NameError.Invalid;
  return Object.hasOwn(CAST, name) || store.isNameTaken(name) ? NameError.Taken : 0;
}
