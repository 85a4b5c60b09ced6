import { ConfigUtil } from '#config/ConfigUtil';
import { CL_CLOTHES, CL_HAIR, CL_MAKEUP, CL_PANTS, HAND_1 } from '#config/closetTypes';
import { App } from '#core/App';
import { frame, stage } from '#engine';
import type { Bytes, Later } from '#engine/assets/files';
import { resources } from '#engine/assets/ResourceLoader';
import type { AnimationData, SkeletonData } from '#engine/skeleton/format';
import { encodePartArchive } from '#tools/world/partArchive';
import { AvatarDBData } from '../avatar/AvatarDBData.ts';
import { AvatarDBEffect } from '../avatar/AvatarDBEffect.ts';
import { avatarServices } from '../avatar/services.ts';

/**
 * A small wardrobe for tests of avatars: five garments for each slot. Every garment shows one picture in the place of
 * its kind and one in a place of its own, so that whatever is left behind or covered can be seen.
 */
const WEARING = [1, 2, 3, 4, 5, 6, 7, 8, 9, 12, 13, 21];
const HELD = 13;
const ON_HAND = [12, 21];
const numbers = [1, 2, 3, 4, 5];
export const garment = (slot: number, number: number) => slot * 10_000 + number;

export const rows = WEARING.flatMap(slot =>
  numbers.map(number => {
    const id = garment(slot, number);
    return {
      id,
      slot,
      armatureName: `${id}`,
      ...(ON_HAND.includes(slot) && { specialArmatureName: `${id}_closed` }),
      ...(slot === HELD && { bChangeHand: 1 }),
    };
  }),
);

/** The places in the body that a skeleton fills. */
const places: Record<string, string[]> = {
  [CL_HAIR]: ['kind1'],
  [CL_CLOTHES]: ['kind4'],
  [CL_PANTS]: ['kind5'],
  [CL_MAKEUP]: ['kind8'],
  body_hand: ['fist'],
  body_hand_2: ['fist'],
};
for (const { id, slot, specialArmatureName: closed } of rows) {
  places[id] = [`kind${slot}`, `own${id}`];
  if (closed) places[closed] = places[id];
}
const OWN = ['torso', 'body-hand-R_73750'];
const bodyPlaces = [...OWN, ...new Set(Object.values(places).flat())];

const moves = (name: string): AnimationData => ({
  name,
  duration: 24,
  bone: [{ name: 'root', rotateFrame: [{ duration: 24, tweenEasing: 0 }, { rotate: 90 }] }],
});

function skeleton(
  name: string,
  slots: readonly string[],
  picture: (slot: string) => string,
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

/** The archive that lies at an address. */
export function archive(url: string): Bytes {
  const name = url.split('/').at(-1)!.replace('.bin', '');
  const files =
    name === 'body'
      ? skeleton(name, bodyPlaces, slot => (OWN.includes(slot) ? slot : 'blank'))
      : skeleton(name, places[name]!, slot => (name === 'body_hand_2' ? 'blank' : `${name}:${slot}`));
  return new Uint8Array(encodePartArchive(files));
}

/** Serves the wardrobe. A test may have files come late, broken or never. */
export function openWardrobe(deliver: (url: string) => Later<Bytes> = archive): void {
  App.provide(avatarServices);
  ConfigUtil.getInstance().setTables({ ClosetConf: Object.fromEntries(rows.map(row => [row.id, row])) } as never);
  resources.readFile = deliver;
}

/** An avatar on the stage, that has not been dressed yet. */
export function newAvatar<T extends AvatarDBEffect = AvatarDBEffect>(
  ids: readonly number[] = [],
  Avatar = AvatarDBEffect as new (
    data: AvatarDBData,
  ) => T,
): T {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: 'idle' });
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

/** The pictures that the body shows. */
export function drawnOn(avatar: AvatarDBEffect): string[] {
  const slots = avatar.dbAni!.getArmature().slots.filter(({ display }) => display?.visible);
  const names = slots.map(slot => (slot.displayList[0] as { name: string }).name);
  return names.filter(name => name !== 'blank').sort();
}

/** The pictures of an outfit, as they should be. */
export function picturesOf({ partDic }: AvatarDBData, without: readonly string[] = []): string[] {
  const isClosed = partDic[777] === HAND_1;
  const names = Object.values(partDic).flatMap(id => {
    if (id === HAND_1) return ['body_hand'];
    const slot = rows.find(row => row.id === id)?.slot ?? 0;
    return `${Math.abs(id)}${isClosed && ON_HAND.includes(slot) ? '_closed' : ''}`;
  });
  const shown = names
    .filter(name => !without.includes(name))
    .flatMap(name => places[name]!.map(slot => `${name}:${slot}`));
  return [...shown, ...(isClosed ? ['torso'] : OWN)].sort();
}
