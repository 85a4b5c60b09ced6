import type { Image } from '#engine';
import { CrossFade } from './CrossFade.ts';
import { LightHook } from './LightHook.ts';

export interface ImageChange {
  priority?: number;
  waitTime?: number;
  tweenTime?: number;
  outAlpha?: number;
}

/** A picture of the city that has another one by night. Both lie in the folder of their light. */
export class GameSceneStateImg extends LightHook {
  private readonly pictures: CrossFade;

  constructor(
    image: Image,
    private readonly folder: string,
    private readonly file: string,
    { priority = 2, waitTime = 0, tweenTime = 1000, outAlpha = 0 }: ImageChange = {},
  ) {
    super(priority, waitTime, tweenTime);
    this.pictures = new CrossFade(image, outAlpha);
    this.livesWith(image);
  }

  protected override change(ms: number): void {
    this.pictures.turnInto(`${this.folder}${this.sceneState}/${this.file}`, ms, () => this.end());
  }

  remove(): void {
    this.unregister();
  }
}
