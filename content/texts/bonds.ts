/*
 * Texts about bonds, by key; {0} marks where a value goes.
 */
import type { Texts } from '../types.ts';

export default {
  Fetter1: '与{0}羁绊加深了！ ',
  FetterTips1: '已设置为默认展示角色',
  FetterTips2: '当前拥有：{0}',
  FetterTips8: '亲密度等级{0}解锁',
  FetterTips10: '已取消默认展示角色',
  JIBAN: '羁绊+{0}',
} satisfies Texts;
