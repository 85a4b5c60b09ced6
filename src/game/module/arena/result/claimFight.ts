import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import type { Actor } from '#proto/gen/arena';
import type { BattleResultData } from './fastResult.ts';

/** Claims what a fight has brought. After a win the two change places first, then comes the new dan. */
export function claimFight(data: BattleResultData, opponent: Actor | undefined, showBg: boolean): void {
  const name = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
  const showStanding = (promote: CallFunc) =>
    App.ViewMgr.open(ViewConf.BattleResultView, [data, name, opponent, showBg], promote);
  App.getCtrl('ArenaCtrl').CArenaGetChallengeAward(data.result ? new CallFunc(showStanding, App) : null);
}
