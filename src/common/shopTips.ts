import { App } from '#core/App';
import type { CallFunc } from '#core/CallFunc';
import { DateUtils } from '#core/time/DateUtils';
import { GameLogic } from '#core/time/GameLogic';
import { ViewConf } from './ViewConf.ts';

/**
 * Finishes something early, for accelerate time: asks the player, unless she has chosen to be asked no more. `end` is
 * told in the server's seconds; the callback sends the feature's own request.
 */
export function shopTips(end: number, callback: CallFunc): void {
  const model = App.getModel('TimeSpeedUpModel');
  const left = (DateUtils.formatClientTime(end) - GameLogic.getInstance().serverTime) / DateUtils.MS_PER_SECOND;
  if (!model.bUseAuto) App.ViewMgr.open(ViewConf.TimeSpeedUpConfirmTipsView, [end], callback);
  else if ((model.getAllTime() ?? 0) >= left) callback.exe();
  else App.ViewMgr.open(ViewConf.TimeSpeedUpGetJumpTipsView, [end]);
}
