import { RewardPopupViewCtrl } from './RewardPopupViewCtrl.ts';

export const rewardServices = { RewardPopupViewCtrl: () => RewardPopupViewCtrl.getInstance() };
