import { QuestCtrl } from './QuestCtrl.ts';
import { QuestModel } from './QuestModel.ts';

export default { QuestCtrl, QuestModel };
