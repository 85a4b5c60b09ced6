/*
 * Plays the game as a player would: taps on a started client, time moved on by game.pass, and then
 * a look at the windows and at the server's state, which some tests also write to. The helpers
 * build on each other: open() shows the window, start() and startOn() bring it to a floor,
 * choose() opens a box and pass() also waits for the next floor. Luck is mocked, so a choice finds
 * what the test wants. Each test gets a client of its own, while the line and the device flags are
 * shared and have to be put back.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ItemTips } from '#common/tips/ItemTips';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { AD_ITEM_ID } from '#config/AdType';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { listenToTaps } from '#core/stage/stageTap';
import { stage } from '#engine';
import { FakeShell } from '#engine/host/FakeShell';
import { NativeJSBridge } from '#platform/NativeJSBridge';
import { keepers } from '#server/belongings';
import { commands } from '#server/commands';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { GiftGameAdCouponView } from './dialogs/GiftGameAdCouponView.ts';
import type { GiftMiniGameAd } from './dialogs/GiftMiniGameAd.ts';
import type { GiftMiniGameExit } from './dialogs/GiftMiniGameExit.ts';
import type { GiftOpenMiniGame } from './GiftOpenMiniGame.ts';
import type { GiftOpenMiniGameBox } from './stage/GiftOpenMiniGameBox.ts';

// None of the files are there, the clips neither: the game goes on without them.

let game: TestClient;
/** 0 finds the bomb, where there is one; nearly 1 finds a gift. */
const luck = vi.spyOn(Math, 'random');
const [BOMB, GIFT] = [0, 0.999];
beforeEach(async () => {
  luck.mockReturnValue(GIFT);
  game = await startClient();
  vi.spyOn(App.getModel('AchieveModel'), 'getIsVoucher').mockReturnValue(false);
});
// These outlive a test: one that stops halfway with a dead line would otherwise spoil those after
// it.
afterEach(() => {
  Object.assign(ServerLine, { isDead: false, isMute: false });
  App.DeviceUtils.isLocation = true;
});

const state = () => game.player.state('giftGame');
const view = () => game.window<GiftOpenMiniGame>('GiftOpenMiniGame')!;
const open = () => game.openWindow<GiftOpenMiniGame>('GiftOpenMiniGame');
/**
 * Looked up at each call and not kept, since tests close the window and open it again.
 */
const boxes = (): GiftOpenMiniGameBox[] => {
  const { bcGiftItem_0, bcGiftItem_1, bcGiftItem_2, bcGiftItem_3 } = view();
  return [bcGiftItem_0, bcGiftItem_1, bcGiftItem_2, bcGiftItem_3];
};
/**
 * An item may lie in several entries, so counts are added up by id; the resulting map can be
 * compared whole.
 */
const bag = () => {
  const counts = new Map<number, number>();
  for (const { id, count } of game.player.state('bag').entries) counts.set(id, (counts.get(id) ?? 0) + count);
  return counts;
};
/**
 * Gives null while the window is closed and its text while it is open, so one expectation can tell
 * both.
 */
const shows = (key: 'GiftMiniGameAd' | 'GiftMiniGameExit') => game.window(key) && game.textOf(game.window(key)!);

function start(): GiftOpenMiniGame {
  open();
  game.tap(view().btnStart);
  game.pass(3000);
  return view();
}
/** On a floor that testers choose. */
function startOn(floor: number): GiftOpenMiniGame {
  // The run is set on the server before the window opens, which therefore comes up in the middle
  // of a run, with no tap on btnStart.
  commands.get('giftgame')!(game.player, [`${floor}`]);
  game.pass(100);
  open();
  game.pass(3000);
  return view();
}
function choose(index: number, finds = GIFT): void {
  // The bad luck lasts just for the tap: what the box holds has to be drawn while the tap is
  // handled, and whatever draws afterwards gets GIFT again.
  luck.mockReturnValue(finds);
  game.tap(boxes()[index]!.btnGift);
  luck.mockReturnValue(GIFT);
}
/** A box with a gift, until the next floor begins. */
function pass(index = 0): void {
  choose(index);
  game.pass(6000);
}
/**
 * The floor's label and the bag's text together: what has to be the same before and after a break.
 */
