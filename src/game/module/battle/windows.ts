import { MatchTrialBattleTipsList } from './MatchTrialBattleTipsList.ts';
import { MatchTrialBattleTipsView } from './MatchTrialBattleTipsView.ts';
import { StoryBattleSceneView } from './StoryBattleSceneView.ts';

export default { MatchTrialBattleTipsList, MatchTrialBattleTipsView, StoryBattleSceneView };
