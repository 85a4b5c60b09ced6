import { eArenaBattleStep as Step } from '#common/battle/steps';
import { ownHead } from '#common/widgets/heads/ownHead';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { showSoftly } from '#core/windows/fadeOut';
import { Ease, Ev, type Group, type Parts, Tween } from '#engine';
import type { Actor, SChallenge } from '#proto/gen/arena';
import type { RanksBefore } from '../ArenaModel.ts';
import { claimFight } from '../result/claimFight.ts';
import { resultOf } from '../result/fastResult.ts';
import { ArenaBattleManager } from './ArenaBattleManager.ts';
import { Fighter, type FighterParts } from './Fighter.ts';
import { roundScore } from './scores.ts';

const MUSIC = { id: 5, kind: 1 };
const NUMERALS = ['一', '二', '三', '四', '五'];
/** How long the bars race, and the pauses between two rows and after the last. */
const RACE = 3000;
const NEXT_ROW = 380;
const AFTERWARDS = 3000;
/** Above the middle of the screen: the two faces, and the name of the round. */
const [FACES, ROUND] = [163, 135];
/** Their plates meet so far from the middle, stand so far from the edges later, and so far below the top. */
const PLATE = { width: 262, apart: 52, edge: 16, top: 184 };
const ATTRIBUTE = 84;

export interface ArenaBattleSceneView extends Parts<'PVPViewSkin'> {}

