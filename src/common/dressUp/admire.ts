import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { App } from '#core/App';
import { RES_DIR_DRESS_UP } from '#core/res/directories';
import { Ease, Group, Image, Tween } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';

const SOUND = 'change_clothes';
const LIGHT = `${RES_DIR_DRESS_UP}light.png`;
/** Where she is widest, as she stands 740 high. */
const HEART = { x: 0, y: -400 };
/** From there: where the sparkles rise to, and how large they get. */
const SPARKLES = [
  [-170, -190, 1.1],
  [150, -250, 0.8],
  [190, -20, 1.2],
  [-200, 60, 0.8],
  [130, 190, 0.9],
  [-120, 250, 1.1],
  [30, -330, 0.9],
] as const;

/** On a slow line both would come when the moment is over. */
export function prepareMoments(): void {
  for (const source of [`${SOUND}_mp3`, LIGHT]) resources.load(source, () => {});
}

/** She has something else on: the player hears it, a light goes up behind her, and she turns a little to show it. */
export function admire(avatar: AvatarDBEffect): void {
  App.SoundMgr.playUIEffect(SOUND);
  shine(avatar, SPARKLES.slice(0, 4));
  const pose = { rotation: avatar.rotation };
  const follow = () => {
    avatar.rotation = pose.rotation;
  };
  Tween.get(pose, { onChange: follow })
    .to({ rotation: -1.4 }, 130, Ease.quadOut)
    .to({ rotation: 0.9 }, 190, Ease.sineInOut)
    .to({ rotation: 0 }, 180, Ease.sineInOut);
}

/** She keeps this outfit, and is happy with it. */
export function celebrate(avatar: AvatarDBEffect): void {
  App.SoundMgr.playUIEffect(SOUND);
  shine(avatar, SPARKLES);
  avatar.play(ActionStateConst.HAPPY, 1);
}

function shine(avatar: AvatarDBEffect, sparkles: readonly (readonly [number, number, number])[]): void {
  const her = avatar.parent;
  if (!her) return;
  // Her place follows from her group's size, which all this mustn't change.
  const light = Object.assign(middle(new Image(LIGHT), 256), { includeInLayout: false });
  her.addChildAt(light, her.children.indexOf(avatar));
  Object.assign(light, HEART, { alpha: 0, scaleX: 2, scaleY: 2.6 });
  Tween.get(light)
    .to({ alpha: 1, scaleX: 2.8, scaleY: 3.6 }, 160, Ease.quadOut)
    .to({ alpha: 0 }, 540, Ease.sineIn)
    .call(() => light.removeFromParent());

  const air = her.addChild(new Group());
  air.touchEnabled = air.touchChildren = air.includeInLayout = false;
  for (const [i, [x, y, size]] of sparkles.entries()) {
    const sparkle = air.addChild(middle(new Image('kit_json.sparkle'), 32));
    Object.assign(sparkle, { x: HEART.x + x * 0.7, y: HEART.y + y * 0.7 + 30, scaleX: 0, scaleY: 0 });
    Tween.get(sparkle)
      .wait(40 * i)
      .to({ x: HEART.x + x, y: HEART.y + y, scaleX: size, scaleY: size }, 240, Ease.backOut)
      .to({ y: HEART.y + y - 24, scaleX: 0, scaleY: 0 }, 320, Ease.sineIn);
  }
  Tween.get(air)
    .wait(40 * sparkles.length + 560)
    .call(() => air.removeFromParent());
}

function middle(image: Image, size: number): Image {
  return Object.assign(image, { width: size, height: size, anchorX: size / 2, anchorY: size / 2, touchEnabled: false });
}
