/** What the windows of this feature are opened with by those who only want to see them. */
export default { MatchTrialClothesTipsView: () => [4] };
