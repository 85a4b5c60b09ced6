import type { Texts } from '../types.ts';

/** The rare things in the town's news. */
export default {
  BroadcastTips1: '<font color={0}>{1}星</font>',
  BroadcastTips2: '<font color={0}>{1}</font>',
} satisfies Texts;
