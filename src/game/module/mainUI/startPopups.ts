import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';

/**
 * What waits for the player when she comes: her shops' earnings, else the day's reward for coming; then all awards. The
 * earnings' window opens the reward when it closes.
 */
export function initTips(): void {
  const earnings = App.getModel('OfflineIncomModel');
  if (earnings.isOpen) {
    earnings.isOpen = false;
    App.ViewMgr.open(ViewConf.OfflineIconView);
  } else openDailyReward();
  App.RewardPopupViewCtrl.popupView();
}

function openDailyReward(): void {
  const rewards = App.getModel('BeginnerLoginModel');
  if (!rewards.isOpen) return;
  rewards.isOpen = false;
  GameWinManager.setWinID(SystemInfo.BEGINNER_LOGIN);
}
