import { BeginnerTaskModel } from './BeginnerTaskModel.ts';

export default { BeginnerTaskModel };
