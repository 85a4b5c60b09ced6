import { beforeEach, describe, expect, it } from 'vitest';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { award } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';

const [SHEN, CHENG, GU] = [1, 2, 3];
const BISCUIT = 2102;

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
const ctrl = () => App.getCtrl('FetterCtrl');
const man = (id = SHEN) => App.getModel('FetterModel').getFetterManData(id)!;
const biscuits = () => App.getModel('BagModel').getItemNum(BISCUIT);

describe('the server', () => {
  const all = () => structuredClone([game.player.state('fetter'), game.player.state('bag').entries]);

  it.each<[string, () => void]>([
    ['fewer gifts than none', () => ctrl().CFetterGift(BISCUIT, SHEN, -5)],
    ['more gifts than she has', () => ctrl().CFetterGift(BISCUIT, SHEN, 999)],
    ['a gift for somebody whom she does not know', () => ctrl().CFetterGift(BISCUIT, GU, 1)],
    ['something that is no gift', () => ctrl().CFetterGift(2001, SHEN, 1)],
    ['the reward of a level that is claimed', () => ctrl().CFetterFetterReward(SHEN, 3)],
    ['the reward of a level that is not reached', () => ctrl().CFetterFetterReward(SHEN, 6)],
    ['a talk that was read', () => ctrl().CFetterChat(1)],
    ['a talk that the story has not given yet', () => ctrl().CFetterChat(6)],
    ['a story that only a level brings', () => ctrl().CFetterStoryReward(2)],
    ['a favourite whom she does not know', () => ctrl().CFetterLike(GU)],
  ])('refuses %s', (_, ask) => {
    const before = all();
    ask();
    game.pass(100);
    expect(all()).toEqual(before);
  });

  it('lets a bond grow by gifts, and gives the reward of a level once', () => {
    expect(FetterConfHelp.getFetterConfInfo(SHEN, man().fetter)!.level).toBe(5);
    const before = biscuits();
    ctrl().CFetterGift(BISCUIT, SHEN, 1);
    game.pass(100);
    expect([biscuits(), man().fetter, man().sentGifts.includes(BISCUIT)]).toEqual([before - 1, 470, true]);
    expect(FetterConfHelp.getFetterConfInfo(SHEN, 470)!.level).toBe(6);

    const coins = game.player.state('role').starCoin;
    for (let i = 0; i < 2; i++) ctrl().CFetterFetterReward(SHEN, 6);
    game.pass(100);
    expect([game.player.state('role').starCoin - coins, man().fetterRewarded]).toEqual([1000, [1, 2, 3, 6]]);
  });

  it('takes nothing for somebody whose bond cannot grow', () => {
    ctrl().CFetterGift(BISCUIT, CHENG, 1);
    game.pass(100);
    const before = biscuits();
    ctrl().CFetterGift(BISCUIT, CHENG, 1);
    game.pass(100);
    expect([man(CHENG).fetter, biscuits()]).toEqual([1700, before]);
  });

  it('counts ten touches a day', () => {
    for (let i = 0; i < 11; i++) ctrl().CFetterTouch(SHEN);
    game.pass(100);
    expect([man().fetter, FetterConfHelp.getTouchLeft()]).toEqual([515, 0]);
    game.server.skipDay(game.player);
    game.pass(100);
    expect(FetterConfHelp.getTouchLeft()).toBe(10);
  });

  it('pays once for what he tells', () => {
    for (const tell of [() => ctrl().CFetterChat(2), () => ctrl().CFetterStoryReward(1)]) {
      for (let i = 0; i < 2; i++) tell();
    }
    game.pass(100);
    expect([man().fetter, man().readChatIds, man().storyRewarded]).toEqual([465 + 15 + 30, [1, 2], [1]]);
  });
});

describe('red points', () => {
  const reds = (id: number) => [
    FetterConfHelp.getIsReward(id),
    FetterConfHelp.getLdleTalkRed(id),
    FetterConfHelp.getStoryRed(id),
  ];

  it('tell who waits for the player, and for what', () => {
    expect([SHEN, CHENG, GU].map(reds)).toEqual([
      [true, true, true],
      [false, false, false],
      [false, false, false],
    ]);
    award(game.player, [{ type: eItemType.FETTER_CHAT, id: 6, count: 1 }]);
    game.pass(100);
    expect(reds(CHENG)).toEqual([false, true, false]);
  });

  it('stay away while the bonds are closed', async () => {
    game = await startClient({ player: 'new' });
    award(game.player, [{ type: eItemType.FETTER_MAN, id: SHEN, count: 1 }]);
    game.pass(100);
    expect([man().id, ...reds(SHEN), FetterConfHelp.getAllRed()]).toEqual([SHEN, true, false, false, false]);
  });
});
