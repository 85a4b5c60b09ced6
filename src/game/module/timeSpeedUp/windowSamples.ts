import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { DateUtils } from '#core/DateUtils';

const inAQuarter = () => DateUtils.formatServerTime(App.GameLogic.serverTime + 15 * DateUtils.MS_PER_MINUTE);

export default {
  TimeSpeedUpConfirmTipsView: () => [inAQuarter()],
  TimeSpeedUpGetJumpTipsView: () => [900],
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
