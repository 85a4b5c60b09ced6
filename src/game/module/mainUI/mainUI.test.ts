import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { ChatEvents } from '#common/events/ChatEvents';
import { MailEvents } from '#common/events/MailEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { LayerManager } from '#common/LayerManager';
import { ViewConf } from '#common/ViewConf';
import { RedPoint } from '#common/widgets/RedPoint';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import { SystemInfo as S } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { pushEvent } from '#core/ctrl/busEvents';
import { touchBegan } from '#core/stage/doubleTap';
import { laterScript } from '#core/start/laterScript';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { ItemTap, type List, stage } from '#engine';
import { Msg } from '#proto/gen/chat';
import { SMailList } from '#proto/gen/mail';
import { SChallenge } from '#proto/gen/matchtrial';
import { SInfo, type Task } from '#proto/gen/schedule';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '../../../testing/client.ts';
import type { ChatView } from '../chat/ChatView.ts';
import type { FunBtn } from './entries/FunBtn.ts';
import { eFunIds } from './entries/FunBtnConst.ts';
import type { MainUIView } from './MainUIView.ts';
import type { AidCity } from './panels/AidCity.ts';
import { CITY, HOME } from './scenes.ts';

const { redDiamond, goldCoin, goldCoinSpeed, sysPreview, nextSysPreview, actorId } = AttrEnum;
class FeatureWindow extends BaseUxView {}
registerClasses({
  GuardHeartView: FeatureWindow,
  PlotView: FeatureWindow,
  MailView: FeatureWindow,
});

let game: TestClient;
let main: MainUIView;
const toasts: string[] = [];

/** Facts of features, as their models will know them. */
const know = (models: Record<string, object>) => {
  for (const [name, facts] of Object.entries(models)) Object.assign(App.models[name]!, facts);
};
const says = (entry: { id: number }, message: object) => App.MessageCenter.dispatch(pushEvent(entry.id), message);
const owns = (attribute: AttrEnum, value: number) =>
  says(ProtoMap.actorUpdateProp, { values: [{ type: attribute, value, vDouble: value }] });
/** The server opens these systems, and no others. */
function open(...systems: S[]): void {
  const mask = (first: number) =>
    systems.filter(id => id > first && id <= first + 32).reduce((bits, id) => bits | (1 << ((id - 1) % 32)), 0);
  owns(sysPreview, mask(0));
  owns(nextSysPreview, mask(32));
  main.updataLeftList(true);
  game.pass(100);
}

const entries = (list: List) => (list.madeRows as unknown as AidCity[]).filter(row => row.visible);
const windows = (list: List) => entries(list).map(row => row.dataInfo!.entrance[0]);
const column = () => (main.grpRight.children as FunBtn[]).filter(button => button.visible);
const functions = () => column().map(button => eFunIds[button._funInfo.funId]);

beforeEach(async () => {
  vi.restoreAllMocks();
  game = await startClient();
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  App.StageUtils.getUIStage().addChildAt(LayerManager.GAME_SCENE, 0);
  // Their button is there only with them.
  know({ TimeLimitGiftModel: { getGifts: () => [], getEndTime: () => 0 } });
  main = game.openWindow<MainUIView>('MainUIView', [HOME]);
  main.setVisible(true);
  toasts.length = 0;
});

