import { MailModel } from './MailModel.ts';

export default { MailModel };
