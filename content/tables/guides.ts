import { GuideConst } from '#common/guide/GuideConst';
import type { ViewConf } from '#common/ViewConf';
import type { Tables } from '#config/ConfigUtil';
import {
  eGuideOperation,
  eGuideStep,
  type GuideArea,
  type NewGuideConf,
  type NewGuideInfoConf,
} from '#config/rows/guide';
import { SystemInfo as S } from '#config/SystemInfo';
import { tableOf } from '../rows.ts';

type Step = Omit<NewGuideInfoConf, 'step'>;
type View = keyof typeof ViewConf;

/** As large as the largest screen. */
const EVERYWHERE: GuideArea = [5, -480, -780, 960, 1560];
/** The middle of the screen. */
const MIDDLE: GuideArea = [5, -336, -240, 672, 560];
/** Above the verdict of a contest. */
const OVER_VERDICT: GuideArea = [8, -336, -1030, 672, 560];

/** An editor's sheet of clothes, and where a tap goes on. */
const SHEET: GuideArea = [8, -320, -520, 640, 380];
const OVER_SHEET: GuideArea = [5, -336, -600, 672, 560];
const FOOT: GuideArea = [8, -48, -100, 96, 96];

/** The entry of the bonds in the menu at home; the drawer of tops, and the one that everybody begins with. */
const BONDS = 204;
const [TOPS, BLOUSE] = [4, 40052];
/** The task of the day that is done by being here. */
const COMING = 1001;

/** Nothing is lit: all of the screen lies in the shade. */
const NOWHERE: GuideArea = [5, 0, 0, 0, 0];

/** She says something, and goes on with a tap. */
const say = (des: string): Step => ({
  operationType: eGuideOperation.tap,
  stepType: eGuideStep.area,
  area: EVERYWHERE,
  useMark: NOWHERE,
  useNpc: { guideArea: MIDDLE },
  des,
});

/** She shows a button, which the player then taps. */
const show = (view: View, comName: string, des: string, more: Partial<Step> = {}): Step => ({
  operationType: eGuideOperation.tap,
  stepType: eGuideStep.component,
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
  operationType: eGuideOperation.tap,
  stepType: eGuideStep.pause,
  comInfo: { view: '', comName: '', delayTime },
});

/** Follows the last thing that she does: a guide can't be done with its very last step. */
const over = wait(1);

