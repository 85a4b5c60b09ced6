import { AdType } from '#config/AdType';

export default {
  GiftGameAdCouponView: () => [AdType.GIFT_GAME_ENERGY_MAX],
  GiftMiniGameAd: () => [1],
  GiftMiniGameExit: () => ['endOut', [11, 22, 33, 44], 4],
};
