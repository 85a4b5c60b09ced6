import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { App } from '#core/App';
import { anchorInMiddle, restoreAnchor } from '#core/utils/middle';
import { addButtonShader, lock, unlock } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';
import { LoginModel } from './LoginModel.ts';

/** The animations of the tag: it comes, and it waits. */
const COMES = 'cj_2';
const WAITS = 'cj_1';
/** In their places the tag has pictures of the controls while it comes. */
const STAND_INS = ['ui1', 'id1'];

/** The window of the story, which is open behind this one. */
type Story = BaseUxView & { setStep(script: number, step: number): void; btnFast: { visible: boolean } };
const SCRIPT = 99999;

/** Nothing takes touches for a while. The timer isn't the window's own: it must end even if that closes. */
function rest(ms: number): void {
  lock();
  App.TimerMgr.doTimer(ms, 1, unlock, {});
}

export interface CreateRoleView extends Parts<'CreateRolesSkin'> {}
/** A new player gives herself a name, which creates her role. */
export class CreateRoleView extends BaseUxView {
  private tag: CommonDBEffect | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'CreateRolesSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.showControls(false);
    this.addTouchEvent(this.btnRefresh, this.onRefresh);
    this.addTouchEvent(this.btnCreate, this.onCreate);
    addButtonShader(this.btnRefresh);
    this.tag = new CommonDBEffect({
      dbName: 'cj',
      dbType: eDragonType.EFFECT,
      autoClean: true,
      autoPlayEffect: COMES,
      loopTime: 1,
      onceCB: this.onTagPlayed,
      onceTar: this,
    });
    this.grpEffect.addChild(this.tag);
    // Without the tag she still needs a name.
    App.TimerMgr.doTimer(3000, 1, this.onNoTag, this);
    App.getCtrl('LoginCtrl').CRandomName();
  }

  override open(): void {
    super.open();
    rest(1000);
  }

  protected override addModelEvents(): void {
    App.getModel('LoginModel').addEventListen(LoginModel.LOGIN_RANDOM_NAME, this.onRandomName, this);
  }

  // ---- the tag

  private onTagPlayed(): void {
    const ani = this.tag?.dbAni;
    if (!ani || ani.getPlayName() === WAITS) return;
    ani.gotoAndPlayByTime(WAITS);
    for (const name of STAND_INS) {
      const slot = ani.getArmature().getSlot(name);
      if (slot) slot.displayIndex = -1;
    }
    this.showControls(true);
    // Whoever is tapping through the story doesn't mean this button yet.
    rest(500);
  }

  private onNoTag(): void {
    if (!this.tag?.dbAni) this.showControls(true);
  }

  private showControls(visible: boolean): void {
    this.grpName.visible = this.btnRefresh.visible = this.btnCreate.visible = visible;
  }

  // ---- the name

  private onRefresh(): void {
    App.getCtrl('LoginCtrl').CRandomName();
    const { btnRefresh } = this;
    Tween.removeTweens(btnRefresh);
    anchorInMiddle(btnRefresh);
    btnRefresh.rotation = 0;
    Tween.get(btnRefresh)
      .to({ rotation: 360 }, 200)
      .call(() => restoreAnchor(btnRefresh));
  }

  /** One that the server has none to give leaves what was typed. */
  private onRandomName(name: string): void {
    if (name) this.inputName.text = name;
  }

  private onCreate(): void {
    const { text } = this.inputName;
    if (!text) return App.TipsCtrl.popTip(App._T.find('ROLE_NAME_NOT_NULL'));
    App.getCtrl('LoginCtrl').CCreateActor(text, 0, 0);
  }

  /** The role is there, and the story goes on. */
  outOfCreate(): void {
    const story = App.ViewMgr.getView<Story>('DialogueCommonView');
    if (story) {
      story.setStep(SCRIPT, App._C.find('CreateRoleConf').createRoleStep + 1);
      story.btnFast.visible = false;
    }
    Tween.get<BaseUxView>(this)
      .to({ alpha: 0 }, 300)
      .call(() => this.closeSelf());
  }
}
