import { DressUpCtrl } from './DressUpCtrl.ts';
import { DressUpModel } from './DressUpModel.ts';

export default { DressUpCtrl, DressUpModel };
