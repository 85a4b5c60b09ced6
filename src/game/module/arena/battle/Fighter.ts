import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { ClothesAhead } from '#avatar/res/ClothesAhead';
import { ScoreItemCom } from '#common/battle/ScoreItemCom';
import type { ProgressBarEx } from '#common/widgets/bars/ProgressBarEx';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { type DisplayObject, type Group, type Label, Tween } from '#engine';
import type { ChallengeData } from '#proto/gen/arena';
import { type RoundScore, roundScore } from './scores.ts';

/** Where she shows herself: her place on the stage, her score, its bar with the light at its head, and the rows. */
export interface FighterParts {
  grpRole: Group;
  grpAvatar: Group;
  labScore: Label;
  grpBar: Group;
  eProgress: ProgressBarEx;
  imgGlow: DisplayObject;
  grpScore: Group;
}

const SIZE = 0.655;
/** She comes from the side, and goes there. */
const AWAY = 100;
const FULL_BAR = 1000;
const GLOW = 35;
/** From one row to the next. */
const STEP = 56;
/** The light goes out when the bar has stood still for so many frames. */
const STILL = 10;

/** One of the two who meet on the stage. */
export class Fighter {
  private readonly avatar: AvatarDBEffect;
  private readonly home: number;
  private score: RoundScore = { base: 0, rows: [], total: 0 };
  private shown = 0;
  private still = 0;
  private lit = 0;

  constructor(
    private readonly parts: FighterParts,
    /** -1 at the left, 1 at the right. */
    private readonly side: -1 | 1,
    private readonly data: ChallengeData | null,
  ) {
    this.avatar = newAvatar({ scaleX: SIZE, scaleY: SIZE });
    // Nobody breathes in step with the other.
    const begin = () => this.avatar.gotoAndPlayByProgress(ActionStateConst.IDLE, Math.random());
    this.avatar.on(AvatarDBEffect.EVENT_DRESS_COMPLETED, begin);
    this.home = parts.grpRole.x;
    ClothesAhead.getInstance().fetch(this.clothesFor(0));
  }

  private clothesFor(round: number): number[] {
    return this.data?.suitList[round]?.clothesList.map(({ id }) => id) ?? [];
  }

  /** In her outfit for a round, from 0. That for the next one travels meanwhile. */
  dress(round: number): void {
    const worn = new Map(this.clothesFor(round).map(id => [ClosetConfHelp.getClosetConf(id).slot, id]));
    const { avatarDBData } = this.avatar;
    avatarDBData.takeOffAllPart();
    avatarDBData.setDressByArr([...worn.values()]);
    if (!this.avatar.parent) this.parts.grpAvatar.addChild(this.avatar);
    ClothesAhead.getInstance().fetch(this.clothesFor(round + 1));
  }

  // ---- her ways

  walkIn(): void {
    const { grpRole, grpBar, labScore } = this.parts;
    grpBar.alpha = 0;
    labScore.visible = false;
    Object.assign(grpRole, { visible: true, alpha: 0, x: this.home + this.side * AWAY });
    Tween.get(grpRole, { override: true })
      .to({ x: this.home + (this.side * AWAY * 2) / 3, alpha: 0.8 }, 100)
      .to({ x: this.home, alpha: 1 }, 400);
    Tween.get(grpBar, { override: true }).wait(500).to({ alpha: 1 }, 500);
  }

  walkOut(): void {
    const { grpRole, grpBar, labScore, eProgress, grpScore } = this.parts;
    this.dim();
    eProgress.slideDuration = 0;
    eProgress.value = 0;
    labScore.visible = false;
    labScore.text = '0';
    Tween.get(grpScore, { override: true }).to({ alpha: 0 }, 500);
    Tween.get(grpBar, { override: true }).to({ alpha: 0 }, 500);
    Tween.get(grpRole, { override: true })
      .wait(500)
      .to({ x: this.home + (this.side * AWAY * 2) / 3, alpha: 0.8 }, 400)
      .to({ x: this.home + this.side * AWAY, alpha: 0 }, 100);
  }

  // ---- her score

  /** Counts a round; the rows of it come one by one. */
  begin(round: number, theme: number): number {
    this.score = roundScore(this.data, round, theme);
    this.shown = this.score.base;
    const { labScore, grpScore } = this.parts;
    labScore.visible = true;
    labScore.text = `${Math.floor(this.shown)}`;
    grpScore.removeChildren();
    grpScore.alpha = 1;
    return this.score.total;
  }

  get rowsLeft(): number {
    return this.score.rows.length;
  }

  /** Races to its length while the rows come. */
  race(part: number, ms: number): void {
    const { eProgress, imgGlow } = this.parts;
    eProgress.slideDuration = ms;
    eProgress.value = FULL_BAR * part;
    this.still = 0;
    imgGlow.visible = true;
    App.TimerMgr.doFrame(1, 0, this.followBar, this);
  }

  private followBar(): void {
    const { eProgress, imgGlow } = this.parts;
    const part = eProgress.shownValue / FULL_BAR;
    imgGlow.x = (this.side < 0 ? part : 1 - part) * eProgress.width - GLOW;
    this.still = part === this.lit ? this.still + 1 : 0;
    this.lit = part;
    if (this.still >= STILL) this.dim();
  }

  private dim(): void {
    App.TimerMgr.remove(this.followBar, this);
    this.parts.imgGlow.visible = false;
  }

  /** The next row, from the feet up. Its value counts when it can be read. */
  showRow(): void {
    const { grpScore, labScore } = this.parts;
    const row = this.score.rows.pop();
    if (!row) return;
    const item = new ScoreItemCom();
    item.setData(row.label, row.score);
    item.labName.visible = this.side < 0;
    Object.assign(item, { width: grpScore.width, y: -(grpScore.children.length + 1) * STEP, alpha: 0 });
    grpScore.addChild(item);
    Tween.get<DisplayObject>(item)
      .to({ alpha: 1 }, 500)
      .call(() => {
        this.shown += row.score;
        labScore.text = `${Math.floor(this.shown)}`;
      });
  }

  leave(): void {
    const { grpRole, grpBar, grpScore } = this.parts;
    for (const moving of [grpRole, grpBar, grpScore, ...grpScore.children]) Tween.removeTweens(moving);
    this.dim();
    this.avatar.release();
  }
}
