import { ViewConf } from '#common/ViewConf';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import { App } from '#core/App';
import { usableRect } from '#core/stage/screen';
import { unlock } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, type Group, type Parts, Tween } from '#engine';
import { size } from '#engine/skin/tokens';
import { GiftOpenMiniGameModel } from './GiftOpenMiniGameModel.ts';
import { Ready } from './ready/Ready.ts';
import { Run } from './stage/Run.ts';

const MUSIC = { id: 3, kind: 1 };
const RULES = { plain: 21, films: 43 };
const SLIDE = 500;
const DUCK = 200;

enum eScene {
  READY = 0,
  STAGE = 1,
}

export interface GiftOpenMiniGame extends Parts<'openGiftMiniGameSkin'> {}

/** Four boxes, one bomb: the ready view, where energy is, and the stage, where a run is played. */
export class GiftOpenMiniGame extends BaseUxView {
  protected override lowest = size.stage.h;
  private ready!: Ready;
  private run!: Run;
  private scene = eScene.READY;
  private isOpened = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'openGiftMiniGameSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.ruleBtn.ruleId = AppVars.isAd ? RULES.films : RULES.plain;
    this.ready = new Ready(this);
    this.run = new Run(this);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  private get model(): GiftOpenMiniGameModel {
    return App.getModel('GiftOpenMiniGameModel');
  }

  /** A way that leads here from here changes nothing. */
  override open(): void {
    super.open();
    if (this.isOpened) return;
    this.isOpened = true;
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC.id, MUSIC.kind));
    this.ready.layOut();
    const { model } = this;
    if (!model.isRunning) this.showReady();
    else if (model.bTongGuan) App.ViewMgr.open(ViewConf.GiftMiniGameExit, ['tongGuan']);
    else {
      this.scene = eScene.STAGE;
      this.grpStage.visible = true;
      this.moneyBar.visible = false;
      this.run.begin();
    }
  }

  protected override addModelEvents(): void {
    const { model } = this;
    model.addEventListen(GiftOpenMiniGameModel.GET_AWARD, this.found, this);
    model.addEventListen(GiftOpenMiniGameModel.ENTER_GAME, this.enter, this);
    model.addEventListen(GiftOpenMiniGameModel.UPDATE_GAME_INFO, this.updated, this);
    model.addEventListen(GiftOpenMiniGameModel.EXIT_RESET, this.reset, this);
  }

  /** On taller screens the name hangs lower. */
  protected override onResize(): void {
    super.onResize();
    const drop = Math.max(0, (usableRect().height - size.stage.h) / 2);
    this.rope1.height = this.rope2.height = drop;
    this.grpBoard.top = drop;
  }

  // ---- two scenes

  private showReady(): void {
    this.scene = eScene.READY;
    for (const part of [this.grpReady, this.moneyBar, this.grpTitle]) {
      Tween.removeTweens(part);
      Object.assign(part, { visible: true, alpha: 1 });
    }
    this.grpTitle.horizontalCenter = 0;
    this.model.clientGoNextLv();
    this.ready.breathe();
    this.ready.showEnergy();
  }

  /** She has paid: the four duck into their box, and the stage comes in. */
  private enter(): void {
    if (this.scene === eScene.STAGE) return;
    this.scene = eScene.STAGE;
    this.btnBack.touchEnabled = false;
    this.ready.showEnergy();
    this.ready.stop();
    this.run.prepare();
    const { grpReady, grpStage, grpTitle, moneyBar, grpCrowd } = this;
    Tween.get(grpTitle, { override: true }).to({ horizontalCenter: -100, alpha: 0 }, SLIDE);
    Tween.get(grpCrowd, { override: true }).to({ y: 300 }, DUCK, Ease.quadIn);
    Tween.get(moneyBar, { override: true }).to({ alpha: 0 }, DUCK).set({ visible: false });
    Tween.get(grpReady, { override: true })
      .to({ alpha: 0 }, SLIDE)
      .call(() => {
        grpReady.visible = false;
        grpCrowd.y = 0;
      });
    this.slide(grpStage, this.width, 0, () => {
      this.btnBack.touchEnabled = true;
      this.run.begin(true);
    });
  }

  /** The run is over, and its end has been seen. */
  private reset(): void {
    if (this.scene === eScene.STAGE) this.slide(this.grpStage, 0, this.width, () => (this.grpStage.visible = false));
    this.run.end();
    this.btnBack.touchEnabled = false;
    this.showReady();
    this.slide(this.grpReady, -this.width, 0, () => (this.btnBack.touchEnabled = true));
  }

  private slide(scene: Group, from: number, to: number, done: () => void): void {
    Object.assign(scene, { visible: true, horizontalCenter: from, alpha: to ? 1 : 0 });
    Tween.get<Group>(scene, { override: true })
      .to({ horizontalCenter: to, alpha: to ? 0 : 1 }, SLIDE, Ease.quadOut)
      .call(done);
  }

  private updated(): void {
    if (this.scene === eScene.READY) this.ready.showEnergy();
    if (!this.model.gameInfo?.level || !this.model.isRunning) return;
    // Her line is back. What she has asked for meanwhile comes first, and may say more.
    const { finds } = this.run;
    App.Session.whenOver(() => {
      if (this.stage && finds === this.run.finds) this.followRun();
    });
  }

  /** The run is elsewhere than what the window shows. */
  private followRun(): void {
    const { model } = this;
    if (!model.isRunning) return;
    if (model.bTongGuan) App.ViewMgr.open(ViewConf.GiftMiniGameExit, ['tongGuan']);
    else if (this.scene === eScene.READY) this.enter();
    else this.run.begin();
  }

  /** The bag, for what flies there. */
  get bag() {
    return this.run.bag;
  }

  override close(): void {
    super.close();
    this.ready?.stop();
    this.run?.close();
    unlock();
    this.model.resetLv();
    App.SoundMgr.resetDefaultBg();
  }

  private found([box, awardId]: [number, number]): void {
    this.run.found(box, awardId);
  }

  /** The bomb has been answered. */
  resume(): void {
    this.run.resume();
  }
}
