import { beforeEach, expect, it, vi } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp as Help } from '#config/helpers/GuardHeartConfHelp';
import { eItemType } from '#config/itemTypes';
import { CARD_ITEMS } from '#content/ids/cards';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { keepers } from '#server/belongings';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { GuardHeartView } from './album/GuardHeartView.ts';
import type { GuardHeartFastUpgradeTipsView } from './growth/GuardHeartFastUpgradeTipsView.ts';
import type { GuardHeartInfoView } from './page/GuardHeartInfoView.ts';
import type { GuardHeartLevelPanel } from './page/GuardHeartLevelPanel.ts';
import type { GuardHeartSkillPanel } from './page/GuardHeartSkillPanel.ts';
import type { GuardHeartRewardTipsView } from './rewards/GuardHeartRewardTipsView.ts';
import { wayThrough } from './rewards/wayThrough.ts';

/** At level 3 of 15, at 7, and at 10, where a personal goal holds all cards back. */
const [MERMAID, TEA_PARTY, SEASIDE] = [10023, 10020, 10009];
const { negative, developer, goldLeaf, keepsake } = CARD_ITEMS;

let game: TestClient;
let toasts: string[];
beforeEach(async () => {
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(String(text)));
  App.getModel('CommModel').setClientDataByKey('opened_GuardHeartInfoView', 1);
});
const cards = () => App.getModel('GuardHeartModel');
const owned = (id: number) => App.getModel('BagModel').getItemNum(id);
const coins = () => Number(App.getModel('RoleModel').attrValue(AttrEnum.starCoin));
const keep = (id: number, count: number) => keepers.get(eItemType.ITEM)!.change(game.player, id, count - owned(id), true); // biome-ignore format: one rule

function openPage<Page>(id: number, tab: number): [view: GuardHeartInfoView, page: Page] {
  const view = game.openWindow<GuardHeartInfoView>('GuardHeartInfoView', [Help.getGuardHeartConf(id), tab]);
  return [view, view.viewStack.selectedChild as unknown as Page];
}

// 160 to level 4, 200 to level 5.
it.each([
  ['nothing', [0, 0, 0], 3, [0, 0, 0]],
  ['one point too little', [14, 0, 0], 3, [14, 0, 0]],
  ['exactly enough', [16, 0, 0], 4, [16, 0, 0]],
  ['some of the larger ones', [5, 9, 0], 5, [5, 3, 0]],
  ['more than the cap lets through', [60, 20, 9], 10, [16, 0, 0]],
] as const)('what raises cards reaches as far as the bag, and no further: %s', (_, bag, level, forOneLevel) => {
  for (const [i, id] of [negative, developer, goldLeaf].entries()) keep(id, bag[i]!);
  expect(Help.getAllUpLevel(MERMAID)).toBe(level);
  expect(Help.getItemCountList(Help.getAllExp(MERMAID, 1)).map(({ count }) => count)).toEqual(forOneLevel);
});

it('a card rises by several levels at once, for the items and the coins that it said', () => {
  const [view, page] = openPage<GuardHeartLevelPanel>(MERMAID, 0);
  const before = [owned(negative), coins()];
  game.tap(page.btnFastUp);
  const dialog = game.window<GuardHeartFastUpgradeTipsView>('GuardHeartFastUpgradeTipsView')!;
  game.pass(300);
  game.tap(dialog.btnOk);
  expect(toasts).toEqual(['请选择目标等级']);
  game.tap(dialog.btnMore);
  game.tap(dialog.btnMore);
  expect(game.textOf(dialog)).toContain('请选择目标等级：5/10');
  game.tap(dialog.btnOk);
  game.pass(1500);
  expect(game.textOf(game.window('GuardHeartLevelUpTipsView')!)).toContain('3级 5级');
  expect([game.window('GuardHeartFastUpgradeTipsView'), game.textOf(view)]).toEqual([null, expect.stringContaining('等级：5/15')]); // biome-ignore format: one result
  expect([before[0]! - owned(negative), before[1]! - coins()]).toEqual([36, 36 * 20]);
});

it('a card that is held back says why, and asks for nothing', () => {
  const asked = vi.spyOn(App.getCtrl('GuardHeartCtrl'), 'CGuardHeartLevelUp');
  const [view, page] = openPage<GuardHeartLevelPanel>(SEASIDE, 0);
  expect(view.labCap.text).toBe('完成个人目标20后解锁等级上限');
  game.tap(page.btnFastUp);
  expect(toasts).toEqual(['当前等级限制为10级，可完成个人目标20解锁更高等级上限']);
  expect([asked.mock.calls, game.window('GuardHeartFastUpgradeTipsView')]).toEqual([[], null]);
  // Nor does the server let it pass.
  App.getCtrl('GuardHeartCtrl').CGuardHeartLevelUp(SEASIDE, [{ id: goldLeaf, count: 3 }]);
  game.pass(100);
  expect([cards().getCardData(SEASIDE)!.level, owned(goldLeaf)]).toEqual([10, 3]);
});

it.each([
  ['more than there is', [{ id: negative, count: 61 }]],
  [
    'less than nothing',
    [
      { id: negative, count: 2 },
      { id: goldLeaf, count: -1 },
    ],
  ],
  [
    'the same twice',
    [
      { id: negative, count: 40 },
      { id: negative, count: 40 },
    ],
  ],
  ['something else', [{ id: keepsake, count: 1 }]],
])('the server takes no %s', (_, items) => {
  const before = [negative, goldLeaf, keepsake].map(owned);
  App.getCtrl('GuardHeartCtrl').CGuardHeartLevelUp(MERMAID, items);
  game.pass(100);
  expect([cards().getCardData(MERMAID), [negative, goldLeaf, keepsake].map(owned)]).toEqual([expect.objectContaining({ level: 3, exp: 0 }), before]); // biome-ignore format: one result
});

