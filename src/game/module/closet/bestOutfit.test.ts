import { beforeEach, expect, it } from 'vitest';
import { ConfigUtil } from '#config/ConfigUtil';
import { byId, garment } from '#config/outfits/testing/closet';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import features from './index.ts';

registerClasses(features);
const SLOTS = 'hair dress coat top bottom socks shoes makeup hat ear neck hand held face'.split(' ');
const CHARM = 1;
let model: InstanceType<(typeof features)['ClosetModel']>;

beforeEach(() => {
  model = new features.ClosetCtrl().getModel();
  App.models.ClosetModel = model;
});

/** A piece in words: its slot, what it is worth for charm, and "new" where the collection marks it. */
function piece(words: string, index: number) {
  const [name, charm, mark] = words.split(' ') as [string, string, string?];
  const slot = name === 'effect' ? 99 : SLOTS.indexOf(name) + 1;
  const row = garment(slot * 100 + index, slot, { name: words, charm: Number(charm) });
  return { row, record: { id: row.id, count: 1, dressUpStatus: 0, addTime: 0, illuStatus: mark ? 1 : 0 } };
}

/** The best outfit from these clothes, of which one may be required; in brackets it isn't owned. */
function best(clothes: string, required = '', withEffect = false): string {
  const isOwned = !required.startsWith('(');
  const wanted = piece(required.replace(/[()]/g, ''), 99);
  const owned = clothes.split(', ').map(piece);
  if (required && isOwned) owned.push(wanted);
  const rows = [...owned, wanted].map(({ row }) => row);
  ConfigUtil.getInstance().setTables({ ClosetConf: byId(rows), SuitConf: {} } as never);
  model.initClotheList(owned.map(({ record }) => record));
  const outfit = model.getClotheMaxList(CHARM, required ? wanted.row : null, withEffect);
  return outfit.map(({ name }) => name).join(', ');
}

it.each([
  // One of each slot, and three accessories: of equal ones those of the lower slots.
  ['shoes 1, hair 5, hair 9, coat 2', 'hair 9, coat 2, shoes 1'],
  ['ear 30, neck 50, hand 50, held 20, face 40', 'neck 50, hand 50, face 40'],
  // A dress, or a top and a bottom.
  ['top 70', ''],
  ['top 70, dress 1', 'dress 1'],
  ['dress 120, top 70, bottom 50', 'dress 120'],
  ['dress 120, bottom 50, top 71', 'top 71, bottom 50'],
  ['top 0, bottom 0', 'top 0, bottom 0'],
  // Of equal pieces the one that the closet shows first.
  ['hair 5, hair 5 new, hair 5', 'hair 5 new'],
  ['hair 5, effect 900', 'hair 5'],
])('of %s it takes %s', (clothes, outfit) => {
  expect(best(clothes)).toBe(outfit);
});

it.each([
  ['ear 90, neck 80, hand 70', 'face 1', 'face 1, ear 90, neck 80'],
  ['ear 90, neck 80, hand 70', '(hat 1)', 'ear 90, neck 80'],
  ['hair 5, shoes 9', 'shoes 1', 'hair 5, shoes 1'],
  ['hair 5, shoes 9', '(shoes 1)', 'hair 5'],
  ['dress 9, top 90, bottom 90', 'dress 1', 'dress 1'],
  ['dress 9, top 90, bottom 90', '(dress 1)', ''],
  ['dress 900, top 90, bottom 3', 'top 1', 'top 1, bottom 3'],
  ['dress 900, top 90', 'top 1', ''],
  ['hair 5', 'effect 9', 'hair 5'],
])('of %s around %s it takes %s', (clothes, required, outfit) => {
  expect(best(clothes, required)).toBe(outfit);
});

it('takes an effect only where effects count', () => {
  expect(best('dress 1, effect 9, ear 4, hair 2', '', true)).toBe('hair 2, ear 4, effect 9, dress 1');
});
