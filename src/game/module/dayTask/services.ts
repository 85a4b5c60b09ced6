import { TaskSysManager } from './TaskSysManager.ts';

export const taskServices = { TaskSysManager: () => TaskSysManager.getInstance() };
