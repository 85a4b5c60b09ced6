import { beforeEach, expect, it } from 'vitest';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { startClient, type TestClient } from '#testing/client';
import type { GuardHeartCarryTipsView, WorkingSlot } from './GuardHeartCarryTipsView.ts';

/** By what they add to an outfit for charm. */
const [SEASIDE, TEA_PARTY, WITCH, BALL] = [10009, 10020, 10021, 10018];
const CHARM = 1;

let game: TestClient;
let previews: (number | undefined)[];
let answers: unknown[][];
beforeEach(async () => {
  game = await startClient();
  previews = [];
  answers = [];
});

/** As an outfit's editor does it. */
function choose(carried: object[]): GuardHeartCarryTipsView {
  const clothes = ClosetConfHelp.getConfListBySuitId(TEA_PARTY)!.map(({ id }) => id);
  const preview = ([slot]: WorkingSlot[]) => void previews.push(slot!.cardId);
  const answer = new CallFunc((...args: unknown[]) => void answers.push(args), game);
  return game.openWindow('GuardHeartCarryTipsView', [CHARM, clothes, carried, preview, game], answer);
}
const row = (view: GuardHeartCarryTipsView, id: number) =>
  view.list.madeRows.find(({ name }) => name === `card_${id}`)!;

it.each([
  ['the best card is chosen for an outfit without one', [], [], [SEASIDE], [{ slotId: 1, cardId: SEASIDE }]],
  [
    'a card that is carried stays, though others are better',
    [{ slotId: 1, cardId: WITCH }],
    [],
    [],
    [{ slotId: 1, cardId: WITCH }],
  ],
  ['each pick is scored at once', [], [WITCH, BALL], [SEASIDE, WITCH, BALL], [{ slotId: 1, cardId: BALL }]],
  ['a place that is gone holds no card', [{ slotId: 9, cardId: WITCH }], [], [], []],
  ['nor does one whose card she hasn’t got', [{ slotId: 1, cardId: 1 }], [], [], []],
])('%s', (_, carried, picks, scored, result) => {
  const view = choose(carried);
  for (const id of picks) game.tap(row(view, id));
  game.tap(view.btnOk);
  game.pass(500);
  expect([previews, answers, game.window('GuardHeartCarryTipsView')]).toEqual([scored, [[result]], null]);
});

it('who changes her mind saves nothing, and the editor hears it once', () => {
  const view = choose([]);
  game.tap(row(view, WITCH));
  view.imgBg.emit('tap');
  game.pass(500);
  expect(answers).toEqual([[null, true]]);
});

it('a card that was tapped stays chosen when cards rise meanwhile; else the best one is', () => {
  const view = choose([{ slotId: 1, cardId: WITCH }]);
  const rises = () => App.getModel('GuardHeartModel').onGuardHeartListChange([]);
  rises();
  game.tap(row(view, BALL));
  rises();
  expect(previews).toEqual([SEASIDE, BALL, BALL]);
});
