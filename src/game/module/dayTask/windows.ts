import { DayTaskList } from './DayTaskList.ts';
import { DayTaskPanel } from './DayTaskPanel.ts';
import { TaskSysView } from './TaskSysView.ts';
import { VoucherTipsView } from './VoucherTipsView.ts';

export default { DayTaskList, DayTaskPanel, TaskSysView, VoucherTipsView };
