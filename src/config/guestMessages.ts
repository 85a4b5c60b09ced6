/** What a message of a guest is. */
export enum eGuestMessage {
  LINE = 1,
  QUESTION = 2,
  /** Something that the guest has left: the player gives it back, or keeps it. */
  LEFT_ITEM = 3,
  /** A question with one right answer. */
  QUIZ = 4,
  GIFT = 5,
  /** The guest wants to be dressed. */
  CLOTHES = 6,
  TIP = 7,
  NOTICE = 8,
}

/** What the player does with a thing that a guest has left: the option of her answer. */
export enum eLeftItem {
  RETURNED = 1,
  KEPT = 2,
}

/** How a conversation ends: what the last message has in `next`. */
export const TALK_END = 0;
export const TALK_BROKEN = -1;
