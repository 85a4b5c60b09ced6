/*
 * Gathers the stores' controller and model under their class names.
 */
import { StoreCtrl } from './StoreCtrl.ts';
import { StoreModel } from './StoreModel.ts';

export default { StoreCtrl, StoreModel };
