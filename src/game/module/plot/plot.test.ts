import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { PlotEvents } from '#common/events/PlotEvents';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { touchBegan } from '#core/stage/doubleTap';
import { Image, stage } from '#engine';
import { ExtraPlot, SInfo } from '#proto/gen/plot';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { MatchTrialBattleTipsView } from '../battle/MatchTrialBattleTipsView.ts';
import type { StoryBattleSceneView } from '../battle/StoryBattleSceneView.ts';
import type { DialogueCommonView } from '../dialogue/DialogueCommonView.ts';
import type { GuardHeartCarryTipsView } from '../guardHeart/carry/GuardHeartCarryTipsView.ts';
import type { PlotRecommendTipsView } from './advice/PlotRecommendTipsView.ts';
import type { PlotRecommendTipsList } from './advice/rows.ts';
import type { PlotList } from './chapter/PlotList.ts';
import type { PlotRewardTipsList, PlotRewardTipsView } from './chapter/PlotRewardTipsView.ts';
import type { PlotView } from './chapter/PlotView.ts';
import type { PlotClothesTipsView } from './contest/PlotClothesTipsView.ts';

/** A section that is only told. */
const READ = 2;

let game: TestClient;
let chapter: PlotView;

async function begin(player: 'new' | 'played' = 'new'): Promise<void> {
  game = await startClient({ player });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  NewGuideMgr.getInstance().bOpenGuide = false;
  chapter = game.openWindow('PlotView');
}
beforeEach(() => begin());

const at = () => game.player.state('plot').sectionId;
const stop = (section: number) => chapter.list.getRow(section - 1) as unknown as PlotList;
const until = (isSo: () => boolean) => {
  for (let i = 0; i < 800 && !isSo(); i++) game.pass(50);
  expect(isSo(), String(isSo)).toBe(true);
};
/** Testers are led through the story so far. */
function skipTo(section: number): void {
  App.getCtrl('ChatCtrl').CChat(0, `@plot ${section}`);
  game.pass(600);
  closePopups();
}
function closePopups(): void {
  for (let i = 0; i < 30; i++) {
    for (const key of App.ViewMgr.openViews()) if (key !== 'PlotView') App.ViewMgr.close(key);
    game.pass(200);
  }
}
function unfold(section: number): PlotList {
  if (!stop(section).isOpen) game.tap(stop(section).grpInfo);
  game.pass(500);
  return stop(section);
}
/** Starts a contest, and reads what comes before it. */
function prepare(section: number): PlotClothesTipsView {
  game.tap(unfold(section).btnCollocation);
  game.pass(500);
  game.window<DialogueCommonView>('DialogueCommonView')!.DialogueFinish();
  game.pass(800);
  return game.window<PlotClothesTipsView>('PlotClothesTipsView')!;
}
/** Before the mirror of the contest that `played` has come to. */
const openMirror = (rule: Partial<PlotMatchRuleConf> = {}) =>
  game.openWindow<PlotClothesTipsView>('PlotClothesTipsView', [{ ...App._C.find('PlotMatchRuleConf')[18], ...rule }]);
const wear = (...ids: number[]) => {
  for (const id of ids) App.getModel('DressUpModel').tempModel.selectCloset(id);
  game.pass(100);
};
/** Through the whole show, and back to the chapter. */
async function watch(): Promise<string> {
  until(() => game.window('StoryBattleSceneView') !== null);
  await game.webAnswers();
  const scene = game.window<StoryBattleSceneView>('StoryBattleSceneView')!;
  until(() => game.window('MatchTrialBattleTipsView') !== null);
  game.pass(700);
  const result = game.window<MatchTrialBattleTipsView>('MatchTrialBattleTipsView')!;
  const score = `${game.textOf(result.list)} / ${result.labScore.text}`;
  game.tap(result);
  if (game.window('StoryBattleSceneView')) game.tap(scene);
  game.pass(600);
  return score;
}

