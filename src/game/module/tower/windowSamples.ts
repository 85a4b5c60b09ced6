const [CHARM] = [1];

/** What the windows of this feature are opened with by those who only want to see them. */
export default {
  TowerChallengeTipsView: () => [CHARM],
  TowerClothesTipsView: () => [CHARM],
  TowerRankView: () => [CHARM],
  TowerRewardTipsView: () => [CHARM],
};
