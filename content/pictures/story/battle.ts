import { at, C, drawing, rect, text } from '../../art/kit/svg.ts';
import { emblem, lamps, type Outcome, velvet, words } from '../../art/places/story/contestSigns.ts';
import {
  audience,
  backdrop,
  confetti,
  curtain,
  footlights,
  pelmet,
  triumph,
  verdict,
} from '../../art/places/story/theatre.ts';
import type { Pictures } from '../../types.ts';

/** As wide as any screen, and as high; phones show the middle, and stand on the lower edge. */
const [WIDTH, HEIGHT] = [960, 1560];
const ABOVE = HEIGHT - 1280;
/** Half of the curtain reaches so far into the picture, and so far down: behind the footlights of the highest screen. */
const [SIDE, CURTAIN] = [290, 1500];
const LILAC = ['#B7A2E2', '#7F68B8', '#5D4596'] as const;

const result = (outcome: Outcome, name: string, said: string): Pictures => ({
  [`ui/battleScreen/pic_${name}.png`]: () => drawing(130, 130, emblem(outcome)),
  [`ui/battleScreen/tit_${name}.png`]: () => drawing(300, 56, words(outcome, said)),
});

export default {
  /** Behind whoever stands on the stage. */
  'ui/battleScreen/zd_bg_01.jpg': () =>
    drawing(WIDTH, HEIGHT, rect(0, 0, WIDTH, ABOVE + 2, 0, '#5B2A57') + at(0, ABOVE, backdrop(WIDTH, 1280))),
  /** Before her: what hangs down from above, and the first rows below. */
  'ui/battleScreen/stage_top.png': () =>
    drawing(
      WIDTH,
      CURTAIN,
      at(0, 0, curtain(SIDE, CURTAIN)) + at(WIDTH, 0, curtain(SIDE, CURTAIN), [-1, 1]) + at(0, 2, pelmet(WIDTH)),
    ),
  'ui/battleScreen/stage_front.png': () =>
    drawing(WIDTH, 230, at(0, 0, footlights(WIDTH)) + [-600, 120, 840].map(x => at(x, 0, audience(720, 230))).join('')),
  'ui/battleScreen/triumph.png': () => drawing(960, 960, at(480, 480, triumph())),
  'ui/battleScreen/confetti.png': () => drawing(720, 1000, confetti(720, 1000)),
  /** The curtain between two screens. */
  'ui/battleScreen/pic_di.jpg': () => drawing(100, 100, velvet()),
  'ui/battleScreen/pic_hentiaodi.jpg': () => drawing(110, 64, lamps()),

  ...result('won', 'sl', '掌声响起来了'),
  ...result('lost', 'sb', '就差一点点'),
  'ui/battleScreen/icon_yuan_cg.png': () =>
    drawing(720, 720, at(360, 360, triumph(), 0.75) + at(204, 204, emblem('won'), 2.4)),
  'ui/battleScreen/icon_yuan_sb.png': () => drawing(720, 720, at(230, 230, emblem('lost'), 2)),
  'ui/battleScreen/pve_icon_tzcg.png': () => drawing(620, 130, verdict() + verdictWords('挑战成功')),
  'ui/battleScreen/pve_icon_tzsb.png': () => drawing(620, 130, verdict(620, LILAC) + verdictWords('下次一定')),
} satisfies Pictures;

function verdictWords(said: string): string {
  return text(310, 46, said, 'title', C.white, { anchor: 'middle', size: 50 });
}
