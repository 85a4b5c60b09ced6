/*
 * Puts the people of a line into the left, right or middle group, gives them faces, and moves
 * their lips while the line is written. For each line the view calls enter, waits the milliseconds
 * it returns, calls speak, then rest when the text is complete, and leave before the next line.
 * The current row and its faces are shared by these calls, so enter has to come first. A portrait
 * is the player's avatar, a skeleton or a plain picture, and those who remain from line to line
 * are reused.
 */
import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { newAvatar } from '#avatar/newAvatar';
import { PLAYER } from '#common/dialogue/words';
import { DarkImage, eImgDirect } from '#common/widgets/heads/DarkImage';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { DialogueEffConfHelp } from '#config/helpers/DialogueEffConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { RES_DIR_DIALOGUE_ROLE } from '#core/res/directories';
import { type Group, Tween } from '#engine';
import { playActions } from './playActions.ts';

/**
 * The sides are indexes into a row's pic and face, and into the arrays for skeletons, pictures and
 * faces here.
 */
const LEFT = 0;
const RIGHT = 1;
type Side = typeof LEFT | typeof RIGHT;
type Portrait = AvatarDBEffect | CommonDBEffect | DarkImage;

/**
 * Marks a portrait as a skeleton; what follows it is the skeleton's name, as npc04 in
 * dragon_npc04.
 */
const SKELETON = 'dragon_';
/** Beside the player, everybody is as tall as in life. */
const SIZE = 0.8;
/** How a line places people. */
const Scene = { empty: 0, left: 1, right: 2, middle: 3, both: 4 } as const;
/**
 * A person in the middle is described by the row's left entries, so LEFT stands for the middle
 * too.
 */
const SPEAKING: Record<DialogueConf['picType'], readonly Side[]> = {
  [Scene.empty]: [],
  [Scene.left]: [LEFT],
  [Scene.right]: [RIGHT],
  [Scene.middle]: [LEFT],
  [Scene.both]: [LEFT, RIGHT],
};

/** The groups of the skin: all people, and those at the left, at the right and in the middle. */
interface Places {
  grpRole: Group;
  grpL: Group;
  grpR: Group;
  grpC: Group;
}

/** Who stands in a scene, with which face, and who of them speaks. */
export class Portraits {
  /** The player herself. */
  readonly avatar: AvatarDBEffect;

  /**
   * One for each side, kept even while something else stands there, so that somebody who returns
   * needn't be loaded again.
   */
  private readonly skeletons: [CommonDBEffect | null, CommonDBEffect | null] = [null, null];
  private readonly pictures = [new DarkImage(eImgDirect.left), new DarkImage(eImgDirect.right)] as const;
  /**
   * The places given by the skin, noted before anything moves. Each line starts from them, however
   * far an effect has carried a group.
   */
  private readonly home: readonly { group: Group; x: number; y: number }[];
  private row: DialogueConf | null = null;
  /** The faces of the last lines, which hold until others are told. */
  private known: [string, string] = ['', ''];
  /**
   * The faces of the current line. They become known just for the side a line is about, so a face
   * told while both are shown holds for that line alone.
   */
  private faces: [string, string] = ['', ''];

  constructor(private readonly places: Places) {
    const { grpL, grpR, grpC } = places;
    this.home = [grpL, grpR, grpC].map(group => ({ group, x: group.x, y: group.y }));
    this.avatar = newAvatar();
    const { avatarDBData } = this.avatar;
    avatarDBData.bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(eClothesEffId.plotDialogue);
  }

  dress(clothes: readonly number[]): void {
    // Everything comes off first, so nothing of an earlier outfit stays under the new one.
    const outfit = this.avatar.avatarDBData;
    outfit.takeOffAllPart();
    outfit.setDressByArr(clothes);
  }

