import { ActionStateConst } from '#avatar/ActionStateConst';
import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { showFight } from '#common/battle/showFight';
import { savedRows } from '#common/dressUp/contest/outfit';
import { ViewConf } from '#common/ViewConf';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { showAwards } from '#common/widgets/slots/showAwards';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { TowerConfHelp } from '#config/helpers/TowerConfHelp';
import type { TowerConf } from '#config/rows/tower';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { delayFrame } from '#core/time/wrappers';
import { ColorUtil } from '#core/utils/ColorUtil';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutPopup } from '#core/windows/fadeOut';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import { role } from '#engine/skin';
import type { SChallenge } from '#proto/gen/tower';
import { lookOf } from './looks.ts';
import { TowerModel } from './TowerModel.ts';
import type { TowerView } from './TowerView.ts';

/** She stands on the last step that she has climbed; the next one is so far away. */
const HER = { x: 286, y: 394, size: 0.27 };
const STEP = { x: 72, y: -36 };
const [CLIMBS, FADES] = [400, 150];

export interface TowerChallengeTipsView extends Parts<'TowerChallengeTipsViewSkin'> {}

/** Behind a lighthouse's door: the stairs, and what the next floor asks for. */
export class TowerChallengeTipsView extends BaseUxView {
  private attrType = 1;
  /** The floor that was challenged: when the answer comes, the tower stands at the next one. */
  private challenged: TowerConf | null = null;
  private her: AvatarDBEffect | null = null;
  /** She has won a floor, and nobody has seen her climb it yet. */
  private hasWon = false;
  /** From the stage. */
  private comeBack: (() => void) | null = null;
  private readonly model = App.getModel('TowerModel');

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TowerChallengeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    const { x, y, size } = HER;
    this.her = Object.assign(newAvatar({ scaleX: size, scaleY: size }), { x, y, bShowLoadingBar: false });
    this.grpHer.addChild(this.her);
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
    this.addTouchEvent(this.grpFast, this.switchShow);
    this.addTouchEvent(this.btnSuit, this.dressUp);
    this.addTouchEvent(this.btnChallenge, this.challenge);
    this.addTouchEvent(this.grpAdvice, this.askForAdvice);
  }

  override open(attrType: number): void {
    super.open();
    this.attrType = attrType;
    const { title, band, door } = lookOf(attrType);
    this.imgDoor.source = door;
    this.imgBand.source = band;
    this.labTitle.text = title;
    this.updataInfo();
    this.setActionScale(this.btnChallenge);
  }

  override showAction(style = VIEW_ACTION_SCALE): void {
    super.showAction(style);
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(TowerModel.TOWER_INFO_CHANGE, this.updataInfo, this);
    this.model.addEventListen(TowerModel.TOWER_CHALLENGE_CHANGE, this.updataChalleng, this);
  }

  // ---- the next floor

  private get floors(): number {
    return this.model.getTower(this.attrType)?.level ?? 0;
  }

  /** Absent when she has climbed it all. */
  private get next(): TowerConf | undefined {
    return TowerConfHelp.getTowerConf(this.attrType, this.floors + 1);
  }

  private updataInfo(): void {
    const tower = this.model.getTower(this.attrType);
    if (!tower) return;
    const { attrType, floors, next } = this;
    const top = TowerConfHelp.getMaxTowerConf(attrType);
    const row = next ?? top;
    const { clothesList = [], cardSlots = [] } = tower.suit ?? {};
    const ids = clothesList.map(({ id }) => id);
    const power = ClosetConfHelp.getSuitAllAttr(ids, cardSlots, attrType);
    this.labNeed.text = `${row.power}`;
    this.labPower.text = power ? `${power}` : '--';
    this.labPower.textColor = !power
      ? role.textSoft
      : power >= row.power
        ? ColorUtil.COMMON_BUY_GREEN
        : ColorUtil.COMMON_BUY_RED;
    this.labProgress.text = `第${row.level}/${top.level}关`;
    this.grpFast.visible = floors + 1 >= TowerConfHelp.getTowerMiscConf().openJumbChallengeCnt;
    this.imgFast.visible = this.grpFast.visible && this.switches[attrType] === '1';
    showAwards(this.listAwards, row.awards, !next);
    const worn = savedRows(clothesList).map(({ id }) => id);
    if (this.her) updateAvatarDbData(this.her.avatarDBData, worn);
  }

  /** By tower, as the server keeps them. */
  private get switches(): Record<number, string> {
    return JSON.parse(App.getModel('SettingModel').getSetting(SettingKey.TOWER_FAST_CHALLENGE) || '{}') || {};
  }

  // ---- taps

  private switchShow(): void {
    App.SoundMgr.playUIClick();
    this.imgFast.visible = !this.imgFast.visible;
    const { switches, attrType } = this;
    App.getModel('SettingModel').setTowerFastChallenge({ ...switches, [attrType]: this.imgFast.visible ? '1' : '0' });
  }

  /** The door opens again when she is dressed. */
  private dressUp(): void {
    const { attrType } = this;
    const back = new CallFunc(() => App.ViewMgr.open(ViewConf.TowerChallengeTipsView, [attrType]), App);
    App.ViewMgr.open(ViewConf.TowerClothesTipsView, [attrType], back);
    this.closeSelf();
  }

  private askForAdvice(): void {
    const { next } = this;
    if (next) App.ViewMgr.open(ViewConf.PlotRecommendTipsView, [next, next.attrType, next.power]);
  }

  private challenge(): void {
    const { attrType, next } = this;
    if (!next) return App.TipsCtrl.popTip('已全部通关');
    if (!this.model.getTower(attrType)?.suit?.clothesList.length) return this.dressUp();
    this.challenged = next;
    App.getCtrl('TowerCtrl').CTowerChallenge(attrType);
  }

  // ---- the verdict

  private updataChalleng({ result, power, attrType }: SChallenge): void {
    const { challenged: row } = this;
    const outfit = this.model.getTower(attrType)?.suit;
    if (!row || !outfit || attrType !== this.attrType) return;
    this.challenged = null;
    const told = () => {
      this.updataInfo();
      this.hasWon = result;
      if (App.ViewMgr.isShow('TowerView')) App.ViewMgr.getView<TowerView>('TowerView')?.updataBaseList();
    };
    const claim = () => {
      App.getCtrl('TowerCtrl').CTowerGetChallengeAward(attrType);
      if (!this.next) this.closeSelf();
    };
    const [asked, isFast] = [row.power, this.imgFast.visible];
    // The stage takes its place at once, before the curtain has closed.
    if (!isFast) fadeOutPopup(this);
    this.comeBack = showFight({ outfit, theme: attrType, asked, power, isWon: result, isFast }, told, claim);
  }

  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    this.comeBack?.();
    if (this.hasWon) this.showStep();
  }

  /** What she has won is asked for as the verdict closes, and has the screen first. */
  @delayFrame(1)
  private showStep(): void {
    App.Session.whenOver(() => {
      if (!this.hasWon || App.ViewMgr.getStageTopView() !== this) return;
      this.hasWon = false;
      this.climb();
    });
  }

  /** One step up. Then she is seen from there: the step that she has reached is the last one, and the next one glows. */
  private climb(): void {
    const { her } = this;
    if (!her) return;
    const { x, y } = HER;
    her.play(ActionStateConst.HAPPY);
    Tween.get<DisplayObject>(her, { override: true })
      .to({ x: x + STEP.x, y: y + STEP.y }, CLIMBS, Ease.quadInOut)
      .wait(CLIMBS)
      .to({ alpha: 0 }, FADES)
      .set({ x, y })
      .call(() => her.play(ActionStateConst.IDLE))
      .to({ alpha: 1 }, FADES);
  }

  override close(): void {
    super.close();
    if (this.her) Tween.removeTweens(this.her);
    this.her?.release();
    this.her = null;
  }
}
