import { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import type { DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { lock, unlock } from '#core/utils/touch';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { Tween } from '#engine';
import type { GameSceneView } from '../scene/GameSceneView.ts';
import type { DialogueCommonView, Source } from './DialogueCommonView.ts';

/** The ride along the whole street takes so long, and no further than it goes. */
const RIDE = { x: 9999, ms: 24_000 };

/** The first evening of a new player: in between the lines she is dressed, gets her name and sees the street. */
export class CreationStory {
  /** The street has been shown. */
  private isOver = false;
  /** The words over the street fade. */
  private isFading = false;
  private taps = 0;
  private readonly conf = CreateRoleConfHelp.conf();

  constructor(private readonly view: DialogueCommonView) {
    view.btnFast.visible = this.isRunning && (App.DeviceUtils.isLocation || App.GmMgr.isOpen);
  }

  get isRunning(): boolean {
    return App.getModel('LoginModel').bCreateStep;
  }

  /** True when something else comes after this line, and the story goes on later. */
  takes({ id, step }: DialogueConf, source: Source): boolean {
    const { script, dressUpStep, createRoleStep, showGameScene, outOfGameScene } = this.conf;
    if (this.isOver || id !== script) return false;
    if (step === outOfGameScene) return this.endsRide(source);
    if (step === showGameScene) this.showStreet();
    if (step === dressUpStep) this.toDressing();
    return step === dressUpStep || (step === createRoleStep && this.toNaming());
  }

  /** Creates a role at once, for those who have seen the story often enough. */
  onBtnFast(): void {
    App.getCtrl('LoginCtrl').CCreateActor(`r${Math.floor(Math.random() * 100_000)}`, 0, 0, true);
  }

  // ---- her clothes and her name

  /** The dressing room comes when she and her words have gone. Later it opens the story again. */
  private toDressing(): void {
    const { view } = this;
    lock();
    view.portraits.avatar.removeFromParent();
    view.box.hide();
    Tween.get<BaseUxView>(view).wait(400).to({ alpha: 0 }, 300).wait(500).call(this.openDressing, this);
  }

  private openDressing(): void {
    const room = App.ViewMgr.open(App.ViewConf.ClientDressUpView, null, new CallFunc(this.dressingClosed, this));
    if (!room) return;
    Tween.get(Object.assign(room, { alpha: 0 }))
      .to({ alpha: 1 }, 200)
      .call(unlock);
  }

  /** Where there is no room, or it can't be loaded, the story goes on without it. */
  private dressingClosed(): void {
    const { view } = this;
    if (!view.stage || view.row?.step !== this.conf.dressUpStep) return;
    unlock();
    view.alpha = 1;
    view.setStep(this.conf.script, this.conf.dressUpStep + 1);
  }

  /** False when she has a name already: her line broke off while she skipped the rest. */
  private toNaming(): boolean {
    this.street?.setCapture(0, 0);
    this.street?.openAllBusinessInTestModel();
    if (App.getModel('LoginModel').getActorInfo()) return false;
    App.ViewMgr.open(App.ViewConf.CreateRoleView);
    return true;
  }

  // ---- the ride along the street

  private get street(): GameSceneView | null {
    return App.ViewMgr.getView<GameSceneView>('GameSceneView') ?? null;
  }

  private showStreet(): void {
    const { grpScreenBg, gameSceneMark } = this.view;
    const { LayerManager } = App;
    grpScreenBg.visible = false;
    gameSceneMark.visible = true;
    gameSceneMark.alpha = 1;
    // The street refuses to show on a hidden layer.
    LayerManager.GAME_SCENE.visible = true;
    this.street?.setVisible(true);
    this.street?.setCapture(RIDE.x, RIDE.ms, () => {
      if (this.isAtEnd) this.leaveStreet();
    });
    Tween.get(gameSceneMark, { override: true }).to({ alpha: 0 }, 500).wait(200).set({ visible: false });
  }

  private get isAtEnd(): boolean {
    const { row } = this.view;
    return row?.id === this.conf.script && row.step === this.conf.outOfGameScene;
  }

  /** The first tap takes the words away, so that she sees the street; the second ends the ride. */
  private endsRide(source: Source): boolean {
    if (this.isFading) return true;
    if (source !== 'tap') {
      this.view.box.hide();
      this.leaveStreet();
      return false;
    }
    this.taps++;
    if (this.taps === 1) {
      this.isFading = true;
      Tween.get(this.view.eStrGroup, { override: true })
        .to({ alpha: 0 }, 300)
        .call(() => (this.isFading = false));
    } else if (this.taps === 2) {
      this.view.box.hide();
      this.leaveStreet();
    }
    return this.taps <= 2;
  }

  private leaveStreet(): void {
    const { gameSceneMark } = this.view;
    this.street?.stopCapture();
    gameSceneMark.visible = true;
    gameSceneMark.alpha = 0;
    Tween.get(gameSceneMark, { override: true }).to({ alpha: 1 }, 300).wait(200).call(this.backInside, this);
  }

  private backInside(): void {
    const { view, street } = this;
    this.isOver = true;
    view.grpScreenBg.visible = true;
    view.gameSceneMark.visible = false;
    street?.setVisible(false);
    App.LayerManager.GAME_SCENE.visible = false;
    this.emptyStreet();
    if (this.isAtEnd) view.next('ride');
  }

  /** Back to its beginning, with the shops that she has. */
  private emptyStreet(): void {
    const { street } = this;
    if (!street) return;
    street.setCapture(0, 0);
    street.bShowGameScene = false;
    street.businessListChange();
  }

  /** The story is over, and she has a role: her home opens. */
  end(): void {
    Tween.removeTweens(this.view.gameSceneMark);
    if (!this.isRunning || !App.getModel('RoleModel').attrValue(AttrEnum.actorId)) return;
    App.getModel('LoginModel').bCreateStep = false;
    // She may have been on her way to the dressing room when the server let her skip the rest.
    unlock();
    this.emptyStreet();
    const { LayerManager } = App;
    LayerManager.UI_MAIN.visible = LayerManager.GAME_SCENE.visible = true;
    const dressUp = App.getCtrl('DressUpCtrl');
    dressUp.bNeedCreateStep = true;
    dressUp.checkCreateSceneStep();
  }
}