it('she quits, reads again, changes from head to toe, and wins her first contest', async () => {
  game.tap(unfold(1).btnCollocation);
  game.pass(500);
  game.tap(game.window<DialogueCommonView>('DialogueCommonView')!.eBackBtn);
  game.pass(500);
  game.tap(game.window<CommonTipsView>('CommonTipsView')!.eOneBtn);
  game.pass(500);
  expect([game.window('DialogueCommonView'), game.window('PlotClothesTipsView'), at()]).toEqual([null, null, 1]);

  const mirror = prepare(1);
  // There is no last time yet.
  expect(mirror.btnLately.enabled).toBe(false);
  wear(10052, 40052, 50052);
  expect([mirror.btnCard.visible, mirror.imgGou3.visible, mirror.imgGou4.visible]).toEqual([false, true, false]);
  wear(70052);
  expect(mirror.labThemeNum.text).toBe('221');
  const judged = vi.fn<(verdict: object, sent: object) => void>();
  App.getModel('PlotModel').addEventListen(PlotEvents.PLOT_MATCH_CLOTHES_CHANGE, judged, game);
  game.tap(mirror.btnCard);
  expect(await watch()).toMatch(/ 221 \/ 200$/);
  expect(judged.mock.calls).toMatchObject([[{ power: 221 }, { sectionId: 1, cardSlots: [] }]]);
  closePopups();
  expect([at(), stop(1).eFinishGroup.visible, stop(2).imgNew.visible]).toEqual([2, true, true]);
});

it('a lost contest brings advice and leads back to her clothes, where the outfit comes back with one tap', async () => {
  skipTo(3);
  const mirror = prepare(3);
  wear(10052, 40052, 50052, 70052);
  game.tap(mirror.btnCard);
  await watch();
  const advice = game.window<PlotRecommendTipsView>('PlotRecommendTipsView')!;
  expect([advice.labCurAttr.text, advice.labAttr.text, at()]).toEqual(['470', '350', 3]);
  game.tap(advice.btnDress);
  game.pass(600);
  const again = game.window<PlotClothesTipsView>('PlotClothesTipsView')!;
  game.tap(again.btnLately);
  expect(again.labThemeNum.text).toBe('103');
  wear(29003);
  game.tap(again.btnCard);
  await watch();
  expect(at()).toBe(4);
});

it('the ways to better clothes unfold inside their row', async () => {
  await begin('played');
  const { list } = game.openWindow<PlotRecommendTipsView>('PlotRecommendTipsView', [
    App.getModel('PlotModel').position,
    1,
    2600,
  ]);
  game.pass(900);
  const row = list.getRow<PlotRecommendTipsList>(0)!;
  expect(row.height).toBe(82);
  game.tap(row.btnView);
  game.pass(300);
  const { listWays, height } = row;
  expect([listWays.items.length, height, listWays.y + listWays.height <= height]).toEqual([4, 454, true]);
});

it('the sign of the first chapter answers nothing while there is no other', () => {
  const clicks = vi.spyOn(App.SoundMgr, 'playUIClick');
  game.tap(chapter.baseChapter);
  expect([clicks.mock.calls.length, chapter.grpChapters.visible]).toEqual([0, false]);
});

it('a double tap unfolds a stop, and leaves it so', () => {
  stage.onFinger = touchBegan;
  onTestFinished(() => {
    stage.onFinger = null;
  });
  const row = unfold(1);
  game.tap(row.grpInfo);
  game.pass(500);
  expect(row.isOpen).toBe(false);
  for (let i = 0; i < 2; i++) game.tryTap(row.grpInfo);
  game.pass(500);
  expect(row.isOpen).toBe(true);
});

it('what the shops have to earn counts down in its row, and the button comes at the end', () => {
  skipTo(5);
  const row = unfold(5);
  expect([row.currentState, row.eOkBtn.visible, row.eSpeedBtn.visible]).toEqual(['runDetails', false, true]);
  App.getCtrl('PlotCtrl').CPlotNextSection();
  game.pass(100);
  expect(at()).toBe(5);
  game.pass(301_000);
  unfold(5);
  expect(game.textOf(row.grpCard)).toContain('300/300');
  game.tap(row.eOkBtn);
  game.pass(500);
  expect(at()).toBe(6);
});

