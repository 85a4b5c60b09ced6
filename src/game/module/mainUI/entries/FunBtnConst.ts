import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';

/** The buttons at the right of the main screen. */
export enum eFunIds {
  SHOP = 1,
  FU_LI = 2,
  MAIL = 3,
  FRIENDS = 4,
  GUILD = 5,
  Test = 6,
  NOTICE = 7,
  FEEDBACK = 8,
  QUESTIONNAIRE = 9,
  MAXLEN = 10,
}

/** The buttons that the test button unfolds. */
export enum eTestFuncId {
  Story1 = 20,
  Story2 = 21,
  Story3 = 22,
  DimEff = 23,
  ViewOtherInfo = 24,
  Ceshi1 = 25,
  Ceshi2 = 26,
  Gm = 27,
}

export interface FunBtnInfo {
  funId: eFunIds | eTestFuncId;
  /** The window that it opens, unless it opens a system. */
  winKey?: keyof typeof ViewConf;
  /** The system that it opens, and whose lock it shows. */
  sysId?: SystemInfo;
  /** Its place in the column. */
  sortId: number;
  text: string;
  /** Its name has four characters and wants the wide plate. */
  isFour?: boolean;
  /** It unfolds the buttons of `SubBtnConst` whose keys have this in them. */
  subGroup?: string;
  /** What its window is opened with. */
  param?: unknown[];
}

export const FunBtnConst: Partial<Record<eFunIds, FunBtnInfo>> = {
  [eFunIds.SHOP]: {
    funId: eFunIds.SHOP,
    winKey: 'ExchangeSysView',
    sysId: SystemInfo.SHOP,
    sortId: 3,
    text: '商 城',
  },
  [eFunIds.FU_LI]: {
    funId: eFunIds.FU_LI,
    winKey: 'WeifareView',
    sysId: SystemInfo.WEIFARE,
    sortId: 4,
    text: '福 利',
  },
  [eFunIds.MAIL]: { funId: eFunIds.MAIL, winKey: 'MailView', sysId: SystemInfo.MAIL, sortId: 5, text: '邮 件' },
  [eFunIds.FRIENDS]: {
    funId: eFunIds.FRIENDS,
    winKey: 'FriendView',
    sysId: SystemInfo.FRIEND,
    sortId: 6,
    text: '好 友',
  },
  [eFunIds.Test]: { funId: eFunIds.Test, sortId: 8, text: '测 试', subGroup: 'eTestFuncId' },
  [eFunIds.NOTICE]: { funId: eFunIds.NOTICE, winKey: 'NoticeTipsView', sortId: 1, text: '公 告' },
  [eFunIds.FEEDBACK]: {
    funId: eFunIds.FEEDBACK,
    winKey: 'FeedbackPanel',
    sysId: SystemInfo.FEEDBACK,
    sortId: 2,
    text: '意见反馈',
    isFour: true,
  },
  [eFunIds.QUESTIONNAIRE]: {
    funId: eFunIds.QUESTIONNAIRE,
    winKey: 'QuestionnaireTipsView',
    sysId: SystemInfo.QUESTIONNAIRE,
    sortId: 0,
    text: '问卷调查',
    isFour: true,
  },
};

const tmpArr = Array<number>(9).fill(1000);

const tests: FunBtnInfo[] = [
  {
    funId: eTestFuncId.Story1,
    winKey: 'DialogueCommonView',
    sortId: 2,
    text: '剧 情',
    param: [{ id: 10005, step: 1 }],
  },
  {
    funId: eTestFuncId.Story2,
    winKey: 'StoryBattleSceneView',
    sortId: 3,
    text: '比 分',
    param: [{ viewConf: ViewConf.ArenaClothesTipsView, scoreArr: tmpArr, mainAttr: 4 }],
  },
  { funId: eTestFuncId.Story3, winKey: 'ArenaView', sysId: SystemInfo.ARENA, sortId: 4, text: '时尚天梯' },
  { funId: eTestFuncId.DimEff, winKey: 'TestMain', sortId: 4, text: '模 糊' },
  { funId: eTestFuncId.ViewOtherInfo, winKey: 'OtherRoleInfoPanel', sortId: 4, text: '信 息' },
  { funId: eTestFuncId.Ceshi1, sortId: 4, text: '新手5', param: [5, 1] },
  { funId: eTestFuncId.Ceshi2, sortId: 4, text: '新手6', param: [6, 1] },
  { funId: eTestFuncId.Gm, winKey: 'GmView', sortId: 4, text: 'G M' },
];

/** By the name of their group and their own number. */
export const SubBtnConst: Readonly<Record<string, FunBtnInfo>> = Object.fromEntries(
  tests.map(info => [`eTestFuncId${info.funId}`, info]),
);