const floor = () => [view().labFloor.text, game.textOf(view().scrBag)];

describe('a run', () => {
  // Breaks the run twice: first the window alone closes, then the server welcomes the player anew.
  // Two floors passed mean floor 3 and two gifts, and the energy stays at 20, so coming back isn't
  // charged.
  it('stands where she has left it: after the window, after a reload', () => {
    start();
    pass();
    pass(1);
    const before = floor();
    expect(before[0]).toBe('第3关');
    App.ViewMgr.close('GiftOpenMiniGame');
    game.pass(500);
    open();
    expect([floor(), state().energy]).toEqual([before, 20]);
    game.server.welcome(game.player);
    App.ViewMgr.close('GiftOpenMiniGame');
    open();
    expect([floor(), state().run!.gifts.length]).toEqual([before, 2]);
  });

  // The first floor is the edge case, as no gift yet shows that a run is under way. The stage has
  // to appear and not the start page, and after the next floor the energy is still 20.
  it('costs nothing more when she comes back to its first floor', () => {
    start();
    App.ViewMgr.close('GiftOpenMiniGame');
    game.pass(500);
    open();
    game.pass(2000);
    expect([view().grpStage.visible, view().grpReady.visible, view().labFloor.text]).toEqual([true, false, '第1关']);
    pass();
    expect([floor()[0], state().energy]).toEqual(['第2关', 20]);
  });

  // The box is tapped while the line is broken, which lasts five seconds; the next twelve let the
  // client catch up. One gift on the server, and the same list in the model, show that the choice
  // counted once: neither lost nor doubled.
  it.each(['isDead', 'isMute'] as const)('goes on after a line that breaks while a box opens (%s)', line => {
    start();
    ServerLine[line] = true;
    choose(2);
    game.pass(5000);
    ServerLine[line] = false;
    game.pass(12_000);
    expect([state().run!.gifts.length, App.getModel('GiftOpenMiniGameModel').gameInfo!.awardIds]).toEqual([
      1,
      state().run!.gifts,
    ]);
    expect(floor()[0]).toBe('第2关');
    pass();
    expect(floor()[0]).toBe('第3关');
  });

  // Sets the list she is shown against what the bag has gained, as maps, so that order plays no
  // part. Items whose count hasn't changed drop out, and so do listed awards that aren't items. On
  // floor 6 only five floors are passed, hence the third floor's bonus but not the sixth's.
  it('brings exactly what she is shown when she leaves', () => {
    startOn(6);
    const before = bag();
    game.tap(view().btnLeave);
    game.pass(600);
    game.tap(game.window<GiftMiniGameExit>('GiftMiniGameExit')!.btnLeave);
    game.pass(1500);
    const end = game.window<GiftMiniGameExit>('GiftMiniGameExit')!;
    expect(game.textOf(end)).toContain('带着礼物回家');
    const listed = (end.list.items as Award[]).filter(({ type }) => type === eItemType.ITEM);
    const won = [...bag()].map(([id, count]) => [id, count - (before.get(id) ?? 0)]).filter(([, count]) => count);
    expect(new Map(won as [number, number][])).toEqual(new Map(listed.map(({ id, count }) => [id, count])));
    // That of the third floor, not that of the sixth.
    expect(listed.map(({ id }) => id)).toContain(2102);
    expect(listed.map(({ id }) => id)).not.toContain(2122);
    game.tap(end.btnClose);
    game.pass(1500);
    expect([view().grpReady.visible, view().grpStage.visible, state().run]).toEqual([true, false, null]);
  });

  // After the box on floor 10 the bonus takes two taps before the window for 'tongGuan' comes. Its
  // btnClose goes through leave(), and the run must be gone afterwards.
  it('has a great box at the top, and an end', () => {
    startOn(10);
    choose(3);
    game.pass(5000);
    game.tap(view().grpBonus);
    game.pass(5000);
    game.tap(view().grpBonus);
    game.pass(1500);
    expect(shows('GiftMiniGameExit')).toContain('恭喜你通关10关，拿走所有奖励');
    game.tap(game.window<GiftMiniGameExit>('GiftMiniGameExit')!.btnClose);
    game.pass(1500);
    expect([view().grpReady.visible, shows('GiftMiniGameExit'), state().run]).toEqual([true, null, null]);
  });
});

