import { OfflineIncomModel } from './OfflineIncomModel.ts';

export default { OfflineIncomModel };
