import { ConfigUtil } from '#config/ConfigUtil';
import { DEFAULT_PART, DEFAULT_PART_CONF, HAND_1 } from '#config/outfits/closetTypes';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { type DisplayObject, frame, Group, stage } from '#engine';
import type { Bytes, Later } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import type { AnimationData, SkeletonData } from '#engine/skeleton/format';
import { encodePartArchive } from '#tools/world/archives/partArchive';
import { AvatarDBData } from '../AvatarDBData.ts';
import { AvatarDBEffect } from '../AvatarDBEffect.ts';
import { DragonBonesArmature } from '../DragonBonesArmature.ts';
import type { BaseUIEntity } from '../entities/BaseUIEntity.ts';
import { avatarServices } from '../services.ts';

/**
 * A small wardrobe for tests of avatars: five garments for each slot, new ones in every test, which no avatar knows yet.
 * Each shows a picture in the place of its kind and one in a place of its own, so that whatever is left behind or covered
 * can be seen. Tails hang in the body as skeletons of their own, effects lie before and behind it.
 */
const WEARING = [1, 2, 3, 4, 5, 6, 7, 8, 9, 12, 13, 21, 22, 99];
const [HELD, TAIL, EFFECT] = [13, 22, 99];
const ON_HAND = [12, 21];
const numbers = [1, 2, 3, 4, 5];
let series = 0;

export const garment = (slot: number, number: number) => slot * 10_000 + series * 10 + number;
export const garments = () => WEARING.flatMap(slot => numbers.map(number => garment(slot, number)));
const slotOf = (id: number) => DEFAULT_PART_CONF[id]?.slot ?? Math.floor(id / 10_000);

function rowOf(id: number): Partial<ClosetConf> {
  const slot = slotOf(id);
  return {
    id,
    slot,
    armatureName: `${id}`,
    ...(ON_HAND.includes(slot) && { specialArmatureName: `${id}_closed` }),
    ...(slot === HELD && { bChangeHand: 1 }),
    ...(slot === TAIL && { subDragonList: [`${id}_gd_tail`] }),
    ...(slot === EFFECT && { subDragonList: [`${id}_gd_1`, `${id}_gd_2`] }),
  };
}

// ---- skeletons

const OWN = ['torso', 'body-hand-R_73750'];
const FIST = 'fist';

/** The places in the body that a skeleton fills. */
function placesOf(name: string): string[] {
  if (name.startsWith('body_hand')) return [FIST];
  const id = Number.parseInt(name, 10);
  return name.endsWith('0000') ? [`kind${slotOf(-id)}`] : [`kind${slotOf(id)}`, `own${slotOf(id)}-${id % 10}`];
}
const bodyPlaces = [
  ...OWN,
  FIST,
  'gd_tail',
  ...WEARING.flatMap(slot => [`kind${slot}`, ...numbers.map(number => `own${slot}-${number}`)]),
];

const moves = (name: string): AnimationData => ({
  name,
  duration: 24,
  bone: [{ name: 'root', rotateFrame: [{ duration: 24, tweenEasing: 0 }, { rotate: 90 }] }],
});

function skeletonFiles(
  name: string,
  slots: readonly string[],
  picture = (slot: string) => `${name}:${slot}`,
): Record<string, Uint8Array> {
  const data: SkeletonData = {
    name,
    armature: [
      {
        name,
        bone: [{ name: 'root' }],
        slot: slots.map(slot => ({ name: slot, parent: 'root' })),
        skin: [{ slot: slots.map(slot => ({ name: slot, display: [{ name: picture(slot) }] })) }],
        animation: ['idle', 'happy'].map(moves),
      },
    ],
  };
  const names = [...new Set(['blank', ...slots.map(picture)])];
  const SubTexture = names.map(sprite => ({ name: sprite, x: 0, y: 0, width: 1, height: 1 }));
  const text = (value: object) => new TextEncoder().encode(JSON.stringify(value));
  return {
    [`${name}_ske.json`]: text(data),
    [`${name}_tex.json`]: text({ name, imagePath: '', width: 1, height: 1, SubTexture }),
    [`${name}_tex.png`]: new Uint8Array([0x89, 0x50, 0x4e, 0x47, ...Array(15).fill(0), 1, 0, 0, 0, 1]),
  };
}

