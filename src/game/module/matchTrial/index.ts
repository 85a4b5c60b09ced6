import { MatchTrialCtrl } from './MatchTrialCtrl.ts';
import { MatchTrialModel } from './MatchTrialModel.ts';

export default { MatchTrialCtrl, MatchTrialModel };
