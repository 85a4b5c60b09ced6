/**
 * The player's attributes. `AttrEnum[id]` is an attribute's name, under which it is stored and its changes are told; a
 * garment's value for theme 1, 2 or 3 stands in the column of the attribute `theme + 3`.
 */
export enum AttrEnum {
  diamond = 1,
  starCoin = 2,
  /** An hour's income. */
  starCoinSpeed = 3,
  charm = 4,
  grace = 5,
  lively = 6,
  goldCoin = 7,
  /** An hour's income. */
  goldCoinSpeed = 8,
  /** The open systems from 1 to 32, a bit each, and those from 33 on. */
  sysPreview = 9,
  nextSysPreview = 10,
  redDiamond = 11,
  openServerTime = 999,
  actorId = 1000,
  name = 1001,
  /** The version of the head picture. */
  head = 1002,
  headFrame = 1003,
  level = 1004,
  fight = 1005,
  sign = 1006,
  goldPT = 1007,
  starPT = 1008,
}
