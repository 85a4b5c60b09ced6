import { beforeEach, expect, it, vi } from 'vitest';
import { Group, pass, RenderTexture, stage, type Texture } from '#engine';
import { storage } from '#engine/host/storage';
import { App } from './App.ts';
import { registerClasses } from './classes.ts';
import { HeadTextureMgr } from './HeadTextureMgr.ts';

let clotheMap: Record<number, number>;
let dressed: number[][];

class AvatarDBData {
  initData = Object.assign;
  takeOffAllPart = vi.fn();
  setDressByArr(ids: number[]): void {
    dressed.push(ids);
  }
}
class LockFrameDBEffect extends Group {
  constructor(readonly avatarDBData: AvatarDBData) {
    super();
  }
}
registerClasses({ AvatarDBData, LockFrameDBEffect });

const avatar = () => (stage.children.at(-1) as Group).children[0]!;

beforeEach(() => {
  clotheMap = { 1: 9, 2: 10 };
  dressed = [];
  storage.removeItem(HeadTextureMgr.HEAD_DATA_KEY);
  storage.removeItem(HeadTextureMgr.HEAD_VARIFY_KEY);
  App.models.DressUpModel = { data: { suitId: 1 }, getSuitData: () => ({ clotheMap }) } as never;
});

it('takes a picture for each new outfit, and tells everybody who waits', async () => {
  const heads = new HeadTextureMgr();
  const [waiting, listening] = [vi.fn(), vi.fn()];
  heads.loadHeadTexture(waiting);
  heads.addEventListener(HeadTextureMgr.ON_HEAD_TEXTURE_CHANGED, event => listening(event.data));
  heads.updateHeadTexture();
  heads.updateHeadTexture();
  pass(16 * 3);
  expect(dressed).toEqual([[10, 9]]);
  for (let i = 0; i < 2; i++) avatar().emit('EVENT_DRESS_COMPLETED');
  expect(waiting).not.toHaveBeenCalled();
  pass(112);
  expect(heads.texture).toBeInstanceOf(RenderTexture);
  expect(waiting).toHaveBeenCalledExactlyOnceWith(heads.texture);
  expect(listening).toHaveBeenCalledTimes(2);

  clotheMap = { 1: 10, 2: 9 };
  heads.updateHeadTexture();
  pass(16 * 3);
  expect(dressed).toHaveLength(1);

  // The next start.
  const again = new HeadTextureMgr();
  again.updateHeadTexture();
  pass(16 * 3);
  expect(dressed).toHaveLength(1);
  const stored = await new Promise<Texture>(resolve => again.loadHeadTexture(resolve));
  expect([stored.width, stored.height]).toEqual([120, 120]);
});

it('an unreadable picture is as good as none', async () => {
  storage.setItem(HeadTextureMgr.HEAD_DATA_KEY, 'data:image/png;base64,AAAA');
  const heads = new HeadTextureMgr();
  const waiting = vi.fn();
  heads.loadHeadTexture(waiting);
  await new Promise(setImmediate);
  heads.saveHeadTexture();
  expect(waiting).toHaveBeenCalledTimes(1);
});
