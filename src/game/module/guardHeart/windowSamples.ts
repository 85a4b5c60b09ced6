/*
 * Gives each window of this folder the arguments it can be opened with. They are functions, so
 * configuration and model are read when a sample is asked for, not on import.
 */
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { App } from '#core/App';

const TEA_PARTY = 10020;
const row = () => GuardHeartConfHelp.getGuardHeartConf(TEA_PARTY);
const record = () => App.getModel('GuardHeartModel').getCardData(TEA_PARTY)!;

export default {
  GuardHeartInfoView: () => [row()],
  GuardHeartCarryTipsView: () => [
    1,
    ClosetConfHelp.getConfListBySuitId(TEA_PARTY)!.map(({ id }) => id),
    [],
    () => {},
    App,
  ],
  GuardHeartRewardTipsView: () => [row()],
  GuardHeartFastUpgradeTipsView: () => [row()],
  // Before and after: a record at level 1 is shown rising to 3.
  GuardHeartLevelUpTipsView: () => [record(), { ...record(), level: record().level + 2 }],
  GuardHeartSkillUpTipsView: () => [record(), { ...record(), skills: [{ index: 1, skillLevel: 3 }] }],
};
