/**
 * Builds a table of key codes, computing letters and digits and listing the rest. `A` to `Z`
 * become 65 to 90. The casts are needed because `Object.fromEntries` keeps no exact key names in
 * its type, and `Keyboard.A` would otherwise be unknown to the compiler.
 */
const letters = Object.fromEntries(Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter, i) => [letter, 65 + i]));
/**
 * `KC_7`, for example, is 48 + 7 = 55.
 */
const digits = Object.fromEntries(Array.from('0123456789', digit => [`KC_${digit}`, 48 + Number(digit)]));

/** Key codes as the page's key events give them. */
export const Keyboard = {
  ...(letters as Record<Letter, number>),
  ...(digits as Record<`KC_${Digit}`, number>),
  LEFT: 37,
  UP: 38,
  RIGHT: 39,
  DOWN: 40,
  F_3: 114,
  F_4: 115,
  SPACE: 32,
  KC_SPACE: 32,
  ENTER: 13,
  KC_ENTER: 13,
  KC_BACKSPACE: 8,
  KC_TAB: 9,
  KC_SHIFT: 16,
  KC_CONTROL: 17,
  KC_ESCAPE: 27,
  KC_WINDOWS: 91,
  KC_MENU: 93,
  SMALL_K_ADD: 107,
  SMALL_K_MIN: 109,
  BACK_QUOTE: 192,
  BRACE_L: 219,
  BACKSLASH: 220,
  BRACE_R: 221,
} as const;

type Digit = '0' | '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9';
// biome-ignore format: one line of letters
type Letter = 'A' | 'B' | 'C' | 'D' | 'E' | 'F' | 'G' | 'H' | 'I' | 'J' | 'K' | 'L' | 'M' | 'N' | 'O' | 'P' | 'Q' | 'R' | 'S' | 'T' | 'U' | 'V' | 'W' | 'X' | 'Y' | 'Z';
