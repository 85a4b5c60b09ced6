import { beforeEach, expect, it, vi } from 'vitest';
import { BagEvents } from '#common/events/BagEvents';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient } from '#testing/client';

const [WISH, CARD] = [1010, 1011];
const model = () => App.getModel('BagModel');
const says = (entry: { id: number }, message: object) => App.MessageCenter.dispatch(pushEvent(entry.id), message);
const item = (series: number, id: number, count: number) => ({ series: BigInt(series), id, count });

let heard: [string, ...number[]][];
let sound: ReturnType<typeof vi.fn>;
beforeEach(async () => {
  await startClient({ player: null });
  heard = [];
  sound = vi.spyOn(App.SoundMgr, 'playUIGetAward').mockReset().mockReturnValue();
  const { ADD_ITEMS, UPDATE_ITEMS, DEL_ITEM, UPDATE_BAG_LIST } = BagEvents;
  for (const event of [ADD_ITEMS, UPDATE_ITEMS, DEL_ITEM, UPDATE_BAG_LIST, `${ADD_ITEMS}_1`, `${DEL_ITEM}_1`]) {
    const hear = (items: { series: bigint }[] = []) =>
      heard.push([event, ...items.map(({ series }) => Number(series))]);
    model().addEventListen(event, hear, heard);
  }
  says(ProtoMap.bagList, { bagType: 1, items: [item(1, WISH, 3), item(2, CARD, 1)] });
});
const heardSince = () => heard.splice(0);

it('a whole bag adds and replaces, and takes nothing away', () => {
  says(ProtoMap.bagList, { bagType: 1, items: [item(2, CARD, 4), item(3, WISH, 2)] });
  expect(heard).toEqual([
    ['ADD_ITEMS', 1, 2],
    ['UPDATE_BAG_LIST'],
    ['ADD_ITEMS', 3],
    ['UPDATE_ITEMS', 2],
    ['UPDATE_BAG_LIST'],
  ]);
  const { getItemNum, getItemData, getItemByUID, getItemsByType } = model();
  expect([WISH, CARD, 5].map(id => getItemNum.call(model(), id))).toEqual([5, 4, 0]);
  expect([getItemData.call(model(), WISH)?.series, getItemByUID.call(model(), 3n)?.count]).toEqual([1n, 2]);
  expect([getItemsByType.call(model(), 7), model().getItemNum(WISH, 7)]).toEqual([[], 0]);
});

it('items come, change and go one by one; only more of them is heard', () => {
  heardSince();
  says(ProtoMap.bagAddItem, { bagType: 1, item: item(9, WISH, 1) });
  says(ProtoMap.bagChangeItem, { bagType: 1, item: item(2, CARD, 2) });
  says(ProtoMap.bagChangeItem, { bagType: 1, item: item(2, CARD, 1) });
  says(ProtoMap.bagDelItem, { bagType: 1, series: 9n });
  says(ProtoMap.bagDelItem, { bagType: 1, series: 9n });
  expect(heard).toEqual([
    ['ADD_ITEMS_1', 9],
    ['ADD_ITEMS', 9],
    ['UPDATE_ITEMS', 2],
    ['UPDATE_ITEMS', 2],
    ['DEL_ITEM_1', 9],
    ['DEL_ITEM', 9],
  ]);
  expect(sound).toHaveBeenCalledTimes(2);
  expect([model().getItemByUID(9n), model().getItemNum(WISH)]).toEqual([undefined, 3]);
});
