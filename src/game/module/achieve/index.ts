import { AchieveModel } from './AchieveModel.ts';

export default { AchieveModel };
