import { CommonDBEffect } from '#avatar/CommonDBEffect';
import { eDragonType } from '#avatar/DBEffectData';
import { BaseUxComponent } from '#core/BaseUxComponent';
import { RES_DIS_SCENE } from '#core/res/directories';
import { addButtonClickSound } from '#core/utils/touch';
import { callLater } from '#core/wrappers';
import { Image } from '#engine';
import type { Business } from '#proto/gen/business';
import { GameSceneLight } from './GameSceneLight.ts';

/** The shop that is a skeleton instead of a picture. */
const MOVING_SHOP = 7;
const ANIMATION = 'newAnimation';

/** A shop on the map of the city, as large as its building. */
export class SceneBuildItem extends BaseUxComponent {
  /** Sent when the building was tapped, with where on the stage. */
  static readonly CLICK_BUILDING_EVENT = 'click_building_event';

  private shop: Business | null = null;
  private readonly image = new Image();
  private skeleton: CommonDBEffect | null = null;
  private isMoving = false;

  constructor() {
    super();
    this.touchChildren = false;
    this.image.pixelHit = true;
    this.addChild(this.image);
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
    const name = `build_${this.theme}`;
    if (this.shop!.businessId === MOVING_SHOP) this.showSkeleton(name);
    else this.image.source = `${RES_DIS_SCENE}${GameSceneLight.currGameSceneState}/${name}.png`;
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
    return (this.skeleton ?? this.image).hitTestPoint(stageX, stageY);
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
