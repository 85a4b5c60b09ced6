import { GiftGameAdCouponView } from './dialogs/GiftGameAdCouponView.ts';
import { GiftMiniGameAd } from './dialogs/GiftMiniGameAd.ts';
import { GiftMiniGameExit } from './dialogs/GiftMiniGameExit.ts';
import { GiftOpenBigGiftItem } from './dialogs/GiftOpenBigGiftItem.ts';
import { GiftOpenBigGiftView } from './dialogs/GiftOpenBigGiftView.ts';
import { GiftOpenMiniGame } from './GiftOpenMiniGame.ts';
import { GiftGameBigBox } from './stage/GiftGameBigBox.ts';
import { GiftOpenMiniGameBox } from './stage/GiftOpenMiniGameBox.ts';

export default {
  GiftOpenMiniGame,
  GiftOpenMiniGameBox,
  GiftGameBigBox,
  GiftGameAdCouponView,
  GiftMiniGameAd,
  GiftMiniGameExit,
  GiftOpenBigGiftView,
  GiftOpenBigGiftItem,
};
