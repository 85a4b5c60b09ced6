import { TimeSpeedUpConfirmTipsView } from './TimeSpeedUpConfirmTipsView.ts';
import { TimeSpeedUpGetJumpList } from './TimeSpeedUpGetJumpList.ts';
import { TimeSpeedUpGetJumpTipsView } from './TimeSpeedUpGetJumpTipsView.ts';
import { TimeSpeedUpTipsView } from './TimeSpeedUpTipsView.ts';

export default {
  TimeSpeedUpConfirmTipsView,
  TimeSpeedUpGetJumpList,
  TimeSpeedUpGetJumpTipsView,
  TimeSpeedUpTipsView,
};
