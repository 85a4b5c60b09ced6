import { OfflineIconView } from './OfflineIconView.ts';

export default { OfflineIconView };