describe('a bomb', () => {
  // Starts a second client in place of the first, to choose the player, and writes a run on floor
  // 2 straight into the state; the welcome brings it to the client. Passing floor 2 leads to the
  // first bomb. Only the new player gets the lesson, with the boxes hidden until it is tapped, and
  // both must then reach floor 4. That floor is read right after the choice, as the server doesn't
  // wait for the animation.
  it.each([
    ['new', true],
    ['played', false],
  ] as const)('is explained to who has met few (%s)', async (player, isTold) => {
    game = await startClient({ player });
    state().run = { floor: 2, gifts: [11], opened: [], isPending: false, retries: 0 };
    game.server.welcome(game.player);
    open();
    game.pass(3000);
    pass();
    expect([view().grpLesson.visible, view().grpBoxes.alpha]).toEqual([isTold, isTold ? 0 : 1]);
    if (isTold) game.tap(view().grpLesson);
    game.pass(3000);
    choose(1);
    expect(state().run!.floor).toBe(4);
  });

  // The bag is compared whole with a copy that has one coupon less, so anything else spent or won
  // would show. Box 1 keeps its bomb, and box 2 brings a gift in spite of BOMB. On the next floor
  // no second question is answered: the run is gone and the bag hasn't changed.
  it('is forgiven for a coupon, once: the next one takes everything', () => {
    startOn(5);
    const before = bag();
    choose(1, BOMB);
    game.pass(2500);
    game.tap(game.window<GiftMiniGameAd>('GiftMiniGameAd')!.btnAgain);
    game.pass(1000);
    const after = new Map(before).set(AD_ITEM_ID, before.get(AD_ITEM_ID)! - 1);
    expect([bag(), boxes().map(box => box.isBomb)]).toEqual([after, [false, true, false, false]]);
    // One bomb of one has been found.
    choose(2, BOMB);
    game.pass(6000);
    expect(floor()[0]).toBe('第6关');
    choose(0, BOMB);
    game.pass(8000);
    expect(shows('GiftMiniGameExit')).toContain('砰！礼物全没了');
    expect([state().run, bag()]).toEqual([null, after]);
  });

  // Taps go to a point on the stage and not to the button, because the second, 150 milliseconds
  // later, has to hit whatever lies there by then. If it reached a box, opened would hold more
  // than [1] or the floor would no longer be 9.
  it('is forgiven by a double tap, which opens no box', () => {
    listenToTaps();
    startOn(9);
    choose(1, BOMB);
    game.pass(2500);
    const { btnAgain } = game.window<GiftMiniGameAd>('GiftMiniGameAd')!;
    const { x, y } = btnAgain.localToStage(btnAgain.width / 2, btnAgain.height / 2);
    for (let i = 0; i < 2; i++) {
      stage.tap(x, y);
      game.pass(150);
    }
    game.pass(3000);
    expect([state().run!.opened, state().run!.isPending, floor()[0]]).toEqual([[1], false, '第9关']);
  });

  // Twelve seconds leave room for the countdown and for the explosion, whose three clips get up to
  // 1400 milliseconds each: 5000 + 4200 = 9200.
  it('goes off after five seconds without a word', () => {
    startOn(5);
    choose(1, BOMB);
    game.pass(2500);
    game.pass(12_000);
    expect([shows('GiftMiniGameExit'), state().run]).toEqual([expect.stringContaining('砰'), null]);
  });

  // Three stretches of five seconds or more follow each other: with the tips open, with the tips
  // and a dead line, and with the dead line alone. None may set off the bomb. Once both are out of
  // the way the countdown has its time, and it goes off.
  it('waits while she reads what she would lose, and while her line is broken', () => {
    startOn(5);
    choose(1, BOMB);
    game.pass(4500);
    const dialog = game.window<GiftMiniGameAd>('GiftMiniGameAd')!;
    (dialog.list.getRow(0) as SlotItem).popupItemTips();
    game.pass(5000);
    ServerLine.isDead = true;
    game.pass(6000);
    for (const tips of ['VirtualTips', 'ClotheTipsView']) App.ViewMgr.close(tips);
    game.pass(5000);
    ServerLine.isDead = false;
    game.pass(1000);
    expect([shows('GiftMiniGameExit'), state().run!.isPending]).toEqual([null, true]);
    game.pass(12_000);
    expect(shows('GiftMiniGameExit')).toContain('砰');
  });

  // The question must come back by itself after the welcome, with the bomb again in the box that
  // was chosen, although no box is tapped this time.
  it('that is pending when she comes back asks again, and takes all when she gives up', () => {
    startOn(10);
    choose(0, BOMB);
    game.pass(2000);
    App.ViewMgr.close('GiftMiniGameAd');
    App.ViewMgr.close('GiftOpenMiniGame');
    game.server.welcome(game.player);
    game.pass(500);
    open();
    game.pass(1500);
    expect(boxes()[0]!.isBomb).toBe(true);
    game.tap(game.window<GiftMiniGameAd>('GiftMiniGameAd')!.btnCancel);
    game.pass(8000);
    expect(shows('GiftMiniGameExit')).toContain('砰');
  });
});

