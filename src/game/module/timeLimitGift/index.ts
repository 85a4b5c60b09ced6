import { TimeLimitGiftCtrl } from './TimeLimitGiftCtrl.ts';
import { TimeLimitGiftModel } from './TimeLimitGiftModel.ts';

export default { TimeLimitGiftCtrl, TimeLimitGiftModel };
