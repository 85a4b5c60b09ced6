import { ScheduleModel } from './ScheduleModel.ts';

export default { ScheduleModel };
