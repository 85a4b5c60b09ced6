/*
 * Gathers the module's controller and model into one default export.
 */
import { ScheduleCtrl } from './ScheduleCtrl.ts';
import { ScheduleModel } from './ScheduleModel.ts';

export default { ScheduleCtrl, ScheduleModel };