describe('the player', () => {
  it('sees who she is and what she owns, as the server tells it', () => {
    expect(main.labRoleName.text).toBe('林小满');
    says(ProtoMap.actorUpdateActor, { name: '苏晚' });
    owns(redDiamond, 75);
    game.pass(1000);
    expect(game.textOf(main.grpUp)).toContain('苏晚 75');
  });

  it('sees in the city what an hour brings, or that her store is full', () => {
    expect(main.grpGoldCoinSpeed.visible).toBe(false);
    main.gotoCity();
    const gold = () => game.textOf(main.grpGoldCoinSpeed);
    App.getModel('AchieveModel').setActorUpdateMaxPT({ goldMaxPT: 1000, starMaxPT: 0 });
    owns(goldCoinSpeed, 1000);
    owns(goldCoin, 1000 * App._C.find('BusinessCommConf').capacityRadio - 1);
    expect(gold()).toBe('1000/时');
    owns(goldCoin, 1000 * App._C.find('BusinessCommConf').capacityRadio);
    expect(gold()).toBe('收益已满');
    know({ AchieveModel: { getMaxPt: () => ({ goldMaxPT: 5000, starMaxPT: 0 }) } });
    App.getModel('AchieveModel').dispatch('ACTOR_UPDATA_MAXPT');
    expect(gold()).toBe('1000/时');
    owns(goldCoinSpeed, 0);
    know({ AchieveModel: { getMaxPt: () => undefined } });
    owns(goldCoin, 5);
    expect([gold(), main.labStarCoinSpeed.text]).toEqual(['0/时', `${game.player.state('role').starCoinSpeed}/时`]);
  });
});

describe('buttons', () => {
  it('come with the systems that open, and with those that are announced', () => {
    open();
    expect([functions(), windows(main.eVidList), windows(home().eVidList1)]).toEqual([[], [], []]);
    know({ HorseRaceLampModel: { getNotice: () => [{}] } });
    says(ProtoMap.actorUpdateSysPreview, { sysId: S.SHOP, unsatisfiedCondIndex: 1 });
    open(S.MAIL, S.FRIEND, S.WISH, S.GUARD_HEART);
    expect([functions(), windows(main.eVidList), windows(home().eVidList1)]).toEqual([
      ['NOTICE', 'SHOP', 'MAIL', 'FRIENDS'],
      ['WishView'],
      ['GuardHeartView'],
    ]);
    const [notice, shop, mail] = column();
    expect([notice!.y, shop!.y, mail!.y]).toEqual([0, shop!.y, 2 * shop!.y]);
    expect([shop!.grpLogo.visible, shop!.iconDisplay.source]).toEqual([true, 'assets/ui/funBtn/funBtn_1_2.png']);
    game.tap(shop!);
    expect([toasts, game.window('ExchangeSysView')]).toEqual([['故事1-4后可解锁商城系统'], null]);
  });

  it('have a red point while something waits behind them, and leave nothing behind when they go', () => {
    let unread = 0;
    const asked = vi.fn(() => unread);
    know({ MailModel: { getRedPoint: asked } });
    open(S.MAIL);
    const red = () => column()[0]!.eRedImage.visible;
    const news = () => App.getModel('MailModel').dispatch(MailEvents.UPDATE_MAIL_LIST, SMailList.create());
    unread = 2;
    expect(red()).toBe(false);
    news();
    expect(red()).toBe(true);
    open(S.MAIL, S.FRIEND);
    asked.mockClear();
    news();
    expect([red(), asked.mock.calls.length]).toEqual([true, 1]);
    App.ViewMgr.close('MainUIView');
    news();
    expect(asked).toHaveBeenCalledTimes(1);
  });

  it('the questionnaire goes once the player has opened it, and not for a tap on its lock', () => {
    AppVars.wenJuanUrl = 'http://survey.test/';
    says(ProtoMap.actorUpdateSysPreview, { sysId: S.QUESTIONNAIRE, unsatisfiedCondIndex: 1 });
    open();
    const [button] = column();
    game.tap(button!);
    expect([functions(), toasts.length, game.window('RoleInfoPanel')]).toEqual([['QUESTIONNAIRE'], 1, null]);
    says(ProtoMap.actorDelSysPreview, { sysId: S.QUESTIONNAIRE });
    open(S.QUESTIONNAIRE);
    expect(column()[0]!.eRedImage.visible).toBe(true);
    game.tap(column()[0]!);
    expect([functions(), game.window('RoleInfoPanel')]).toEqual([[], expect.anything()]);
  });

  it('for testers unfold and fold', () => {
    App.GmMgr.isOpen = true;
    open();
    const [test] = column();
    const unfolded = () => (main.subBtnGroup.visible ? main.subBtnGroup.children.length : 0);
    game.tap(test!);
    expect(unfolded()).toBe(8);
    game.tap(test!);
    expect(unfolded()).toBe(0);
    App.GmMgr.isOpen = false;
  });
});

