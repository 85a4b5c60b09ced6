/*
 * Draws one product in a shop's list and keeps its remaining time running. New data goes through
 * dataChanged, which takes the product state from BusinessConfHelp and sets texts, pictures and
 * the skin state by it. While something is being made or improved, a one-second timer refreshes
 * the label and the pie. At zero it calls dataChanged again, so that the cell moves on to its next
 * state.
 */
import { ArcProgressBar } from '#common/loading/ArcProgressBar';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp, type ProductEntry, secondsUntil } from '#config/helpers/BusinessConfHelp';
import { eProductState } from '#config/shops/businessStates';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Parts } from '#engine';

/**
 * Eight product states share five looks. canUpgrade, capped and fullLv are drawn alike, and the
 * arrow set in dataChanged tells canUpgrade apart.
 */
const SKIN_STATES = {
  [eProductState.capped]: 'normal',
  [eProductState.making]: 'cooling',
  [eProductState.upgrading]: 'cooling',
  [eProductState.locked]: 'notice',
  [eProductState.canMake]: 'developable',
  [eProductState.completed]: 'complete',
  [eProductState.fullLv]: 'normal',
  [eProductState.canUpgrade]: 'normal',
};

export interface NewBusinessItemList extends Parts<'NewBusinessItemListSkin'> {}

/** A product of a shop. */
export class NewBusinessItemList extends BaseItemRender<ProductEntry> {
  private readonly pie = new ArcProgressBar();

  constructor() {
    super();
    this.skinName = 'NewBusinessItemListSkin';
    this.touchChildren = false;
  }

  override getCurrentState(): string {
    return this._data ? SKIN_STATES[this.state] : 'normal';
  }

  private get state(): eProductState {
    return BusinessConfHelp.getProductState(this._data!);
  }

  protected override dataChanged(): void {
    // Comes before the empty check, because a tick left over from earlier data would read
    // this._data when it is null.
    App.TimerMgr.removeAll(this);
    if (!this._data) return;
    const { productId, level = 0 } = this._data;
    const { state } = this;
    const { icon, type, makeLevel } = BusinessConfHelp.getBusinessProductConf(productId)!;
    this.name = `item_${productId}`;
    this.invalidateState();
    this.imgIcon.source = `product_${icon}_png`;
    this.imgQuality.source = `item_quality_json.quality_${state === eProductState.locked ? 0 : 1}`;
    this.labLock.text = formatLang(App._T.find('BusinessTips2'), makeLevel, type);
    this.labLevel.text = `${level}代`;
    this.labUpgrade.visible = this.labUpgrade.includeInLayout = state === eProductState.canUpgrade;
    RedPointUtils.showRedPoint2(this, BusinessConfHelp.getProductRed(this._data), 0, 1, 36, 18);
    if (state === eProductState.making || state === eProductState.upgrading) this.countDown(state);
  }

  private countDown(state: eProductState): void {
    const { productId, level = 0 } = this._data!;
    const { makeTime } = BusinessConfHelp.getBusinessProductConf(productId)!;
    const { upgradeTime = 0 } = BusinessConfHelp.getBusinessProductLevelConf(productId, level) ?? {};
    const total = state === eProductState.making ? makeTime : upgradeTime;
    if (!this.pie.bInit) this.pie.initProgressBar(this.imgPie);
    const tick = () => {
      const left = secondsUntil(this._data!.stateFinishTime!);
      this.labTime.text = App.DateUtils.getFormatBySecond(left, TimeFormat.UNITS);
      // The pie holds the share of time gone by: with 200 seconds in total and 50 left it is 100 -
      // 25 = 75. More time left than the total gives 0 rather than a negative value.
      this.pie.value = left > total ? 0 : 100 - (100 * left) / total;
      if (left <= 0) this.dataChanged();
    };
    // Registered before the first tick: a tick that finds no time left calls dataChanged, which
    // removes the timer, so the other order would leave it running.
    App.TimerMgr.doTimer(1000, 0, tick, this);
    tick();
  }
}
