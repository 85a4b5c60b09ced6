import { eUnlock } from '#config/rows/mainUI';
import { eSystemName, SystemInfo as S } from '#config/SystemInfo';
import type { SSysPreview } from '#proto/gen/actor';
import { tell } from './belongings.ts';
import type { Player } from './Player.ts';
import { table } from './tables.ts';
import { dayOf } from './time.ts';

/** The game's systems that are built: the feature behind one adds it. All others stay hidden in the client. */
export const built = new Set<S>();

/** Menus are there as soon as one of the systems that they lead to is, and open with the first of them. */
const MENUS = new Map([
  [S.CLOTHES, [S.CLOTHES_SHOP, S.CLOTHES_MAKE, S.CLOTHES_DECOMPOSE]],
  [S.TUJIAN, [S.TUJIAN_CLOTHES, S.TUJIAN_SUIT, S.TUJIAN_LEVEL]],
  [S.GAME_BTN, [S.BUSINESS_SCORE, S.ARENA, S.TOWER, S.MATCH_TRIAL]],
]);
const systems = () => [...built, ...[...MENUS.keys()].filter(menu => MENUS.get(menu)!.some(id => built.has(id)))];

/** Whether the player has met a condition: the feature that knows adds it. */
export const conditions = new Map<eUnlock, (player: Player, param: readonly number[]) => boolean>();

conditions.set(eUnlock.DAYS, (player, [day]) => daysOf(player) >= day!);

/** As the client is told: systems 1 to 32 are the bits of the first mask, 33 to 64 those of the second. */
export function openSystems(player: Player): [number, number] {
  const masks: [number, number] = [0, 0];
  for (const id of systems()) if (!unmet(player, id)) masks[id > 32 ? 1 : 0] |= 1 << ((id - 1) % 32);
  return masks;
}

/** The systems that are still closed to the player, each with the number of the condition that is in the way. */
export function previews(player: Player): SSysPreview[] {
  return systems()
    .map(sysId => ({ sysId, unsatisfiedCondIndex: unmet(player, sysId) }))
    .filter(preview => preview.unsatisfiedCondIndex > 0);
}

export const isOpen = (player: Player, sysId: S) => built.has(sysId) && !unmet(player, sysId);

/** As `isOpen`, for what she has asked for: where it is closed she hears so. */
export function mayUse(player: Player, sysId: S): boolean {
  const isIn = isOpen(player, sysId);
  if (!isIn) tell(player, `${eSystemName[sysId]}尚未开启`);
  return isIn;
}

/** 0 when the system is open, else the number of the first condition that isn't met. */
function unmet(player: Player, sysId: S): number {
  if (MENUS.get(sysId)?.some(id => isOpen(player, id))) return 0;
  const { unlockCond = [] } = table('SysUnlockConfig')[sysId] ?? {};
  return unlockCond.findIndex(({ type, param }) => !isMet(player, type, param)) + 1;
}

export function isMet(player: Player, type: eUnlock, param: readonly number[]): boolean {
  return conditions.get(type)?.(player, param) ?? false;
}

/** The day on which somebody begins is her first. */
function daysOf(player: Player): number {
  return dayOf() - dayOf(player.file.createdAt) + 1;
}
