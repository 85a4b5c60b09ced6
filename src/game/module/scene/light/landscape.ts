import { RES_DIS_SCENE, RES_DIS_SCENE_OBJ } from '#core/res/directories';
import { Image } from '#engine';
import type { GameSceneView } from '../GameSceneView.ts';
import { GameSceneState } from './GameSceneLight.ts';
import { GameSceneStateEff } from './GameSceneStateEff.ts';
import { GameSceneStateImg } from './GameSceneStateImg.ts';

/** The sky goes first, the land follows it. */
const SKY = { priority: 1, tweenTime: 15_000 };
const LAND = { waitTime: 5000, tweenTime: 15_000 };

/** Lets the landscape of the city follow its light: sky, land, trees, and the lights that are there by night only. */
export function lightLandscape(map: GameSceneView): void {
  for (const tree of map.eMapGroup.children) {
    if (!(tree instanceof Image) || typeof tree.source !== 'string' || !tree.source.includes('tree_')) continue;
    new GameSceneStateImg(tree, RES_DIS_SCENE_OBJ, tree.source.replace(/_png$/, '.png'), LAND);
  }
  new GameSceneStateImg(map.imgSky, RES_DIS_SCENE, 'scene_sky.jpg', SKY);
  const land = {
    'scene_land.png': map.imgSceneLand,
    'bridge.png': map.imgBridge,
    'bridge_bg.png': map.imgBridgeBg,
    'bgBuiding.png': map.imgBgBuiding,
    'scene_front.png': map.imgSceneFront,
  };
  for (const [file, image] of Object.entries(land)) new GameSceneStateImg(image, RES_DIS_SCENE, file, LAND);
  const { waitTime, tweenTime } = LAND;
  new GameSceneStateEff(map.grpBuildingEff_bg, 'zcj_light', GameSceneState.NIGHT, waitTime, tweenTime);
  new GameSceneStateEff(map.grpBuildingEff_before, 'zcj_xsp', GameSceneState.NIGHT, waitTime, tweenTime);
}
