/*
 * Offers the controller and the model under their class names.
 */
import { GuestItemCtrl } from './GuestItemCtrl.ts';
import { GuestItemModel } from './GuestItemModel.ts';

export default { GuestItemCtrl, GuestItemModel };
