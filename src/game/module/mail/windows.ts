import { MailItemRender } from './MailItemRender.ts';
import { MailView } from './MailView.ts';

export default { MailItemRender, MailView };