it.each([
  ['read', 2],
  ['earned', 5],
])('back from a section that she has %s she taps two windows away, and its pay flies to her purse', (_, section) => {
  skipTo(section);
  game.pass(301_000);
  const row = unfold(section);
  if (section === READ) {
    game.tap(row.btnCollocation);
    game.pass(500);
    game.window<DialogueCommonView>('DialogueCommonView')!.DialogueFinish();
  } else game.tap(row.eOkBtn);
  game.pass(500);
  const closed: string[] = [];
  while (App.ViewMgr.getStageTopView() !== chapter && closed.length < 9) {
    closed.push(App.ViewMgr.openViews().at(-1)!);
    game.pass(2500);
    stage.tap(360, 900);
    game.pass(150);
  }
  expect(closed, 'a garment, and another or what opens').toHaveLength(2);
  const flying = () => App.LayerManager.UI_TIPS.children.filter(object => object instanceof Image);
  until(() => flying().length > 0);
  game.pass(1000);
  expect(flying()).toEqual([]);
});

it('without an income nothing is earned, and no time is promised', () => {
  skipTo(5);
  game.player.push(ProtoMap.actorUpdateProp, { values: [{ type: AttrEnum.goldCoinSpeed, value: 0, vDouble: 0 }] });
  const row = unfold(5);
  expect([row.eTips2Label.text, row.eProgress.value, row.eOkBtn.visible]).toEqual(['0/300', 0, false]);
  expect(row.eTimeLabel.text).toBe('预计时间:大于100小时');
});

it('the operator hears how long her clothes took in a debugged game, and when she went shopping', async () => {
  await begin('played');
  const mirror = openMirror();
  const report = vi.spyOn(Reporter, 'log');
  const dressed = () =>
    (mirror as unknown as { avatar: AvatarDBEffect }).avatar.emit(AvatarDBEffect.EVENT_DRESS_COMPLETED);
  dressed();
  AppVars.dbg = true;
  dressed();
  expect(report.mock.calls.map(([event]) => event)).toEqual([ClientReportDataType.loadModelCompleted]);
  game.tap(mirror.btnShop);
  expect(App.getModel('CommModel').commData.clickBtnShopTime).toMatch(/^2026-4-10 10:00:\d\d$/);
});

it('a contest that asks for no score shows hers all the same', async () => {
  await begin('played');
  expect(game.textOf(openMirror({ power: 0 }).grpThemeInfo)).toMatch(/^\d+$/);
});

it('the piece that a contest asks for takes the place of what a tap on it would', async () => {
  await begin('played');
  const mirror = openMirror();
  wear(40004, 50004, 90020, 110010);
  game.tap(mirror.btnCard);
  const { clotheIds } = App.getModel('DressUpModel').tempModel.dataToInfo();
  expect(clotheIds).toEqual([20010, 90020, 110010]);
  expect(at()).toBe(18);
});

it('she wins with a card that she carries; the next chapter waits for a goal, then for her', async () => {
  await begin('played');
  closePopups();
  const mirror = prepare(6);
  wear(20010, 10020, 70020);
  game.tap(mirror.btnCard);
  game.pass(500);
  game.tap(game.window<GuardHeartCarryTipsView>('GuardHeartCarryTipsView')!.btnOk);
  expect(await watch()).toMatch(/ 1026 \/ 750$/);
  closePopups();
  expect(at()).toBe(19);
  expect([game.textOf(chapter.grpTips), chapter.getIsUnlockNext()]).toEqual([
    '解锁下一章需完成个人目标18 目前完成：个人目标17 去看看',
    false,
  ]);
  App.getCtrl('QuestCtrl').CQuestFinish(18);
  game.pass(300);
  closePopups();
  const send = vi.spyOn(App.Session, 'request');
  game.tap(chapter.btnOn);
  game.pass(600);
  expect(send.mock.calls.map(([entry]) => entry)).toContain(ProtoMap.plotNextChapter);
  expect([chapter.chapterId, chapter.baseChapter.eNameLabel.text]).toEqual([4, '初雪之前']);
});

it('the way to a chapter that no goal bars is pointed out beside the name, once nothing hides it', () => {
  const chapters = App._C.find('PlotChapterConf');
  App._C.setTables({ ...App._C.tables, PlotChapterConf: { ...chapters, 2: { ...chapters[2]!, taskId: 0 } } });
  const [first] = PlotConfHelp.getPlotSectionAll(2);
  App.getCtrl('ChatCtrl').CChat(0, `@plot ${first!.id}`);
  game.pass(200);
  const isShining = () => chapter.eNextBtn.scaleX > 1;
  expect([chapter.grpTips.visible, isShining()]).toEqual([false, false]);
  // The news that comes meanwhile starts no second watch.
  expect(console.warn).not.toHaveBeenCalled();
  until(() => {
    for (const key of App.ViewMgr.openViews()) if (key !== 'PlotView') App.ViewMgr.close(key);
    return !App.RewardPopupViewCtrl.tipsType;
  });
  game.pass(400);
  expect(isShining()).toBe(true);
});

