import { ClosetCtrl } from './ClosetCtrl.ts';
import { ClosetModel } from './ClosetModel.ts';
import { ClotheUtil } from './ClotheUtil.ts';

export default { ClosetCtrl, ClosetModel, ClotheUtil };