/** The file that lies at an address: an archive, or one of a skeleton that has three loose files and a slot "limb". */
export function fileAt(url: string): Bytes {
  const file = url.split('/').at(-1)!;
  if (file.endsWith('.bin')) return archive(file.replace('.bin', ''));
  return new Uint8Array(skeletonFiles(file.replace(/_(ske|tex)\..*/, ''), ['limb'])[file]!);
}

function archive(name: string): Bytes {
  if (name === 'body') {
    return encoded(skeletonFiles(name, bodyPlaces, slot => (OWN.includes(slot) ? slot : 'blank')));
  }
  const main = skeletonFiles(name, placesOf(name), name === 'body_hand_2' ? () => 'blank' : undefined);
  const further = rowOf(Number.parseInt(name, 10)).subDragonList ?? [];
  return encoded(Object.assign(main, ...further.map(sub => skeletonFiles(sub, ['limb']))));
}

function encoded(files: Record<string, Uint8Array>): Bytes {
  return new Uint8Array(encodePartArchive(files));
}

// ---- for tests

/** Serves a new wardrobe. A test may have files come late, broken or never. */
export function openWardrobe(deliver: (url: string) => Later<Bytes> = fileAt): void {
  series++;
  stage.removeChildren();
  App.provide(avatarServices);
  const ClosetConf = Object.fromEntries(garments().map(id => [id, rowOf(id)]));
  ConfigUtil.getInstance().setTables({ ClosetConf } as never);
  resources.readFile = deliver;
}

/** An avatar on the stage, which nobody has seen yet. */
export function newAvatar(ids: readonly number[] = [], Avatar = AvatarDBEffect): AvatarDBEffect {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: 'idle', bShowClotheEff: true });
  if (ids.length) data.setDressByArr(ids);
  return stage.addChild(new Avatar(data));
}

/** Lets frames pass, and between them whatever arrives. */
export async function passFrames(count: number, ms = 1000 / 60): Promise<void> {
  for (let i = 0; i < count; i++) {
    await new Promise(setImmediate);
    frame(ms);
  }
}

/** The pictures and skeletons that the avatar shows. */
export function drawnOn(avatar: AvatarDBEffect): string[] {
  const { slots } = avatar.dbAni!.getArmature();
  const shown = slots.filter(({ display }) => display?.visible).map(slot => nameOf(slot.displayList[0]!));
  const layers = avatar.children.filter(child => child instanceof Group && !(child instanceof DragonBonesArmature));
  const effects = layers.flatMap(layer => (layer as Group).children as BaseUIEntity[]).map(entity => entity.dbName);
  return [...shown, ...effects].filter(name => name !== 'blank').sort();
}

function nameOf(display: DisplayObject | { name: string }): string {
  return display instanceof DragonBonesArmature ? display.getArmature().name : display.name;
}

/** What an outfit should look like while some of its skeletons cannot be had. */
export function picturesOf({ partDic }: AvatarDBData, without: readonly string[] = []): string[] {
  const isClosed = partDic[777] === HAND_1;
  const skeletonOf = (id: number) => (isClosed && ON_HAND.includes(slotOf(id)) ? `${id}_closed` : `${Math.abs(id)}`);
  const worn = Object.values(partDic).filter(id => id !== HAND_1 && !without.includes(skeletonOf(id)));
  const slots = worn.map(slotOf);
  const isBare = (slot: number) => !slots.includes(slot) && !(slots.includes(2) && (slot === 4 || slot === 5));
  const covers = [1, 4, 5, 8].filter(isBare).map(slot => DEFAULT_PART[slot]!);
  const shown = [...worn, ...covers].flatMap(id => [
    ...placesOf(skeletonOf(id)).map(place => `${skeletonOf(id)}:${place}`),
    ...(rowOf(id).subDragonList ?? []),
  ]);
  return [...shown, ...(isClosed ? ['torso', `body_hand:${FIST}`] : OWN)].sort();
}
