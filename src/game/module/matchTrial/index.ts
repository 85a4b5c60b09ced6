import { MatchTrialModel } from './MatchTrialModel.ts';

export default { MatchTrialModel };