const home = () => main.getClosetPanel();

describe('the menu', () => {
  const unbuilt = { key: 'Unbuilt', Parent: App.LayerManager.UI_SYSTEM, ClassName: 'Unbuilt' };
  Object.assign(ViewConf, { Unbuilt: unbuilt });

  const isThere = () => [home().vidBottom.visible, main.grpUp.visible, main.grpRight.visible].every(Boolean);
  const tapEntry = (window: string) => {
    const lists = [home().eVidList0, home().eVidList1];
    game.tap(lists.flatMap(entries).find(row => row.dataInfo!.entrance[0] === window)!);
    game.pass(600);
  };

  beforeEach(() => {
    open(S.GUARD_HEART, S.FETTER);
  });

  it('makes room for a window that was opened from it, until that closes', () => {
    tapEntry('GuardHeartView');
    expect([isThere(), Boolean(game.window('GuardHeartView'))]).toEqual([false, true]);
    App.ViewMgr.close('GuardHeartView');
    game.pass(300);
    expect([isThere(), home().vidBottom.y, home().vidBottom.alpha]).toEqual([true, 0, 1]);
  });

  it('makes room for the chat and its birds', () => {
    open(S.WorldChat);
    game.tap(main.btnChat);
    game.pass(600);
    expect(isThere()).toBe(false);
    game.tap(game.window<ChatView>('ChatView')!.part('btnClose')!);
    game.pass(900);
    expect(isThere()).toBe(true);
  });

  it('comes back when the chat can’t be had; meanwhile a second tap reaches nothing behind its button', async () => {
    open(S.WorldChat);
    const { x, y } = main.btnChat.localToStage(10, 10);
    const { ClassName } = ViewConf.ChatView;
    Object.assign(ViewConf.ChatView, { ClassName: 'Late' });
    let fail = () => {};
    const journey = new Promise<void>((_, reject) => {
      fail = () => reject(new Error('404'));
    });
    laterScript.add('late', () => journey);
    onTestFinished(() => {
      Object.assign(ViewConf.ChatView, { ClassName });
      laterScript.add('late', async () => {});
      return laterScript.load() as Promise<void>;
    });
    stage.onFinger = touchBegan;
    game.tap(main.btnChat);
    const isCaught = !stage.objectAt(x, y).isWithin(App.StageUtils.getUIStage());
    stage.onFinger = null;
    game.pass(600);
    expect([isCaught, isThere()]).toEqual([true, false]);
    fail();
    await new Promise(setImmediate);
    game.pass(600);
    expect(isThere()).toBe(true);
  });

  it('stays for the toast of a locked system', () => {
    says(ProtoMap.actorUpdateSysPreview, { sysId: S.FETTER, unsatisfiedCondIndex: 1 });
    open(S.GUARD_HEART);
    tapEntry('FetterView');
    expect([isThere(), toasts]).toEqual([true, ['故事2-3后可解锁羁绊系统']]);
  });

  it.each<[string, () => void]>([
    [
      'a window that nobody has built',
      () => {
        const list = home().eVidList1;
        list.emit(new ItemTap({ sysId: 0, entrance: ['Unbuilt'] }, 0, list.getRow(0)!));
      },
    ],
    [
      'a window that is opened again, and then closes without a word',
      () => {
        tapEntry('GuardHeartView');
        App.ViewMgr.open(ViewConf.GuardHeartView);
        App.ViewMgr.close('GuardHeartView');
      },
    ],
    [
      'a jump that closes everything',
      () => {
        tapEntry('GuardHeartView');
        App.ViewMgr.closeAllView();
      },
    ],
    [
      'somebody who hides it for a window that nobody has built',
      () => {
        App.getModel('ClosetModel').hideMenu(true);
        App.ViewMgr.open(unbuilt);
      },
    ],
    [
      'a system without a window',
      () => {
        open(S.DAY_OR_NIGHT);
        const list = home().eVidList1;
        list.emit(new ItemTap({ sysId: S.DAY_OR_NIGHT, entrance: [''] }, 0, list.getRow(0)!));
      },
    ],
  ])('comes back after %s', (_, happens) => {
    happens();
    game.pass(600);
    expect([isThere(), App.ViewMgr.showMainUIOnly()]).toEqual([true, true]);
  });

  it('leads to the dress-up screen, also from afar, and back', () => {
    const back = vi.fn();
    main.gotoDress(new CallFunc(back, back));
    game.pass(600);
    expect([isThere(), game.window('DressUpView')?.stage, game.window('ClothesWallSceneView')?.visible]).toEqual([
      false,
      expect.anything(),
      true,
    ]);
    App.ViewMgr.close('DressUpView');
    game.pass(300);
    expect([isThere(), back.mock.calls.length]).toEqual([true, 1]);
  });
});

