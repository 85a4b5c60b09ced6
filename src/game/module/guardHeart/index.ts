import { GuardHeartCtrl } from './GuardHeartCtrl.ts';
import { GuardHeartModel } from './GuardHeartModel.ts';

export default { GuardHeartCtrl, GuardHeartModel };
