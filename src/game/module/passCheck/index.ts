import { PassCheckModel } from './PassCheckModel.ts';

export default { PassCheckModel };
