import { CAST } from '#content/ids/cast';
import type { Store } from './Store.ts';

/** Why a name is refused. */
const NameError = { Taken: -6, Invalid: -12, Short: -16, Long: -17 } as const;

/** As names are kept and compared: a letter that only looks like another one becomes that one. */
export const plainName = (name: string) => name.normalize('NFKC');

/** Letters and digits, each of them to be seen. */
export const isLegible = (name: string) =>
  /^[\p{L}\p{N}]+$/u.test(name) && !/\p{Default_Ignorable_Code_Point}/u.test(name);

/** 0 for a name that a player may bear. */
export function nameError(name: string, store: Store): number {
  const length = [...name].length;
  if (length < 2) return NameError.Short;
  if (length > 7) return NameError.Long;
  if (!isLegible(name)) return NameError.Invalid;
  return Object.hasOwn(CAST, name) || store.isNameTaken(name) ? NameError.Taken : 0;
}
