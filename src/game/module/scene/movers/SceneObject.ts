import { MovieClip } from '#avatar/MovieClip';
import { RES_DIR_MC, RES_DIS_SCENE_OBJ } from '#core/res/directories';
import { Group, Image } from '#engine';
import { GameSceneLight } from '../light/GameSceneLight.ts';
import { GameSceneStateImg } from '../light/GameSceneStateImg.ts';

/** A car or a ship. */
export class SceneObject extends Group {
  private readonly picture = new Image();
  private readonly effects: MovieClip[] = [];
  private readonly light: GameSceneStateImg;

  constructor(
    name: string,
    /** Pixels a second. */
    readonly speed: number,
    readonly line: number,
  ) {
    super();
    this.includeInLayout = this.touchEnabled = this.touchChildren = false;
    const file = `${name}.png`;
    this.picture.source = `${RES_DIS_SCENE_OBJ}${GameSceneLight.currGameSceneState}/${file}`;
    this.addChild(this.picture);
    this.light = new GameSceneStateImg(this.picture, RES_DIS_SCENE_OBJ, file, { waitTime: 5000, tweenTime: 15_000 });
  }

  /** Something that goes on below the picture. */
  addEff(clipName: string, x: number, y: number): void {
    const clip = Object.assign(new MovieClip(), { x, y });
    this.effects.push(clip);
    this.addChildAt(clip, 0);
    clip.playFile(`${RES_DIR_MC}${clipName}`, -1, null, false);
  }

  /** It has left the city. */
  reset(): void {
    this.light.remove();
    for (const clip of this.effects) clip.clear();
    this.removeChildren();
    this.picture.source = '';
  }
}
