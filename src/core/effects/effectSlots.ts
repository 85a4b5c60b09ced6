import { type DisplayObject, type Group, Sprite, type Texture } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import type { Armature } from '#engine/skeleton/Armature';
import type { CallFunc } from '../CallFunc.ts';
import { Log } from '../Log.ts';

/** A playing skeleton, as an effect hands it to its hook. */
interface Playing {
  getArmature(): Armature;
}

/** What the slots are filled in: an effect with a hook that it calls whenever it starts an animation. */
export type SlotOwner = Group & {
  startPlayCb?: ((playing: Playing) => void) | null;
  waitingInsertSlot?: Map<string, DisplayObject>;
};

interface PicturesToInsert {
  slotNames: readonly string[];
  imgUrls: readonly string[];
  pictures: Map<string, Texture>;
  /** Known once the effect plays. */
  armature: Armature | null;
  cb: CallFunc | null;
}

/** One request an effect: a second takes the place of the first. */
const waitInsertDic = new WeakMap<SlotOwner, PicturesToInsert>();

/** Shows pictures in an effect's slots, once all of them are loaded and the effect plays. */
export function slotInsertPic(
  effect: SlotOwner,
  slotNames: readonly string[],
  imgUrls: readonly string[],
  cb: CallFunc | null = null,
): void {
  const request: PicturesToInsert = { slotNames, imgUrls, pictures: new Map(), armature: null, cb };
  waitInsertDic.set(effect, request);
  effect.startPlayCb = playing => {
    request.armature = playing.getArmature();
    insertWhenReady(effect, request);
  };
  for (const url of new Set(imgUrls)) {
    resources.load(url, (picture: Texture | null) => {
      if (!picture) return console.error('资源加载异常', url);
      Log.trace('图片：', url, '准备就绪');
      request.pictures.set(url, picture);
      insertWhenReady(effect, request);
    });
  }
}

function insertWhenReady(effect: SlotOwner, request: PicturesToInsert): void {
  const { slotNames, imgUrls, pictures, armature, cb } = request;
  if (!armature || waitInsertDic.get(effect) !== request || !imgUrls.every(url => pictures.has(url))) return;
  waitInsertDic.delete(effect);
  imgUrls.forEach((url, i) => {
    const slot = i < slotNames.length && armature.getSlot(slotNames[i]!);
    if (!slot) return;
    const sprite = new Sprite(pictures.get(url)!);
    sprite.anchorX = sprite.width / 2;
    sprite.anchorY = sprite.height / 2;
    slot.display = sprite;
    Log.trace('图片：', url, '插入=>', slotNames[i]);
  });
  cb?.exe();
}

/** Shows a component in an effect's slot, each time the effect starts an animation. Until then it is hidden. */
export function slotInsertCom(effect: SlotOwner, slotName: string, component: DisplayObject): void {
  effect.waitingInsertSlot ??= new Map();
  effect.waitingInsertSlot.set(slotName, component);
  component.visible = false;
  effect.startPlayCb = playing => {
    for (const [name, inserted] of effect.waitingInsertSlot!) {
      const slot = playing.getArmature().getSlot(name);
      if (!slot) continue;
      slot.display = inserted;
      inserted.visible = true;
    }
  };
}
