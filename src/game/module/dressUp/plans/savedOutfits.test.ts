import { afterEach, beforeEach, expect, it } from 'vitest';
import { clothesName, tryingOn, useSheet } from '#common/dressUp/testing/useSheet';
import { App } from '#core/App';
import { ServerLine } from '#testing/ServerLine';
import { WholeGame } from '#testing/wholeGame';
import type { DressUpView } from '../DressUpView.ts';

let game: WholeGame;
let view: DressUpView;

beforeEach(async () => {
  game = WholeGame.start();
  const main = await game.comesHome('played');
  main.goHome();
  view = game.openWindow('DressUpView');
});
afterEach(() => {
  ServerLine.isDead = false;
  game.end();
});

const saved = () => game.server.store.ofAccount('played')[0]!.state.closet!.plans[0]!.clotheIds.map(clothesName);

/** Puts something else on and saves it. */
function save(): string {
  const sheet = useSheet(game, view.viewItemSelector);
  sheet.open('鞋子');
  const other = sheet.names().find(name => !saved().includes(name))!;
  sheet.tap(other);
  game.tap(view.btnSaveSuit);
  return other;
}

it('an outfit that was saved on a dead line is on the server when the line returns', async () => {
  ServerLine.isDead = true;
  const shoes = save();
  game.pass(6000);
  expect(saved()).not.toContain(shoes);
  ServerLine.isDead = false;
  await game.until(() => saved().includes(shoes));
});

it('it is there also after the player had to log in anew', async () => {
  ServerLine.isDead = true;
  const shoes = save();
  game.pass(20_000);
  ServerLine.isDead = false;
  App.Session.reLogin();
  await game.comesHome('played');
  await game.until(() => saved().includes(shoes));
});

it('one that the server refuses is told, and stays in the editor', () => {
  const closet = game.player.state('closet');
  closet.pieces = closet.pieces.filter(({ id }) => saved().includes(clothesName(id)));
  const shoes = save();
  expect(game.toasts).toContain('这套搭配还不能保存');
  expect([tryingOn(), saved()]).toEqual([expect.arrayContaining([shoes]), expect.not.arrayContaining([shoes])]);
});
