import { ChatModel } from './ChatModel.ts';

export default { ChatModel };
