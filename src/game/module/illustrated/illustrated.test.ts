import { beforeEach, expect, it, vi } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eHandbook, IllustratedConfHelp as Help } from '#config/helpers/IllustratedConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { stage } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import type { IllustratedDetailsView } from './IllustratedDetailsView.ts';
import type { IllustratedView } from './IllustratedView.ts';
import type { IllustratedLevelTipsList } from './levels/IllustratedLevelTipsList.ts';
import type { IllustratedLevelTipsView } from './levels/IllustratedLevelTipsView.ts';

/** Of three stars, for charm: complete, and neither rewarded nor collected. */
const CAFE = 10029;
const CHARM = 1;

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});
const diamonds = () => Number(App.getModel('RoleModel').attrValue(1));
const book = (type: eHandbook, typeId: number) => Help.getTypeSuitItem(type, typeId)!;

it('there is a volume for each of the finer qualities and for each attribute', () => {
  const books = Help.getTypeSuitList().map(({ type, typeId, maxNum }) => [type, typeId, maxNum]);
  expect(books).toEqual([[1, 5, 5], [1, 4, 7], [1, 3, 9], [2, 1, 9], [2, 2, 10], [2, 3, 11]]); // biome-ignore format: a table
  expect(Help.getTypeSuitItem(eHandbook.QUALITY, 2)).toBeNull();
});

it('the reward of a complete suit is given once, and stays given', async () => {
  const view = game.openWindow<IllustratedDetailsView>('IllustratedDetailsView', [CAFE]);
  const before = diamonds();
  expect([view.gift.rewardState, Help.getRedPoind(CAFE)]).toEqual([1, true]);
  game.tap(view.gift);
  App.getCtrl('IllustratedCtrl').CIllustrationGetAward(CAFE);
  game.pass(100);
  expect([diamonds() - before, view.gift.rewardState, Help.getRedPoind(CAFE)]).toEqual([30, 2, false]);
});

it('the last missing piece opens the box and wakes her, without reopening', () => {
  const [SNOW, SCARF] = [10012, 110012];
  const view = game.openWindow<IllustratedDetailsView>('IllustratedDetailsView', [SNOW]);
  expect([view.gift.rewardState, view.labCount.text]).toEqual([0, '7/8']);
  keepers.get(eItemType.CLOTHES)!.change(game.player, SCARF, 1, true);
  game.pass(200);
  expect([view.gift.rewardState, view.labCount.text]).toEqual([1, '8/8']);
});

it('its pages follow the order of the rack, and go round', () => {
  const rack = Help.getSuitConfs().map(({ id }) => id);
  // The finger that opens it turns none.
  stage.touchBegin(360, 600);
  const view = game.openWindow<IllustratedDetailsView>('IllustratedDetailsView', [rack[0]]);
  stage.touchEnd(360, 600);
  game.pass(300);
  const shown = () => App.ViewMgr.getViewParam('IllustratedDetailsView')![0];
  const seen = [view.btnRight, view.btnLeft, view.btnLeft, view.btnRight].map(arrow => {
    game.tap(arrow);
    game.pass(300);
    return shown();
  });
  expect(seen).toEqual([rack[1], rack[0], rack.at(-1), rack[0]]);
});

it('the rack counts whole suits, and opens at the one that was asked for', () => {
  const view = game.openWindow<IllustratedView>('IllustratedView', [CAFE]);
  expect(view.labCollect.text).toBe('套装收集度：60%(18/30)');
  expect(App.ViewMgr.getViewParam('IllustratedDetailsView')).toEqual([CAFE]);
});

it('a suit that is collected raises its volume, and all clothes of its kind', () => {
  const dress = ClosetConfHelp.getClosetConf(20029);
  const worth = () => ClosetConfHelp.getBuffAttr(dress, CHARM);
  const before = worth();
  const view = game.openWindow<IllustratedLevelTipsView>('IllustratedLevelTipsView', [book(eHandbook.QUALITY, 3)]);
  expect(game.textOf(view.header)).toContain('10/40');
  const row = view.list.getRow<IllustratedLevelTipsList>(0)!;
  expect(row.data!.suitConf.id).toBe(CAFE);
  game.tap(row.btnCollect);
  App.getCtrl('IllustratedCtrl').CIllustrationCollect(CAFE, eHandbook.QUALITY);
  game.pass(1200);
  // 10 + 30 of 40: the next level, with nothing left over.
  expect([row.btnCollect.visible, game.textOf(view.header)]).toEqual([false, expect.stringContaining('0/50')]);
  expect(game.textOf(game.window('IllustratedLevelUpTipsView')!)).toContain('3星图鉴升级了！ 图鉴等级：2级 3级');
  // Her trips give 6 more.
  expect([before, worth()]).toEqual([116, 117].map(percent => Math.floor((dress.charm * percent) / 100)));
});

it('clothes of one or two stars have no handbook that raises them, whatever level it is said to have', async () => {
  await startClient({ tables: { QualityIllustrationConf: { 2: { 1: { exp: 0, buff: 50 } } } } });
  const plain = ClosetConfHelp.getClotheList().find(({ quality }) => quality === 2)!;
  const before = ClosetConfHelp.getAllBuff(plain, CHARM);
  const levels = { qualityList: [{ quality: 2, level: 1, exp: 0 }], attrList: [] };
  App.getModel('IllustratedModel').onIllustrationLevelInfo(levels);
  expect(ClosetConfHelp.getAllBuff(plain, CHARM)).toBe(before);
});

it('levels that come within one frame are all told, those of the first push never', () => {
  const opened = vi.spyOn(App.ViewMgr, 'open');
  const says = (message: object) => App.MessageCenter.dispatch(pushEvent(ProtoMap.closetIllustrationLevelInfo.id), message); // biome-ignore format: one rule
  says({ qualityList: [{ quality: 5, level: 1, exp: 0 }], attrList: [] });
  says({ qualityList: [], attrList: [{ attrType: 2, level: 1, exp: 0 }] });
  game.pass(50);
  const model = App.getModel('IllustratedModel');
  expect([model.getLevelData(1, 5)?.level, model.getLevelData(2, 2)?.level]).toEqual([1, 1]);
  expect(game.textOf(game.window('IllustratedLevelUpTipsView')!)).toContain('5星图鉴');
  App.ViewMgr.close('IllustratedLevelUpTipsView');
  game.pass(100);
  expect(game.textOf(game.window('IllustratedLevelUpTipsView')!)).toContain('优雅图鉴');
  expect(opened).toHaveBeenCalledTimes(2);
});

it.each([
  ['an incomplete suit', 10022, eHandbook.ATTRIBUTE],
  ['one of two stars, by its quality', 10008, eHandbook.QUALITY],
  ['no suit at all', 7, eHandbook.ATTRIBUTE],
])('the server does not collect %s', (_, suit, type) => {
  App.getCtrl('IllustratedCtrl').CIllustrationCollect(suit, type);
  game.pass(50);
  expect(App.getModel('IllustratedModel').checkCanCollectReward(suit, type)).toBe(true);
});
