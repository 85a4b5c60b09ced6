/*
 * Hands out the list's row and the two achievement windows together.
 */
import { AchieveItemRender } from './AchieveItemRender.ts';
import { AchieveNewTaskTips } from './AchieveNewTaskTips.ts';
import { AchievePanel } from './AchievePanel.ts';

export default { AchieveItemRender, AchieveNewTaskTips, AchievePanel };
