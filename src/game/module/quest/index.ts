import { QuestModel } from './QuestModel.ts';

export default { QuestModel };
