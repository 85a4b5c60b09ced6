import {
  Emitter,
  fromDataUrl,
  Group,
  type Handler,
  Image,
  RenderTexture,
  stage,
  type Texture,
  toDataUrl,
} from '#engine';
import { storage } from '#engine/host/storage';
import { App } from './App.ts';
import { needClass } from './findClass.ts';
import { SingtonClass } from './SingtonClass.ts';
import { TimerMgr } from './time/TimerMgr.ts';
import { delayFrame } from './time/wrappers.ts';

declare module '#core/App' {
  interface Services {
    HeadTextureMgr: HeadTextureMgr;
  }
}

type HiddenAvatar = InstanceType<ReturnType<typeof needClass<'LockFrameDBEffect'>>>;

/** The picture's 120 px shall hold all of her head: she is taller than what stands in it. */
const HEAD_SCALE = 0.63;

/**
 * A small picture of the player's head. It is taken of a hidden avatar whenever her default outfit has changed, and
 * kept on the device, to be there at once at the next start.
 */
export class HeadTextureMgr extends SingtonClass {
  static readonly HEAD_TEXTURE_WIDTH = 120;
  static readonly HEAD_TEXTURE_HEIGHT = 120;
  /** Where the avatar stands below the picture's upper edge, so that only the head is in it. */
  static readonly AVATAR_EFFECT_HEIGHT = 480;
  static readonly HEAD_VARIFY_KEY = 'HEAD_VARIFY_KEY';
  static readonly HEAD_DATA_KEY = 'HEAD_DATA_KEY';
  /** Sent with each new picture. */
  static readonly ON_HEAD_TEXTURE_CHANGED = 'ON_HEAD_TEXTURE_CHANGED';

  texture: Texture | null = null;
  /** Names the outfit of the picture. */
  private headVarify: string | null = null;
  private avatarDBEffect: HiddenAvatar | null = null;
  private readonly frame = new Group();
  private onLoadCBs: ((texture: Texture) => void)[] = [];
  private isLoading = false;
  private readonly eventDispatcher = new Emitter();

  addEventListener(type: string, listener: Handler, receiver?: unknown): void {
    this.eventDispatcher.on(type, listener, receiver);
  }

  removeEventListener(type: string, listener: Handler, receiver?: unknown): void {
    this.eventDispatcher.off(type, listener, receiver);
  }

  /** Takes a new picture if the outfit is another than that of the last. */
  @delayFrame(3)
  updateHeadTexture(): void {
    const ids = this.getClotheIds().sort();
    const key = JSON.stringify(ids);
    if (!this.isChanged(key)) return;
    this.headVarify = key;
    this.updateAvatarDBEffect(ids);
  }

  /** Calls back with the picture: at once, or when there is one. */
  loadHeadTexture(callback: (texture: Texture) => void): void {
    if (this.texture) return callback(this.texture);
    this.onLoadCBs.push(callback);
    if (this.isLoading) return;
    this.isLoading = true;
    const stored = storage.getItem(HeadTextureMgr.HEAD_DATA_KEY);
    // One that cannot be read is as good as none: who waits gets the next picture.
    if (stored)
      fromDataUrl(stored)
        .then(texture => this.readBack(texture))
        .catch(() => {});
  }

  getClotheIds(): number[] {
    const model = App.getModel('DressUpModel');
    const outfit = model.data && model.getSuitData(model.data.suitId);
    return Object.values(outfit?.clotheMap ?? {});
  }

  isChanged(key: string): boolean {
    this.headVarify ??= storage.getItem(HeadTextureMgr.HEAD_VARIFY_KEY);
    return key !== this.headVarify;
  }

  updateAvatarDBEffect(ids: readonly number[]): void {
    this.avatarDBEffect ??= this.makeAvatar();
    const { avatarDBData } = this.avatarDBEffect;
    avatarDBData.takeOffAllPart();
    avatarDBData.setDressByArr(ids);
  }

  saveHeadTexture(): void {
    const picture = this.texture instanceof RenderTexture ? this.texture : new RenderTexture();
    const { HEAD_TEXTURE_WIDTH: width, HEAD_TEXTURE_HEIGHT: height } = HeadTextureMgr;
    this.texture = picture.draw(this.frame, { x: 0, y: 0, width, height }, 1);
    storage.setItem(HeadTextureMgr.HEAD_DATA_KEY, toDataUrl(picture));
    storage.setItem(HeadTextureMgr.HEAD_VARIFY_KEY, this.headVarify ?? '');
    this.answer(picture);
    this.eventDispatcher.emit(HeadTextureMgr.ON_HEAD_TEXTURE_CHANGED, picture);
  }

  /** Shows the picture on the stage, for developers. */
  testHeadTexture(): void {
    const image = stage.addChild(new Image(this.texture));
    this.addEventListener(HeadTextureMgr.ON_HEAD_TEXTURE_CHANGED, event => {
      image.source = null;
      image.source = event.data;
    });
  }

  private readBack(texture: Texture): void {
    // A picture taken meanwhile is newer.
    if (this.texture) return;
    this.texture = texture;
    this.answer(texture);
  }

  private answer(texture: Texture): void {
    const waiting = this.onLoadCBs;
    this.onLoadCBs = [];
    for (const callback of waiting) callback(texture);
  }

  private makeAvatar(): HiddenAvatar {
    const data = new (needClass('AvatarDBData'))();
    data.initData({ dbName: 'body', autoClean: false, dbType: 1 });
    const avatar = new (needClass('LockFrameDBEffect'))(data);
    avatar.x = HeadTextureMgr.HEAD_TEXTURE_WIDTH / 2;
    avatar.y = HeadTextureMgr.AVATAR_EFFECT_HEIGHT;
    avatar.scaleX = avatar.scaleY = HEAD_SCALE;
    // Each dressing has a picture of its own: the last parts may need the time.
    const dressed = () => TimerMgr.getInstance().doTimer(100, 1, () => this.saveHeadTexture(), this);
    avatar.on('EVENT_DRESS_COMPLETED', dressed);
    this.frame.x = this.frame.y = -1000;
    this.frame.width = HeadTextureMgr.HEAD_TEXTURE_WIDTH;
    this.frame.height = HeadTextureMgr.HEAD_TEXTURE_HEIGHT;
    this.frame.addChild(avatar);
    stage.addChild(this.frame);
    return avatar;
  }
}
