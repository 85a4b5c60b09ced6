/*
 * Hands out the controller and the model as one object.
 */
import { LotteryCtrl } from './LotteryCtrl.ts';
import { WishModel } from './WishModel.ts';

export default { LotteryCtrl, WishModel };
