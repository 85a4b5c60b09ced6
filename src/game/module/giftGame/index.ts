import { GiftOpenMiniGameModel } from './GiftOpenMiniGameModel.ts';

export default { GiftOpenMiniGameModel };
