import { BeginnerLoginModel } from './BeginnerLoginModel.ts';

export default { BeginnerLoginModel };
