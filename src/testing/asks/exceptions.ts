interface Exception {
  trials: readonly string[];
  why: string;
}

const BENEATH: Exception = {
  trials: ['tapped again on a slow line'],
  why: 'The dialog is gone by then, and the second tap looks at what lay beneath it.',
};

/** By buttons, rows without their numbers: what may end otherwise than after one good tap, and why. What she does as fast as she can tap is in `requestKinds`. */
export const EXCEPTIONS: Readonly<Record<string, Exception>> = {
  'TimeSpeedUpConfirmTipsView.btnOk': BENEATH,
  'WeifareMakeUpTipsView.btnBuy': BENEATH,
  'WeifareMakeUpTipsView.btnAd': BENEATH,
  'MatchTrialView.btnChallenge': {
    trials: ['the answer is lost', 'the request is lost'],
    why: 'What she has won is paid as she comes back, and the show waits until she has looked at it.',
  },
  'WishView.CustomWishView.btnWish': {
    trials: ['the answer is lost', 'the request is lost'],
    why: 'What a wish brings is hers once it has risen: later than after one good tap, or at once when she comes back.',
  },
  'ShopAdCouponView.btnAd': {
    trials: ['the answer is lost'],
    why: 'The garment hangs in her closet as she comes back: nothing shows it to her as new.',
  },
};
