import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
import { RES_DIS_SCENE } from '#core/res/directories';
import { callLater } from '#core/time/wrappers';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Image, Tween } from '#engine';
import type { Business } from '#proto/gen/business';
import { CrossFade } from './light/CrossFade.ts';
import { GameSceneLight, GameSceneState } from './light/GameSceneLight.ts';
import { GameSceneStateObj } from './light/GameSceneStateObj.ts';

/** The shop that is a skeleton instead of a picture. */
const MOVING_SHOP = 7;
const ANIMATION = 'newAnimation';
/** What the night leaves of its red, green and blue: it has no pictures of its own for that. */
const NIGHT = [0.52, 0.48, 0.7] as const;

/** A shop on the map of the city, as large as its building. */
export class SceneBuildItem extends BaseUxComponent {
  /** Sent when the building was tapped, with where on the stage. */
  static readonly CLICK_BUILDING_EVENT = 'click_building_event';

  private shop: Business | null = null;
  private readonly picture: CrossFade;
  /** The light of its picture: the city's own is ahead of it while that changes. */
  private light = GameSceneLight.currGameSceneState;
  private readonly lightHook: GameSceneStateObj;
  private skeleton: CommonDBEffect | null = null;
  private isMoving = false;

  constructor() {
    super();
    this.touchChildren = false;
    const image = this.addChild(Object.assign(new Image(), { pixelHit: true }));
    this.picture = new CrossFade(image);
    this.lightHook = new GameSceneStateObj(this, this.showLight, 5000, 10_000);
    addButtonClickSound(this);
  }

  get data(): Business | null {
    return this.shop;
  }
  set data(shop: Business) {
    this.shop = shop;
    this.name = `building_${shop.businessId}`;
    this.updateView();
  }

  /** What the building's files are named after: its decoration, or its empty lot. */
  get theme(): string {
    const { businessId, level, activeDecoration } = this.shop!;
    return level && activeDecoration ? `${activeDecoration}` : `${businessId}_0`;
  }

  @callLater(1)
  updateView(): void {
    if (this.shop!.businessId === MOVING_SHOP) return this.showSkeleton(`build_${this.theme}`);
    if (this.lightHook.bChangeEnd) this.light = GameSceneLight.currGameSceneState;
    this.picture.shown.source = this.pictureIn(this.light);
  }

  private pictureIn(light: GameSceneState): string {
    return `${RES_DIS_SCENE}${light}/build_${this.theme}.png`;
  }

  private readonly showLight = (light: GameSceneState, ms: number, done: () => void): void => {
    this.light = light;
    if (this.shop?.businessId !== MOVING_SHOP) return this.picture.turnInto(this.pictureIn(light), ms, done);
    const dusk = light === GameSceneState.NIGHT ? 1 : 0;
    Tween.get<SceneBuildItem>(this, { override: true }).to({ dusk }, ms).call(done);
  };

  private _dusk = 0;

  /** From 0 by day to 1 by night. */
  get dusk(): number {
    return this._dusk;
  }
  set dusk(value: number) {
    this._dusk = value;
    const [r, g, b] = NIGHT.map(left => 1 - (1 - left) * value) as [number, number, number];
    this.filters = value ? [[r, 0, 0, 0, 0, 0, g, 0, 0, 0, 0, 0, b, 0, 0, 0, 0, 0, 1, 0]] : null;
  }

  /** Lets the building move, or stand still. */
  showMovie(play: boolean): void {
    this.isMoving = play;
    if (!this.skeleton?.dbAni) return;
    if (play) this.skeleton.play(ANIMATION);
    else this.skeleton.stop();
  }

  /** Whether the building shows anything at this point of the stage. */
  override hitTestPoint(stageX: number, stageY: number): boolean {
    return (this.skeleton ?? this.picture.shown).hitTestPoint(stageX, stageY);
  }

  override close(): void {
    super.close();
    this.skeleton?.release();
    this.skeleton = null;
  }

  private showSkeleton(dbName: string): void {
    if (this.skeleton?.dbName === dbName) return;
    const kind = { dbName, dbType: eDragonType.BUILDING, autoClean: false };
    const info = { ...kind, loadCompleteCallFunc: this.onSkeletonLoaded, funcObj: this };
    if (this.skeleton) this.skeleton.refreshDBAni(info);
    else this.skeleton = this.addChildAt(new CommonDBEffect(info), 0);
  }

  private onSkeletonLoaded(skeleton: CommonDBEffect): void {
    this.width = skeleton.width;
    this.height = skeleton.height;
    skeleton.x = this.width / 2;
    skeleton.y = this.height;
    this.showMovie(this.isMoving);
  }
}
