import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import type { FrameMode } from '#common/battle/BattleScreenShow';
import { ScoreItemCom } from '#common/battle/ScoreItemCom';
import { eStoryBattleStep } from '#common/battle/steps';
import { ownHead } from '#common/widgets/heads/ownHead';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { RES_BATTLE_SCREEN } from '#core/res/directories';
import type { BattleDataVo } from '#core/utils/BattleDataVo';
import { clock, Ease, Tween } from '#engine';
import { BattleSceneView } from './BattleSceneView.ts';
import { type ScoreRow, scoreRows } from './scoreRows.ts';

/** Milliseconds for each row: until the next one comes, and that the bar grows. */
const ROW = { next: 380, bar: 400 };
/** From the last row to the end, and from there to the result. */
const END = 2000;
const RESULT = 1000;
const FULL_BAR = 1000;
/** Where the bar ends, for the light at its head. */
const BAR_BOTTOM = 1062;
const MUSIC = { id: 5, kind: 1 };
/** Where she stands on the stage: so far below the place where the curtain has found her. */
const FLOOR = 180;
const ASIDE = 60;
/** How near she is while the curtain frames her: her face fills its gap. */
const NEAR = { dress: 1.5, face: 1.78 };
/** The movements of the curtain. */
const Move = { shoes: 1, dress: 2, face: 4, whole: 5 } as const;

/**
 * A contest that the player fights alone. The curtain shows her shoes, her dress and her face; then she stands on the
 * stage, and her outfit is counted garment by garment.
 */
export class StoryBattleSceneView extends BattleSceneView {
  private avatar: AvatarDBEffect | null = null;
  /** Where she stood, and the same as the curtain counts it. */
  private home = { x: 0, y: 0 };
  private line = 0;
  private rows: ScoreRow[] = [];
  private shownRows = 0;
  private countedRows = 0;
  private total = 0;
  private readonly pauses = {};

