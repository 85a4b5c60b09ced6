import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import type { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { App } from '#core/App';
import { touchBegan } from '#core/stage/doubleTap';
import { stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import { WorldFiles } from '#testing/worldFiles';
import type { BusinessScoreList } from './BusinessScoreList.ts';
import type { BusinessScoreRewardList } from './BusinessScoreRewardList.ts';
import type { BusinessScoreRewardTipsView } from './BusinessScoreRewardTipsView.ts';
import type { BusinessScoreView } from './BusinessScoreView.ts';
import type { BusinessScoreAnimTipsView } from './show/BusinessScoreAnimTipsView.ts';
import type { NewBusinessScoreAnimTipsView } from './show/NewBusinessScoreAnimTipsView.ts';

const files = new WorldFiles();
const { readFile } = resources;
let game: TestClient;
const toasts: string[] = [];
beforeEach(async () => {
  game = await startClient();
  resources.readFile = files.read;
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  toasts.length = 0;
});
afterEach(() => {
  resources.readFile = readFile;
});

const process = (id: number) => App.getModel('BusinessScoreModel').getProcessesData(id)?.process ?? 0;
const row = (view: BusinessScoreView, id: number) =>
  view.eList.madeRows.find(one => one.name === `cell_${id}`) as BusinessScoreList;
const openStages = (id: number) => {
  const view = game.openWindow<BusinessScoreView>('BusinessScoreView');
  game.tap(row(view, id));
  game.pass(600);
  return view;
};
const isJudging = () => App.ViewMgr.isShow('NewBusinessScoreAnimTipsView');
const judge = async (id: number) => {
  const args = [{ businessId: id, process: process(id) }];
  const show = game.openWindow<NewBusinessScoreAnimTipsView>('NewBusinessScoreAnimTipsView', args);
  await game.webAnswers();
  return show;
};

it('shows the stages of a shop as far as it has come', () => {
  const view = openStages(1);
  const { browser } = view;
  expect(game.textOf(row(view, 1))).toBe('时装屋 进度:  3/5 店铺等级 318 商品 13 商品总等级 60 阶段奖励');
  expect(browser.labStage.text).toBe('第 4 关');
  game.tap(browser.btnRight);
  expect([browser.labStage.text, toasts.splice(0)]).toEqual(['第 4 关', ['请先通过当前关卡']]);
  game.tap(browser.btnLeft);
  game.pass(300);
  expect(game.textOf(browser)).toMatch(/^第 3 关 .*已通过$/);
  game.tap(row(view, 1));
  game.pass(600);
  expect([browser.visible, view.grpTips.alpha]).toEqual([false, 1]);
});

it('a double tap unfolds or folds a shop, and opens nothing of what slides beneath the finger', () => {
  stage.onFinger = touchBegan;
  onTestFinished(() => {
    stage.onFinger = null;
  });
  const opened: string[] = [];
  for (const wait of [80, 120, 160, 200, 240, 280]) {
    const view = game.openWindow<BusinessScoreView>('BusinessScoreView');
    game.pass(1000);
    for (let time = 0; time < 2; time++) {
      const { x, y } = row(view, 2).imgOpen.localToStage(14, 14);
      stage.tap(x, y);
      game.pass(wait);
      stage.tap(x, y);
      game.pass(1000);
    }
    opened.push(...App.ViewMgr.openViews().filter(key => key !== 'BusinessScoreView'));
    App.ViewMgr.clear();
  }
  expect(opened).toEqual([]);
});

it('lets the shops come in when it opens, and stay when there is news of them', () => {
  App.ViewMgr.open(App.ViewConf.BusinessScoreView);
  const isComing = (ms: number) => {
    game.pass(ms);
    return row(App.ViewMgr.getView<BusinessScoreView>('BusinessScoreView')!, 1).part('container')!.x > 0;
  };
  const comes = [isComing(100), isComing(1500)];
  App.getModel('BusinessScoreModel').onBusinessScoreInfoChange([{ businessId: 1, process: 4 }]);
  expect([...comes, isComing(100)]).toEqual([true, false, false]);
});

it('lets her scroll to the last shop, above the hint', () => {
  const { scrollerList, grpTips } = game.openWindow<BusinessScoreView>('BusinessScoreView');
  expect(scrollerList.y + scrollerList.height).toBe(grpTips.y);
});

it('keeps a shop in its place when a way leads here from here', () => {
  const view = game.openWindow<BusinessScoreView>('BusinessScoreView');
  game.pass(1000);
  // Nobody has judged this one yet.
  view.eList.selectedIndex = 3;
  const content = row(view, 4).part('container')!;
  const { x } = content;
  App.ViewMgr.open(App.ViewConf.BusinessScoreView);
  game.pass(100);
  expect(content.x).toBe(x);
});

it('says from when on the public judges a shop', () => {
  App.getModel('BusinessModel').getBusinessData(2)!.level = 3;
  const view = openStages(2);
  expect([toasts, view.browser.visible]).toEqual([['咖啡馆30级后开放'], false]);
});

it('greets shops once which the public can judge now', () => {
  const score = App.getModel('BusinessScoreModel');
  score.clearNewScore();
  score.addNewScore(2);
  const glows = () => {
    const view = game.openWindow<BusinessScoreView>('BusinessScoreView');
    return view.eList.madeRows.flatMap(one => ((one as BusinessScoreList).imgGlow.visible ? [one.name] : []));
  };
  expect(glows()).toEqual(['cell_2']);
  App.ViewMgr.close('BusinessScoreView');
  expect(glows()).toEqual([]);
});

it('counts a shop’s score up, and gives what it has reached when the player goes on', async () => {
  const view = openStages(1);
  game.tap(view.browser.info.btnStart);
  const show = game.window<NewBusinessScoreAnimTipsView>('NewBusinessScoreAnimTipsView')!;
  await game.webAnswers();
  game.pass(4600);
  expect([show.drums.visible, process(1)]).toEqual([false, 3]);
  game.pass(2500);
  expect(game.textOf(show)).toMatch(/经营评分 时装屋 · 第 4 关 点击屏幕继续$/);
  game.tap(show);
  game.pass(600);
  expect([process(1), view.browser.labStage.text]).toEqual([4, '第 5 关']);
  expect(view.getUIChild('currBtnStartScoring')).toBe(view.browser.info1.btnStart);
  const { imgOpen, labProgress } = row(view, 1);
  expect([imgOpen.scaleY, labProgress.text, view.scrollerList.height]).toEqual([-1, '进度:  4/5', 220]);
});

it('what she has reached is hers though the line is dead as she goes on', async () => {
  const show = await judge(1);
  game.pass(7100);
  ServerLine.isDead = true;
  game.tap(show);
  game.pass(6000);
  ServerLine.isDead = false;
  game.pass(6000);
  expect([process(1), isJudging()]).toEqual([4, false]);
});

it('gives nothing to a shop that fails, nor before anybody has judged it', async () => {
  Object.assign(App.getModel('BusinessModel').getBusinessData(4)!, { level: 1, productList: [] });
  const fail = await judge(4);
  game.pass(7000);
  game.tap(fail);
  expect([isJudging(), process(4)]).toEqual([false, 0]);
  const lost = 'assets/dragon/effect/jingying_6_ske.json';
  files.instead[lost] = null;
  App.ResourceMgr.releaseNow('jingying_6');
  const waits = await judge(1);
  game.tap(waits);
  expect(isJudging()).toBe(true);
  // Nobody is kept by an effect that doesn’t come.
  game.pass(8000);
  game.tap(waits);
  expect([isJudging(), process(1)]).toEqual([false, 3]);
  delete files.instead[lost];
});

it.each([
  [0, 'jingying_1', 10],
  [10, 'jingying_1', 0],
  [11, 'jingying_2', 5],
  [17, 'jingying_3', 4],
  [22, 'jingying_3', 0],
])('has room for the %i products of a shop', async (count, action, empty) => {
  const shop = App.getModel('BusinessModel').getBusinessData(1)!;
  const [first] = shop.productList;
  shop.productList = Array.from({ length: count }, () => ({ ...first!, level: 1 }));
  const show = await judge(1);
  game.pass(100);
  const { dbAni } = show.grpEff.children.at(-1) as CommonDBEffect;
  const { slots } = dbAni!.getArmature();
  const without = slots.filter(({ name, displayList }) => name.startsWith('ui-glow_') && !displayList.length);
  expect([dbAni!.getPlayName(), without.length]).toEqual([action, empty]);
});

it('lists what all stages bring, the last passed one first', () => {
  const view = game.openWindow<BusinessScoreRewardTipsView>('BusinessScoreRewardTipsView', [
    { businessId: 1, process: 1 },
  ]);
  expect(game.textOf(view)).toMatch(/^阶段奖励 进度: {2}1\/5 第1关 2000 金币 10 紫钻 .*第5关/);
  const isTicked = (stage: number) => {
    const { madeRows } = view.list.getRow<BusinessScoreRewardList>(stage)!.listAwards;
    return madeRows.map(award => (award as SlotItem).part('imgGx')!.visible);
  };
  expect([isTicked(0), isTicked(3)]).toEqual([
    [true, true, true],
    [false, false, false],
  ]);
});

it('also lets the products fly in one by one', () => {
  const show = game.openWindow<BusinessScoreAnimTipsView>('BusinessScoreAnimTipsView', [{ businessId: 1, process: 3 }]);
  game.pass(2000);
  game.tap(show);
  expect([show.grpResult.visible, process(1)]).toEqual([false, 3]);
  game.pass(8000);
  expect(game.textOf(show)).toBe('0 9 3 6 0 点击屏幕继续');
  game.tap(show);
  expect([App.ViewMgr.isShow('BusinessScoreAnimTipsView'), process(1)]).toEqual([false, 4]);
});
