import { GuardHeartModel } from './GuardHeartModel.ts';

export default { GuardHeartModel };
