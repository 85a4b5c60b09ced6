import { MemoryCtrl } from './MemoryCtrl.ts';
import { MemoryModel } from './MemoryModel.ts';

export default { MemoryCtrl, MemoryModel };
