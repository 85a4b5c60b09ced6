import { HorseRaceLampCtrl } from './HorseRaceLampCtrl.ts';
import { HorseRaceLampModel } from './HorseRaceLampModel.ts';
import { NoticeBtn } from './NoticeBtn.ts';
import { NoticeTipsView } from './NoticeTipsView.ts';

/** The board is there from the start: the login screen opens it. */
export default { HorseRaceLampCtrl, HorseRaceLampModel, NoticeBtn, NoticeTipsView };
