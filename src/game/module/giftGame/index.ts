import { GiftOpenMiniGameCtrl } from './GiftOpenMiniGameCtrl.ts';
import { GiftOpenMiniGameModel } from './GiftOpenMiniGameModel.ts';

export default { GiftOpenMiniGameCtrl, GiftOpenMiniGameModel };
