import { WeifareModel } from './WeifareModel.ts';

export default { WeifareModel };
