/*
 * Offers the next step for a shop and carries it out on a tap. dataChanged works out the state,
 * sets the skin and the glow, then goes one of two ways: watch runs the work timer while the shop
 * is being built or painted, and offer puts an icon and label on the button otherwise. The end of
 * the timer leads back to dataChanged. act reads the state again and sends the matching request,
 * with levelUp checking the gold first.
 */
import { eSpShopType } from '#common/buy/eSpShopType';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { eBusinessState, LOCKED } from '#config/shops/businessStates';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { TimeFormat } from '#core/time/dateTexts';
import type { Parts } from '#engine';
import type { Business } from '#proto/gen/business';

const GLOW = 1600;

/** By what can be done about the shop. */
const SKIN_STATES = {
  [LOCKED]: 'build',
  [eBusinessState.CanBuild]: 'buildable',
  [eBusinessState.upgrade]: 'upgrade',
  [eBusinessState.Building]: 'build',
  [eBusinessState.painting]: 'renovation',
  [eBusinessState.canPainting]: 'canRenovation',
  [eBusinessState.completed]: 'complete',
  [eBusinessState.fullLv]: 'maxLevel',
};
/**
 * States in which the button glows. An ordinary level upgrade is left out, though its button shows
 * too.
 */
const WAITS = [eBusinessState.CanBuild, eBusinessState.canPainting, eBusinessState.completed];

export interface NewBusinessUpgradeBtnPanel extends Parts<'NewBusinessUpgradeBtnPanelSkin'> {}

/** Builds the shop, raises its level, renovates it, or waits for the workers. */
export class NewBusinessUpgradeBtnPanel extends BaseItemRender<Business> {
  constructor() {
    super();
    this.skinName = 'NewBusinessUpgradeBtnPanelSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnAct, this.act);
  }

  override getCurrentState(): string {
    return this._data ? SKIN_STATES[this.state] : 'upgrade';
  }

  private get state() {
    return BusinessConfHelp.getBusinessState(this._data!);
  }

  protected override dataChanged(): void {
    this.visible = this._data !== null;
    // Stopped before the empty check, so that the timer does not go on for a shop that is gone.
    this.work.stop();
    if (!this._data) return;
    const { state } = this;
    this.invalidateState();
    this.glow(WAITS.includes(state as eBusinessState));
    if (state === eBusinessState.Building || state === eBusinessState.painting) this.watch(state);
    else this.offer(state);
  }

  private offer(state: eBusinessState | typeof LOCKED): void {
    const { businessId, level, decoration } = this._data!;
    const cost = (gold = 0) => overLengthChangeEx(gold, 3);
    const { time = 0 } = BusinessConfHelp.getBusinessDecorateConf(decoration) ?? {};
    // The whole table is built whatever the state, so a level or decoration without a row must not
    // throw here; the cost and the time then fall back to 0.
    const offers: Partial<Record<number, [icon: string, label: string]>> = {
      [eBusinessState.CanBuild]: [
        'emblem_coin',
        `开店  ${cost(BusinessConfHelp.getBusinessConf(businessId)!.unlockCost)}`,
      ],
      [eBusinessState.upgrade]: [
        'emblem_coin',
        `升级  ${cost(BusinessConfHelp.getBusinessLevelConf(businessId, level)?.nextCost)}`,
      ],
      [eBusinessState.canPainting]: [
        'glyph_clock_w',
        `装修  ${App.DateUtils.getFormatBySecond(time, TimeFormat.UNITS)}`,
      ],
      [eBusinessState.completed]: ['glyph_check_w', level ? '焕新开门' : '开张'],
    };
    // LOCKED and fullLv have no offer and get empty texts; the skin leaves the button out in those
    // states.
    const [icon, label] = offers[state] ?? ['', ''];
    // An empty icon stays empty instead of becoming the bare prefix kit_json.
    this.btnAct.icon = icon && `kit_json.${icon}`;
    this.btnAct.label = label;
  }

  private watch(state: eBusinessState): void {
    const { businessId, stateFinishTime, decoration } = this._data!;
    const isBuilding = state === eBusinessState.Building;
    this.work.watch({
      name: isBuilding ? '施工中' : '装修中',
      end: stateFinishTime,
      total: isBuilding
        ? BusinessConfHelp.getBusinessConf(businessId)!.unlockTime
        : (BusinessConfHelp.getBusinessDecorateConf(decoration)?.time ?? 0),
      hurry: () => App.getCtrl('BusinessCtrl').CBusinessStateAcc(businessId),
      ended: () => this.dataChanged(),
    });
  }

  private glow(on: boolean): void {
    // Stopped even when turning on, so that repeated updates do not stack one flicker on another.
    this.stopFlicker(this.imgGlow);
    this.imgGlow.visible = on;
    if (on) this.startFlicker(this.imgGlow, GLOW);
  }

  private act(): void {
    const { businessId } = this._data!;
    const ctrl = App.getCtrl('BusinessCtrl');
    const { state } = this;
    if (state === eBusinessState.CanBuild) ctrl.CBusinessUnlock(businessId);
    else if (state === eBusinessState.canPainting) ctrl.CDecorate(businessId);
    else if (state === eBusinessState.completed) ctrl.CBusinessStateFinish(businessId);
    else if (state === eBusinessState.upgrade) this.levelUp();
  }

  /** Without the gold, the free supply of the special shop is offered, where that is open. */
  private levelUp(): void {
    const { businessId, level } = this._data!;
    const { nextCost } = BusinessConfHelp.getBusinessLevelConf(businessId, level)!;
    // Having exactly the cost is enough: with 500 asked, 500 sends the request and 499 leads to
    // the tip below.
    if (Number(App.getModel('RoleModel').attrValue(AttrEnum.goldCoin)) >= nextCost) {
      return App.getCtrl('BusinessCtrl').CBusinessLevelUp(businessId, 1);
    }
    App.TipsCtrl.popTip(App._T.find('GOLD_LACK'));
    if (GameWinManager.getIsOpen(SystemInfo.WEIFARE_SP_SHOP, false)) App.spShopExchange(eSpShopType.adExchangeGold);
  }
}
