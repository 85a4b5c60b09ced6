/*
 * Tries the list, the toasts and the model with a client that is started anew for each test. Deeds
 * are done on the server's side or claims sent, game.pass lets time go by, and then the rows,
 * windows or events are checked. openList reaches the panel through TaskSysView, row finds a made
 * row by its id, and leaveAwards clears away what a claim has opened.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { AchieveEvents } from '#common/events/AchieveEvents';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { did } from '#server/deeds';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { TaskSysView } from '../dayTask/TaskSysView.ts';
import type { AchieveItemRender } from './AchieveItemRender.ts';
import type { AchieveNewTaskTips } from './AchieveNewTaskTips.ts';
import type { AchievePanel } from './AchievePanel.ts';
import { progressText } from './achievements.ts';

/**
 * Ids of achievements; what is expected below holds for their rows as they are configured.
 */
const [FULL_WARDROBE, OUTFITS, GOLD, SHOPS, GIFTS, FRIEND, STAYING] = [1, 4, 8, 10, 15, 17, 19];

let game: TestClient;
beforeEach(async () => {
  game = await startClient();
});

const openList = (): AchievePanel => {
  const view = game.openWindow<TaskSysView>('TaskSysView', [1]);
  game.pass(2000);
  return view.viewStack.selectedChild as AchievePanel;
};
const row = (panel: AchievePanel, id: number) =>
  (panel.list.madeRows as unknown as AchieveItemRender[]).find(({ data }) => data?.id === id)!;
const idsOf = (panel: AchievePanel) => panel.list.items.map(item => (item as { id: number }).id);
const leaveAwards = () => {
  // Goes round several times, in case closing one window lets another come up.
  for (let i = 0; i < 6; i++) {
    for (const key of App.ViewMgr.openViews().filter(one => one !== 'TaskSysView')) App.ViewMgr.close(key);
    game.pass(300);
  }
};

it('what can be claimed comes first, and shows its next stage when it has been', () => {
  const panel = openList();
  // Rows ready to be claimed have SCORE_MARK taken off their score, which puts them before the
  // others.
  expect(idsOf(panel).slice(0, 4)).toEqual([FULL_WARDROBE, 2, OUTFITS, GIFTS]);

  const outfits = row(panel, OUTFITS);
  expect([outfits.labCount.text, outfits.imgRed.visible]).toEqual(['20/20', true]);
  const { diamond } = game.player.state('role');
  // A nervous finger.
  for (let i = 0; i < 2; i++) App.getCtrl('AchieveCtrl').CGetAward(OUTFITS);
  game.pass(300);
  leaveAwards();
  // Two claims went out, yet the row has moved on by one stage. A reached goal shows its target as
  // the count, hence 20/20 before; the real 23 appears once 50 is asked for.
  expect([game.player.state('role').diamond - diamond, outfits.labCount.text, outfits.imgRed.visible]).toEqual([
    60,
    '23/50',
    false,
  ]);
});

it('the last stage of one is a star for the dress, and the first of another brings a postcard', () => {
  const stars: number[] = [];
  App.getModel('AchieveModel').addEventListen(AchieveEvents.PLAY_ADD_STAR, (id: number) => void stars.push(id), game);
  const panel = openList();
  game.tap(row(panel, FULL_WARDROBE).slot);
  game.pass(300);
  leaveAwards();
  expect([stars, row(panel, FULL_WARDROBE).imgTick.visible]).toEqual([[FULL_WARDROBE], true]);
  // Only a new opening sorts again; in the open panel the claimed row has kept its place.
  expect(idsOf(openList()).at(-1)).toBe(FULL_WARDROBE);
  const letters = () => game.player.state('mail').mails.filter(({ title }) => title === '外婆的明信片');
  expect(letters()).toEqual([]);
  App.getCtrl('AchieveCtrl').CGetAward(FRIEND);
  game.pass(100);
  expect([stars, letters().map(({ text }) => text.slice(0, 10))]).toEqual([
    [FULL_WARDROBE, FRIEND],
    ['交朋友别急，先看三年'],
  ]);
});

