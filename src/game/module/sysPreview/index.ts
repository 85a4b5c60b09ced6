/*
 * Gathers the announced systems' controller and model under their class names.
 */
import { SysPreviewCtrl } from './SysPreviewCtrl.ts';
import { SysPreviewModel } from './SysPreviewModel.ts';

export default { SysPreviewCtrl, SysPreviewModel };
