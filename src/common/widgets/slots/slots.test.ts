import { beforeAll, expect, it } from 'vitest';
import { eVirtualType, eItemType as K } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { type Image, type Label, pass, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { SlotItem } from './SlotItem.ts';
import { SlotItemBag, SlotItemClothes, SlotItemHaveName } from './slots.ts';

const GARMENT = { id: 20001, name: '裙子', icon: 'dress', quality: 3 };
let game: TestClient;
beforeAll(async () => {
  game = await startClient();
  const tables = (App._C as unknown as { tables: object }).tables;
  App._C.setTables({ ...tables, ClosetConf: { ...App._C.find('ClosetConf'), [GARMENT.id]: GARMENT } } as never);
  App.getModel('RoleModel').setAttrValue(AttrEnum.goldCoinSpeed, 100);
});

function show<T extends SlotItem>(slot: T, data: object | null): T {
  stage.addChild(slot);
  slot.data = data;
  pass(64);
  return slot;
}
const icon = (slot: SlotItem) => slot.part<Image>('imgIcon')!.source;

it.each([
  [{ type: K.CLOTHES, id: GARMENT.id, count: 1 }, ''],
  [{ type: K.CLOTHES, id: GARMENT.id, count: 2 }, '2'],
  [{ type: K.CLOTHES_DRAWING, id: GARMENT.id, count: 3 }, ''],
  [{ type: K.VIRTUAL_MONEY, id: eVirtualType.goldCoin, count: 15_000 }, '1.5万'],
  [{ type: K.VIRTUAL_MONEY, id: eVirtualType.goldCoin, count: 20_000 }, '2万'],
  [{ type: K.VIRTUAL_MONEY, id: eVirtualType.diamond, count: 0 }, ''],
  [{ type: K.MONEY_PT, id: eVirtualType.goldCoin, count: 5400 }, '1.5小时收益'],
])('%j is counted as "%s"', (data, count) => {
  const slot = show(new SlotItem(), data);
  expect([game.textOf(slot), slot.part('imgTZ')!.visible]).toEqual([count, data.type === K.CLOTHES_DRAWING]);
});

it('shows nothing of the item before when no table knows the next one', () => {
  const slot = show(new SlotItemHaveName(), { type: K.ITEM, id: 1015, count: 7 });
  expect([game.textOf(slot), icon(slot)]).toEqual(['7 观影券', expect.stringContaining('.png')]);
  show(slot, { type: K.ITEM, id: 99999, count: 7 });
  expect([game.textOf(slot), icon(slot), slot.itemData]).toEqual(['0', '', null]);
});

it('makes a drawing of anything, and shows an empty place of the bag', () => {
  const drawing = show(new SlotItemClothes(), { type: K.CLOTHES, id: GARMENT.id, count: 1 });
  expect([drawing.itemData!.type, drawing.part<Image>('imgQuality')!.source]).toEqual([8, 'commom_json.djk_01']);
  const place = show(new SlotItemBag(), null);
  expect([place.part('imgBg')!.visible, place.part('grpImage')!.visible]).toEqual([true, false]);
});

it('writes a long count smaller, and tells its owner after each item', () => {
  const slot = new SlotItem();
  const told: unknown[] = [];
  slot.initFunc = s => told.push(s.itemData?.count);
  show(slot, { type: K.ACCELERATE_TIME, id: 0, count: 1234567890 });
  const label = slot.part<Label>('labCount')!;
  expect([label.size < 20, label.textWidth <= 100, told]).toEqual([true, true, [1234567890]]);
});
