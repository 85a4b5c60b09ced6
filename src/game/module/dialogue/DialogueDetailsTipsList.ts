/*
 * Draws one line of the log as a row of the knitted scarf, either told (centred, without head or
 * name) or said by somebody at the left or right. When the data changes, the text is set first,
 * because the bubble and the row take their sizes from the measured label. Then the head is worked
 * out from the line's portrait, and the wool, the felt and the colour of the name plate follow
 * from it.
 */
import { PLAYER, speakerName, withName } from '#common/dialogue/words';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { DialogueConf } from '#config/rows/dialogue';
import { RES_DIR_DIALOGUE_ROLE } from '#core/res/directories';
import { getTextSize } from '#core/texts/textSize';
import type { Parts } from '#engine';
import { color } from '#engine/skin';

/**
 * The strType of a line that nobody says.
 */
const TOLD = 2;
/** Everybody who knits the scarf, with the ground of their names; others share the last wool. */
const WOOL: Record<string, string> = {
  player: color.blush[700],
  designer: color.mint[700],
  partner: color.lilac[700],
  photographer: color.sky[700],
  shopGirl: color.gold[700],
  grandmother: color.lilac[700],
  student: color.sky[700],
  officeWorker: color.gold[700],
  rival: color.blush[700],
  passerby: color.plum[700],
};
/**
 * Serves as the fallback for wool and head alike, and as the mark by which such portraits are
 * recognised.
 */
const STRANGER = 'passerby';
/** The widest line, and the edge around what is said. */
const TEXT = { width: 462.45, edgeX: 29, edgeY: 30 };
/**
 * Font size 24 plus line spacing 12 in the skin; both have to change together with this.
 */
const LINE = 36;
/** Heights of a row around its lines: both give whole stitches. */
const AROUND = { told: 36, said: 90 };
/** From the speaker's side to the words. */
const INWARD = 134;

export interface DialogueDetailsTipsList extends Parts<'DialogueDetailsTipsListSkin'> {}

/** A line of the story so far, beside its speaker's head. */
export class DialogueDetailsTipsList extends BaseItemRender<DialogueConf> {
  constructor() {
    super();
    this.skinName = 'DialogueDetailsTipsListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { strType, nameType, name } = this._data;
    const isTold = strType === TOLD;
    const isRight = nameType === 2;
    // Being told wins over the side: such a line is centred even with nameType 2.
    this.currentState = isTold ? 'aside' : isRight ? 'right' : 'left';
    this.grpImg.visible = this.imgTip.visible = this.grpName.visible = !isTold;
    this.updateStrLabel();
    this.updateFrameBg(isTold, isRight);
    const head = this.head(this._data);
    // A head without wool of its own, such as npc04_zhedang, keeps its picture but gets the
    // stranger's wool.
    const wool = isTold ? 'narrator' : head in WOOL ? head : STRANGER;
    this.imgWool.source = `dialogue_json.knit_${wool}`;
    this.imgBg.source = `dialogue_json.felt_${wool}`;
    // Has to come before the name plate is coloured, since WOOL has no entry for the narrator.
    if (isTold) return;
    this.eNameLabel.text = speakerName(name);
    this.rectName.fill = WOOL[wool]!;
    this.imgHead.source = `${RES_DIR_DIALOGUE_ROLE}head_${head}.png`;
    this.imgHead.scaleX = isRight ? 1 : -1;
  }

  /** Whose head it is. */
  private head({ name, nameType, pic, face }: DialogueConf): string {
    // nameType 1 gives index 0, the left, and 2 gives index 1, the right. With 0 the index is -1,
    // which finds no portrait and ends at the stranger.
    const side = nameType - 1;
    const portrait = name === PLAYER ? PLAYER : (pic?.[side] ?? '');
    if (portrait === PLAYER) return 'player';
    if (!portrait || portrait.includes(STRANGER)) return STRANGER;
    // So dragon_npc04 becomes npc04, or npc04_zhedang when that side has the face zhedang.
    const who = portrait.replace('dragon_', '');
    return who === 'npc04' && face?.[side] === 'zhedang' ? `${who}_zhedang` : who;
  }

  private updateStrLabel(): void {
    const { eStrLabel } = this;
    const text = withName(this._data!.str);
    // Measured at a width too large to wrap, so a short line gets a narrow bubble while a long one
    // is capped and wraps.
    const [onOneLine] = getTextSize(text, eStrLabel.fontFamily, eStrLabel.size, 1e5);
    eStrLabel.width = Math.min(onOneLine, TEXT.width);
    eStrLabel.text = text;
  }

  private updateFrameBg(isTold: boolean, isRight: boolean): void {
    const { grpText, grpImg, grpName, imgTip, eStrLabel } = this;
    grpText.width = Math.floor(eStrLabel.width) + TEXT.edgeX;
    grpText.height = Math.floor(eStrLabel.textHeight) + TEXT.edgeY;
    eStrLabel.x = TEXT.edgeX / 2;
    eStrLabel.y = TEXT.edgeY / 2;
    // Two said lines give 2 × 36 + 90 = 162, which is nine stitches of 18; one told line gives 36
    // + 36 = 72, which is four.
    this.height = eStrLabel.numLines * LINE + (isTold ? AROUND.told : AROUND.said);
    // NaN lifts a constraint. Both sides are written each time, so nothing stays from a line that
    // the row showed before.
    grpText.horizontalCenter = isTold ? 0 : Number.NaN;
    grpText.top = isTold ? (this.height - grpText.height) / 2 : 34;
    for (const [part, edge] of [
      [grpText, isTold ? Number.NaN : INWARD],
      [grpImg, 18],
      [imgTip, -27],
      [grpName, 16],
    ] as const) {
      // For a told line the text gets NaN at both sides, which leaves its place to
      // horizontalCenter.
      part.left = isRight ? Number.NaN : edge;
      part.right = isRight ? edge : Number.NaN;
    }
    imgTip.scaleX = isRight ? -1 : 1;
  }
}
