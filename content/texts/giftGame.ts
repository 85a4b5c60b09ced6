/*
 * Texts of the gift game; its countdown uses {3}, {2}, {1}.
 */
import type { Texts } from '../types.ts';

export default {
  openGiftGame_lab2: '通过第{0}关可获得',
  openGiftGame_lab4: '当前',
  openGiftGame_lab5: '{3}:{2}:{1}后恢复',
} satisfies Texts;