describe('home and city', () => {
  it('close each other, and the switch tells where it leads and whether something waits there', () => {
    open(S.PLOT, S.GUARD_HEART);
    const seen = () => [main.getViewStackIdx(), main.btnChangeScene.name, main.btnIcon.source];
    expect(seen()).toEqual([HOME, 'btnChangeScene_0', 'mainUI_json.nav_city']);
    game.tap(main.btnChangeScene);
    expect(seen()).toEqual([CITY, 'btnChangeScene_1', 'mainUI_json.nav_home']);
    expect([windows(main.getCityPanel().eVidList), game.window('ClothesWallSceneView')]).toEqual([['PlotView'], null]);
    const filled = vi.spyOn(home(), 'updataList');
    open(S.PLOT);
    expect(filled).not.toHaveBeenCalled();
  });

  it('the fair stops calling with her last challenge', () => {
    let isRed = true;
    know({ MatchTrialModel: { isRed: () => isRed } });
    main.gotoCity();
    open(S.GAME_BTN, S.MATCH_TRIAL);
    const [fair] = entries(main.getCityPanel().eVidList);
    expect([fair!.dataInfo!.entrance[0], fair!.eRedImage.visible]).toEqual(['WanFaListView', true]);
    isRed = false;
    App.getModel('MatchTrialModel').onMatchTrialChallengeChange(SChallenge.create());
    expect(fair!.eRedImage.visible).toBe(false);
  });

  it('the city stops calling when a trip has taken the last track', () => {
    open(S.SCHEDULE);
    const isCalling = () => main.btnChangeScene.children.some(part => part instanceof RedPoint && part.visible);
    const trips = App.getModel('ScheduleModel');
    const [, running] = trips.getTaskList();
    trips.onScheduleInfoChange(SInfo.create({ remainCnt: 3, taskList: [0, 1].map(uniqueId => ({ ...running, uniqueId }) as Task) })); // biome-ignore format: one thing
    game.pass(200);
    expect(isCalling()).toBe(true);
    trips.onScheduleAddTaskChange({ remainCnt: 2, task: { ...running, uniqueId: 2 } as Task });
    game.pass(200);
    expect(isCalling()).toBe(false);
  });

  it('a burst of news is looked at once', () => {
    const look = vi.spyOn(RedPointUtils, 'showRedPoint2');
    const looked = () => look.mock.calls.filter(([button]) => button === main.btnChangeScene).length;
    main.gotoCity();
    main.goHome();
    for (let i = 0; i < 3; i++) App.getModel('PlotModel').dispatch('PLOT_INFO_CHANGE');
    game.pass(200);
    expect(looked()).toBe(1);
  });
});

