import { MovieClip } from '#avatar/MovieClip';
import { ArcProgressBar } from '#common/loading/ArcProgressBar';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { BondLine, FetterRectConf } from '#config/rows/fetter';
import { App } from '#core/App';
import { RandomUtils } from '#core/numbers/RandomUtils';
import { RES_DIR_MC } from '#core/res/directories';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { clock, type Group, Image, type Label, Tween } from '#engine';
import { color } from '#engine/skin';
import type { Man } from '#proto/gen/fetter';
import type { Visited } from './Visited.ts';

export interface TouchParts {
  grpRight: Group;
  imgArc: Image;
  labTime: Label;
  /** Where hearts and points rise; its origin is that of the areas. */
  grpEffects: Group;
  grpFetters: Group;
  labFetters: Label;
  /** Where the button touches him. */
  imgEff: Image;
}
interface Point {
  x: number;
  y: number;
}

const PAUSE = 3000;
const HEART = 'fetterView_json.effects_aixin';
const HEARTS = [
  { x: -39, y: -190, scale: 0.49, turn: 0, late: 400 },
  { x: -74, y: -155, scale: 0.74, turn: -5, late: 200 },
  { x: -5, y: -151, scale: 0.67, turn: 5, late: 0 },
  { x: -54, y: -95, scale: 1, turn: 0, late: 0 },
];

/** A touch makes him say something. The first ones of the day bring points, and each needs a short rest after it. */
export class Touches {
  private readonly ring = new ArcProgressBar();
  private restsUntil = 0;
  /** Where she has touched him, until the server has counted it: the oldest first. */
  private asked: Point[] = [];

  constructor(
    private readonly parts: TouchParts,
    private readonly him: Visited,
    private readonly whom: () => Man | null,
  ) {
    this.ring.initProgressBar(parts.imgArc, 90, -270, false, -1);
  }

  /** The button touches him where its mark shows. */
  byButton(): void {
    if (this.isResting) return;
    if (FetterConfHelp.getTouchLeft() <= 0) return App.TipsCtrl.popTip('今日互动次数已用完');
    const { imgEff } = this.parts;
    if (this.at({ x: imgEff.x + imgEff.width / 2, y: imgEff.y + imgEff.height / 2 })) imgEff.visible = true;
  }

  /** A touch at a point; false when he doesn't feel it. */
  at(point: Point): boolean {
    const man = this.whom();
    if (!man || this.isResting || !this.him.isIdle || !this.lineAt(man, point)) return false;
    this.rest();
    this.play(point);
    if (FetterConfHelp.getTouchLeft() > 0) {
      this.asked.push(point);
      App.getCtrl('FetterCtrl').CFetterTouch(man.id);
      App.Session.whenOver(() => (this.asked = this.asked.filter(other => other !== point)));
    } else this.him.say(this.lineAt(man, point));
    return true;
  }

  /** The server has counted: a touch, or a new day, which nobody has asked for. */
  answered(): void {
    this.showLeft();
    const point = this.asked.shift();
    const man = this.whom();
    if (!point || !man) return;
    this.him.say(this.lineAt(man, point));
    this.rise(point);
  }

  showLeft(): void {
    const [left, most] = [FetterConfHelp.getTouchLeft(), FetterConfHelp.getTouchMax()];
    const { labTime, grpRight } = this.parts;
    labTime.text = `${left}/${most}`;
    labTime.textColor = left > 0 ? color.white : color.blush[300];
    RedPointUtils.showRedPoint2(grpRight, !this.isResting && FetterConfHelp.getFetterRed());
  }

  close(): void {
    App.TimerMgr.removeAll(this);
    this.ring.reset();
  }

  private get isResting(): boolean {
    return clock.now < this.restsUntil;
  }

  private lineAt({ id, fetter }: Man, point: Point): BondLine | undefined {
    const area = FetterConfHelp.getFetterRectList(id).find(row => this.isIn(row, point));
    const level = FetterConfHelp.getFetterConfInfo(id, fetter)?.level ?? 0;
    const lines = area ? FetterConfHelp.getFetterChatStrConf(id, level, area.rectId) : [];
    return lines.length ? RandomUtils.getInstance().randomArray(lines) : undefined;
  }

  private isIn({ area: [anchor, dx, dy, width = 0, height = 0] }: FetterRectConf, { x, y }: Point): boolean {
    const { grpEffects } = this.parts;
    const isKnown = anchor >= 1 && anchor <= 9;
    const left = isKnown ? (((anchor - 1) % 3) * grpEffects.width) / 2 + dx : 0;
    const top = isKnown ? (Math.floor((anchor - 1) / 3) * grpEffects.height) / 2 + dy : 0;
    return x >= left && x < left + width && y >= top && y < top + height;
  }

  private rest(): void {
    this.restsUntil = clock.now + PAUSE;
    this.parts.imgArc.visible = true;
    this.showLeft();
    App.TimerMgr.doTimer(10, 0, this.count, this);
  }

  private count(): void {
    this.ring.value = 100 * (1 - (this.restsUntil - clock.now) / PAUSE);
    if (this.isResting) return;
    App.TimerMgr.remove(this.count, this);
    this.parts.imgArc.visible = false;
    this.showLeft();
  }

  private play({ x, y }: Point): void {
    const { grpEffects, imgEff } = this.parts;
    const clip = grpEffects.addChild(new MovieClip());
    Object.assign(clip, { x: x - 100, y: y - 100 });
    clip.playFile(`${RES_DIR_MC}eff_npc_touch`, 1, () => (imgEff.visible = false));
  }

  /** The points beside the touch, and hearts above it. */
  private rise({ x, y }: Point): void {
    const { grpEffects, grpFetters, labFetters } = this.parts;
    labFetters.text = `+${FetterConfHelp.getFetterCommConf().touchGet}`;
    Object.assign(grpFetters, { x: x + 50, y, alpha: 0, visible: true });
    Tween.get(grpFetters, { override: true })
      .to({ alpha: 1, y: y - 30 }, 100)
      .wait(800)
      .to({ alpha: 0 }, 100)
      .set({ visible: false });
    for (const heart of HEARTS) {
      const image = grpEffects.addChild(new Image(HEART));
      const place = { x: x + heart.x, y: y + heart.y, scaleX: heart.scale, scaleY: heart.scale, rotation: heart.turn };
      Object.assign(image, { ...place, alpha: 0 });
      Tween.get(image)
        .wait(heart.late)
        .to({ alpha: 1 }, 300)
        .wait(400)
        .to({ alpha: 0 }, 300)
        .call(() => image.removeFromParent());
    }
  }
}
