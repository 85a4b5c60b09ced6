import { GuideConst } from '#common/guide/GuideConst';
import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import type { NewGuideConf } from '#config/rows/NewGuideConf';
import type { GuideArea, NewGuideInfoConf } from '#config/rows/NewGuideInfoConf';

type Step = Omit<NewGuideInfoConf, 'step'>;
type View = keyof typeof ViewConf;

const TAP = 1;

/** The middle of the screen, as large as a phone's. */
const EVERYWHERE: GuideArea = [5, -360, -640, 720, 1280];
const MIDDLE: GuideArea = [5, -336, -240, 672, 560];

/** She says something, and goes on with a tap. */
const say = (des: string): Step => ({
  operationType: TAP,
  stepType: 2,
  area: EVERYWHERE,
  useNpc: { guideArea: MIDDLE },
  des,
});

/** She shows a button, which the player then taps. */
const show = (view: View, comName: string, des: string, more: Partial<Step> = {}): Step => ({
  operationType: TAP,
  stepType: 1,
  comInfo: { view, comName },
  // What is lit lies about the component, wherever the screen has it.
  useMark: EVERYWHERE,
  useArrow: { bindInfo: { view, comName } },
  useLightGuide: { bindInfo: { view, comName } },
  useNpc: { bfollowArrow: 1 },
  des,
  ...more,
});

/** Something needs a moment: a window that opens, a screen that changes. */
const wait = (delayTime: number): Step => ({
  operationType: TAP,
  stepType: 4,
  comInfo: { view: '', comName: '', delayTime },
});

const closeWindows: Step = { operationType: TAP, stepType: 5 };
const firstShop: Step = { operationType: TAP, stepType: 6 };

interface Guide {
  type: GuideConst;
  target: NewGuideConf['target'];
  /** After this step it doesn't begin again. */
  done: number;
  steps: Step[];
}

/** In the order in which a newcomer meets them. */
const GUIDES: Guide[] = [
  {
    type: GuideConst.guideStoryEnd,
    target: 0,
    done: 3,
    steps: [
      closeWindows,
      say('这是你的家。衣柜、镜子、还有一扇大窗户。\n衣服都放好了，我一件都没偷穿。'),
      show('MainUIView', 'btnChangeScene_0', '街上有一间店在等你。\n从这里出门。'),
      wait(900),
      firstShop,
      show('GameSceneView', 'building_1', '就是它，外婆的时装屋。\n点一下，门就开了。'),
    ],
  },
  {
    type: GuideConst.firstOpenBuilding,
    target: 1,
    done: 2,
    steps: [
      wait(700),
      show('NewBusinessUpgradeView', 'btnAct', '店会自己赚钱，你睡着的时候也赚。\n升一级，赚得更快。'),
      say('就这样。收入在右上角，每秒都在长。\n缺钱的时候，回来看看它。'),
    ],
  },
  {
    type: GuideConst.guideOver,
    target: 2,
    done: 1,
    steps: [show('NewBusinessUpgradeView', 'eBackBtn', '想换衣服就回家，想听故事就点“故事”。\n现在，小城归你逛了。')],
  },
];

export default {
  NewGuideConf: Object.fromEntries(
    GUIDES.map(({ type, target, done, steps }, i): [number, Record<number, NewGuideConf>] => {
      // One that is done with its last step would begin again each time.
      const importantStep = done >= steps.length ? 0 : done;
      return [i + 1, { [type]: { id: i + 1, type, target, maxStep: steps.length, importantStep } }];
    }),
  ),
  NewGuideInfoConf: Object.fromEntries(
    GUIDES.map(({ steps }, i) => [
      i + 1,
      Object.fromEntries(steps.map((step, j): [number, NewGuideInfoConf] => [j + 1, { step: j + 1, ...step }])),
    ]),
  ),
} satisfies Partial<Tables>;
