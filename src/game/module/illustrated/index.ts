import { IllustratedCtrl } from './IllustratedCtrl.ts';
import { IllustratedModel } from './IllustratedModel.ts';

export default { IllustratedCtrl, IllustratedModel };
