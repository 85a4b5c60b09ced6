import { eItemType } from '#config/itemTypes';
import type { List } from '#engine';
import { Sample, Samples, type Scenes, scene } from '#look';
import type { SlotItem } from './SlotItem.ts';

const ITEMS = [
  { type: eItemType.ITEM, id: 1015, count: 2 },
  { type: eItemType.VIRTUAL_MONEY, id: 1, count: 60 },
  { type: eItemType.VIRTUAL_MONEY, id: 3, count: 128600 },
  { type: eItemType.ACCELERATE_TIME, id: 1, count: 3600 },
  { type: eItemType.MONEY_PT, id: 3, count: 7200 },
];

const KINDS = [
  'SlotItem',
  'SlotItemHaveName',
  'SlotItemName',
  'SlotItemHaveCount',
  'SlotItemVip',
  'SlotPassCheck',
  'SlotItemOpenGift',
] as const;
const LARGE = ['SlotItemBag', 'SlotCommShop'] as const;

const GARMENTS = [20020, 40007, 70022, 110010];
const SUITS = [10002, 10014, 10020, 10023];
const CLOTHES = [
  ['SlotItem', 'garments', eItemType.CLOTHES, GARMENTS],
  ['SlotItemClothes', 'drawings', eItemType.CLOTHES, GARMENTS],
  ['SlotItemBag2', 'bag', eItemType.CLOTHES_DRAWING, GARMENTS],
  ['SlotCommShop', 'goods', eItemType.CLOTHES, GARMENTS],
  ['SlotItemSuit', 'suits', eItemType.SUIT_DRAWING, SUITS],
] as const;

export default {
  slots: scene<Record<string, List>>(
    <Samples>
      {[...KINDS, ...LARGE].map(kind => (
        <Sample name={kind}>
          <list id={kind} itemRenderer={kind} layout={{ type: 'horizontal', gap: 14 }} />
        </Sample>
      ))}
    </Samples>,
    lists => {
      for (const kind of KINDS) lists[kind]!.items = ITEMS;
      for (const kind of LARGE) lists[kind]!.items = [...ITEMS.slice(0, 3), null];
      lists.SlotPassCheck!.validateNow();
      for (const row of lists.SlotPassCheck!.madeRows as SlotItem[]) {
        const got = row.part('imgGx');
        if (got) got.visible = row.itemIndex < 2;
      }
    },
  ),

  clothesSlots: scene<Record<string, List>>(
    <Samples>
      {CLOTHES.map(([kind, name]) => (
        <Sample name={`${kind}: ${name}`}>
          <list id={name} itemRenderer={kind} layout={{ type: 'horizontal', gap: 14 }} />
        </Sample>
      ))}
    </Samples>,
    lists => {
      for (const [, name, type, ids] of CLOTHES) lists[name]!.items = ids.map((id, i) => ({ type, id, count: i }));
    },
  ),
} satisfies Scenes;
