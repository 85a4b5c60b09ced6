import { DayTaskModel } from './DayTaskModel.ts';

export default { DayTaskModel };