it('she sees her time here grow while she looks, also over a new line, and only then', () => {
  const process = () => {
    did(game.server.player(game.player.actorId)!, TARGET.playTime, 60);
    game.pass(50);
    return App.getModel('AchieveModel').getAchieveById(STAYING)!.process;
  };
  const before = process();
  // With the list closed, another 60 seconds of play don't reach the model.
  expect(process()).toBe(before);
  openList();
  // A new starting value, since only the growth between two calls is checked, not what the opening
  // itself brings.
  const open = process();
  expect(process()).toBe(open + 60);
  // The panel stays open while the line is down, so the news must go on afterwards without anyone
  // opening it again.
  ServerLine.isDead = true;
  game.pass(6000);
  ServerLine.isDead = false;
  game.pass(3000);
  const back = process();
  expect(process()).toBe(back + 60);
  App.ViewMgr.close('TaskSysView');
  game.pass(600);
  // The last value heard before closing stays, though 60 more have been played.
  expect(process()).toBe(back + 60);
});

// 3725 seconds are 3600 + 120 + 5, and the target is 7200 / 3600 = 2 hours. Other kinds are plain
// counts.
it.each([
  [TARGET.playTime, 3725, 7200, '1时02分05秒/2时'],
  [TARGET.saveOutfit, 23, 50, '23/50'],
])('progress of kind %i', (kind, count, target, text) => {
  expect(progressText(kind, count, target)).toBe(text);
});

it('toasts come one after the other; a contest and a goal are not disturbed', () => {
  const main = game.openWindow('MainUIView');
  main.setVisible(true);
  const seen = () => game.window<AchieveNewTaskTips>('AchieveNewTaskTips')?.labTitle.text;
  // Makes it look as if a contest were on, so both toasts have to wait.
  const showing = vi.spyOn(App.ViewMgr, 'isShow').mockImplementation(key => key === 'StoryBattleSceneView');
  did(game.player, TARGET.makeClothes);
  did(game.player, TARGET.salvageClothes, 50);
  game.pass(100);
  expect(App.ViewMgr.getView('AchieveNewTaskTips')).toBeUndefined();
  showing.mockImplementation(key => key === 'QuestNewTipsView');
  // Changing the mock tells the controller nothing, so it has to be called by hand.
  App.getCtrl('AchieveCtrl').updateAchieveNewTaskTips();
  expect(App.ViewMgr.getView('AchieveNewTaskTips')).toBeUndefined();

  showing.mockRestore();
  App.getCtrl('AchieveCtrl').updateAchieveNewTaskTips();
  game.pass(400);
  expect(seen()).toBe('巧手1');
  // A toast closes itself after 100 + 100 + 100 + 2000 = 2300. At 400 the first is seen, at 2500
  // the second, and at 5000 neither.
  game.pass(2100);
  expect(seen()).toBe('舍得2');
  game.pass(2500);
  expect(seen()).toBeUndefined();
});

it('a long count stands between the bar and the star', () => {
  const toast = game.openWindow<AchieveNewTaskTips>('AchieveNewTaskTips', [
    { id: GOLD, process: 1e8, awardedStage: 3 },
  ]);
  // By now the count has jumped from 0 to the target, its longest text, for which the bar was
  // shortened beforehand.
  game.pass(400);
  const { progress, labCount } = toast;
  const star = 388;
  expect(labCount.text).toBe('100000000 / 100000000');
  expect(labCount.x).toBeGreaterThan(progress.x + progress.width);
  expect(labCount.x + labCount.textWidth).toBeLessThanOrEqual(star);
});

it('a list tells what has changed in it, and no more', async () => {
  game = await startClient({ player: null });
  const model = App.getModel('AchieveModel');
  const heard: string[] = [];
  for (const event of [AchieveEvents.UPDATE_ACHIEVE_LIST, AchieveEvents.PLAY_ADD_STAR]) {
    model.addEventListen(event, (id?: number) => void heard.push(id ? `star ${id}` : 'list'), game);
  }
  const tell = (awardedStage: number, id = SHOPS) => {
    // Emptied first, so each answer holds the events of its own call alone.
    heard.length = 0;
    model.setAchieveList({ list: [{ id, process: 7, awardedStage }] });
    return heard.join();
  };
  // The same record twice is silent. Stage 3 has another after it, 4 has none and brings a star.
  // FRIEND was unknown before, so its claim is no star, while 18 is known at 0 first and then gets
  // one.
  expect([tell(2), tell(2), tell(3), tell(4), tell(1, FRIEND), tell(0, 18), tell(1, 18)]).toEqual([
    'list',
    '',
    'list',
    `star ${SHOPS}`,
    'list',
    'list',
    'star 18',
  ]);
});
