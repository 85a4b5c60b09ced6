import { GameSceneView } from './GameSceneView.ts';

export default { GameSceneView };
