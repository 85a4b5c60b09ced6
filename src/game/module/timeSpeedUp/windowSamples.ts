import { DateUtils } from '#core/time/DateUtils';
import { GameLogic } from '#core/time/GameLogic';

/** In a quarter of an hour. */
const end = () => [Math.floor(DateUtils.formatServerTime(GameLogic.getInstance().serverTime)) + 900];

export default { TimeSpeedUpTipsView: end, TimeSpeedUpConfirmTipsView: end, TimeSpeedUpGetJumpTipsView: end };
