/** What becomes of another player's card that `RoleCtrl` has asked for. */
export enum CardMode {
  /** It opens, with all that can be done with her. */
  Show = 0,
  /** `RoleModel` tells of it. */
  Tell = 1,
  /** It opens, just to be read. */
  ShowOnly = 2,
}
