/** The steps of the reward chain, in their order. */
export enum ePopupType {
  /** The awards themselves. */
  POPUP = 1,
  NEW_CLOSET = 2,
  NEW_MAN = 3,
  GUARD_HEART = 4,
  CLOSE_DRAWINGS = 5,
  SYS_OPEN = 6,
  WARES_DRAWINGS = 7,
  VIP_UPGRADE = 8,
  DAILY_NPC_FETTER = 9,
}

export class PopupConst {
  /** So many awards may wait without a list to show them from. */
  static readonly SHOW_SKIP_BTN_LIMIT = 0;
}
