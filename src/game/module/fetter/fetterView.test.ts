import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import type { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { checkHasGuoChange } from '#core/utils/curtain';
import { Ev, type List, type StageTouch, stage } from '#engine';
import type { Item } from '#proto/gen/bag';
import { award } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import { pointOn } from '#testing/reach';
import { ServerLine } from '#testing/ServerLine';
import type { FetterView } from './FetterView.ts';
import type { FetterGiftTipsList } from './gifts/FetterGiftTipsList.ts';
import type { FetterGiftTipsView } from './gifts/FetterGiftTipsView.ts';
import type { FetterRewardTipsView } from './levels/FetterRewardTipsView.ts';
import type { FetterGetNewManTipsView } from './people/FetterGetNewManTipsView.ts';
import type { FetterTipsView } from './people/FetterTipsView.ts';
import type { DialogueFetterCommonView } from './tales/DialogueFetterCommonView.ts';
import type { FetterLdleTalkList } from './tales/FetterLdleTalkList.ts';
import type { FetterLdleTalkPanel } from './tales/FetterLdleTalkPanel.ts';
import type { FetterStoryList } from './tales/FetterStoryList.ts';
import type { FetterStoryPanel } from './tales/FetterStoryPanel.ts';

const [SHEN, CHENG, GU] = [1, 2, 3];
const [GIFTS, TALKS, STORIES, PEOPLE] = [0, 1, 2, 3];
const BISCUIT = 2102;

let game: TestClient;
let toasts: string[];
beforeEach(async () => {
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});

const man = (id = SHEN) => game.player.state('fetter').men.find(one => one.id === id)!;
const visit = (page?: number) => game.openWindow<FetterView>('FetterView', page === undefined ? [] : [page]);
const page = <P>(view: FetterView) => view.viewStack.selectedChild as P;
/** Leaves the windows that tell of a new level, and says what they were. */
function leavePopups(): string[] {
  const seen: string[] = [];
  for (const key of ['FettrtUpgradeTipsView', 'PopupView', 'ClothesGetNewDrawingTips'] as const) {
    if (!game.window(key)) continue;
    seen.push(key);
    App.ViewMgr.close(key);
    game.pass(600);
  }
  return seen;
}
function choose(list: List, index: number) {
  list.validateNow();
  game.tap(list.getRow(index)!);
}

it('shows everybody first, and then whom she has chosen', () => {
  let view = visit();
  const everybody = page<FetterTipsView>(view);
  expect([view.tabBar.selectedIndex, everybody.list.items.length, toasts]).toEqual([PEOPLE, 3, []]);
  game.pass(600);
  choose(everybody.list, 2);
  expect(toasts).toEqual(['通关故事4-3后解锁']);
  choose(everybody.list, 1);
  expect([view.tabBar.selectedIndex, view.labName.text]).toEqual([GIFTS, '程野']);
  view.closeSelf();
  view = visit();
  expect([view.tabBar.selectedIndex, view.labName.text]).toEqual([GIFTS, '程野']);
});

describe('a gift', () => {
  let view: FetterView;
  let gifts: FetterGiftTipsView;
  beforeEach(() => {
    view = visit(GIFTS);
    gifts = page(view);
    gifts.list.selectedIndex = gifts.list.items.findIndex(item => (item as { id: number }).id === BISCUIT);
  });
  const press = (type: string) => gifts.eGiveBtn.emit(type, { stageX: 600, stageY: 1220 } as StageTouch);

  it('brings the next level, whose reward she claims once', () => {
    game.tap(gifts.eGiveBtn);
    game.pass(2500);
    expect([toasts, man().fetter, view.eLevelLabel.text]).toEqual([['羁绊值+5'], 470, '6']);
    expect(gifts.list.getRow<FetterGiftTipsList>(gifts.list.selectedIndex)!.imgNew.visible).toBe(false);
    expect(leavePopups()).toEqual(['FettrtUpgradeTipsView', 'PopupView', 'ClothesGetNewDrawingTips']);
    // The next one has nothing to announce.
    game.tap(gifts.eGiveBtn);
    game.pass(2500);
    expect(leavePopups()).toEqual([]);

    game.tap(view.eRewardBtn);
    game.pass(600);
    const rewards = game.window<FetterRewardTipsView>('FetterRewardTipsView')!;
    const coins = game.player.state('role').starCoin;
    for (let i = 0; i < 2; i++) {
      choose(rewards.list as List, 5);
      leavePopups();
    }
    expect([man().fetterRewarded, game.player.state('role').starCoin - coins]).toEqual([[1, 2, 3, 6], 1000]);
  });

  it('stays chosen while she looks at another page; after the last one, and for another man, the first is', () => {
    const lookAway = () => {
      for (const tab of [TALKS, GIFTS]) game.tap(view.tabBar.madeRows[tab]!);
      return gifts.list.selectedItem as Item | null;
    };
    choose(gifts.list, 3);
    const chosen = gifts.list.selectedItem as Item;
    expect([chosen.count, lookAway()]).toEqual([1, chosen]);
    game.tap(gifts.eGiveBtn);
    game.pass(2500);
    leavePopups();
    expect([gifts.list.selectedIndex, lookAway()?.id]).toEqual([-1, (gifts.list.items[0] as Item).id]);
    choose(gifts.list, 3);
    game.tap(view.tabBar.madeRows[PEOPLE]!);
    game.pass(600);
    choose(page<FetterTipsView>(view).list, 1);
    expect([view.labName.text, gifts.list.selectedIndex]).toEqual(['程野', 0]);
  });

  it('that is chosen is in sight among many, also once he has had it, and for another man', () => {
    const kinds = Object.keys(App._C.find('ItemGiftConf')!).map(Number);
    award(
      game.player,
      kinds.map(id => ({ type: eItemType.ITEM, id, count: 1 })),
    );
    game.pass(600);
    leavePopups();
    const { list } = gifts;
    const seen = () => list.madeRows.filter(row => row.selected && pointOn(row)).map(row => (row.data as Item).id);
    game.tap(gifts.eGiveBtn);
    game.pass(2500);
    leavePopups();
    for (const tab of [TALKS, GIFTS]) game.tap(view.tabBar.madeRows[tab]!);
    game.pass(100);
    expect(seen()).toEqual([BISCUIT]);
    App.getModel('FetterModel').upMan(CHENG);
    game.pass(100);
    expect(seen()).toEqual([(list.items[0] as Item).id]);
  });

  it('follows the other while she holds the button, and all are announced together', () => {
    award(game.player, [{ type: eItemType.ITEM, id: BISCUIT, count: 100 }]);
    game.pass(100);
    leavePopups();
    press(Ev.TOUCH_BEGIN);
    game.pass(500 + 100 * 100);
    expect([toasts, game.window('FettrtUpgradeTipsView')]).toEqual([[], null]);
    press(Ev.TOUCH_END);
    game.pass(600);
    const gained = man().fetter - 465;
    expect(FetterConfHelp.getFetterConfInfo(SHEN, man().fetter)!.level).toBe(7);
    expect([toasts, leavePopups()[0]]).toEqual([[`羁绊值+${gained}`], 'FettrtUpgradeTipsView']);
  });

  it('is given by a long tap too', () => {
    press(Ev.TOUCH_BEGIN);
    game.pass(550);
    press(Ev.TOUCH_END);
    game.pass(100);
    expect(man().fetter).toBe(470);
  });

  it('is kept by a finger that slides off; what it has given before is told when it leaves the screen', () => {
    // So near the edge that it has soon left the button.
    const { x, y } = gifts.eGiveBtn.localToStage(112, 5);
    const slideOff = () => stage.touchMove(x, y - 60);
    stage.touchBegin(x, y);
    slideOff();
    stage.touchEnd(x, y - 60);
    game.pass(1000);
    expect(man().fetter).toBe(465);

    stage.touchBegin(x, y);
    game.pass(500 + 2 * 100 + 50);
    slideOff();
    game.pass(1000);
    expect([man().fetter, toasts]).toEqual([475, []]);
    stage.touchEnd(x, y - 60);
    expect(toasts).toEqual(['羁绊值+10']);
  });

  it('follows the other also while another finger touches the screen', () => {
    const { x, y } = gifts.eGiveBtn.localToStage(50, 30);
    stage.touchBegin(x, y, 1);
    game.pass(500 + 2 * 100 + 50);
    stage.touchBegin(360, 300, 2);
    stage.touchEnd(360, 300, 2);
    game.pass(2 * 100);
    stage.touchEnd(x, y, 1);
    game.pass(100);
    expect([man().fetter, toasts]).toEqual([485, ['羁绊值+20']]);
  });

  it('that is still on its way counts when she lets go; another man’s points are no news', () => {
    award(game.player, [{ type: eItemType.ITEM, id: BISCUIT, count: 100 }]);
    game.pass(100);
    leavePopups();
    ServerLine.delay = 200;
    onTestFinished(() => {
      ServerLine.delay = 0;
    });
    const before = man().fetter;
    press(Ev.TOUCH_BEGIN);
    game.pass(1000);
    press(Ev.TOUCH_END);
    game.pass(1000);
    expect(toasts).toEqual([`羁绊值+${man().fetter - before}`]);
    game.pass(1500);
    leavePopups();

    press(Ev.TOUCH_BEGIN);
    press(Ev.TOUCH_END);
    App.getModel('FetterModel').upMan(CHENG);
    game.pass(1000);
    expect([view.labName.text, toasts.length]).toEqual(['程野', 1]);
  });

  it('cannot make the best friend a better one', () => {
    App.getModel('FetterModel').upMan(CHENG);
    game.pass(100);
    gifts.list.selectedIndex = gifts.list.items.findIndex(item => (item as { id: number }).id === BISCUIT);
    game.tap(gifts.eGiveBtn);
    game.pass(2500);
    expect([man(CHENG).fetter, leavePopups(), view.labMaxLevel.visible]).toEqual([1700, [], true]);
    toasts = [];
    gifts.list.selectedIndex = 0;
    game.tap(gifts.eGiveBtn);
    expect([man(CHENG).fetter, toasts]).toEqual([1700, ['亲密等级已满']]);
  });
});

it('touches pay ten times a day, where she has touched him', () => {
  const view = visit(GIFTS);
  const sent = vi.spyOn(App.getCtrl('FetterCtrl'), 'CFetterTouch');
  for (let i = 0; i < 10; i++) {
    game.tap(view.btnTouch);
    // He feels nothing while he rests.
    game.tap(view.btnTouch);
    game.pass(3200);
    leavePopups();
  }
  expect([man().fetter, view.labTime.text, sent.mock.calls.length]).toEqual([515, '0/10', 10]);
  const { x, y } = view.grpEffects.localToStage(360, 250);
  view.imgEff.visible = false;
  (view as unknown as { touched(at: { stageX: number; stageY: number }): void }).touched({ stageX: x, stageY: y });
  game.pass(200);
  expect([view.grpChat.visible, sent.mock.calls.length]).toEqual([true, 10]);
  game.tap(view.btnTouch);
  game.pass(3200);
  game.tap(view.btnTouch);
  expect(toasts).toEqual(['今日互动次数已用完']);
});

describe('a talk', () => {
  let view: FetterView;
  let talk: DialogueFetterCommonView;
  beforeEach(() => {
    view = visit(TALKS);
    game.pass(600);
    choose(page<FetterLdleTalkPanel>(view).list, 1);
    game.pass(600);
    talk = view.children.at(-1) as DialogueFetterCommonView;
  });
  const tap = () => {
    stage.tap(360, 500);
    game.pass(50);
  };

  it('pays when it has been heard to its end', () => {
    expect(talk.labChat1.text).toBe('门口第二级台阶，我垫平了。');
    for (let i = 0; i < 20 && view.children.includes(talk); i++) {
      tap();
      if (talk.grpBtn.visible) game.tap(talk.btnTwo);
    }
    game.pass(600);
    expect([view.children.includes(talk), man().readChatIds, man().fetter]).toEqual([false, [1, 2], 480]);
  });

  it('pays nothing when she leaves', () => {
    tap();
    game.tap(talk.btnBack);
    game.pass(600);
    const box = game.window('CommonTipsView')!;
    game.tap(box.part('eOneBtn')!);
    game.pass(600);
    expect([view.children.includes(talk), man().readChatIds]).toEqual([false, [1]]);
  });
});

it('a tale lights up under a finger, until that leaves or scrolls', () => {
  const view = visit(TALKS);
  game.pass(600);
  const { list } = page<FetterLdleTalkPanel>(view);
  const row = list.getRow<FetterLdleTalkList>(0)!;
  const { x, y } = row.localToStage(300, 50);
  const seen = [0, 60].map(slides => {
    stage.touchBegin(x, y);
    const pressed = row.grpEff.visible;
    stage.touchMove(x, y - slides);
    const held = row.grpEff.visible;
    stage.touchEnd(x, y - slides);
    return [pressed, held, row.grpEff.visible];
  });
  expect(seen).toEqual([
    [true, true, false],
    [true, false, false],
  ]);
});

it('a talk that is about to begin ends with its window', () => {
  const view = visit(TALKS);
  game.pass(600);
  choose(page<FetterLdleTalkPanel>(view).list, 1);
  view.closeSelf();
  game.pass(600);
  expect(view.children).toEqual([]);
});

describe('a story', () => {
  const watch = async (tables = {}) => {
    game = await startClient({ tables });
    const view = visit(STORIES);
    game.pass(600);
    game.tap(page<FetterStoryPanel>(view).list.getRow<FetterStoryList>(0)!.btnCK);
    // The curtain has no pictures here, and then doesn't keep her waiting.
    for (let i = 0; i < 3; i++) await game.webAnswers();
  };

  it('plays behind the curtain, and pays once it has been seen', async () => {
    await watch();
    expect(game.window('DialogueCommonView')).not.toBeNull();
    App.ViewMgr.close('DialogueCommonView');
    for (let i = 0; i < 3; i++) await game.webAnswers();
    expect([man().storyRewarded, man().fetter, checkHasGuoChange()]).toEqual([[1], 495, false]);
  });

  it('that cannot play opens the curtain again, and pays nothing', async () => {
    await watch({ StoryDialogueConf: {} });
    expect([man().storyRewarded, checkHasGuoChange()]).toEqual([[], false]);
  });
});

it('her favourite stands there the next time', () => {
  const view = visit(GIFTS);
  App.getModel('FetterModel').upMan(CHENG);
  game.pass(100);
  game.tap(view.grpLove);
  App.getModel('FetterModel').upMan(SHEN);
  view.closeSelf();
  const again = visit(GIFTS);
  expect(again.labName.text).toBe('程野');
  game.tap(again.grpLove);
  expect([toasts, game.player.state('fetter').likeId]).toEqual([['已设置为默认展示角色', '已取消默认展示角色'], -1]);
});

it('whom she meets says something when he has come, not before', () => {
  const popup = game.openWindow<FetterGetNewManTipsView>('FetterGetNewManTipsView', [man()]);
  const [him] = popup.grpPosition.children as CommonDBEffect[];
  expect(popup.grpChat.visible).toBe(false);
  // Here nobody comes by himself.
  him!.dBEffectData!.loadCompleteCallFunc!();
  expect(game.textOf(popup.grpChat)).toBe(FetterConfHelp.getManConf(SHEN)!.newStr);
});

it('two whom she meets at once are shown one after the other, and then the rest of what she was given', async () => {
  game = await startClient({ player: 'new' });
  const meet = (id: number) => ({ type: eItemType.FETTER_MAN, id, count: 1 });
  award(game.player, [meet(SHEN), meet(GU), { type: eItemType.CLOTHES, id: 20014, count: 1 }]);
  game.pass(600);
  const seen: string[] = [];
  for (let i = 0; i < 8; i++) {
    for (const key of ['PopupView', 'ClothesGetNewTipsView', 'FetterGetNewManTipsView'] as const) {
      const window = game.window(key);
      if (!window) continue;
      seen.push(
        key === 'FetterGetNewManTipsView' ? (game.textOf(window).includes('沈知言') ? '沈知言' : '顾怀川') : key,
      );
      App.ViewMgr.close(key);
      game.pass(1200);
    }
  }
  expect(seen).toEqual(['PopupView', 'ClothesGetNewTipsView', '沈知言', '顾怀川']);
  expect(App.RewardPopupViewCtrl.tipsType).toBeUndefined();
});
