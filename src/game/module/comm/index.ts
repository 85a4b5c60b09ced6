/*
 * Gathers the controller and the model under their own names.
 */
import { CommCtrl } from './CommCtrl.ts';
import { CommModel } from './CommModel.ts';

export default { CommCtrl, CommModel };
