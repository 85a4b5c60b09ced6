import { ArenaCtrl } from './ArenaCtrl.ts';
import { ArenaModel } from './ArenaModel.ts';

export default { ArenaCtrl, ArenaModel };
