/** The pages of the item selector. */
export enum DressUpSelectorState {
  /** The tabs of the closet. */
  LIST_TYPE = 0,
  /** The places of accessories. */
  LIST_SUB_TYPE = 1,
  LIST_SUBDIV_TYPE = 2,
  /** The pieces of one tab. */
  LIST_ITEM = 3,
  /** Saved outfits and complete suits. */
  LIST_SUIT = 4,
  /** The pieces of one of these. */
  LIST_SUIT_ITEM = 5,
  /** The pieces of the best outfit. */
  LIST_ONEKEY = 6,
  /** Pieces to look at only. */
  LIST_INIT = 7,
}

export enum DressUpSortState {
  DEFAULT = 0,
  LATEST = 1,
  /** The plainest first. */
  QUALITY_JUST = 2,
  /** The finest first. */
  QUALITY_CONTRARY = 3,
}
