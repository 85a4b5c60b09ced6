import { TimeLimitGiftTipsView } from './TimeLimitGiftTipsView.ts';

export default { TimeLimitGiftTipsView };
