import { BusinessModel } from './BusinessModel.ts';

export default { BusinessModel };
