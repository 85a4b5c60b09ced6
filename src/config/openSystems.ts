import { findClass } from '#core/findClass';

/** Whether a system is open; the player hears nothing of it. */
export function isOpen(sysId: number): boolean {
  return findClass('GameWinManager')?.getIsOpen(sysId, false) ?? true;
}

/** Whether a system has its button. */
export function isShown(sysId: number): boolean {
  return findClass('GameWinManager')?.getIsShow(sysId) ?? true;
}
