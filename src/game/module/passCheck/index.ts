/*
 * Gathers the controller and the model into one default export.
 */
import { PassCheckCtrl } from './PassCheckCtrl.ts';
import { PassCheckModel } from './PassCheckModel.ts';

export default { PassCheckCtrl, PassCheckModel };