  /** Places everybody, and gives the milliseconds until they have come. */
  enter(row: DialogueConf): number {
    const before = this.row;
    this.row = row;
    for (const { group, x, y } of this.home) {
      // An effect still running would go on moving the group after it has been put back.
      Tween.removeTweens(group);
      Object.assign(group, { x, y, alpha: 1, visible: true });
    }
    for (const side of [LEFT, RIGHT] as const) {
      // Somebody new at a side starts with the idle face. The same person with no face told keeps
      // the known one: after zhedang in a left scene, an empty face at the left shows zhedang
      // again.
      if (row.pic?.[side] !== before?.pic?.[side]) this.known[side] = ActionStateConst.IDLE;
      this.faces[side] = row.face?.[side] || this.known[side];
    }
    const { grpRole, grpL, grpR, grpC } = this.places;
    // Set before move is called, which reads it and plays nothing in an empty scene.
    grpRole.visible = row.picType !== Scene.empty;
    const [left, right] = grpRole.visible && row.pic ? [this.portrait(LEFT), this.portrait(RIGHT)] : [null, null];
    // In the middle scene the left portrait goes to grpC and both side groups are emptied. The
    // right one isn't shown.
    const isMiddle = row.picType === Scene.middle;
    this.put(grpL, isMiddle ? null : left, LEFT);
    this.put(grpR, isMiddle ? null : right, RIGHT);
    this.put(grpC, isMiddle ? left : null, LEFT);
    if (row.picType === Scene.left || isMiddle) this.known[LEFT] = this.faces[LEFT];
    if (row.picType === Scene.right) this.known[RIGHT] = this.faces[RIGHT];
    // Brings the one whom the line is about in front of the other. With both or the middle the
    // order stays as it was.
    if (row.picType === Scene.left) grpRole.setChildIndex(grpL, Number.POSITIVE_INFINITY);
    if (row.picType === Scene.right) grpRole.setChildIndex(grpR, Number.POSITIVE_INFINITY);
    const [ofLeft, ofRight] = this.move(row.roleInEff?.eff);
    return ofRight || ofLeft;
  }

  /** Gives the milliseconds until those have gone who go. */
  leave(): number {
    // When both sides go, the longer way counts.
    return Math.max(...this.move(this.row?.roleOutEff?.eff));
  }

  /** Whoever has the word moves his lips. A line without a name plate is told, or comes from somebody unseen. */
  speak(): void {
    const { picType = Scene.empty, picFilters = 0, nameType = 0 } = this.row ?? {};
    // nameType 0 lets nobody speak, whoever is in the picture.
    const speaking = nameType ? SPEAKING[picType] : [];
    for (const side of speaking) {
      const face = this.faces[side];
      // A darkened person is only listening and keeps the plain face. The player and plain
      // pictures have no skeleton here, so nothing is played for them.
      this.skeletonOf(side)?.play(this.isDark(side, picFilters) ? face : this.saying(side), 0, face);
    }
  }

  rest(): void {
    for (const side of [LEFT, RIGHT] as const) this.skeletonOf(side)?.play(this.faces[side], 0, this.faces[side]);
  }

  release(): void {
    for (const { group } of this.home) group.removeChildren();
    for (const skeleton of this.skeletons) skeleton?.release();
    this.avatar.release();
  }

  // ---- one of them

  private portrait(side: Side): Portrait | null {
    // Needs a row with pic, which enter checks before calling.
    const name = this.row!.pic[side];
    if (name === PLAYER) {
      // There is a single avatar for both sides, so it is turned anew each time: mirrored at the
      // right.
      this.avatar.scaleX = side === RIGHT ? -1 : 1;
      this.avatar.play(this.faces[side]);
      return this.avatar;
    }
    if (name.includes(SKELETON)) return this.skeleton(side, name.slice(name.indexOf(SKELETON) + SKELETON.length));
    // An empty name means that nobody stands at this side.
    return name ? this.pictures[side] : null;
  }

