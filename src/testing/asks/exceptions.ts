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
};
