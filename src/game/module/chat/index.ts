import { ChatCtrl } from './ChatCtrl.ts';
import { ChatModel } from './ChatModel.ts';

export default { ChatCtrl, ChatModel };
