import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';

/** How far she is as one who pays: to the next level, or to the last one when there is none beyond. */
export function vipProgress() {
  const { level = 0, exp = 0 } = App.getModel('WeifareModel').getVipInfo() ?? {};
  const next = WeifareConfHelp.getVipConf(level + 1);
  const target = next ?? WeifareConfHelp.getVipConf(level);
  const need = target?.exp ?? 0;
  return { level, exp, need, target, isTop: !next, share: need ? exp / need : 0, left: Math.max(need - exp, 0) };
}
