import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { tryingOn } from '#common/dressUp/testing/useSheet';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { Actor } from '#proto/gen/tower';
import { ProtoMap } from '#proto/ProtoMap';
import { commands } from '#server/commands';
import type { Player } from '#server/Player';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { MatchTrialBattleTipsView } from '../battle/MatchTrialBattleTipsView.ts';
import type { GuardHeartCarryTipsView } from '../guardHeart/carry/GuardHeartCarryTipsView.ts';
import type { TowerChallengeTipsView } from './TowerChallengeTipsView.ts';
import type { TowerClothesTipsView } from './TowerClothesTipsView.ts';
import type { TowerRankView } from './TowerRankView.ts';
import type { TowerView } from './TowerView.ts';

let game: TestClient;
let lagoon: TowerView;
let player: Player;

beforeEach(async () => {
  game = await startClient();
  player = game.player;
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  lagoon = game.openWindow('TowerView');
});

const climb = (tower: number) => player.state('tower')[tower]!;
function until(isSo: () => boolean): void {
  for (let i = 0; i < 800 && !isSo(); i++) game.pass(50);
  expect(isSo(), String(isSo)).toBe(true);
}
const door = () => game.window<TowerChallengeTipsView>('TowerChallengeTipsView')!;
const verdict = () => game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!;
function enter(tower: 1 | 2 | 3): void {
  game.tap(lagoon[`tower${tower}`].btnChallenge);
  game.pass(600);
}
function closeAwards(): void {
  for (let i = 0; i < 10; i++) {
    for (const key of App.ViewMgr.openViews()) if (!key.startsWith('Tower')) App.ViewMgr.close(key);
    game.pass(200);
  }
}

it('three lighthouses tell how far she has come, and who leads', () => {
  expect(game.textOf(lagoon.tower1)).toMatch(
    /20关顶级奖励 魅 力 6\/20 奖励 挑战 魅力榜 在逃裙摆 第18关 通关时长：12天/,
  );
  expect(game.textOf(lagoon.tower2)).toMatch(/0\/20 .*省略号小姐 第18关/);
  expect(game.textOf(lagoon.tower3)).toMatch(/19\/20 .*第19关 通关时长：25天/);
});

it('she climbs the last floor: show, verdict, dress and frame; then the tower is done', async () => {
  const best = App.getModel('ClosetModel').getClotheMaxList(3);
  const suit = { clothesList: best.map(({ id }) => ({ id })), cardSlots: [{ slotId: 1, cardId: 10020 }] };
  App.getCtrl('TowerCtrl').CTowerSaveSuit(3, suit);
  game.pass(100);
  enter(3);
  expect([door().labProgress.text, door().labNeed.text]).toEqual(['第20/20关', '1800']);
  game.tap(door().btnChallenge);
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  until(() => game.window('MatchTrialBattleTipsView') !== null);
  game.pass(700);
  game.tap(verdict());
  game.pass(300);
  expect(climb(3)).toMatchObject({ level: 20, won: [] });
  expect(player.state('closet').pieces.some(({ id }) => id === 19006)).toBe(true);
  expect(player.state('profile').frames.some(({ headFrame }) => headFrame === 6)).toBe(true);
  closeAwards();
  expect([door(), lagoon.tower3.imgCleared.visible, lagoon.imgBeams3.visible]).toEqual([null, true, true]);
  expect(lagoon.tower3.labFloor.text).toBe('第20关');
  const told = vi.spyOn(App.TipsCtrl, 'popTip').mockClear();
  game.tap(lagoon.tower3.btnChallenge);
  expect(told).toHaveBeenCalledWith('已通关全部关卡');
});

it('a challenge that is tapped twice is one, measured by the floor that was fought for', () => {
  enter(1);
  game.tap(door().grpFast);
  ServerLine.isSlow = true;
  onTestFinished(() => {
    ServerLine.isSlow = false;
  });
  for (let i = 0; i < 2; i++) game.tryTap(door().btnChallenge);
  ServerLine.isSlow = false;
  game.pass(800);
  expect([climb(1).level, verdict().labScore.text, door().labNeed.text]).toEqual([7, '1050', '1200']);
});

