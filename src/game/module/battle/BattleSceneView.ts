import type { BattleScreenShow } from '#common/battle/BattleScreenShow';
import { CURTAIN } from '#common/battle/curtain';
import { eStoryBattleStep } from '#common/battle/steps';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { RES_DIR_MC } from '#core/res/directories';
import type { BattleDataVo } from '#core/utils/BattleDataVo';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts, StageTouch } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { StoryBattleManager } from './StoryBattleManager.ts';

const CLIPS = ['line', 'new_rank', 'number', 'win'].map(name => `${RES_DIR_MC}battleView/eff_battle_${name}`);
/** Until the scores begin, once the curtain has gone. */
const PAUSE = 300;

export interface BattleSceneView extends Parts<'BattleSceneViewSkin'> {}

/** A contest that the server has decided, from the curtain to the result. Subclasses show how it went. */
export abstract class BattleSceneView extends BaseUxView {
  protected record!: BattleDataVo;
  protected readonly manager = StoryBattleManager.getInstance();
  /** The scores have been counted. */
  protected isOver = false;
  private whenOver: CallFunc | null = null;
  private isResultShown = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BattleSceneViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.touchFunc);
    this.eProgress.visible = this.grpProgress.visible = this.grpResult.visible = false;
    this.labScore.text = '0';
  }

  override open(record: BattleDataVo, whenOver: CallFunc | null = null): void {
    super.open();
    this.record = record;
    this.whenOver = whenOver;
    this.eBackBtn.visible = App.GmMgr.isOpen || App.DeviceUtils.isLocation;
    this.manager.createBattle(this, new CallFunc(this.battleScreenCreated, this));
  }

  // ---- the curtain

  protected battleScreenCreated(): void {
    const { show_screen_begin, screen_close, screen_open, show_screen_end } = eStoryBattleStep;
    this.when(show_screen_begin, this.battleScreenbegin);
    this.when(screen_close, this.battleScreenClose);
    this.when(screen_open, this.battleScreenOpen);
    this.when(show_screen_end, this.battleShowScreenEnd);
    for (const clip of CLIPS) {
      resources.load(`${clip}.json`, () => {}, null, 'json');
      resources.load(`${clip}.png`, () => {}, null, 'image');
    }
    this.curtain.playCloseScreen(CURTAIN);
  }

  protected get curtain(): BattleScreenShow {
    return this.manager.battleScreenShow!;
  }

  /** Once: a step that comes again is waited for again. */
  protected when(step: eStoryBattleStep, then: (movement: number) => void): void {
    this.manager.addEventStepChange(step, new CallFunc(then, this));
  }

  /** Closes it. */
  protected abstract battleScreenbegin(): void;

  /** Behind it the stage takes the place of whatever was there. */
  protected battleScreenClose(): void {
    this.showGame(false);
    this.closeOpener();
    this.grpStage.visible = this.grpFront.visible = true;
  }

  protected battleScreenOpen(_movement: number): void {}

  protected battleShowScreenEnd(): void {
    App.TimerMgr.doTimer(this.record.showProgressTime || PAUSE, 1, this.beginShowScore, this);
  }

  protected abstract beginShowScore(): void;

  // ---- its end

  protected playWinEff(): void {
    for (const clip of [this.effWin, this.effLine, this.effNumber, this.effNewRank]) clip.play();
  }

  /** Only what has ended can be tapped away. */
  protected touchFunc({ target }: StageTouch): void {
    if (target === this.eBackBtn) this.closeSelf();
    else if (this.isResultShown) this.closeSelf();
    else if (this.isOver) this.showResultTipsView();
  }

  protected showResultTipsView(): void {
    this.isResultShown = this.labGoOn.visible = true;
    this.whenOver?.exe();
    this.whenOver = null;
  }

  override close(): void {
    super.close();
    this.showGame(true);
    this.closeOpener();
    for (const clip of [this.effWin, this.effLine, this.effNumber, this.effNewRank]) clip.stop();
    App.TimerMgr.removeAll(this);
    this.manager.exit();
    App.getCtrl('AchieveCtrl').updateAchieveNewTaskTips();
    App.getCtrl('QuestCtrl').updateNewGetQuestTips();
  }

  /** Nobody sees the game behind the stage. */
  private showGame(visible: boolean): void {
    App.ViewMgr.getView('MainUIView')?.setVisible(visible);
    App.LayerManager.GAME_SCENE.visible = visible;
  }

  private closeOpener(): void {
    const { viewConf } = this.record;
    if (viewConf) App.ViewMgr.close(viewConf.key);
  }
}
