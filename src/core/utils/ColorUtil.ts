/** The interface's named colours. */
export class ColorUtil {
  /**
   * Colours are 24-bit numbers, two hex digits each for red, green and blue. DARK_COMMON_RED has
   * the same value but is separate, so changing one leaves the other.
   */
  static readonly COMMON_BUY_RED = 0xe44444;
  static readonly COMMON_BUY_GREEN = 0x1bae2d;
  static readonly COMMON_STROKE_RED = 0xeb5c77;
  static readonly COMMON_STROKE_PINK = 0xe089e5;
  static readonly COMMON_GRAY = 0x726789;
  /**
   * Green is the strongest channel here, 0xff against 0x48 red and 0x61 blue.
   */
  static readonly COMMON_BULE = 0x48ff61;
  static readonly COMMON_DARK_BULE = 0x2fa885;
  static readonly SCHEDULE_TIPS = 0xc76f87;
  static readonly SCHEDULE_TIME = 0x49ad99;
  static readonly SCHEDULE_STATE = 0xa56ccb;
  static readonly SCHEDULE_TEXT1 = 0xe46ce6;
  static readonly SCHEDULE_TEXT2 = 0xf3a14d;
  static readonly SCHEDULE_TEXT3 = 0x4c8aee;
  static readonly DARK_COMMON_TITLE = 0xab7b5e;
  static readonly DARK_COMMON_NORMAL = 0xe3dacc;
  static readonly DARK_COMMON_YELLOW = 0xf4d780;
  static readonly DARK_COMMON_GREEN = 0x54c24c;
  static readonly DARK_COMMON_RED = 0xe44444;
  static readonly DARK_COMMON_MAP = 0x8db0e6;
  static readonly LIGHT_COMMON_WORD1 = 0x5a2c08;
  static readonly LIGHT_COMMON_WORD2 = 0x8f6448;
  /**
   * The same value as LIGHT_COMMON_WORD1; the number itself carries no transparency.
   */
  static readonly LIGHT_COMMON_WORD_ALPHA = 0x5a2c08;
  static readonly LIGHT_COMMON_GREEN = 0x2fef92;
  static readonly LIGHT_COMMON_GRAY = 0x858585;
  static readonly LIGHT_COMMON_RED = 0xd34141;
  /**
   * Not part of QUALITY_COLOR, which begins with white.
   */
  static readonly QUALITY_INIT = 0x5f597b;
  /**
   * This and the six below must stay above QUALITY_COLOR: static fields are set from top to
   * bottom, and the list would otherwise pick up undefined.
   */
  static readonly QUALITY_WHITE = 0xdcdcdc;
  static readonly QUALITY_GREEN = 0x18a478;
  static readonly QUALITY_BLUE = 0x5982e8;
  static readonly QUALITY_PURPLE = 0xab46f2;
  static readonly QUALITY_ORANGE = 0xd37a39;
  static readonly QUALITY_RED = 0xe34b4b;
  static readonly QUALITY_PINK = 0xf63faf;

  /** By an item's quality, from 1. */
  static readonly QUALITY_COLOR: readonly number[] = [
    ColorUtil.QUALITY_WHITE,
    ColorUtil.QUALITY_GREEN,
    ColorUtil.QUALITY_BLUE,
    ColorUtil.QUALITY_PURPLE,
    ColorUtil.QUALITY_ORANGE,
    ColorUtil.QUALITY_RED,
    ColorUtil.QUALITY_PINK,
  ];

  /** Green for a condition that is met, red for one that isn't; for dark or light ground. */
  static getConditionColor(ok: boolean, dark = false): number {
    if (dark) return ok ? ColorUtil.DARK_COMMON_GREEN : ColorUtil.DARK_COMMON_RED;
    return ok ? ColorUtil.LIGHT_COMMON_GREEN : ColorUtil.LIGHT_COMMON_RED;
  }

  /** The same for the colour attribute of marked-up text. */
  static getConditionColor1(ok: boolean): string {
    // The constants are numbers, so the result is decimal: 0x1bae2d comes out as "1814061",
    // without a "#".
    return ColorUtil.changeToWebColor(ok ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED);
  }

  /** "0x…" as "#…"; a number in decimal digits, which the markup understands too. */
  static changeToWebColor(color: number | string): string {
    // Only text can still contain "0x": "0x18a478" becomes "#18a478", while a number has already
    // lost its hex form in String().
    return String(color).replace('0x', '#');
  }
}
