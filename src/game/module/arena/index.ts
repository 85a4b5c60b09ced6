import { ArenaModel } from './ArenaModel.ts';

export default { ArenaModel };
