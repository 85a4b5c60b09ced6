import { MainUIBtn } from '#common/widgets/menus/MainUIBtn';

/** A ticket to one of the pages. */
export class ScheduleTabBtn extends MainUIBtn {
  constructor() {
    super();
    this.skinName = 'ScheduleTabBtnSkin';
  }
}
