import { DateUtils } from '#core/DateUtils';
import { GameLogic } from '#core/GameLogic';

/** In a quarter of an hour. */
const end = () => [Math.floor(DateUtils.formatServerTime(GameLogic.getInstance().serverTime)) + 900];

export default { TimeSpeedUpTipsView: end, TimeSpeedUpConfirmTipsView: end, TimeSpeedUpGetJumpTipsView: end };
