/*
 * Creates the dialogue's model and passes itself to it as controller.
 */
import { BaseController } from '#core/ctrl/BaseController';
import { DialogueModel } from './DialogueModel.ts';

export class DialogueCtrl extends BaseController<DialogueModel> {
  constructor() {
    super();
    new DialogueModel(this);
  }
}