const closeWindows: Step = { operationType: eGuideOperation.tap, stepType: eGuideStep.close };
const close = (view: View): Step => ({ ...closeWindows, comInfo: { view, comName: '' } });
const firstShop: Step = { operationType: eGuideOperation.tap, stepType: eGuideStep.firstShop };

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
    // She doesn't know yet whom she leads: that comes out in the first section.
    type: GuideConst.guideStoryEnd,
    target: 0,
    done: 5,
    steps: [
      closeWindows,
      say('新来的？这屋有衣柜、镜子，和一扇大窗户。\n衣服都放好了，我一件都没偷穿。'),
      show('MainUIView', 'btnChangeScene_0', '我在街上那间店上班。\n从这里出门，带你看看！'),
      wait(900),
      firstShop,
      show('GameSceneView', 'building_1', '就是它，我们老板的时装屋。\n点一下，门就开了。'),
    ],
  },
  {
    type: GuideConst.firstOpenBuilding,
    target: 1,
    done: 2,
    steps: [
      wait(700),
      show('NewBusinessUpgradeView', 'btnAct', '店会自己赚钱，大家睡着的时候也赚。\n你手气好，帮忙升一级？'),
      say('就这样！收入在右上角，每秒都在长。\n缺钱的时候，回来看看它。'),
    ],
  },
  {
    type: GuideConst.guideOver,
    target: 2,
    done: 1,
    steps: [show('NewBusinessUpgradeView', 'eBackBtn', '想换衣服就回家，想听故事就点“故事”。\n现在，小城归你逛了。')],
  },
  {
    type: GuideConst.openSys,
    target: S.TASKSYS,
    done: 6,
    steps: [
      closeWindows,
      wait(900),
      // Who is in the city already isn't asked.
      show('MainUIView', 'btnChangeScene_0', '屋顶上有影子。好大一个。\n出去看看？'),
      wait(900),
      firstShop,
      show('GameSceneView', 'airShipObj', '空艇！每天早上它都带东西来。\n它飞得慢，点得到。'),
      over,
    ],
  },
  {
    type: GuideConst.firstOpenWin,
    target: S.TASKSYS,
    done: 2,
    steps: [
      say('每张登机牌是一件小事。\n做完撕下一角，网兜里的礼物就近一点。'),
      show('TaskSysView', `task_${COMING}`, '你今天来了，这张已经做完了。\n撕吧，我喜欢听那个声音。'),
      over,
    ],
  },
  {
    type: GuideConst.openSys,
    target: S.FETTER,
    done: 5,
    steps: [
      closeWindows,
      wait(900),
      show('MainUIView', 'btnChangeScene_1', '有人问起你。我什么都没说。\n……我只说了你爱喝什么。先回家。'),
      wait(900),
      show('MainUIView', `aidCity_${BONDS}`, '想见谁，从这里去。\n带点吃的，他们都假装不饿。'),
      over,
    ],
  },
  {
    // The second time that she dresses for somebody.
    type: GuideConst.plotDress,
    target: [1, 3],
    done: 6,
    steps: [
      wait(700),
      show('PlotClothesTipsView', `eClotheType_${TOPS}`, '先挑上衣。'),
      wait(600),
      show('PlotClothesTipsView', `clothesId_${BLOUSE}`, '别急着穿。按住它，\n它会告诉你自己是什么样的衣服。', {
        operationType: eGuideOperation.hold,
      }),
      // Long enough to read it.
      wait(3000),
      close('ClotheTipsView'),
      {
        // It stays for its time, and keeps her from nothing meanwhile.
        operationType: eGuideOperation.scroll,
        stepType: eGuideStep.areaAndGame,
        area: EVERYWHERE,
        useArrow: { guideArea: SHEET },
        useNpc: { guideArea: OVER_SHEET },
        des: '衣服多了，就往上推。\n现在嘛……还早。',
        timeOut: 4,
      },
    ],
  },
  {
    type: GuideConst.plotLose,
    target: [1, 24],
    done: 1,
    steps: [
      {
        operationType: eGuideOperation.tap,
        stepType: eGuideStep.areaAndGame,
        area: EVERYWHERE,
        useLightGuide: { guideArea: FOOT },
        useArrow: { guideArea: FOOT },
        useNpc: { guideArea: OVER_VERDICT },
        des: '输一次又不扣工资。\n回去看看她要的是什么，再换一身。',
      },
    ],
  },
  {
    type: GuideConst.lastChapterId,
    target: 0,
    done: 2,
    steps: [
      wait(900),
      show('PlotView', 'btnCK', '下一章的门还锁着。\n钥匙写在你的目标里。', {
        comInfo: { view: 'PlotView', comName: 'btnCK', bindScrollerName: 'eScroller', holdOn: 1 },
      }),
      over,
    ],
  },
  {
    type: GuideConst.firstOpenWin,
    target: S.MATCH_TRIAL,
    done: 2,
    steps: [wait(700), show('MatchTrialView', 'btnSuit', '先配一身，瓶子自己会满。\n别看考官，看瓶子。'), over],
  },
  {
    type: GuideConst.firstOpenWin,
    target: S.WISH,
    done: 2,
    steps: [wait(700), show('WishView', 'btnWish2', '券折成飞机，扔进池子里。\n别说出来！……小声点说，我听着。'), over],
  },
  {
    type: GuideConst.firstOpenWin,
    target: S.CLOTHES_SHOP,
    done: 2,
    steps: [wait(700), show('ShopClothesView', 'btnBuy', '故事里见过的，这儿都挂着。\n摸一下不要钱！我天天摸。'), over],
  },
  {
    type: GuideConst.firstOpenWin,
    target: S.SCHEDULE,
    done: 2,
    steps: [
      wait(900),
      show('ScheduleView', 'grpBoard', '点一下空站台，挑个地方去。\n店我看着！我就睡一小会儿。'),
      over,
    ],
  },
];

export default {
  NewGuideConf: tableOf(
    GUIDES.map(({ type, target, done, steps }, i): [number, Record<number, NewGuideConf>] => {
      // One that is done with its last step would begin again each time.
      const importantStep = done >= steps.length ? 0 : done;
      return [i + 1, { [type]: { id: i + 1, type, target, maxStep: steps.length, importantStep } }];
    }),
  ),
  NewGuideInfoConf: tableOf(
    GUIDES.map(({ steps }, i) => [
      i + 1,
      tableOf(steps.map((step, j): [number, NewGuideInfoConf] => [j + 1, { step: j + 1, ...step }])),
    ]),
  ),
} satisfies Partial<Tables>;
