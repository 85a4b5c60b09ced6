import { MailCtrl } from './MailCtrl.ts';
import { MailModel } from './MailModel.ts';

export default { MailCtrl, MailModel };
