import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#core/App';
import { ConfigUtil } from '../ConfigUtil.ts';
import { ClosetConfHelp } from '../helpers/ClosetConfHelp.ts';
import { CreateRoleConfHelp } from '../helpers/CreateRoleConfHelp.ts';
import type { ClosetConf, SuitConf } from '../rows/closet.ts';
import { HAND_1 } from './closetTypes.ts';
import { byId, garment } from './testing/closet.ts';

const suit = (id: number, quality = 3, mainAttr = 1) => ({ id, quality, mainAttr, name: `套${id}` }) as SuitConf;
const clothes = [
  garment(20001, 2, { suitId: 901 }),
  garment(20002, 2, { specialArmatureName: '20002_held', subDragonList: ['20002_gd_tail', '20002_back'] }),
  garment(9001, 9, { suitId: 901, type: 9, armatureName: '' }),
  garment(12001, 12, { suitId: 902, type: 12 }),
  garment(10001, 1, { suitId: 901 }),
  garment(10002, 1, { suitId: 903 }),
];
const load = (rows: ClosetConf[], offered: number[] = []) =>
  ConfigUtil.getInstance().setTables({
    ClosetConf: byId(rows),
    SuitConf: byId([suit(901), suit(902), suit(903, 5)]),
    CreateRoleConf: { dressUpClothes: offered } as never,
  });

let owned: Record<number, { illuStatus: number }>;
beforeEach(() => {
  load(clothes);
  owned = {};
  App.models.ClosetModel = {
    getClothesData: (id: number, type: number) =>
      (clothes.find(row => row.id === id)?.type === type && owned[id]) || null,
    getSuitNum: (id: number) => clothes.filter(row => row.suitId === id && owned[row.id]).length,
  } as never;
  App.models.IllustratedModel = { getISuit: (id: number) => ({ isAwarded: id === 901 }) } as never;
});
const ids = (list: readonly { id: number }[] | undefined) => list?.map(row => row.id);

test('negative ids are default parts, poses, or a garment in its special look', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  expect(ClosetConfHelp.getClosetConf(-10000)).toMatchObject({ armatureName: '10000', slot: 1 });
  expect(ClosetConfHelp.getClosetConf(HAND_1)).toMatchObject({ armatureName: 'body_hand', slot: 777 });
  expect(ClosetConfHelp.getClosetConf(-20002).id).toBe(20002);
  expect([0, -5].map(ClosetConfHelp.getClosetConf)).toEqual([undefined, undefined]);
  expect(error).not.toHaveBeenCalled();
  expect(ClosetConfHelp.getClosetConf(5)).toBeUndefined();
  expect(error).toHaveBeenCalledWith('服装ID异常，请查看衣柜表：5已经不存在');
});

test('skeletons of a garment: the main one, "blank" for none, and the further ones with their slots', () => {
  const armatures = ClosetConfHelp.getClotheAllArmature;
  expect([armatures(20002), armatures(20002, true), armatures(20001, true), armatures(9001)]).toEqual([
    ['20002', '20002_gd_tail', '20002_back'],
    ['20002_held', '20002_gd_tail', '20002_back'],
    ['20001'],
    ['blank'],
  ]);
  expect(ClosetConfHelp.getMultiDragonConf(-20002)).toEqual({ '20002_gd_tail': 'gd_tail', '20002_back': 'back' });
  expect(ClosetConfHelp.getMultiDragonConf(20001)).toBeUndefined();
});

test('tabs and suits list their garments, also after a re-login has brought other tables', () => {
  expect(ids(ClosetConfHelp.getConfListByType(9))).toEqual([9001, 12001]);
  expect(ids(ClosetConfHelp.getConfListBySuitId(0))).toEqual([20002]);
  expect(ids(ClosetConfHelp.getSuitListByType(901)?.closetList)).toEqual([10001, 20001, 9001]);
  expect(ClosetConfHelp.getSuitListByType(0)).toBeNull();
  load(clothes.slice(1));
  expect(ids(ClosetConfHelp.getConfListByType(2))).toEqual([20002]);
  for (let login = 0; login < 2; login++) {
    load(clothes, [20002, 20001]);
    expect(ids(CreateRoleConfHelp.getClothesByType(2))).toEqual([20002, 20001]);
  }
  expect(CreateRoleConfHelp.getClothesByType(1)).toBeUndefined();
});

test('the closet shows owned clothes first, then new ones, fine ones, by attribute, by id', () => {
  const rows = [
    garment(1, 2),
    garment(2, 2, { mainAttr: 2 }),
    garment(3, 2, { quality: 5 }),
    garment(20001, 2),
    garment(20002, 2),
    garment(10001, 1, { quality: 1 }),
  ];
  owned = { 20001: { illuStatus: 0 }, 20002: { illuStatus: 1 }, 10001: { illuStatus: 1 } };
  expect(ids(rows.toSorted(ClosetConfHelp.sortCloset))).toEqual([20002, 10001, 20001, 3, 1, 2]);
  expect(ids(rows.toSorted(ClosetConfHelp.sortCloset2))).toEqual([20001, 20002, 10001, 3, 1, 2]);
  // Records of owned clothes tell nothing but their id.
  expect([{ id: 20002 }, { id: 20001 }].sort(ClosetConfHelp.sortCloset)).toEqual([{ id: 20001 }, { id: 20002 }]);
});

test('suits: complete ones whose reward waits, then the rewarded ones, then the others', () => {
  owned = Object.fromEntries([20001, 9001, 10001, 12001].map(id => [id, { illuStatus: 0 }]));
  const suits = [suit(903, 5), { suitConf: suit(901) }, suit(902)];
  expect(suits.sort(ClosetConfHelp.sortSuitCloset)).toEqual([suit(902), { suitConf: suit(901) }, suit(903, 5)]);
});

test('a search keeps the wanted qualities and puts the best for a theme first', () => {
  const rows = [
    garment(1, 2, { quality: 2, grace: 500 }),
    garment(2, 2, { quality: 4, grace: 5 }),
    garment(3, 2, { quality: 3, grace: 50 }),
    garment(4, 2, { quality: 3, grace: 50 }),
  ];
  load(rows);
  const search = (filter?: { quality?: number[]; theme?: number }) =>
    ids(
      ClosetConfHelp.getClothSearchsList(
        rows.map(({ id }) => ({ id })),
        filter,
      ),
    );
  expect(search()).toEqual([1, 2, 3, 4]);
  expect(search({ quality: [3, 4], theme: 2 })).toEqual([3, 4, 2]);
  expect(ClosetConfHelp.getClothSearchsList(null)).toEqual([]);
});
