/*
 * Hands out the controller and the model of the achievements together.
 */
import { AchieveCtrl } from './AchieveCtrl.ts';
import { AchieveModel } from './AchieveModel.ts';

export default { AchieveCtrl, AchieveModel };
