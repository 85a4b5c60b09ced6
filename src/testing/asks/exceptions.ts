interface Exception {
  trials: readonly string[];
  why: string;
}

/** What may end otherwise than after one good tap, and why. What she does as fast as she can tap is in `requestKinds`. */
export const EXCEPTIONS: Readonly<Record<string, Exception>> = {
  'TimeSpeedUpConfirmTipsView.btnOk': {
    trials: ['tapped again on a slow line'],
    why: 'The dialog is gone by then, and the second tap looks at what lay beneath it.',
  },
  'MatchTrialView.btnChallenge': {
    trials: ['the answer is lost', 'the request is lost'],
    why: 'What she has won is paid as she comes back, and the show waits until she has looked at it.',
  },
};