/** What a chapter gives to somebody who has played for weeks. */
async function seesRewards(chapterId: number): Promise<PlotRewardTipsList[]> {
  await begin('played');
  closePopups();
  const { list } = game.openWindow<PlotRewardTipsView>('PlotRewardTipsView', [chapterId]);
  game.pass(600);
  return list.madeRows as unknown as PlotRewardTipsList[];
}

it('a tap on what a chapter gives claims it, and the next one tells of it', async () => {
  const rows = await seesRewards(3);
  const row = rows.find(({ mcSucceed }) => mcSucceed.effect?.visible)!;
  const { sectionId } = row.data!;
  const tapIt = () => {
    game.tap(row.listAwards.getRow(0)!);
    game.pass(600);
  };
  tapIt();
  expect([game.player.state('plot').awarded.includes(sectionId), game.window('VirtualTips')]).toEqual([true, null]);
  expect(rows.map(({ mcSucceed }) => mcSucceed.effect?.visible ?? false)).toEqual([false, false]);
  App.ViewMgr.close('PopupView');
  game.pass(600);
  tapIt();
  expect(game.window('VirtualTips')).not.toBeNull();
});

it('what she has claimed is ticked as soon as the list opens, in every row', async () => {
  const rows = await seesRewards(1);
  expect(rows.map(row => [row.labState.text, row.listAwards.getRow<SlotItem>(0)!.part('imgGx')!.visible])).toEqual([
    ['已领取', true],
    ['已领取', true],
  ]);
});

it('while she reads an old story again, the server is asked about the section that she is at', async () => {
  await begin('played');
  closePopups();
  chapter.upChapter(1);
  game.pass(600);
  const ask = vi.spyOn(App.getCtrl('PlotCtrl'), 'CGetSectionData');
  game.tap(unfold(1).btnCollocation);
  expect([game.window('DialogueCommonView') !== null, ask.mock.calls]).toEqual([true, [[at()]]]);
});

it('a section that she has read to its end while the line was dead counts, and pays', () => {
  skipTo(READ);
  game.tap(unfold(READ).btnCollocation);
  game.pass(500);
  const stars = game.player.state('role').starCoin;
  ServerLine.isDead = true;
  onTestFinished(() => {
    ServerLine.isDead = false;
  });
  game.window<DialogueCommonView>('DialogueCommonView')!.DialogueFinish();
  game.pass(6000);
  expect(at()).toBe(READ);
  ServerLine.isDead = false;
  game.pass(6000);
  expect([at(), game.player.state('role').starCoin > stars]).toEqual([READ + 1, true]);
});

it('a verdict that a dead line has swallowed comes when the line is back', () => {
  const mirror = prepare(1);
  wear(10052, 40052, 50052, 70052);
  ServerLine.isDead = true;
  onTestFinished(() => {
    ServerLine.isDead = false;
  });
  game.tap(mirror.btnCard);
  game.pass(6000);
  expect(game.window('StoryBattleSceneView')).toBeNull();
  ServerLine.isDead = false;
  game.pass(6000);
  expect(game.window('StoryBattleSceneView')).not.toBeNull();
});

it('how far she is with side stories stays known when news don’t speak of them', () => {
  const tell = (...extraPlots: ExtraPlot[]) => game.player.push(ProtoMap.plotInfo, SInfo.create({ extraPlots }));
  tell(ExtraPlot.create({ sectionId: 1, extraId: 1 }), ExtraPlot.create({ sectionId: 3, extraId: 7 }));
  tell(ExtraPlot.create({ sectionId: 1, extraId: 2 }));
  tell();
  game.pass(50);
  expect([1, 3].map(id => App.getModel('PlotModel').getExtraPlot(id)?.extraId)).toEqual([2, 7]);
});
