import { beforeEach, expect, it, type Mock, vi } from 'vitest';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot as S } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BattleDataVo } from '#core/utils/BattleDataVo';
import { startClient, type TestClient } from '#testing/client';
import type { MatchTrialBattleTipsView } from './MatchTrialBattleTipsView.ts';
import type { StoryBattleSceneView } from './StoryBattleSceneView.ts';
import { scoreRows } from './scoreRows.ts';

const scores = (worn: Partial<Record<S, number>>) => {
  const list: number[] = [];
  for (const [slot, score] of Object.entries(worn)) list[Number(slot) - 1] = score;
  return list;
};

it.each([
  ['nothing', {}, '发型0 连衣裙0 饰品0 妆容0 袜子0 鞋子0'],
  ['a dress with a bag', { [S.CLS_SKIRT]: 40, [S.CLS_JEWELRY_HOLD]: 5 }, '发型0 连衣裙40 妆容0 手持物5 袜子0 鞋子0'],
  [
    'top, bottom, coat and tail',
    { [S.CLS_CLOTHES]: 10, [S.CLS_PANTS]: 7, [S.CLS_COAT]: 3, [S.CLS_JEWELRY_OTHER_WEIBA]: 2 },
    '发型0 外套3 上下装17 妆容0 其他2 袜子0 鞋子0',
  ],
])('%s is judged in its rows', (_, worn, rows) => {
  expect(scoreRows(scores(worn)).map(({ label, score }) => label + score)).toEqual(rows.split(' '));
});

let game: TestClient;
let scene: StoryBattleSceneView;
let over: Mock<() => void>;
beforeEach(async () => {
  game = await startClient();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});
async function fight(record: Partial<BattleDataVo>): Promise<void> {
  over = vi.fn<() => void>();
  scene = game.openWindow('StoryBattleSceneView', [record, new CallFunc(over, game)]);
  await game.webAnswers();
}
const until = (isSo: () => boolean) => {
  for (let i = 0; i < 600 && !isSo(); i++) game.pass(50);
  expect(isSo(), String(isSo)).toBe(true);
};

it('the curtain leads to the stage, where the outfit is counted; then comes the result', async () => {
  const main = game.openWindow('MainUIView');
  const worn = scores({ [S.CLS_SKIRT]: 300.9, [S.CLS_SHOE]: 50 });
  await fight(new BattleDataVo([20020, 70020], [], 350, 1, 700, 1, null, worn));
  until(() => scene.grpStage.visible);
  expect([main.visible, App.LayerManager.GAME_SCENE.visible]).toEqual([false, false]);
  game.tap(scene);
  until(() => scene.grpPartCom.children.length === 6);
  game.tap(scene);
  expect(over).not.toHaveBeenCalled();
  until(() => scene.grpResult.visible);
  expect([scene.eProgress.value, scene.labScore.text]).toEqual([500, '350']);
  expect([scene.labResultScore.text, scene.labResultScore.width]).toEqual(['350', 162]);
  // The first tap doesn't wait for the result, the second leaves.
  game.tap(scene);
  expect([over.mock.calls.length, game.window('StoryBattleSceneView')]).toEqual([1, scene]);
  game.pass(2000);
  game.tap(scene);
  expect([over.mock.calls.length, game.window('StoryBattleSceneView'), main.visible]).toEqual([1, null, true]);
});

it('a scene that is left early takes nothing with it that the next one needs', async () => {
  await fight({ scoreArr: scores({ [S.CLS_HAIR]: 9 }) });
  until(() => scene.grpStage.visible);
  game.tap(scene.eBackBtn);
  expect([game.window('StoryBattleSceneView'), App.LayerManager.GAME_SCENE.visible]).toEqual([null, true]);
  // A record without the half of it, as the testers' button has it.
  await fight({ scoreArr: scores({ [S.CLS_HAIR]: 9 }) });
  until(() => over.mock.calls.length === 1);
});

it('her clothes have no effects there, even if they had them everywhere else', async () => {
  for (const place of Object.values(App._C.find('clothesEffSettingConf'))) place.state = 1;
  const effect = ClosetConfHelp.getConfListByType(S.CLS_EFFECT)![0]!;
  await fight({ clothesArr: [20020, effect.id] });
  const { partDic } = (scene.grpPosition.children.at(-1) as AvatarDBEffect).avatarDBData;
  expect([partDic[S.CLS_SKIRT], partDic[S.CLS_EFFECT]]).toEqual([20020, undefined]);
});

it('the result can be tapped away once it has come', () => {
  const goOn = vi.fn();
  const params = [false, [{ curTotalScore: 640, theme: 0 }], 7800, goOn, game];
  const view = App.ViewMgr.open<MatchTrialBattleTipsView>(App.ViewConf.MatchTrialBattleTipsView, params)!;
  game.pass(200);
  game.tap(view);
  expect(goOn).not.toHaveBeenCalled();
  game.pass(600);
  expect(game.textOf(view.list)).toBe('林小满 640');
  game.tap(view);
  expect([goOn.mock.calls.length, game.window('MatchTrialBattleTipsView')]).toEqual([1, null]);
});
