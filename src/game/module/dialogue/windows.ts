import { DialogueCommonView } from './DialogueCommonView.ts';
import { DialogueDetailsTipsList } from './DialogueDetailsTipsList.ts';
import { DialogueDetailsTipsView } from './DialogueDetailsTipsView.ts';
import { DialogueTipsView } from './DialogueTipsView.ts';

export default { DialogueCommonView, DialogueDetailsTipsList, DialogueDetailsTipsView, DialogueTipsView };