it('the next chapter waits for a goal, once this one has been played through', () => {
  const [first, second] = Object.values(App._C.find('PlotChapterConf'));
  const section = Object.values(App._C.find('PlotSectionConf')).find(row => row.chapterId === second!.id)!.id;
  const told = (at: number, goal: number | null, chapter = first) => {
    know({
      PlotModel: { getSectionData: () => chapter, getSectionId: () => at },
      QuestModel: { getQuestData: () => goal && { id: goal, progressList: [] } },
    });
    App.getModel('PlotModel').dispatch('PLOT_INFO_CHANGE');
    return game.textOf(main.getCityPanel().grpTips);
  };
  main.gotoCity();
  const goal = second!.taskId;
  expect([told(section, goal), told(section, goal + 1), told(section - 1, goal), told(section, null)]).toEqual([
    `完成个人目标${goal}解锁下一章`,
    '',
    '',
    '',
  ]);
  const last = Object.values(App._C.find('PlotChapterConf')).at(-1);
  expect(told(9999, goal, last)).toBe('');
});

it('what was earned while the player was away comes first, then the reward for coming, each once', () => {
  know({ OfflineIncomModel: { isOpen: true }, BeginnerLoginModel: { isOpen: true } });
  open(S.BEGINNER_LOGIN);
  const seen = () => App.ViewMgr.openViews().filter(key => /Offline|Beginner/.test(key));
  App.ViewMgr.setStageTopView();
  expect(seen()).toEqual(['OfflineIconView']);
  App.ViewMgr.close('OfflineIconView');
  expect(seen()).toEqual(['BeginnerLoginView']);
  App.ViewMgr.close('BeginnerLoginView');
  App.ViewMgr.setStageTopView();
  expect(seen()).toEqual([]);
});

describe('activities', () => {
  it('that move draw attention until they are tapped; announced ones stand still', () => {
    open(S.WISH);
    const [wish] = entries(main.eVidList);
    const stands = () => [wish!.iconDisplay.visible, wish!.part('grpZi')!.visible];
    const moving = { ...wish!.dataInfo!, showeff: ['eff_click', ''] as [string, string] };
    wish!.data = moving;
    expect(stands()).toEqual([false, true]);
    game.tap(wish!);
    expect(stands()).toEqual([true, true]);
    says(ProtoMap.actorUpdateSysPreview, { sysId: S.WISH, unsatisfiedCondIndex: 1 });
    wish!.data = moving;
    expect(stands()).toEqual([true, true]);
  });

  it('that have ended stay until the player sees them fade, all at once', () => {
    let state = 2;
    know({ FirstChargeModel: { getFirstState: () => state } });
    open(S.FIRST_CHARGE, S.WISH, S.GIFT_GAME);
    const shown = () => windows(main.eVidList);
    expect(shown()).toEqual(['FirstChargeView', 'WishView', 'GiftOpenMiniGame']);
    expect(entries(main.eVidList)[0]!.eRedImage.visible).toBe(true);
    state = 3;
    main.updataLeftList();
    expect(main.eVidList.rowCount).toBe(3);
    main.updataLeftList(true);
    game.pass(100);
    expect([main.eVidList.rowCount, entries(main.eVidList)[0]!.alpha]).toEqual([3, expect.closeTo(0.5, 0)]);
    game.pass(200);
    expect([shown(), main.eVidList.rowCount]).toEqual([['WishView', 'GiftOpenMiniGame'], 2]);
  });

  it('that have ended go when the last award has been shown, also when the shop of goods has gone before', () => {
    let gifts = [{}];
    know({ TimeLimitGiftModel: { getGifts: () => gifts } });
    open(S.WISH);
    const shown = () => windows(main.eVidList);
    expect(shown()).toEqual(['TimeLimitGiftTipsView', 'WishView']);
    gifts = [];
    vi.spyOn(CommodityShopConfHelp, 'getIsShow').mockReturnValue(false);
    App.RewardPopupViewCtrl.popupView();
    game.pass(500);
    expect(shown()).toEqual(['WishView']);
  });

  it('count down to the end of the first gift', () => {
    const now = () => (App.GameLogic.serverTime - new Date(2010, 0, 1).getTime()) / 1000;
    let end = 0;
    know({ TimeLimitGiftModel: { getGifts: () => [{}], getEndTime: () => end } });
    main.updataLeftList();
    const left = (seconds: number) => {
      end = now() + seconds + 1;
      App.getModel('TimeLimitGiftModel').dispatch('ACTOR_TIME_LIMIT_GIFT_CHANGE');
      game.pass(50);
      return game.textOf(main.eVidList);
    };
    expect([25 * 3600, 90 * 60, 59 * 60].map(left)).toEqual(['剩余:1天', '剩余:1时', '剩余:59分']);
    App.getModel('SettingModel').setTimeLimitGiftRedTime({ id: 1, endTime: now() + 4 });
    expect(left(3)).toBe('剩余:0分');
    const entry = entries(main.eVidList).find(row => row.dataInfo!.entrance[0] === 'TimeLimitGiftTipsView');
    expect(entry!.eRedImage.visible).toBe(true);
    game.pass(5000);
    expect([game.textOf(main.eVidList), entry!.eRedImage.visible]).toEqual(['', false]);
  });
});

