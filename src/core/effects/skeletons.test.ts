/*
 * Tests what fills the slots of a playing skeleton, how an avatar changes clothes and how a
 * skeleton effect is copied. Nothing is really loaded or played: `resources.load` is replaced by a
 * list of waiting callbacks, `arrive` answers them and `start` calls the effect's hook. A test can
 * thereby put the arrival of pictures and the start of the animation in whichever order it needs.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Group, ImageSource, Sprite, Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { Armature } from '#engine/skeleton/Armature';
import { Rig } from '#engine/skeleton/Rig';
import { CallFunc } from '../CallFunc.ts';
import { registerClasses } from '../classes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import type { SlotOwner } from './effectSlots.ts';

/**
 * The size of 20 by 10 is what makes the anchor 10, 5 in the first test, half of each side.
 */
const picture = () => new Texture(new ImageSource(20, 10));
const rig = new Rig(
  {
    name: 'score',
    bone: [{ name: 'root' }],
    slot: ['shop', 'goods'].map(name => ({ name, parent: 'root' })),
    skin: [],
    animation: [],
  },
  24,
  { texture: () => null, rig: () => null },
);

describe('the slots of an effect', () => {
  let armature: Armature;
  let effect: SlotOwner;
  let inserted: number;
  /** Pictures on their way, by address. */
  let coming: [string, (picture: Texture | null) => void][];

  const insert = (slots: string[], urls: string[], into = effect) =>
    CommonUtils.slotInsertPic(into, slots, urls, new CallFunc(() => inserted++, effect));
  // Answers every request for the address, so two effects that share a picture both get it.
  // Entries stay in the list afterwards.
  const arrive = (url: string) => {
    for (const [address, callback] of coming) if (address === url) callback(picture());
  };
  // Reads `armature` at the moment of the call, which lets a test swap it between two starts.
  const start = (of = effect) => of.startPlayCb!({ getArmature: () => armature });

  beforeEach(() => {
    armature = new Armature(rig);
    effect = new Group();
    inserted = 0;
    coming = [];
    vi.spyOn(resources, 'load').mockImplementation((url, callback) => coming.push([url, t => callback(t, url)]));
  });

  it('show their pictures once all have arrived and the effect plays, whichever comes last', () => {
    insert(['shop', 'none', 'goods'], ['a.png', 'b.png']);
    arrive('a.png');
    start();
    expect(armature.getSlot('shop')!.display).toBeNull();
    arrive('b.png');
    // The request was dropped when `b.png` completed it, so this second start inserts nothing and
    // the count stays at 1.
    start();
    expect(armature.getSlot('shop')!.display).toMatchObject({ anchorX: 10, anchorY: 5 });
    // Pictures and slots are paired by position: `b.png` belongs to `none`, a slot the rig lacks,
    // and is skipped. `goods` is third and has no picture.
    expect(armature.getSlot('goods')!.display).toBeNull();
    expect(inserted).toBe(1);
  });

  it('wait for all pictures also where two effects share one', () => {
    const other: SlotOwner = new Group();
    insert(['shop', 'goods'], ['shared.png', 'own.png']);
    insert(['shop'], ['shared.png'], other);
    start();
    arrive('shared.png');
    // The first effect plays but lacks `own.png`; the other has its picture but does not play yet.
    expect(inserted).toBe(0);
    start(other);
    expect(inserted).toBe(1);
    arrive('own.png');
    expect(inserted).toBe(2);
  });

  it('take components at every start of the effect, and hide them until the first', () => {
    const shop = new Group();
    const goods = new Sprite();
    CommonUtils.slotInsertCom(effect, 'shop', shop);
    CommonUtils.slotInsertCom(effect, 'goods', goods);
    expect(goods.visible).toBe(false);
    for (let i = 0; i < 2; i++) {
      start();
      expect([armature.getSlot('shop')!.display, armature.getSlot('goods')!.display]).toEqual([shop, goods]);
      expect(goods.visible).toBe(true);
      // A new armature has empty slots, so the second round passes only if the hook puts the
      // components in again.
      armature = new Armature(rig);
    }
  });
});

describe('an avatar that is dressed anew', () => {
  it.each([
    ['in what it wears', [1, 2, 3], []],
    [
      'in a dress instead of top and bottom',
      [1, 9],
      [
        ['takeOffDress', [2, 3]],
        ['setDressByArr', [1, 9]],
      ],
    ],
    [
      'in one other garment',
      [1, 2, 9],
      [
        ['takeOffDress', [3]],
        ['setDressByArr', [1, 2, 9]],
      ],
    ],
    ['in other garments', [2, 8, 9], [['takeOffAllPart'], ['setDressByArr', [2, 8, 9]]]],
    ['in one more', [1, 2, 3, 9], [['setDressByArr', [1, 2, 3, 9]]]],
    ['in nothing', [], [['takeOffAllPart'], ['setDressByArr', []]]],
  ])('%s changes no more than it must', (_, ids, steps) => {
    // Calls are noted in order, so the comparison also proves that garments come off before others
    // go on. `setDressByArr` is expected with the full new list, not just the difference.
    const done: unknown[] = [];
    const note =
      (step: string) =>
      (...args: unknown[]) =>
        done.push([step, ...args]);
    // Wears 1, 2 and 3. The entries 0 and -80000 must not count as garments, or the first row,
    // which asks for just those three, would expect some call.
    const avatar = {
      initData: note('initData'),
      partDic: { 1: 1, 4: 2, 5: 3, 6: 0, 8: -80000 },
      takeOffDress: note('takeOffDress'),
      takeOffAllPart: note('takeOffAllPart'),
      setDressByArr: note('setDressByArr'),
    };
    CommonUtils.updateAvatarDbData(avatar, ids);
    expect(done).toEqual(steps);
  });
});

it('a copied skeleton has the same description, but calls nobody', () => {
  // Empty on purpose of the check below: each field found in `info` must have been assigned from
  // outside.
  class DBEffectData {}
  class CommonDBEffect extends Group {
    onLoadCompleted = vi.fn();
    /**
     * `loadNow` is true by default, so the false expected below must have been passed by the
     * copying code.
     */
    constructor(
      readonly info: DBEffectData,
      readonly loadNow = true,
    ) {
      super();
    }
  }
  registerClasses({ DBEffectData, CommonDBEffect, DragonRes: Object.assign(class {}, { getRes: () => ({}) }) });
  // A callback and its owner go in here, yet the copy's description is expected to hold null for
  // both.
  const data = CommonUtils.getDBEffectData('boom', () => {}, rig, false);
  const copy = CommonUtils.copyCommonDBEffect(data) as unknown as CommonDBEffect;
  expect(copy.info).toEqual({
    dbName: 'boom',
    dbType: 6,
    autoClean: false,
    loopTime: 1,
    onceCB: null,
    onceTar: null,
    funcObj: null,
    loadCompleteCallFunc: null,
  });
  expect(copy).toMatchObject({ loadNow: false, bRecommend: true });
  expect(copy.onLoadCompleted).toHaveBeenCalledWith('boom');
  expect([2, 6].map(kind => CommonUtils.checkDbEffectReady('boom', kind))).toEqual([true, false]);
});
