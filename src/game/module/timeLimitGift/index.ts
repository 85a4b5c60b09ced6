import { TimeLimitGiftModel } from './TimeLimitGiftModel.ts';

export default { TimeLimitGiftModel };