  private skeleton(side: Side, dbName: string): CommonDBEffect {
    const face = this.faces[side];
    const before = this.skeletons[side];
    // The same person stays and just changes the face, which avoids loading and a new fade.
    if (before?.dbName === dbName) {
      before.play(face, 0, face);
      return before;
    }
    // The face is played on loading and is also the one to fall back to, since the skeleton may
    // arrive after enter has finished.
    const info = { dbName, dbType: eDragonType.NPC, autoClean: false, autoPlayEffect: face, defaultIdle: face };
    const skeleton = new CommonDBEffect({ ...info, loadCompleteCallFunc: this.arrived, funcObj: this });
    // The negative scaleX turns whoever stands at the right towards the middle.
    Object.assign(skeleton, { scaleX: side === RIGHT ? -SIZE : SIZE, scaleY: SIZE });
    this.skeletons[side] = skeleton;
    before?.release();
    return skeleton;
  }

  /** Whoever comes late comes softly. */
  private arrived({ parent: group }: CommonDBEffect): void {
    // Without a group there is nothing to fade. With a tween running, the group already has an
    // entrance, whose alpha this one would disturb.
    if (!group || Tween.hasTweens(group)) return;
    group.alpha = 0;
    Tween.get(group).to({ alpha: 1 }, 160);
  }

  /** Who is there already stays as he is. */
  private put(group: Group, portrait: Portrait | null, side: Side): void {
    // Checked by identity, so a portrait that stays isn't taken out and put back. With null the
    // group is emptied.
    if (group.children[0] !== portrait) group.removeChildren();
    if (!portrait) return;
    // Adding takes the portrait out of its former group, as when the player moves from the left to
    // the middle.
    if (portrait.parent !== group) group.addChild(portrait);
    const isDark = this.isDark(side, this.row!.picFilters);
    if (portrait instanceof DarkImage) {
      // It forgets its picture when it leaves.
      portrait.source = `${RES_DIR_DIALOGUE_ROLE}${this.row!.pic[side]}.png`;
      portrait.setMask(isDark);
    } else portrait.setGray(isDark);
  }

  private isDark(side: Side, picFilters: DialogueConf['picFilters']): boolean {
    // The value names who is darkened: 2 the left, 1 the right. With 0 nobody is.
    return picFilters === (side === LEFT ? 2 : 1);
  }

  private skeletonOf(side: Side): CommonDBEffect | null {
    const skeleton = this.skeletons[side];
    // A kept skeleton without a parent isn't in the scene, for instance when the player has taken
    // its side, and mustn't be played.
    return skeleton?.parent ? skeleton : null;
  }

  private saying(side: Side): string {
    // For the face zhedang this gives zhedang_say, or zhedang again when the loaded skeleton has
    // no such animation.
    const face = this.faces[side];
    const skeleton = this.skeletons[side];
    // One that is on its way will have it, or go back to its face.
    const canSay = !skeleton?.dbAni || skeleton.getAnimationInfo(`${face}_say`);
    return canSay ? `${face}_say` : face;
  }

  // ---- coming and going

  private move(effect: string | undefined): [left: number, right: number] {
    const { getDialogueActions } = DialogueEffConfHelp;
    const actions = getDialogueActions(effect, 'in');
    // Zeros let the view go on without waiting.
    if (!actions || !this.places.grpRole.visible) return [0, 0];
    // One person alone plays the actions directly.
    if (this.row!.picType === Scene.middle) return [playActions(this.places.grpC, actions).duration, 0];
    // With two sides, the first action only names two further effects: p1 for the left and p2 for
    // the right. A name without actions leaves its side still and counts 0 ms.
    const [{ p1, p2 } = {}] = actions;
    const run = (group: Group, name: string | undefined) => {
      const own = getDialogueActions(name, 'in');
      return own ? playActions(group, own).duration : 0;
    };
    return [run(this.places.grpL, p1), run(this.places.grpR, p2)];
  }
}
