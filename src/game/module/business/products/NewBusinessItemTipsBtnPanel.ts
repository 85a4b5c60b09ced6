/*
 * Shows what can be done with one product and sends the matching request. dataChanged stops the
 * running timer, works out the state, and then either hands a making or upgrading product to the
 * work timer or sets the button and time text. When the timer ends, dataChanged runs again and
 * picks the next look. A tap goes to act, which sends a request through BusinessCtrl and changes
 * nothing here itself.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp, type ProductEntry } from '#config/helpers/BusinessConfHelp';
import { eProductState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { TimeFormat } from '#core/time/dateTexts';
import type { Parts } from '#engine';

/**
 * capped looks like canUpgrade, but dataChanged disables its button and timeText names a stage
 * instead of a duration.
 */
const SKIN_STATES = {
  [eProductState.capped]: 'upgrade',
  [eProductState.making]: 'build',
  [eProductState.upgrading]: 'renovation',
  [eProductState.locked]: 'buildable',
  [eProductState.canMake]: 'buildable',
  [eProductState.completed]: 'complete',
  [eProductState.fullLv]: 'maxLevel',
  [eProductState.canUpgrade]: 'upgrade',
};

export interface NewBusinessItemTipsBtnPanel extends Parts<'NewBusinessItemTipsBtnPanelSkin'> {}

/** Makes a product, improves it, or waits for it. */
export class NewBusinessItemTipsBtnPanel extends BaseItemRender<ProductEntry> {
  constructor() {
    super();
    this.skinName = 'NewBusinessItemTipsBtnPanelSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnAct, this.act);
  }

  override getCurrentState(): string {
    return this._data ? SKIN_STATES[this.state] : 'upgrade';
  }

  private get state(): eProductState {
    return BusinessConfHelp.getProductState(this._data!);
  }

  protected override dataChanged(): void {
    this.visible = this._data !== null;
    // Stopped first, so that a timer for the previous product does not outlive it when the panel
    // gets new data or none.
    this.work.stop();
    if (!this._data) return;
    const { state } = this;
    this.invalidateState();
    if (state === eProductState.making || state === eProductState.upgrading) return this.watch(state);
    this.btnAct.enabled = state !== eProductState.capped;
    this.btnAct.label = state === eProductState.canMake ? '研发' : state === eProductState.completed ? '完成' : '升级';
    this.labTime.text = this.timeText(state);
  }

  /** How long it takes, or which renovation it waits for. */
  private timeText(state: eProductState): string {
    const { productId, level = 0 } = this._data!;
    const { makeTime, businessId } = BusinessConfHelp.getBusinessProductConf(productId)!;
    if (state !== eProductState.capped)
      return `需要 ${App.DateUtils.getFormatBySecond(this.secondsFor(state, makeTime), TimeFormat.UNITS)}`;
    const stages = BusinessConfHelp.getBusinessConfDressList(businessId);
    // Takes the first stage whose productMaxLevel exceeds the level: with caps of 10, 20 and 30 at
    // level 10 that is the second, since 10 > 10 fails. At or past the highest cap it falls back
    // to the last stage.
    const next = stages.find(({ productMaxLevel }) => productMaxLevel > level) ?? stages.at(-1);
    return formatLang(App._T.find('BusinessRecommendTips4'), next?.name);
  }

  private secondsFor(state: eProductState, makeTime: number): number {
    const { productId, level = 0 } = this._data!;
    if (state === eProductState.canMake || state === eProductState.making) return makeTime;
    // The upgrade time is read from the row of the present level, not the one aimed at, and a
    // missing row counts as 0 seconds.
    return BusinessConfHelp.getBusinessProductLevelConf(productId, level)?.upgradeTime ?? 0;
  }

  private watch(state: eProductState): void {
    const { productId, stateFinishTime = 0 } = this._data!;
    this.work.watch({
      name: state === eProductState.making ? '研发中' : '升级中',
      end: stateFinishTime,
      total: this.secondsFor(state, BusinessConfHelp.getBusinessProductConf(productId)!.makeTime),
      hurry: () => App.getCtrl('BusinessCtrl').CProductStateAcc(productId),
      ended: () => this.dataChanged(),
    });
  }

  private act(): void {
    const { productId } = this._data!;
    const ctrl = App.getCtrl('BusinessCtrl');
    // The state is worked out anew at the tap, as time may have passed since the last draw. States
    // without a branch send nothing.
    const { state } = this;
    if (state === eProductState.canMake) ctrl.CProductMake(productId);
    else if (state === eProductState.completed) ctrl.CProductStateFinish(productId);
    else if (state === eProductState.canUpgrade) ctrl.CProductUpgrade(productId);
  }
}
