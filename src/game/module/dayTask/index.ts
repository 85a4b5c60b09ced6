import { DayTaskCtrl } from './DayTaskCtrl.ts';
import { DayTaskModel } from './DayTaskModel.ts';

export default { DayTaskCtrl, DayTaskModel };
