import { BagCtrl } from './BagCtrl.ts';
import { BagModel } from './BagModel.ts';

export default { BagCtrl, BagModel };
