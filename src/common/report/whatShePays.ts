import { App } from '#core/App';

/** For the operator: whether she has ever paid, and whether either privilege card is running, as "1_0_1". */
export function whatShePays(): string {
  const model = App.getModel('WeifareModel');
  const { chargeTotal = 0 } = model.getVipInfo() ?? {};
  const { weekCardDays = 0, monthCardDays = 0 } = model.getPrivilegeCardInfo() ?? {};
  return [chargeTotal, weekCardDays, monthCardDays].map(amount => (amount > 0 ? 1 : 0)).join('_');
}
