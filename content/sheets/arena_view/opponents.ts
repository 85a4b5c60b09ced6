import { pill } from '../../art/kit/buttons.ts';
import { C, circle, drawing, lin, line, rect, text } from '../../art/kit/svg.ts';
import { medal } from '../../art/places/challenges/skyLadder.ts';
import { plinth } from '../../art/places/challenges/skySteps.ts';
import type { Sprites } from '../../types.ts';

const word = (said: string, tone: string, width: number, size = 26) =>
  drawing(width, 40, text(width / 2, 20, said, 'title', tone, { anchor: 'middle', size }));

/** Up, where she was, or down. */
const arrow = (way: 'up' | 'level' | 'down') => {
  const tone = { up: C.mint, level: C.lilac, down: C.blush }[way];
  const sign = { up: 'M22 32V13M13 21L22 12L31 21', level: 'M12 22H32', down: 'M22 12V31M13 23L22 32L31 23' }[way];
  return drawing(44, 44, circle(22, 22, 21, lin([tone[300], tone[500]])) + line(sign, C.white, 5));
};

/** Opponents on their plinths, gold for whoever stands higher; the medals of the first three, and what the log says of a fight. */
export default {
  bg_jjtz_yellow: () => drawing(227, 398, plinth(true), { bleed: 14 }),
  bg_jjtz_gray: () => drawing(227, 398, plinth(false), { bleed: 14 }),
  bgwb_jjtz_yellow: () => drawing(184, 64, pill(0, 0, 184, 64, 'reward'), { bleed: 10 }),
  bgwb_jjtz_gray: () => drawing(184, 64, pill(0, 0, 184, 64, 'go'), { bleed: 10 }),
  bgname_jjtz_yellow: () => drawing(186, 34, rect(0, 0, 186, 34, 17, '#FBE3B4', { opacity: 0.75 })),
  bgname_jjtz_gray: () => drawing(186, 34, rect(0, 0, 186, 34, 17, '#E3DBEE', { opacity: 0.8 })),
  wb_jjtz: () => word('晋级挑战', C.plum[900], 140),
  wb_tz: () => word('挑战', C.mint[900], 140),
  wb_sl: () => word('赢了', C.gold[700], 80, 30),
  wb_sb: () => word('没赢', C.plum[400], 80, 30),
  arena_icon_jt_01: () => arrow('up'),
  arena_icon_jt_02: () => arrow('level'),
  arena_icon_jt_03: () => arrow('down'),
  'ui_No.1': () => drawing(76, 94, medal(1)),
  'ui_No.2': () => drawing(76, 94, medal(2)),
  'ui_No.3': () => drawing(76, 94, medal(3)),
  /** Behind somebody's dan in a list: of who is chosen, and of the others. */
  ui_tab_01: () => drawing(92, 40, rect(0, 0, 92, 40, 20, '#F7D68C', { opacity: 0.7 })),
  ui_tab_02: () => drawing(92, 40, rect(0, 0, 92, 40, 20, '#DCD2F2', { opacity: 0.7 })),
} satisfies Sprites;
