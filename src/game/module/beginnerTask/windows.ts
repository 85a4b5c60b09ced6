import { BeginnerDay } from './BeginnerDay.ts';
import { BeginnerTaskItem } from './BeginnerTaskItem.ts';
import { BeginnerTaskList } from './BeginnerTaskList.ts';
import { BeginnerTaskPanel } from './BeginnerTaskPanel.ts';

export default { BeginnerDay, BeginnerTaskItem, BeginnerTaskList, BeginnerTaskPanel };
