import { FetterModel } from './FetterModel.ts';

export default { FetterModel };