it('a skill takes a level of the card, a keepsake and coins, in this order', () => {
  const [, page] = openPage<GuardHeartSkillPanel>(TEA_PARTY, 1);
  keep(keepsake, 1);
  game.tap(page.btnUp);
  keep(keepsake, 2);
  game.tap(page.btnUp);
  game.pass(1500);
  expect(game.textOf(game.window('GuardHeartSkillUpTipsView')!)).toContain('连衣裙全属性:6% 8%');
  App.ViewMgr.close('GuardHeartSkillUpTipsView');
  game.pass(500);
  game.tap(page.btnUp);
  expect(toasts).toEqual(['停摆的怀表不足', '心之守护等级达到8级后开放']);
  expect([owned(keepsake), cards().getCardBuff(TEA_PARTY)]).toEqual([0, 8]);
});

it('of equally strong cards the first to be so counts as the strongest, until another is stronger', async () => {
  // Of the same quality and attribute as the tea party.
  const BALL = 10018;
  const [record] = cards().getAllCardList();
  await startClient({ player: 'new' });
  const comes = (id: number, level: number) => {
    cards().onGuardHeartListChange([{ ...record!, id, level, skills: [{ index: 1, skillLevel: level }] }]);
    return [cards().getMaxAttrCard(1)?.id, cards().getMaxSkillLvCard(1)?.id];
  };
  expect([comes(TEA_PARTY, 3), comes(BALL, 3), comes(BALL, 4), comes(TEA_PARTY, 4)]).toEqual([
    [TEA_PARTY, TEA_PARTY],
    [TEA_PARTY, TEA_PARTY],
    [BALL, BALL],
    [BALL, BALL],
  ]);
});

it('a card that is newer than her tables keeps no other from her album', async () => {
  const [record] = cards().getAllCardList();
  await startClient({ player: 'new' });
  cards().onGuardHeartListChange([{ ...record!, id: 99_999 }, record!]);
  expect([cards().getCardList(), cards().getMaxAttrCard(1)]).toEqual([[record], record]);
});

it('two quick taps raise a skill by one level', () => {
  for (const card of [game.player.state('cards').find(({ id }) => id === MERMAID)!, cards().getCardData(MERMAID)!]) {
    card.level = 15;
  }
  keep(keepsake, 20);
  const [, page] = openPage<GuardHeartSkillPanel>(MERMAID, 1);
  ServerLine.isSlow = true;
  game.tap(page.btnUp);
  game.tap(page.btnUp);
  ServerLine.isSlow = false;
  game.pass(100);
  expect([cards().getCardSkillData(MERMAID)!.skillLevel, owned(keepsake)]).toEqual([2, 19]);
});

it('the bar of rewards has a reward in the middle of each part', () => {
  const rewards = [{ level: 3 }, { level: 6 }, { level: 12 }];
  expect([0, 3, 4, 6, 9, 12, 13, 14].map(level => wayThrough(rewards, level, 14))).toEqual([0, 0.5, 0.5 + 1 / 3, 1.5, 2, 2.5, 2.75, 3]); // biome-ignore format: a table
});

it('a reward is given once; what is still to come cannot be claimed', () => {
  const view = game.openWindow<GuardHeartRewardTipsView>('GuardHeartRewardTipsView', [Help.getGuardHeartConf(TEA_PARTY)]); // biome-ignore format: one step
  const before = owned(keepsake);
  const [, atSix, , toCome] = view.grpRewards.children;
  expect(Help.getIsCardRewardRed(TEA_PARTY)).toBe(true);
  game.tap(atSix!);
  App.getCtrl('GuardHeartCtrl').CGuardHeartGetLevelAward(TEA_PARTY, 6);
  game.pass(100);
  expect([owned(keepsake) - before, Help.getIsCardRewardRed(TEA_PARTY)]).toEqual([3, false]);
  App.ViewMgr.close('PopupView');
  game.pass(500);
  game.tap(toCome!);
  expect(toasts).toEqual(['正在制作中，敬请期待']);
});

it('pages go round the album, as it has last been sorted', () => {
  const album = game.openWindow<GuardHeartView>('GuardHeartView');
  const order = () => cards().getCardList().map(({ id }) => id); // biome-ignore format: one rule
  expect(order()).toEqual([10023, 10054, 10020, 10021, 10018, 10009]);
  game.tap(album.tabBar.madeRows.find(({ itemIndex }) => itemIndex === 1)!);
  const charming = order();
  const [view] = openPage(charming[0]!, 0);
  const names = [view.btnLeft, view.btnRight, view.btnRight].map(arrow => {
    game.tap(arrow);
    game.pass(300);
    return game.textOf(view.grpCards);
  });
  const nameOf = (id: number) => expect.stringContaining(ClosetConfHelp.getSuitConf(id)!.name);
  expect(names).toEqual([charming.at(-1)!, charming[0]!, charming[1]!].map(nameOf));
});

it('the first time ever the page tells of skills', () => {
  App.getModel('CommModel').setClientDataByKey('opened_GuardHeartInfoView', undefined as never);
  const tabs = [1, 2].map(() => {
    const [view] = openPage(TEA_PARTY, 0);
    const tab = view.tabBar.selectedIndex;
    App.ViewMgr.close('GuardHeartInfoView');
    game.pass(500);
    return tab;
  });
  expect(tabs).toEqual([1, 0]);
});
