import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { eItemType, GoodsType } from '#config/itemTypes';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { resources } from '#engine/assets/ResourceLoader';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '#server/belongings';
import { total } from '#server/deeds';
import { table } from '#server/tables';
import { startClient, type TestClient } from '#testing/client';
import { WorldFiles } from '#testing/worldFiles';
import { UseItemWishView } from './dialogs/UseItemWishView.ts';
import type { NewWishDrawEffView } from './draw/NewWishDrawEffView.ts';
import type { CustomWishView } from './pool/CustomWishView.ts';
import type { WishView } from './pool/WishView.ts';

const TOKEN = 1010;
const files = new WorldFiles();
const { readFile } = resources;
let game: TestClient;
beforeEach(async () => {
  game = await startClient();
  resources.readFile = files.read;
  UseItemWishView.bUseAuto = true;
});
afterEach(() => {
  resources.readFile = readFile;
});

const bag = () => keepers.get(eItemType.ITEM)!;
const tokens = (count?: number) => {
  if (count !== undefined) bag().change(game.player, TOKEN, count - bag().count(game.player, TOKEN), true);
  game.pass(50);
  return bag().count(game.player, TOKEN);
};
const pool = () => game.openWindow<WishView>('WishView');
const draw = () => game.window<NewWishDrawEffView>('NewWishDrawEffView');
const copies = (id: number) => game.player.state('closet').pieces.find(piece => piece.id === id)?.count ?? 0;

it('the free wish', () => {
  const view = pool();
  const page = view.view1;
  expect(game.textOf(page.btnWish2)).toBe('单次祈愿 免费');
  game.tap(page.btnWish2);
  game.pass(4000);
  console.log(App.ViewMgr.openViews(), draw() && game.textOf(draw()!));
});
