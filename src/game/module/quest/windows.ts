import { QuestionnaireTipsView } from './QuestionnaireTipsView.ts';
import { QuestNewTipsView } from './QuestNewTipsView.ts';
import { QuestView } from './QuestView.ts';

export default { QuestionnaireTipsView, QuestNewTipsView, QuestView };