describe('the personal goal', () => {
  const tell = (finished?: { id: number }) => {
    App.getModel('QuestModel').dispatch(QuestEvents.ON_MAIN_QUEST_DATA_CHANGED, finished);
    game.pass(50);
  };

  it('shows what is to be done, and slides away when all is; a new one comes when it has left', () => {
    let goal: object | undefined = { id: 7, progressList: [] };
    know({ QuestModel: { getQuestData: () => goal } });
    open(S.GRMB);
    tell();
    expect(game.textOf(main.grpGrmb)).toMatch(/^目标007 ./);
    goal = undefined;
    tell();
    game.pass(300);
    expect([main.grpGrmb.visible, main.grpGrmb.x < 0]).toEqual([true, true]);
    goal = { id: 8, progressList: [] };
    tell();
    expect(main.grpGrmb.x).toBeLessThan(0);
    game.pass(600);
    expect([main.grpGrmb.visible, main.grpGrmb.x, main.labGrmbTitle.text]).toEqual([true, 0, '目标008']);
  });
});

describe('the newest message', () => {
  const GUILD = 3;
  const says = (message: object) => {
    const whole = { channel: 2, actorId: 5, actorName: '林小满', toActorId: 0, msg: '', ...message };
    App.getModel('ChatModel').dispatch(ChatEvents.RECEIVE_CHAT_NEW_MSG, Msg.create(whole));
    return main.grpChatNewMsg.visible ? main.labChatMsg.text : '';
  };
  const thirteen = '今天去花店看看有没有新花开';

  beforeEach(() => {
    know({ ChatModel: { getChannelName: () => '世界' } });
    open(S.WorldChat, S.GuildChat);
  });

  it.each([
    [{ msg: thirteen }, '【世界】林小满:今天去花......'],
    [{ msg: thirteen.slice(0, 8) }, '【世界】林小满:今天去花店看看有'],
    [{ msg: thirteen, actorName: '名字有八个字的姑娘呀' }, '【世界】名字有八个字的姑娘呀:......'],
    [{ msg: '<font size=99>大</font>', actorName: '' }, '【世界】<font si......'],
    [{ msg: '今天去👩‍👧🇨🇳花店看看有没有新花开' }, '【世界】林小满:今天去👩‍👧......'],
    [{ msg: '好', channel: 1 }, ''],
  ])('%j reads "%s"', (message, text) => {
    expect(says(message)).toBe(text);
  });

  it('of the player herself says more; it fades after some seconds', () => {
    const own = App.getModel('RoleModel').attrValue(actorId);
    expect(says({ msg: thirteen, actorId: own })).toBe('【世界】今天去花店看看有没有......');
    game.pass(5900);
    expect(main.grpChatNewMsg.visible).toBe(true);
    game.pass(200);
    expect(main.grpChatNewMsg.visible).toBe(false);
  });

  it('of the guild shows only if she wants that', () => {
    expect(says({ msg: '好', channel: GUILD })).not.toBe('');
    main.grpChatNewMsg.visible = false;
    App.getModel('SettingModel').setSetting('guildChatNotice', '0');
    expect(says({ msg: '好', channel: GUILD })).toBe('');
  });
});
