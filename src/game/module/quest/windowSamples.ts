import { App } from '#core/App';

export default { QuestNewTipsView: () => [App.getModel('QuestModel').getQuestData()], QuestView: () => [true] };
