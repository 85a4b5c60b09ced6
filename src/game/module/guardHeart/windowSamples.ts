import { GuardHeartConfHelp } from '#config/GuardHeartConfHelp';

const TEA_PARTY = 10020;

export default {
  GuardHeartInfoView: () => [GuardHeartConfHelp.getGuardHeartConf(TEA_PARTY)],
};
