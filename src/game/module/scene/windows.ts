import { GameSceneView } from './GameSceneView.ts';
import { DayOrNightSettingView } from './light/DayOrNightSettingView.ts';
import { Petals } from './Petals.ts';
import { ScoreAnimTipsView } from './ScoreAnimTipsView.ts';

export default { GameSceneView, DayOrNightSettingView, Petals, ScoreAnimTipsView };