// Without a coupon, btnAgain opens the item's tips instead of forgiving. Their way to the daily
// tasks has to close all windows of the game, and the question must return once the tasks are
// closed. The bomb is still pending then, and is forgiven with cboxAd off.
it('whoever goes to look for a coupon finds the bomb where it was, and the sellers wait', () => {
  startOn(5);
  keepers.get(eItemType.ITEM)!.change(game.player, AD_ITEM_ID, -bag().get(AD_ITEM_ID)!, true);
  choose(1, BOMB);
  game.pass(2000);
  const dialog = game.window<GiftMiniGameAd>('GiftMiniGameAd')!;
  dialog.cboxAd.selected = true;
  game.tap(dialog.btnAgain);
  game.pass(600);
  const tips = game.window<ItemTips>('ItemTips')!;
  game.tap(tips.tabBar.madeRows[1]!);
  const tasks = tips.listGetWay.madeRows.find(row => game.textOf(row).includes('每日任务'))!;
  game.tap(tasks);
  game.pass(1000);
  expect(App.ViewMgr.openViews().filter(key => key !== 'MainUIView')).toEqual(['TaskSysView']);
  App.ViewMgr.close('TaskSysView');
  game.pass(2500);
  const again = game.window<GiftMiniGameAd>('GiftMiniGameAd')!;
  again.cboxAd.selected = false;
  game.tap(again.btnAgain);
  game.pass(1000);
  expect(state().run!.isPending).toBe(false);
  pass(2);
  expect(floor()[0]).toBe('第6关');
  // A way that leads here from here changes nothing.
  const before = floor();
  App.ViewMgr.open(App.ViewConf.GiftOpenMiniGame);
  game.pass(1000);
  expect([floor(), view().grpReady.visible]).toEqual([before, false]);
});

