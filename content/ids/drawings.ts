/** Where the drawings of suits, and of their single pieces, are given. Those of a suit come first. */
interface Drawings {
  suits?: number[];
  clothes?: number[];
}

/** By the section of the story that awards them. */
export const STORY_DRAWINGS: Record<number, Drawings> = {
  8: { suits: [10004], clothes: [120004] },
  10: { clothes: [30004, 70004] },
  12: { clothes: [130004] },
  14: { suits: [10009], clothes: [20009, 90009] },
  16: { clothes: [130009] },
  19: { suits: [10012], clothes: [50012, 110012] },
  21: { clothes: [30012, 70012] },
};
