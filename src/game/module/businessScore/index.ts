import { BusinessScoreCtrl } from './BusinessScoreCtrl.ts';
import { BusinessScoreModel } from './BusinessScoreModel.ts';

export default { BusinessScoreCtrl, BusinessScoreModel };