describe('a film', () => {
  let shell: FakeShell;
  /** A players' build, in the shell. */
  function askForFilm(answer?: (request: string) => [string, string][]): GiftMiniGameAd {
    // Goes as far as the tap that asks for a film. The shell and the flags are swapped in before
    // the box is chosen; an answer given here replaces the shell's own reply to showAD.
    startOn(5);
    NativeJSBridge.init();
    shell = new FakeShell({ vars: {}, version: {}, login: { openid: '' } }).install();
    if (answer) shell.answers.showAD = answer;
    Object.assign(game.server, { isTester: () => false });
    App.DeviceUtils.isLocation = false;
    choose(1, BOMB);
    game.pass(2000);
    const dialog = game.window<GiftMiniGameAd>('GiftMiniGameAd')!;
    dialog.cboxAd.selected = false;
    game.tap(dialog.btnAgain);
    return dialog;
  }
  // Every test here installs a shell through askForFilm, and it must not stay for the tests that
  // follow.
  afterEach(() => shell.remove());

  it('forgives a bomb when the shell says that it has ended', () => {
    askForFilm();
    game.pass(1500);
    expect([state().run!.isPending, shows('GiftMiniGameAd')]).toEqual([false, null]);
    pass(2);
    expect(floor()[0]).toBe('第6关');
  });

  // An empty answer means that the shell never reports an end. Twenty seconds are four times the
  // countdown, and still the bomb is pending, the dialog open and the button usable again.
  it('that is left early stops the five seconds, and can be watched again', () => {
    const dialog = askForFilm(() => []);
    expect(dialog.btnAgain.enabled).toBe(false);
    game.pass(20_000);
    expect([dialog.btnAgain.enabled, state().run!.isPending, shows('GiftMiniGameAd')]).toEqual([
      true,
      true,
      expect.anything(),
    ]);
  });

  // The failure hands back the clientParams of the request as ext. After three seconds the dialog
  // still stands with its button enabled; ten more see the new countdown through to the bomb.
  it('that can’t be had begins them anew', () => {
    const failure = (ext: string) => JSON.stringify({ type: false, content: '', ext, errCode: 5004 });
    const dialog = askForFilm(request => [['onShowAD', failure(JSON.parse(request).clientParams)]]);
    game.pass(3000);
    expect([dialog.btnAgain.enabled, shows('GiftMiniGameAd')]).toEqual([true, expect.anything()]);
    game.pass(10_000);
    expect(shows('GiftMiniGameExit')).toContain('砰');
  });
});

// At 25 of 25 nothing has to grow back. With the cap at 30 the same 25 is short, so a countdown of
// under thirty seconds appears, and half a minute later there are 26.
it('the last raise of her cap shows, and its button goes', () => {
  open();
  expect([view().labEnergy.text, view().grpMax.visible]).toEqual(['25/25', true]);
  game.tap(view().btnMax);
  game.pass(600);
  game.tap(game.window<GiftGameAdCouponView>('GiftGameAdCouponView')!.btnAd);
  game.pass(2000);
  expect(game.textOf(game.window('CommonTipsView')!)).toContain('恭喜您的拆拆礼物体力上限已达到最大值');
  App.ViewMgr.close('CommonTipsView');
  game.pass(2000);
  expect([view().labEnergy.text, view().labTime.text, view().grpMax.visible]).toEqual([
    '25/30',
    expect.stringMatching(/^00:00:2\d后恢复1$/),
    false,
  ]);
  game.pass(30_000);
  expect([view().labEnergy.text, state().energy]).toEqual(['26/30', 26]);
});

// The window opens and closes once before the count, so that timers which stay from a first
// opening aren't held against the runs. The rounds vary floor, box and luck, with a bomb in the
// odd ones, and are cut off after 0, 400 and so on up to 3600 milliseconds, to close the windows
// at different moments of an animation. The stage must take touches again at the end.
it('ten runs leave nothing behind', () => {
  const timers = () => App.TimerMgr.count;
  open();
  App.ViewMgr.close('GiftOpenMiniGame');
  game.pass(3000);
  const before = timers();
  for (let i = 0; i < 10; i++) {
    startOn(1 + (i % 9));
    choose(i % 4, i % 2 ? BOMB : GIFT);
    game.pass(400 * i);
    App.ViewMgr.close('GiftMiniGameAd');
    App.ViewMgr.close('GiftOpenMiniGame');
    game.pass(3000);
  }
  expect([timers(), stage.touchChildren, state().energy]).toEqual([before, true, 25]);
});
