import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { DateUtils } from '#core/time/DateUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import type { WeifareView } from '../weifare/WeifareView.ts';

const [HOMEWORK, REWARDS] = [0, 1];
const SECOND = 1000;
/** The place of the season's coins in the window's purses. */
const COINS = 3;
const OVER = '不在活动时间内';

export interface PassCheckPanel extends Parts<'PassCheckPanelSkin'> {}

/** The evening school, as a page of the welfare window: the board, and below it homework or rewards. */
export class PassCheckPanel extends BaseUxComponent {
  private suitIsArr: number[] = [];
  /** The level that she has last seen here; nothing in a new window. */
  private oldLevel: number | undefined;

  constructor() {
    super();
    this.skinName = 'PassCheckPanelSkin';
    this.tabBar.itemRenderer = 'TabItem';
    this.tabBar.itemSkin = 'PassCheckFlapSkin';
    this.tabBar.data = '课程任务|课程奖励';
    this.tabBar.setCallback(() => this.turnTo(this.tabBar.selectedIndex), this);
    this.grpPassShop.touchChildren = false;
  }

  private get info() {
    return App.getModel('PassCheckModel').getPassInfo();
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.grpPassShop, this.openShop);
    this.addTouchEvent(this.btnAllReceive, this.claimAll);
    this.addTouchEvent(this.btnBuy, () => this.whileItRuns('PassCheckBuyTipsView'));
    this.addTouchEvent(this.btnFastUpgrade, () => this.whileItRuns('PassCheckFastUpgradeTipsView'));
    this.addTouchEvent(this.btnSuit1, () => this.previewSuit(0));
    this.addTouchEvent(this.btnSuit2, () => this.previewSuit(1));
  }

  /** With an inner page, and for the rewards with the id of the one to look for. */
  open(tab = HOMEWORK, wanted?: number): void {
    this.suitIsArr = PassCheckConfHelp.getSuitIds();
    for (const [i, label] of [this.labSuit1, this.labSuit2].entries()) {
      label.text = ClosetConfHelp.getSuitConf(this.suitIsArr[i] ?? 0)?.name ?? '';
    }
    this.tabBar.selectedIndex = tab;
    this.turnTo(tab, wanted);
    const model = App.getModel('PassCheckModel');
    model.addEventListen(PassCheckEvents.PASS_UPDATA_QUEST_CHANGE, this.updateInfo, this);
    model.addEventListen(PassCheckEvents.PASS_INFO_CHANGE, this.updateInfo, this, true);
    model.addEventListen(PassCheckEvents.PASS_UPDATA_COIN_CHANGE, this.updateMoney, this);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.updateTime, this);
    this.page?.close();
  }

  private get page() {
    return this.viewStack.selectedChild as BaseUxComponent | null;
  }

  private turnTo(tab: number, wanted?: number): void {
    this.viewStack.open(tab, wanted);
    this.showReds();
  }

  private openShop(): void {
    App.SoundMgr.playUIClick();
    GameWinManager.setWinID(SystemInfo.WEIFARE_EXCHANGE);
  }

  private previewSuit(place: number): void {
    App.ViewMgr.open(App.ViewConf.PassCheckPositionTipsView, [this.suitIsArr[place]]);
  }

  private whileItRuns(window: 'PassCheckBuyTipsView' | 'PassCheckFastUpgradeTipsView'): void {
    if (PassCheckConfHelp.isSeasonOver()) App.TipsCtrl.popTip(OVER);
    else App.ViewMgr.open(App.ViewConf[window]);
  }

  private claimAll(): void {
    if (this.viewStack.selectedIndex === REWARDS) App.getCtrl('PassCheckCtrl').CPassPassAward();
    else if (PassCheckConfHelp.isSeasonOver()) App.TipsCtrl.popTip(OVER);
    else App.getCtrl('PassCheckCtrl').CPassQuestAward();
  }

  // ---- the board

  private showReds(): void {
    const reds = [PassCheckConfHelp.getTaskAllRed(), PassCheckConfHelp.getRewardAllRed()];
    for (const [i, red] of reds.entries()) this.tabBar.setItemRed(i, red);
    RedPointUtils.showRedPoint2(this.btnAllReceive, reds[this.viewStack.selectedIndex]!, 0, 1, 2, 2);
  }

  private updateMoney(): void {
    const purses = App.ViewMgr.getView<WeifareView>('WeifareView')?.bagMoneyTopBar;
    purses?.updateSpecialMoney(COINS, App.getModel('PassCheckModel').getPassCoin());
  }

  private updateInfo(): void {
    this.showReds();
    const { info } = this;
    if (!info) return;
    const isGrown = info.level > (this.oldLevel ?? info.level);
    this.oldLevel = info.level;
    const top = PassCheckConfHelp.getPassLevelList().length;
    const isTop = info.level >= top;
    this.labLevel.textFlow = chalk('等级:{0}', info.level);
    const needed = PassCheckConfHelp.getPassLevelConf(isTop ? top - 1 : info.level)?.exp ?? 0;
    const exp = isTop ? needed : info.exp;
    const write = () => (this.labPro.textFlow = chalk(`课程经验:{0}/${needed}`, exp));
    if (isGrown) {
      // However many levels she has gained, the bar fills once.
      this.progress.changeEx(1, exp, needed, new CallFunc(write, this), new CallFunc(write, this));
      this.mcProgressEff1.follow(this.progress);
    } else {
      this.progress.changeEx(0, exp, needed);
      write();
    }
    this.btnBuy.visible = this.btnBuy.includeInLayout = !info.isPaid;
    this.btnFastUpgrade.visible = this.btnFastUpgrade.includeInLayout = info.isPaid && !isTop;
    this.labBoard.text = PassCheckConfHelp.getPassConf(info.passId)?.board ?? '';
    App.TimerMgr.remove(this.updateTime, this);
    App.TimerMgr.doTimer(SECOND, 0, this.updateTime, this);
    this.updateTime();
  }

  private updateTime(): void {
    const season = PassCheckConfHelp.getPassConf(this.info?.passId ?? 0);
    const left = season ? DateUtils.getLeftTime(DateUtils.getDatas(season.endTime).getTime()) : -1;
    if (left >= 0) {
      this.labDay.textFlow = timeLeft(Math.floor(left / SECOND));
      return;
    }
    this.labDay.text = App._T.find('PopTips29');
    App.TimerMgr.remove(this.updateTime, this);
    this.turnTo(this.viewStack.selectedIndex);
  }
}

/** On the board numbers are green. */
function chalk(template: string, ...values: readonly (number | string)[]) {
  const green = values.map(value => `<font color=#9bf0a4>${value}</font>`);
  return StringUtils.parseHtmlText(formatLang(template, ...green));
}

function timeLeft(seconds: number) {
  const days = Math.floor(seconds / 86_400);
  if (days > 0) return chalk('本期剩余：{0}天', days);
  const two = (value: number) => String(Math.floor(value)).padStart(2, '0');
  return chalk('本期剩余：{0}小时{1}分{2}秒', two(seconds / 3600), two((seconds / 60) % 60), two(seconds % 60));
}
