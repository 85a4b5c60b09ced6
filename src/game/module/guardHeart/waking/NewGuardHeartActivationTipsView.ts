import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { LevelUpView } from '#common/widgets/LevelUpView';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { App } from '#core/App';
import { getDBEffectData } from '#core/utils/dressing';
import { type DisplayObject, type Group, type Parts, Tween } from '#engine';
import type { Card } from '#proto/gen/guardheart';
import { GuardHeartModel } from '../GuardHeartModel.ts';
import { metalOf, nameOf } from '../showCard.ts';
import { GuardHeartActivationCardView } from './GuardHeartActivationCardView.ts';
import { TurningCard } from './TurningCard.ts';

const FADE = 100;

export interface NewGuardHeartActivationTipsView extends Parts<'NewGuardHeartActivationTipsViewSkin'> {}

/** Suits that the player has completed have become memories: each card turns over when she says so, one after the other. */
export class NewGuardHeartActivationTipsView extends LevelUpView {
  /** As it was while it slept; none when all are awake. */
  private card: Card | null = null;
  private isTurning = false;
  private readonly face = new GuardHeartActivationCardView();
  private readonly turning = new TurningCard(() => this.turned());
  /** The light behind the card, and the one that runs along its frame. */
  private readonly lights = ['jihuo_2', 'jihuo_4'].map(name => new CommonDBEffect(getDBEffectData(name)));

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewGuardHeartActivationTipsViewSkin';
    this.__loadGroups = ['res_ux_NewGuardHeartActivationTipsView'];
  }

  protected override initUI(): void {
    super.initUI();
    this.labDes.text = App._T.find('TITLE16');
    const opening = new CommonDBEffect(getDBEffectData('jihuo_1'));
    const [behind, before] = this.lights;
    this.turning.visible = false;
    for (const effect of [behind!, this.turning, before!, opening]) this.grpCard.addChild(effect);
    opening.play('jihuo_1', 1);
    this.addTouchEvent(this, this.tapped);
  }

  protected override addModelEvents(): void {
    App.getModel('GuardHeartModel').addEventListen(GuardHeartModel.GUARDHEART_LIST_CHANGE, this.onCards, this);
  }

  override open(): void {
    super.open();
    this.showNext();
  }

  private showNext(): void {
    this.card = App.getModel('GuardHeartModel').getNoActivationCardList()[0] ?? null;
    const { card } = this;
    this.btnActive.visible = Boolean(card);
    this.grpTouchClose.visible = !card;
    // The last one stays, for as long as the player looks at it.
    if (!card) return;
    this.labName.text = nameOf(card.id);
    this.imgPlate.source = metalOf(this.quality).plate;
    Tween.removeTweens(this.grpName);
    this.grpName.alpha = 0;
    this.turning.visible = true;
    this.turning.sleep(this.metal);
  }

  private get quality(): number {
    return GuardHeartConfHelp.getGuardHeartConf(this.card!.id)!.quality;
  }

  /** Of the animations: the finest has the first. */
  private get metal(): string {
    return `jihuo_${6 - this.quality}`;
  }

  private tapped(): void {
    if (!this.card) return this.closeSelf();
    if (this.btnActive.visible) {
      App.SoundMgr.playUIClick();
      this.btnActive.visible = false;
      App.getCtrl('GuardHeartCtrl').CGuardHeartActiveCard(this.card.id);
    } else if (!this.isTurning) this.showNext();
  }

  private onCards([first]: readonly Card[]): void {
    if (this.isTurning) return;
    const { card } = this;
    if (!card || first?.id !== card.id || !first.state) return this.showNext();
    this.isTurning = true;
    this.btnActive.visible = false;
    this.face.setSource(ItemConfHelp.getCardItemIcon(GuardHeartConfHelp.getGuardHeartConf(card.id)));
    this.face.imgFrame.source = metalOf(this.quality).frame;
    App.SoundMgr.playUIGetAward();
    for (const light of this.lights) light.play(this.metal, 1, undefined, false, false);
    this.turning.wake(this.metal, this.face);
  }

  private turned(): void {
    this.isTurning = false;
    this.grpTouchClose.visible = true;
    Tween.get<DisplayObject>(this.grpName, { override: true }).to({ alpha: 1 }, FADE);
  }
}
