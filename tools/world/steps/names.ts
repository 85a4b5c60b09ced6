/** The parts of the world in the order in which they are made. */
export const STEP_NAMES = [
  'tables',
  'texts',
  'lines',
  'skins',
  'files',
  'sheets',
  'pictures',
  'clips',
  'skeletons',
  'fonts',
  'sounds',
  'videos',
] as const;
export type Step = (typeof STEP_NAMES)[number];

/**
 * These are made from the client's skins too: the fonts hold the characters of titles, and one sheet is cut into what the
 * first windows show and the rest.
 */
export const OF_SKINS: readonly Step[] = ['skins', 'sheets', 'fonts'];

/** These don't change with the folders of mere data, unless a drawing imports a table. */
export const DRAWN: readonly Step[] = ['sheets', 'pictures', 'clips', 'skeletons', 'sounds', 'videos'];
export const DATA = ['tables', 'texts'];
