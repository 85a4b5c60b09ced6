import { DialogueEffConfHelp } from '#config/helpers/DialogueEffConfHelp';
import type { DialogueConf, DialogueEffect } from '#config/rows/dialogue';
import {
  RES_DIR_DIALOGUE_BG,
  RES_DIR_DIALOGUE_EFFECT,
  RES_DIR_DIALOGUE_ILLUSTRATION,
  RES_DIR_DIALOGUE_ROLE,
} from '#core/res/directories';
import { type Box, type DisplayObject, type Image, Tween } from '#engine';
import { playActions } from './playActions.ts';

export const BLANK_SCREEN = 'blankScreen';
/** How much larger than its picture a frame is. */
const FRAME = { width: 127, height: 125 };

/** What the skin has for it. */
interface Places {
  eBgImage: Image;
  /** The place before, which shows until the new one has come. */
  imgBgBefore: Image;
  eIllustrationImg: Image;
  eIllustrationMarkImg: Image;
  rectIllustration: Box;
  imgEffectPic: Image;
}

/** The pictures of a dialogue: where it is, full pictures, and effects. */
export class Scenery {
  private isIllustrated = false;

  constructor(private readonly places: Places) {
    places.eIllustrationMarkImg.visible = false;
  }

  /** All that a line shows, to be loaded before. */
  static picturesOf({ icon, pic, illustration }: DialogueConf): string[] {
    const roles = (pic ?? []).filter(name => name && name !== '$$' && !name.includes('dragon_'));
    return [
      ...(icon && icon !== BLANK_SCREEN ? [`${RES_DIR_DIALOGUE_BG}${icon}.jpg`] : []),
      ...roles.map(name => `${RES_DIR_DIALOGUE_ROLE}${name}.png`),
      ...(illustration ? [`${RES_DIR_DIALOGUE_ILLUSTRATION}${illustration}.jpg`] : []),
    ];
  }

  enter(row: DialogueConf): void {
    if (row.icon) this.changePlace(row);
    const { imgEffectPic } = this.places;
    imgEffectPic.source = row.effectPic ? `${RES_DIR_DIALOGUE_EFFECT}${row.effectPic}.png` : '';
    // The one before may have faded.
    if (row.effectPic) playActions(Object.assign(imgEffectPic, { alpha: 1 }), actionsOf(row.effectPicIn));
  }

  /** The new place comes over the old one. Behind both it is black. */
  private changePlace({ icon, sceneInEff }: DialogueConf): void {
    const { eBgImage, imgBgBefore } = this.places;
    for (const image of [eBgImage, imgBgBefore]) Tween.removeTweens(image);
    // As its last effect has left it.
    const { source, x, y, scaleX, scaleY, alpha } = eBgImage;
    Object.assign(imgBgBefore, { source, x, y, scaleX, scaleY, alpha });
    Object.assign(eBgImage, { x: 0, y: 0, scaleX: 1, scaleY: 1, alpha: 1, visible: true });
    eBgImage.source = icon === BLANK_SCREEN ? '' : `${RES_DIR_DIALOGUE_BG}${icon}.jpg`;
    const actions = actionsOf(sceneInEff);
    if (eBgImage.source) playActions(eBgImage, actions);
    else Tween.get(imgBgBefore).to({ alpha: 0 }, durationOf(actions));
  }

  illustrate({ illustration, illustrationInEff }: DialogueConf): void {
    const { eIllustrationImg: picture, eIllustrationMarkImg: frame, rectIllustration: ground } = this.places;
    for (const part of [picture, frame]) Tween.removeTweens(part);
    ground.visible = frame.visible = !!illustration;
    picture.source = illustration ? `${RES_DIR_DIALOGUE_ILLUSTRATION}${illustration}.jpg` : '';
    if (illustration) {
      picture.alpha = frame.alpha = 1;
      picture.visible = true;
      picture.validateNow();
      frame.width = picture.width + FRAME.width;
      frame.height = picture.height + FRAME.height;
      if (!this.isIllustrated) Tween.get(Object.assign(frame, { alpha: 0.5 })).to({ alpha: 1 }, 300);
      playActions(picture, actionsOf(illustrationInEff));
    }
    this.isIllustrated = !!illustration;
  }

  /** Gives the milliseconds until the full picture has gone. */
  leavePictures({ effectPicOut, illustrationOutEff }: DialogueConf): number {
    const {
      eIllustrationImg: picture,
      eIllustrationMarkImg: frame,
      rectIllustration: ground,
      imgEffectPic,
    } = this.places;
    leave(imgEffectPic, effectPicOut, () => clear(imgEffectPic));
    if (!illustrationOutEff) return 0;
    leave(frame, illustrationOutEff, () => hide(frame));
    return leave(picture, illustrationOutEff, () => {
      clear(picture);
      hide(ground);
    });
  }

  /** Gives how many milliseconds its effect takes. Where that leaves something to see, the next lines are still there. */
  leavePlace({ sceneOutEff }: DialogueConf): number {
    const { eBgImage, imgBgBefore } = this.places;
    if (sceneOutEff) clear(imgBgBefore);
    return leave(eBgImage, sceneOutEff, isKnown => isKnown || clear(eBgImage));
  }
}

const actionsOf = (effect: DialogueEffect | undefined) => DialogueEffConfHelp.getDialogueActions(effect?.eff, 'in');
const durationOf = (actions: ReturnType<typeof actionsOf>) =>
  (actions ?? []).reduce((sum, { time = 0, wait = 0 }) => sum + time + wait, 0);

function clear(image: Image): void {
  image.source = '';
}

function hide(part: DisplayObject): void {
  part.visible = false;
}

/** Without an effect a thing stays; one that nobody knows takes it away at once. */
function leave(part: Image, effect: DialogueEffect | undefined, gone: (isKnown: boolean) => void): number {
  if (!effect) return 0;
  const actions = actionsOf(effect);
  if (!actions) {
    gone(false);
    return 0;
  }
  const { steps, duration } = playActions(part, actions);
  steps.call(() => gone(true));
  return duration;
}
