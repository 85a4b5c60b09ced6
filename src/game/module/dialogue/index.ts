import { DialogueCtrl } from './DialogueCtrl.ts';
import { DialogueModel } from './DialogueModel.ts';

export default { DialogueCtrl, DialogueModel };
