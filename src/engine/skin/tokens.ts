/** Colours, sizes and motion of the interface, for skins and for the drawings of the demo world alike. */

export const color = {
  blush: {
    50: '#FFF7F5',
    100: '#FDECEA',
    200: '#FADADB',
    300: '#F6C2C8',
    400: '#F0A2AE',
    500: '#E47F93',
    600: '#CF5F79',
    700: '#A8455F',
  },
  cream: { 50: '#FFFDFA', 100: '#FDF8F0', 200: '#F8EEE1', 300: '#F0E0CD', 400: '#E0CBB3' },
  plum: {
    100: '#F5EFF3',
    200: '#E7DCE4',
    300: '#CFBDCA',
    400: '#AE93A6',
    500: '#846278',
    700: '#62405A',
    900: '#3F2338',
  },
  gold: { 100: '#FCF4E1', 200: '#F7E7C5', 300: '#EDD4A2', 400: '#DFBC7C', 500: '#C99E58', 700: '#86622C' },
  mint: {
    100: '#E4F7F0',
    200: '#C2EBDD',
    300: '#93DBC5',
    400: '#5DC4A8',
    500: '#35A287',
    700: '#1D6B58',
    900: '#12493C',
  },
  sky: { 100: '#E7F4FB', 200: '#CBE7F5', 300: '#A9D6EE', 500: '#5AA3CB', 700: '#2E6A8F' },
  lilac: { 100: '#F2ECFA', 200: '#E2D6F3', 300: '#CDBBEA', 500: '#9478C4', 700: '#634A93' },
  alert: '#EB4D68',
  white: '#FFFFFF',
  scrim: '#3F2338',
} as const;

/** What a colour is for; prefer these in skins. */
export const role = {
  text: color.plum[900],
  textLong: color.plum[700],
  textSoft: color.plum[500],
  textDisabled: color.plum[400],
  page: color.cream[100],
  card: color.white,
  line: color.gold[300],
  hairline: color.gold[400],
  primary: color.blush[500],
  go: color.mint[500],
  reward: color.gold[400],
} as const;

/** The veil is the scrim of windows whose words stand right on it: whatever else is open must not be read between them. */
export const opacity = { scrim: 0.58, veil: 0.9, glass: 0.82, hairline: 0.7 } as const;

/** By an item's quality, 0 to 6: pale ground, coloured edge, and the mark that reads without colour. */
export const quality = [
  { light: '#FBF8F4', deep: '#EBE2D8', edge: '#CDBCAC', gem: '#AD9887' },
  { light: '#EEF9F5', deep: '#C4E9DC', edge: '#84CDB7', gem: '#35A287' },
  { light: '#EEF7FC', deep: '#C3E1F3', edge: '#7DBBDD', gem: '#3F8FBC' },
  { light: '#F7F2FD', deep: '#DCCEF2', edge: '#AE93D9', gem: '#8462BD' },
  { light: '#FFFAEC', deep: '#F9DFB4', edge: '#DDAF62', gem: '#D2873A' },
  { light: '#FFF4F0', deep: '#F9C9C2', edge: '#E58A82', gem: '#CF4F4C' },
  { light: '#FFF3F9', deep: '#F9CBE0', edge: '#EA8FB9', gem: '#D34B90' },
] as const;

export const space = { unit: 8, xs: 8, s: 12, m: 16, l: 24, xl: 32, xxl: 48, margin: 24, gutter: 12 } as const;
export const radius = { xs: 8, s: 12, m: 20, l: 28, xl: 40, pill: 999 } as const;

/**
 * Font families as the client registers them: text everywhere, display for titles, shop signs and the logo. The display
 * font knows only the characters of titles; others come from the text font.
 */
export const family = { text: 'syht', display: 'title, syht' } as const;

interface TypeStyle {
  size: number;
  line: number;
  weight: 400 | 500 | 700;
  family?: keyof typeof family;
}
export const type = {
  caption: { size: 20, line: 28, weight: 400 },
  label: { size: 22, line: 30, weight: 500 },
  body: { size: 24, line: 38, weight: 400 },
  strong: { size: 26, line: 36, weight: 700 },
  button: { size: 28, line: 36, weight: 700 },
  dialogue: { size: 28, line: 46, weight: 400 },
  heading: { size: 32, line: 44, weight: 700, family: 'display' },
  title: { size: 38, line: 50, weight: 700, family: 'display' },
  logo: { size: 104, line: 120, weight: 700, family: 'display' },
} satisfies Record<string, TypeStyle>;
export type TypeName = keyof typeof type;

/** Bleed: how far the shadow reaches beyond its box. */
export const shadow = {
  rest: { dy: 4, blur: 8, color: '#8A4A62', opacity: 0.16, bleed: 16 },
  raised: { dy: 8, blur: 18, color: '#8A4A62', opacity: 0.2, bleed: 36 },
  float: { dy: 16, blur: 36, color: '#3F2338', opacity: 0.3, bleed: 72 },
} as const;

export const size = {
  /**
   * `notch`: what the player can keep free above and below, at most. A low screen makes some windows smaller. So their
   * pictures go on `beyond` the edges, farther than a notch, and are as `wide` as such a window on the widest screen.
   */
  stage: { w: 720, h: 1280, maxH: 1560, safe: 24, notch: 55, beyond: 64, wide: 1056 },
  touch: 80,
  button: { s: { w: 144, h: 64 }, m: { w: 220, h: 80 }, l: { w: 400, h: 96 } },
  slot: { s: 96, m: 120, l: 156 },
  header: 112,
  scallop: 30,
  tabs: 72,
  row: 128,
  currency: 48,
  popup: 620,
  menu: 136,
  glyph: 32,
  emblem: 64,
} as const;

/** Times in milliseconds. */
export const motion = {
  press: { ms: 90, scale: 0.95 },
  release: { ms: 180 },
  tab: { ms: 200 },
  toast: { in: 200, hold: 1600, out: 240, rise: 24 },
  progress: { ms: 500 },
  typewriter: { msPerCharacter: 32 },
  idle: { ms: 3200 },
} as const;
