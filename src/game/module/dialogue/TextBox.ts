import { Typewriter } from '#common/dialogue/Typewriter';
import { PLAYER, speakerName, spoken } from '#common/dialogue/words';
import { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import { DialogueEffConfHelp } from '#config/helpers/DialogueEffConfHelp';
import type { DialogueAction, DialogueConf, DialogueMove } from '#config/rows/dialogue';
import { getTextSize } from '#core/texts/textSize';
import { delayFrame } from '#core/time/wrappers';
import { type Box, type Group, type Image, type Label, Tween } from '#engine';
import { opacity } from '#engine/skin';
import { playActions } from './playActions.ts';

/** How a line is said. */
const Talk = { bare: 0, said: 1, told: 2, byThing: 3, thought: 4, shouted: 5 } as const;
const INK = { dark: 0x58596a, light: 0xf4f0fe };
/** Heights of the words' middle: above the lower edge, and in the open while she thinks. */
const Y = { box: 875, thought: 560 };
const TEXT = { width: 590, height: 120, line: 28 };
const HER_PLATE = { picture: 1, outline: 0xeb5c77 };
const OTHER_PLATE = { picture: 2, outline: 0x6777ed };
/** Who she is before she has a name. */
const NAMELESS = '我';

/** What the skin has for it. */
interface Places {
  eStrGroup: Group;
  eStrBgImage: Image;
  eStrLabel: Label;
  eNameGroup: Group;
  eNameDiImage: Image;
  eNameLabel: Label;
  imgDubaiTop: Image;
  imgDubaiBottom: Image;
  rectTakeBg: Box;
}

/** What is said, and who says it. */
export class TextBox {
  readonly writer: Typewriter;
  private readonly x: number;

  constructor(
    private readonly places: Places,
    onWritten: () => void,
  ) {
    this.writer = new Typewriter(places.eStrLabel, onWritten);
    this.x = places.eStrGroup.x;
    places.eStrGroup.visible = false;
  }

  static isThought(row: DialogueConf | undefined): boolean {
    return row?.strType === Talk.thought;
  }

  enter(row: DialogueConf): void {
    const { eStrGroup, eStrBgImage, eNameGroup, eNameLabel, imgDubaiTop, imgDubaiBottom } = this.places;
    const isThought = TextBox.isThought(row);
    Tween.removeTweens(eStrGroup);
    Object.assign(eStrGroup, { x: this.x, y: isThought ? Y.thought : Y.box, alpha: 1, visible: true });
    const isSameSpeaker = eNameGroup.visible && eNameLabel.text === speakerName(row.name);
    eNameGroup.visible = isSameSpeaker;

    eStrBgImage.visible = row.strType > Talk.bare && !isThought;
    const box = row.strType === Talk.byThing ? Talk.shouted : row.strType;
    if (eStrBgImage.visible) eStrBgImage.source = `dialogue_json.dialogueBg_${box}`;
    imgDubaiTop.source = isThought ? 'image-qpk-01_png' : '';
    imgDubaiBottom.source = isThought ? 'image-qpk-02_png' : '';
    this.dim(isThought);
    this.write(row);
    this.showName(row, !isSameSpeaker);
    if (row.strType === Talk.shouted) playActions(eStrGroup, DialogueEffConfHelp.getDialogueActions('shakeEff', 'in'));
    else this.moveBox(row.dailogInEff?.eff);
  }

  /** Gives the milliseconds until it has gone; mostly it stays for the next line. */
  leave({ strType, sceneOutEff, dailogOutEff }: DialogueConf): number {
    const { eStrGroup } = this.places;
    Tween.removeTweens(eStrGroup);
    if (strType === Talk.thought || sceneOutEff?.eff) eStrGroup.visible = false;
    if (sceneOutEff?.eff) return 0;
    this.dim(false);
    if (!dailogOutEff) return 0;
    const actions = DialogueEffConfHelp.getDialogueActions(dailogOutEff.eff, 'in');
    if (actions) return playActions(eStrGroup, actions).duration;
    eStrGroup.visible = false;
    return 0;
  }

  hide(): void {
    this.places.eStrGroup.visible = false;
  }

  private write({ str, strType }: DialogueConf): void {
    const { eStrLabel } = this.places;
    const words = spoken(str);
    const isLight = strType === Talk.told || strType === Talk.thought;
    eStrLabel.textColor = isLight ? INK.light : INK.dark;
    eStrLabel.textAlign = strType === Talk.thought ? 'center' : 'left';
    eStrLabel.height = TEXT.height;
    if (strType === Talk.bare) {
      const [onOneLine] = getTextSize(words.map(run => run.text).join(''), eStrLabel.fontFamily, eStrLabel.size, 1e5);
      eStrLabel.height = TEXT.line * Math.ceil(onOneLine / TEXT.width);
    }
    this.writer.write(words);
  }

  /** The scene steps back while she thinks. */
  private dim(on: boolean): void {
    const { rectTakeBg } = this.places;
    if (!on && !rectTakeBg.visible) return;
    if (on && !rectTakeBg.visible) rectTakeBg.alpha = 0;
    rectTakeBg.visible = true;
    const fade = Tween.get(rectTakeBg, { override: true }).to({ alpha: on ? opacity.scrim : 0 }, 400);
    if (!on) fade.set({ visible: false });
  }

  /** Effects of the box are told in places of the screen. */
  private moveBox(effect: string | undefined): void {
    const { eStrGroup, eStrBgImage } = this.places;
    const actions = DialogueEffConfHelp.getDialogueActions(effect, 'in');
    Tween.removeTweens(eStrBgImage);
    Object.assign(eStrBgImage, { x: 0, y: 0, alpha: 1 });
    if (!actions) return;
    const left = eStrGroup.x - eStrBgImage.width / 2;
    const top = eStrGroup.y - eStrBgImage.height / 2;
    const inside = (move: DialogueMove | undefined) =>
      move && {
        ...move,
        ...(move.x !== undefined && { x: move.x - left }),
        ...(move.y !== undefined && { y: move.y - top }),
      };
    const placed = ({ preSet, action, ...rest }: DialogueAction): DialogueAction => {
      const [first, then] = [inside(preSet), inside(action)];
      return { ...rest, ...(first && { preSet: first }), ...(then && { action: then }) };
    };
    playActions(eStrBgImage, actions.map(placed));
  }

  // ---- the name

  @delayFrame(3)
  private showName({ id, name, nameType, strType, dailogInEff }: DialogueConf, isNew: boolean): void {
    const { eNameGroup, eNameDiImage, eNameLabel } = this.places;
    eNameGroup.visible = nameType > 0 && strType !== Talk.thought;
    const text = speakerName(name);
    eNameLabel.text = text;
    const isHer = name.includes(PLAYER) || (id === CreateRoleConfHelp.conf().script && name === NAMELESS);
    const plate = isHer ? HER_PLATE : OTHER_PLATE;
    const isRight = nameType === 2;
    eNameGroup.x = isRight ? 430 : 0;
    eNameDiImage.source = `dialogue_json.image-title-0${plate.picture}`;
    eNameDiImage.width = 98 + eNameLabel.textWidth;
    eNameDiImage.scaleX = isRight ? -1 : 1;
    for (const [part, edge] of [
      [eNameDiImage, 34],
      [eNameLabel, 64],
    ] as const) {
      part.left = isRight ? Number.NaN : edge;
      part.right = isRight ? edge : Number.NaN;
    }
    eNameLabel.strokeColor = plate.outline;
    if (!dailogInEff || !isNew || strType === Talk.byThing || strType === Talk.shouted) return;
    Tween.get(Object.assign(eNameGroup, { alpha: 0.5 }), { override: true }).to({ alpha: 1 }, 300);
  }
}
