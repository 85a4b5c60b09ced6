import { shopTips } from '#common/shopTips';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface TimeSpeedUpConfirmTipsView extends Parts<'TimeSpeedUpConfirmTipsViewSkin'> {}

/**
 * Asks whether something shall be finished early. Its close callback does so: it runs only when the player agrees and has
 * the time.
 */
export class TimeSpeedUpConfirmTipsView extends BaseUxView {
  /** For the features that can see this class; others take it from common/. */
  static readonly shopTips = shopTips;

  private end = 0;
  /** The labels' texts, in which the numbers stand. */
  private templates: Record<'labTime' | 'labPool', string>;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TimeSpeedUpConfirmTipsViewSkin';
    this.templates = { labTime: this.labTime.text, labPool: this.labPool.text };
  }

  protected override initUI(): void {
    super.initUI();
    const row = new ItemData({ type: eItemType.ACCELERATE_TIME }).itemConfig;
    this.imgIcon.source = ItemConfHelp.getItemIcon(row, eItemType.ACCELERATE_TIME);
    this.addTouchEvent(this.btnOk, this.speedUp);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.grpAuto, this.switchAuto);
  }

  override open(end: number): void {
    super.open();
    this.end = DateUtils.formatClientTime(end);
    this.imgAuto.visible = this.model.bUseAuto;
    this.write('labTime', this.secondsLeft);
    this.write('labPool', this.pool);
    App.TimerMgr.remove(this.tick, this);
    App.TimerMgr.doTimer(500, 0, this.tick, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.removeAll(this);
    this.closeCb?.free();
  }

  private get model() {
    return App.getModel('TimeSpeedUpModel');
  }

  private get pool(): number {
    return this.model.getAllTime() ?? 0;
  }

  /** In whole seconds. */
  private get secondsLeft(): number {
    return Math.floor(Math.max(0, DateUtils.getLeftTime(this.end)) / DateUtils.MS_PER_SECOND);
  }

  private speedUp(): void {
    if (this.pool < this.secondsLeft) {
      App.ViewMgr.open(App.ViewConf.TimeSpeedUpGetJumpTipsView, [this.secondsLeft]);
      return;
    }
    App.TipsCtrl.popTip(App._T.find('PopTips45'));
    const { closeCb } = this;
    this.closeCb = null;
    closeCb?.exe();
    this.closeSelf();
  }

  private switchAuto(): void {
    this.imgAuto.visible = this.model.bUseAuto = !this.model.bUseAuto;
  }

  private tick(): void {
    this.write('labTime', this.secondsLeft);
    if (DateUtils.getLeftTime(this.end) > 0 || !this.stage) return;
    this.model.bUseAuto = false;
    this.closeSelf();
  }

  private write(label: 'labTime' | 'labPool', seconds: number): void {
    this[label].text = formatLang(this.templates[label], seconds);
  }
}
