import { GameSceneView } from './GameSceneView.ts';
import { Petals } from './Petals.ts';

export default { GameSceneView, Petals };
