import { MemoryList } from './MemoryList.ts';
import { MemoryView } from './MemoryView.ts';
import { TaskPanel } from './TaskPanel.ts';

export default { MemoryList, MemoryView, TaskPanel };