it('who closes the door before the answer has her reward at once, and once', () => {
  const before = player.state('role').diamond;
  enter(1);
  ServerLine.delay = 300;
  onTestFinished(() => {
    ServerLine.delay = 0;
  });
  game.tap(door().btnChallenge);
  App.ViewMgr.close('TowerChallengeTipsView');
  game.pass(2000);
  expect([climb(1).level, player.state('role').diamond]).toEqual([7, before + 20]);
  App.getCtrl('TowerCtrl').CTowerRankList(0, true);
  game.pass(2000);
  expect(player.state('role').diamond).toBe(before + 20);
});

it('without an outfit the door leads to her clothes, and opens again afterwards', () => {
  commands.get('newday')!(player, []);
  enter(2);
  expect(door().labPower.text).toBe('--');
  game.tap(door().btnChallenge);
  game.pass(800);
  const editor = game.window<TowerClothesTipsView>('TowerClothesTipsView')!;
  expect([door(), tryingOn().length > 0, editor.labStrength.text]).toEqual([null, true, '需要 150']);
  // It carries no card yet.
  expect(game.tryTap(editor.list)).toContain('is there');
  game.tap(editor.btnCard);
  game.pass(600);
  game.tap(game.window<GuardHeartCarryTipsView>('GuardHeartCarryTipsView')!.btnOk);
  game.pass(600);
  expect(climb(2).outfit.clothesList.map(({ id }) => id)).toEqual(editor.clothes);
  game.tap(editor.btnBack);
  game.pass(600);
  expect(Number(door().labPower.text)).toBeGreaterThan(0);
  // Her days there begin with the first challenge.
  game.tap(door().btnChallenge);
  game.pass(100);
  expect(climb(2)).toMatchObject({ level: 1, days: 1 });
});

it('without an outfit she is worth what she is by herself', () => {
  game.player.push(ProtoMap.actorUpdateProp, { values: [{ type: AttrEnum.grace, value: 7, vDouble: 7 }] });
  enter(2);
  expect(door().labPower.text).toBe('7');
});

it('the list of rewards begins where she has got to, and always ends with the top floor', () => {
  game.tap(lagoon.tower1.btnReward);
  game.pass(600);
  const text = game.textOf(game.window('TowerRewardTipsView')!);
  expect(text).toMatch(/魅力奖励 进度: {2}6\/20 .*第20关 星屑魔法裙 银河来信/);
});

it('the ranking shows what others climb in; whoever looks at an outfit isn’t disturbed', () => {
  game.tap(lagoon.tower1.grpRank);
  game.pass(800);
  const ranking = game.window<TowerRankView>('TowerRankView')!;
  expect(game.textOf(ranking.eMyRankBase)).toMatch(/^13 .*第6关 通关时长：16天$/);
  expect([ranking.list.rowCount, game.textOf(ranking.list.getRow(3)!)]).toEqual([
    19,
    '4 缝纫机冒烟了 第15关 通关时长：1天',
  ]);
  game.tap(ranking.list.getRow(1)!);
  game.tap(ranking.btnSee);
  App.getCtrl('TowerCtrl').CTowerRankList(1);
  game.pass(800);
  expect([ranking.labRoleName.text, ranking.labStrength.text]).toEqual(['猫不是我的', '第17关']);
  expect(Number(ranking.labStrength1.text)).toBeGreaterThan(2500);
  game.tap(ranking.imgBg);
  game.pass(800);
  expect(ranking.grpDetails.visible).toBe(false);
  // Among friends the places are their own.
  game.tap(ranking.tabBar.getRow(1)!);
  game.pass(200);
  const friends = ranking.list.items.map(one => (one as Actor).name);
  expect(friends).toEqual(['在逃裙摆', '三分糖去冰', player.file.name, '月光便利店', '七号试衣间']);
  expect(ranking.eMyRankBase.imgRank.visible).toBe(true);
});