  override open(record: BattleDataVo, whenOver: CallFunc | null = null, isHandedOver = false): void {
    super.open(record, whenOver);
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC.id, MUSIC.kind));
    if (!isHandedOver) this.updateDress();
  }

  /** Somebody gives her own avatar, already dressed. It goes with the scene. */
  setTmpPlayer(avatar: AvatarDBEffect): void {
    this.avatar = avatar;
    Object.assign(avatar, { x: 0, y: 0, alpha: 1, visible: true });
    this.grpPosition.addChild(avatar);
  }

  private updateDress(): void {
    const avatar = newAvatar();
    avatar.avatarDBData.setDressByArr(this.record.clothesArr ?? []);
    this.setTmpPlayer(avatar);
  }

  // ---- the curtain shows her

  protected override battleScreenbegin(): void {
    const { grpPosition } = this;
    this.home = { x: grpPosition.x, y: grpPosition.y };
    const { x, y } = grpPosition.localToStage(0, 0);
    this.line = this.stageToLocal(x, y).y;
    this.curtain.playOpenCloseScreen(this.line - 30);
    App.getModel('GuardHeartModel').checkLoadActivate();
  }

  protected override battleScreenClose(): void {
    super.battleScreenClose();
    App.ViewMgr.close('PlotClothesTipsView');
    // Whoever wanted to hand her over may be gone.
    if (!this.avatar) this.updateDress();
    this.grpPosition.visible = true;
    this.scaleHer(NEAR.dress);
    const { y } = this.home;
    this.capture(Move.shoes, this.line - 30, 150, 200, 1, 200);
    Tween.get(this.grpPosition, { override: true })
      .wait(200)
      .to({ y: y + 200 }, 3200)
      .wait(20)
      .to({ y: y + 250 }, 2000);
  }

  private capture(move: number, line: number, gap: number, extra: number, mode: FrameMode, speed: number): void {
    const next = new CallFunc(this.battleScreenCapture, this);
    this.curtain.playMoveCapture(move, line, gap, extra, mode, next, 0, speed);
  }

  private battleScreenCapture(move: number): void {
    this.after(50, () => {
      if (move === Move.shoes) this.capture(Move.dress, this.line - 130, 100, 250, -1, 110);
      else if (move === Move.dress) this.showFace();
    });
  }

  private showFace(): void {
    const { y } = this.home;
    const ms = this.curtain.playOpenScreen(Move.face, this.line - 620, 300);
    const closer = () => {
      this.scaleHer(NEAR.face);
      this.grpPosition.y = y + 400;
      Tween.get(this.grpPosition, { override: true }).to({ y: y + 300 }, 5000);
    };
    this.after(ms / 2, closer);
  }

  protected override battleScreenOpen(move: number): void {
    this.when(eStoryBattleStep.screen_open, this.battleScreenOpen);
    if (move === Move.face) {
      this.after(100, () => this.curtain.playOpenScreen(Move.whole, this.line - 300, 400, null, 120));
    } else if (move === Move.whole) {
      this.curtain.playEnd();
      this.after(600, () => {
        Tween.removeTweens(this.grpPosition);
        this.grpPosition.y = this.home.y + FLOOR;
        this.scaleHer(1);
      });
    }
  }

  private scaleHer(scale: number): void {
    if (this.avatar) this.avatar.scaleX = this.avatar.scaleY = scale;
  }

  private after(ms: number, then: () => void): void {
    Tween.get(this.pauses).wait(ms).call(then);
  }

  // ---- the scores

  protected override beginShowScore(): void {
    const { grpProgress, grpPosition, eProgress, mcProgressEff, record } = this;
    const role = App.getModel('RoleModel');
    this.rows = scoreRows(record.scoreArr ?? []);
    this.total = Math.floor(role.attrValue(this.attribute) ?? 0) + this.cardsValue();
    this.showPlayer();
    grpProgress.visible = eProgress.visible = true;
    mcProgressEff.visible = false;
    Tween.get(grpPosition, { override: true }).to({ x: this.home.x - ASIDE }, 300, Ease.sineOut);
    Tween.get(Object.assign(grpProgress, { alpha: 0 }))
      .to({ alpha: 1 }, 1000)
      .call(this.showScore, this);
  }

  private get attribute(): AttrEnum.charm | AttrEnum.grace | AttrEnum.lively {
    return (this.record.theme || 1) + 3;
  }

  /** What the cards add that she carries. */
  private cardsValue(): number {
    const name = ArenaConfHelp.getThemeStrById(this.record.theme || 1);
    const values = (this.record.cardSlots ?? []).map(({ cardId }) => {
      const card = cardId ? App.getModel('GuardHeartModel').getCardData(cardId) : undefined;
      return (card && GuardHeartConfHelp.getGuardHeartLevelConf(cardId, card.level)?.[name]) ?? 0;
    });
    return values.reduce((sum, value) => sum + value, 0);
  }

  private showPlayer(): void {
    this.head.data = ownHead();
    this.labName.text = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
    this.labScore.text = `${this.total}`;
    this.labNeed.text = `${this.record.power ?? 0}`;
    this.imgTheme.source = `pvpView_json.theme_${this.record.theme || 1}`;
  }

  private showScore(): void {
    const { eProgress, rows } = this;
    eProgress.slideDuration = ROW.bar;
    this.raiseBar();
    this.mcProgressEff.visible = true;
    App.TimerMgr.doFrame(1, 0, this.updataProgressEff, this);
    App.TimerMgr.doTimer(ROW.next, rows.length, this.showRow, this, () => this.after(END, () => this.battleEnd()));
  }

  /** As far as her outfit has been counted. */
  private raiseBar(): void {
    const { power } = this.record;
    this.eProgress.value = power ? Math.min((this.total / power) * FULL_BAR, FULL_BAR) : FULL_BAR;
  }

  /** The light at the head of the bar, until that has arrived with the last row. */
  private updataProgressEff(): void {
    const { eProgress, mcProgressEff } = this;
    const part = eProgress.shownValue / FULL_BAR;
    mcProgressEff.y = BAR_BOTTOM - eProgress.height * part;
    mcProgressEff.alpha = 0.75 + 0.25 * Math.sin(clock.now / 90);
    if (this.countedRows < this.rows.length || eProgress.shownValue < eProgress.value) return;
    App.TimerMgr.remove(this.updataProgressEff, this);
    Tween.get(mcProgressEff).to({ alpha: 0 }, 500);
  }

  /** From the feet up. */
  private showRow(): void {
    const { rows, grpProgress, grpPartCom } = this;
    this.shownRows++;
    const { label, score } = rows[rows.length - this.shownRows]!;
    const row = new ScoreItemCom();
    row.setData(label, score);
    Object.assign(row, { y: -this.shownRows * ((grpProgress.height - 21) / rows.length), alpha: 0 });
    grpPartCom.addChild(row);
    const count = () => {
      this.total += Math.floor(row.score);
      this.labScore.text = `${this.total}`;
      this.countedRows++;
      this.raiseBar();
    };
    Tween.get(row).to({ alpha: 1 }, 500).call(count);
  }

  // ---- the result

  private battleEnd(): void {
    const { grpPosition, grpProgress, grpResult } = this;
    Tween.get(grpPosition, { override: true }).to({ x: this.home.x }, 1000, Ease.sineInOut);
    Tween.get(grpProgress).to({ alpha: 0 }, 1000).set({ visible: false });
    this.showResult();
    grpResult.visible = this.isOver = true;
    App.TimerMgr.doTimer(RESULT, 1, this.showResultTipsView, this);
  }

  private showResult(): void {
    const isWon = Boolean(this.record.result);
    const name = isWon ? 'sl' : 'sb';
    this.imgPic.source = `pic_${name}_png`;
    this.imgTit.source = `tit_${name}_png`;
    this.imgXjl.source = `pvpView_json.icon_${isWon ? 'xjl' : 'zjzl'}`;
    this.imgBcpf.source = `pvpView_json.tit_${name}_bcpf`;
    this.imgFgx.source = `pvpView_json.fgx_${name}_normat`;
    this.imgSheetDi.source = `pvpView_json.sheet_di_${name}`;
    this.labResultScore.font = `pvpView_json.${isWon ? 'number_sz' : 'number_sz_zi'}`;
    this.labResultScore.text = `${this.record.score ?? 0}`;
    if (isWon) this.celebrate();
    else Tween.get(this.rectDim).to({ alpha: 0.4 }, 600);
  }

  private celebrate(): void {
    const { imgTriumph, imgConfetti } = this;
    this.avatar?.play(ActionStateConst.HAPPY);
    this.playWinEff();
    imgTriumph.source = `${RES_BATTLE_SCREEN}triumph.png`;
    imgConfetti.source = `${RES_BATTLE_SCREEN}confetti.png`;
    Tween.get(Object.assign(imgTriumph, { visible: true, alpha: 0 })).to({ alpha: 1 }, 300);
    Tween.get(imgConfetti).to({ y: this.height }, 4000);
  }

  protected override onResize(): void {
    super.onResize();
    const { width, height } = this;
    const isTall = height / width > 1280 / 720;
    this.grpResult.top = isTall ? Math.min(44, Math.trunc(4 + ((height - 1280) / 280) * 40)) : 4;
  }

  override close(): void {
    super.close();
    for (const moving of [this.pauses, this.grpPosition, this.grpProgress, this.rectDim]) Tween.removeTweens(moving);
    App.SoundMgr.resetDefaultBg();
    this.avatar?.release();
    this.avatar = null;
  }
}
