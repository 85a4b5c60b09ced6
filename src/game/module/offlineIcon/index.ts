import { OfflineIconCtrl } from './OfflineIconCtrl.ts';
import { OfflineIncomModel } from './OfflineIncomModel.ts';

export default { OfflineIconCtrl, OfflineIncomModel };