/** A fight for a place on the ladder, as the server has decided it: two rounds, each for one of the week's themes. */
export class ArenaBattleSceneView extends BaseUxView {
  private readonly manager = ArenaBattleManager.getInstance() as ArenaBattleManager;
  private fighters!: readonly [Fighter, Fighter];
  private fight!: [SChallenge, RanksBefore, Actor];
  private themes: readonly number[] = [];
  /** From 1 on. */
  private round = 0;
  private readonly pauses = {};
  /** The busy sign waits for its pictures too. */
  private isBusy = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PVPViewSkin';
    this.__loadGroups = ['res_ux_PVPView'];
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnBack, this.onBack);
    this.addEvent(Ev.TAP, this.btnRole0, this.clickEntity1);
    this.addEvent(Ev.TAP, this.btnRole1, this.clickEntity2);
  }

  override loadResource(onLoaded: () => void, onFailed: () => void): void {
    this.showBusy(true);
    super.loadResource(onLoaded, onFailed);
  }

  /** She can meet nobody else until it comes. The ring for clothes on their way counts its pictures as one of them. */
  private showBusy(on: boolean): void {
    if (this.isBusy === on) return;
    this.isBusy = on;
    const { AvatarPartLoading, EasyDragonLoading } = App;
    if (on) {
      AvatarPartLoading.setCompleted(this.id, 0, false, this.viewKey);
      EasyDragonLoading.showLoading();
    } else {
      AvatarPartLoading.removeListener(this.id);
      EasyDragonLoading.hideLoading();
    }
  }

  override open(...fight: [SChallenge, RanksBefore, Actor]): void {
    super.open();
    this.showBusy(false);
    this.fight = fight;
    const [reply, , enemy] = fight;
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC.id, MUSIC.kind));
    this.labName0.text = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
    this.head0.data = ownHead();
    this.labName1.text = enemy.name;
    this.head1.data = { actorId: enemy.actorId, head: enemy.head || 0, headFrame: enemy.headFrame };
    this.themes = App.getModel('ArenaModel').getArenaInfo()?.base?.theme ?? [];
    this.fighters = [new Fighter(this.partsOf(0), -1, reply.self), new Fighter(this.partsOf(1), 1, reply.enemy)];
    for (const part of [this.grpBar0, this.grpBar1, this.grpHead]) part.alpha = 0;
    Tween.get(Object.assign(this.grpStage, { alpha: 0 }))
      .to({ alpha: 1 }, 400)
      .call(() => this.manager.createBattle(this, new CallFunc(this.battleCreated, this)));
  }

  /** Of the player, 0, or her opponent, 1. */
  private partsOf(i: 0 | 1): FighterParts {
    return {
      grpRole: this[`grpRole${i}`],
      grpAvatar: this[`grpAvatar${i}`],
      labScore: this[`labScore${i}`],
      grpBar: this[`grpBar${i}`],
      eProgress: this[`eProgress${i}`],
      imgGlow: this[`imgGlow${i}`],
      grpScore: this[`grpScore${i}`],
    };
  }

  /** Once: a step that comes again is waited for again. */
  private when(step: Step, then: () => void): void {
    this.manager.addEventStepChange(step, new CallFunc(then, this));
  }

  private after(ms: number, then: () => void): void {
    Tween.get(this.pauses).wait(ms).call(then, this);
  }

  // ---- two faces meet

  private battleCreated(): void {
    this.when(Step.players_head_end, this.playersHeadEnd);
    this.showPlayersHead();
  }

  private showPlayersHead(): void {
    this.manager.curState(Step.players_head);
    const { grpHead, grpPlate0, grpPlate1, imgVs } = this;
    const middle = grpHead.width / 2;
    const places = [middle - PLATE.apart - PLATE.width, middle + PLATE.apart];
    const edges = [PLATE.edge, grpHead.width - PLATE.edge - PLATE.width];
    const outside = [-PLATE.width * 2, grpHead.width + PLATE.width];
    Object.assign(grpHead, { alpha: 1, y: this.height / 2 - FACES });
    Object.assign(imgVs, { visible: false, scaleX: 0.3, scaleY: 0.3 });
    for (const [i, plate] of [grpPlate0, grpPlate1].entries()) {
      const inwards = i ? -30 : 30;
      Tween.get(Object.assign(plate, { x: outside[i] }))
        .to({ x: places[i]! + inwards }, 400, Ease.quartOut)
        .to({ x: places[i] }, 150, Ease.cubicOut)
        .wait(900)
        .to({ x: edges[i] }, 800, Ease.quartOut);
    }
    Tween.get(imgVs)
      .wait(400)
      .set({ visible: true })
      .to({ scaleX: 1.4, scaleY: 1.4 }, 150)
      .wait(200)
      .to({ scaleX: 1, scaleY: 1 }, 100)
      .wait(600)
      .set({ visible: false });
    Tween.get(grpHead)
      .wait(1450)
      .to({ y: PLATE.top - 20 }, 800, Ease.quartOut)
      .to({ y: PLATE.top }, 200, Ease.cubicOut)
      .call(() => this.manager.curState(Step.players_head_end));
  }

  private playersHeadEnd(): void {
    this.setRoundDressByArr(0);
    this.showCurRound(1);
  }

  private setRoundDressByArr(round: number): void {
    for (const fighter of this.fighters) fighter.dress(round);
  }

  // ---- a round

  private get theme(): number {
    return this.themes[this.round - 1] ?? 1;
  }

  private showCurRound(round: number): void {
    this.round = round;
    this.when(Step.round_end, this.roleIn);
    this.manager.curState(Step.round);
    const { grpRound, labRound } = this;
    labRound.text = `第${NUMERALS[round - 1]}回合`;
    const y = (this.height - grpRound.height) / 2 - ROUND;
    Tween.get(Object.assign(grpRound, { visible: true, alpha: 0, y }), { override: true })
      .to({ y: y - 80, alpha: 1 }, 300, Ease.quartOut)
      .wait(300)
      .to({ alpha: 0 }, 500, Ease.quartIn)
      .set({ visible: false })
      .call(() => this.manager.curState(Step.round_end));
  }

  private roleIn(): void {
    const { grpAttr, imgTheme } = this;
    imgTheme.source = `pvpView_json.theme_${this.theme}`;
    Tween.get(Object.assign(grpAttr, { visible: true, alpha: 0, y: ATTRIBUTE + 50 }), { override: true }).to(
      { y: ATTRIBUTE, alpha: 1 },
      400,
    );
    for (const fighter of this.fighters) fighter.walkIn();
    this.after(1000, this.beginShowScore);
  }

  private beginShowScore(): void {
    this.when(Step.score_end, this.showScoreEnd);
    this.manager.curState(Step.score);
    const totals = this.fighters.map(fighter => fighter.begin(this.round - 1, this.theme));
    const most = Math.max(...totals, 1);
    for (const [i, fighter] of this.fighters.entries()) fighter.race(totals[i]! / most, RACE);
    this.showScore();
  }

  private showScore(): void {
    if (!this.fighters[1].rowsLeft) return this.manager.curState(Step.score_end);
    for (const fighter of this.fighters) fighter.showRow();
    this.after(NEXT_ROW, this.showScore);
  }

  private showScoreEnd(): void {
    this.after(AFTERWARDS, () => {
      if (this.round >= this.themes.length) return this.showResult();
      this.when(Step.players_role_out, this.playersRoleOut);
      this.manager.curState(Step.players_role_out);
    });
  }

  private playersRoleOut(): void {
    this.grpAttr.visible = false;
    for (const fighter of this.fighters) fighter.walkOut();
    this.after(1000, () => {
      this.setRoundDressByArr(this.round);
      this.showCurRound(this.round + 1);
    });
  }

  // ---- the end

  /** Each round's scores, whether they have been shown or not. */
  private result() {
    const [reply, ranksBefore, enemy] = this.fight;
    const scores = this.themes.map((theme, i): [number, number] => {
      return [roundScore(reply.self, i, theme).total, roundScore(reply.enemy, i, theme).total];
    });
    return resultOf(reply, ranksBefore, enemy, scores);
  }

  /** The tap on it closes the scene. */
  private showResult(): void {
    const { rows, data, totals } = this.result();
    const [, , enemy] = this.fight;
    for (const scores of [this.grpScore0, this.grpScore1]) showSoftly(scores, false);
    App.ViewMgr.open(App.ViewConf.ArenaBattleTipsView, [rows, data, totals, true, this.closeSelf, this, enemy]);
  }

  /** Whoever has seen enough gets what the fight has brought, too. */
  onBack(): void {
    claimFight(this.result().data, this.fight[2], true);
    this.closeSelf();
  }

  clickEntity1(): void {
    this.toFront(this.grpRole0, this.grpRole1);
  }

  clickEntity2(): void {
    this.toFront(this.grpRole1, this.grpRole0);
  }

  private toFront(role: Group, other: Group): void {
    const { children } = this.grpRoles;
    if (children.indexOf(role) < children.indexOf(other)) this.grpRoles.setChildIndex(role, children.indexOf(other));
  }

  override close(): void {
    super.close();
    this.showBusy(false);
    const { pauses, grpStage, grpHead, grpPlate0, grpPlate1, imgVs, grpRound, grpAttr } = this;
    for (const moving of [pauses, grpStage, grpHead, grpPlate0, grpPlate1, imgVs, grpRound, grpAttr]) {
      Tween.removeTweens(moving);
    }
    for (const fighter of this.fighters ?? []) fighter.leave();
    App.TimerMgr.removeAll(this);
    this.manager.exit();
    App.getCtrl('AchieveCtrl').updateAchieveNewTaskTips();
    App.getCtrl('QuestCtrl').updateNewGetQuestTips();
    App.SoundMgr.resetDefaultBg();
  }
}
