/** A card with its shadow, and how much of that the shadow takes at every side. */
export const CARD = { w: 640, h: 880, shadow: 40 };
