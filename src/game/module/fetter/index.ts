import { FetterCtrl } from './FetterCtrl.ts';
import { FetterModel } from './FetterModel.ts';

export default { FetterCtrl, FetterModel };
