import { BusinessEvents } from '#common/events/BusinessEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { ViewConf } from '#common/ViewConf';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { delayFrame } from '#core/time/wrappers';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts, type StageTouch } from '#engine';
import type { Business } from '#proto/gen/business';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import { AirShipObj, hearOfRewards } from './AirShipObj.ts';
import { GameSceneLight, GameSceneState } from './light/GameSceneLight.ts';
import { lightLandscape } from './light/landscape.ts';
import { MapCamera } from './MapCamera.ts';
import { CityMovers } from './movers/CityMovers.ts';
import { SceneBuildItem } from './SceneBuildItem.ts';
import { ShopBadges } from './ShopBadges.ts';
import { showStars } from './stars/showStars.ts';

const MAP_HEIGHT = 1560;
/** The main screen's page that the map lies behind. */
const MAP_PAGE = 1;
/** A star twinkles now and then. */
const TWINKLE = 2500;
/** How much of the street's way the layers of clouds go, from the back to the front. */
const CLOUD_SPEEDS = [0.06, 0.1, 0.16, 0.24];
/** Left of this the airship can't be seen any more. */
const SHIP_GONE = -255;
/** Near the beginning of the street its gift hangs on the left, where there is room. */
const NEAR_BEGINNING = 150;

export interface GameSceneView extends Parts<'GameSceneViewSkin'> {}

/** The map of the city, which the main screen shows behind its second page: the player's shops along their street. */
export class GameSceneView extends BaseUxView {
  /** By the shops' ids. */
  private readonly buildings = new Map<number, SceneBuildItem>();
  readonly badges = new ShopBadges(id => this.getImgBusiness(id));
  readonly airShipObj = new AirShipObj(false, true);
  private readonly movers: CityMovers;
  private readonly camera: MapCamera;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GameSceneViewSkin';
    lightLandscape(this);
    this.camera = new MapCamera(this.eScroller, this.eMapGroup, this.eMapGroup1);
    this.movers = new CityMovers(this.grpCarsContent, this.cloudLayers);
    App.DayOrNightMgr.init();
  }

  private get cloudLayers(): Group[] {
    return [this.grpCloudContent1, this.grpCloudContent2, this.grpCloudContent3, this.grpCloudContent4];
  }

  protected override initUI(): void {
    super.initUI();
    for (const row of [this.grpBuildCon, this.grpBuildCon2]) this.addEvent(Ev.TAP, row, this.onBuildingTap);
    this.addEvent(Ev.CHANGE, this.eScroller, this.onScroll);
    this.grpSky.addChild(this.airShipObj);
    this.airShipObj.initPosition(0, 0);
    for (const way of [this.airShipObj, this.btnAchieveGift]) this.addTouchEvent(way, this.openTasks);
    this.content.addChild(this.badges);
    const model = App.getModel('BusinessModel');
    model.addEventListen(BusinessEvents.BUSINESS_LIST_CHANGE, this.businessListChange, this, true);
    model.addEventListen(BusinessEvents.BUSINESS_SCENE_STATE_LISTEN_CHANGE, this.watchShops, this);
    this.watchShops();
    hearOfRewards(this.followAirShip, this);
    showStars(this);
    hearOfSystems(this.onSystems, this);
    this.onSystems();
  }

  override close(): void {
    super.close();
    this.camera.stop();
    this.movers.close();
    App.StarrySkyMgr.unBind();
    App.DayOrNightMgr.reset();
  }

  // ---- the shops

  /** Puts every shop where it belongs, as it is now. New players are told their story before a finished street. */
  businessListChange(): void {
    const model = App.getModel('BusinessModel');
    const shops = App.getModel('LoginModel').bCreateStep ? model.getAllMaxBusinessList() : model.getBusinessList();
    for (const shop of shops) this.placeBuilding(shop);
  }

  private _bShowGameScene = false;

  /** A new player rides past the street before she lives there: near midnight, and with nothing to do. */
  get bShowGameScene(): boolean {
    return this._bShowGameScene;
  }
  set bShowGameScene(on: boolean) {
    this._bShowGameScene = on;
    this.badges.visible = !on;
    GameSceneLight.setGameSceneState(on ? GameSceneState.NIGHT : GameSceneState.DAY, true);
    this.updateAirShipState();
    this.airShipObj.updateReward();
  }

  /** Begins that: every shop is there. Whoever shows it clears `bShowGameScene`. */
  openAllBusinessInTestModel(): void {
    this.bShowGameScene = true;
    this.businessListChange();
  }

  private placeBuilding(shop: Business): void {
    const { businessId, level, activeDecoration } = shop;
    const building = this.buildings.get(businessId) ?? this.addBuilding(businessId);
    building.data = shop;
    const slot = this.getImgBusiness(businessId);
    const place = BusinessConfHelp.getBusinessPos((level && activeDecoration) || 100 * businessId);
    if (!slot || !place) return;
    if (building.parent !== slot) slot.addChild(building);
    slot.x = place.x;
    slot.y = place.y - this.grpBuildCon.y;
  }

  updateItemView(businessId: number): void {
    this.buildings.get(businessId)?.updateView();
  }

  /** Looks what there is to do in the shops. */
  updataStateGrps(): void {
    this.badges.refresh();
  }

  /** The signs follow the map. */
  updateStateGrpsPosXY(): void {
    this.badges.place();
  }

  private addBuilding(businessId: number): SceneBuildItem {
    const building = new SceneBuildItem();
    building.showMovie(this.visible);
    this.buildings.set(businessId, building);
    return building;
  }

  /** The place of a shop on the map, as large as its building. */
  getImgBusiness(businessId: number): Group | undefined {
    return this.part<Group>(`grpBuildP${businessId}`);
  }

  /** Pictures overlap, so the tap goes to the first building that shows something there. */
  private onBuildingTap({ target, stageX, stageY }: StageTouch): void {
    if (!(target instanceof SceneBuildItem)) return;
    const inOrder = [...this.buildings].sort(([a], [b]) => a - b);
    const [businessId] = inOrder.find(([, building]) => building.hitTestPoint(stageX, stageY)) ?? [];
    if (!businessId) return;
    target.emit(SceneBuildItem.CLICK_BUILDING_EVENT, { stageX, stageY });
    // The tutorial holds the map while it shows the first shop.
    if (businessId === 1) this.lockMap(false);
    if (!App.getModel('BusinessModel').checkIsCanBuilded(businessId)) return;
    App.getModel('ClosetModel').hideMenu(true);
    this.openShop(BusinessConfHelp.getBuildTabIndex(businessId));
  }

  /** The shop's window brings the menu back when it closes. */
  @delayFrame(1)
  private openShop(index: number): void {
    const window = App.ViewMgr.open(ViewConf.NewBusinessUpgradeView, [index]);
    if (!window) App.getModel('ClosetModel').hideMenu(false);
  }

  /** What counts down in a shop changes its sign when it has ended. */
  private watchShops(): void {
    App.TimerMgr.remove(this.updataStateGrps, this);
    if (this.visible && App.getModel('BusinessModel').isAnythingInCD) {
      App.TimerMgr.doTimer(1000, 0, this.updataStateGrps, this);
    }
  }

  // ---- whether it shows

  /** It shows only behind its own page of the main screen, and while nothing covers that. */
  override setVisible(visible: boolean): void {
    if (this.visible === visible) return;
    const main = App.ViewMgr.isShow('MainUIView') ? App.ViewMgr.getView<MainUIView>('MainUIView') : null;
    const isWanted = visible && main?.getViewStackIdx() === MAP_PAGE && this.myParent?.visible;
    if (isWanted) this.enterScene();
    else this.outScene();
  }

  /** What moves begins to. */
  enterScene(): void {
    this.visible = true;
    for (const building of this.buildings.values()) building.showMovie(true);
    this.movers.startTraffic();
    this.startMovers();
    this.airShipObj.run();
    const { StarrySkyMgr, TimerMgr } = App;
    TimerMgr.remove(StarrySkyMgr.onTimer, StarrySkyMgr);
    TimerMgr.doTimer(TWINKLE, 0, StarrySkyMgr.onTimer, StarrySkyMgr);
    this.updataStateGrps();
    this.watchShops();
  }

  outScene(): void {
    this.visible = false;
    for (const building of this.buildings.values()) building.showMovie(false);
    this.oldDriverGoHome();
    this.stopMovers();
    this.airShipObj.stop();
    App.TimerMgr.remove(App.StarrySkyMgr.onTimer, App.StarrySkyMgr);
    this.watchShops();
  }

  // ---- clouds, traffic and the airship

  startMovers(): void {
    this.movers.startClouds();
  }

  stopMovers(): void {
    this.movers.stopClouds();
  }

  /** They leave within these seconds. */
  cloudOut(seconds = 10): void {
    GameSceneLight.cloudOutTime = seconds;
    this.movers.sendCloudsOut(seconds);
  }

  oldDriverGoHome(): void {
    this.movers.stopTraffic();
  }

  /** It is the way to the day's tasks. */
  updateAirShipState(): void {
    this.airShipObj.visible = this.bShowGameScene || GameWinManager.getIsShow(SystemInfo.TASKSYS);
  }

  private openTasks(): void {
    GameWinManager.setWinID(SystemInfo.TASKSYS);
  }

  private onSystems(): void {
    this.updateAirShipState();
    this.businessListChange();
  }

  /** Once it has been left behind, a button at the edge of the screen tells what it brings. */
  private followAirShip(): void {
    const { airShipObj, btnAchieveGift, grpSky, eMapGroup } = this;
    airShipObj.changeRewardDir(eMapGroup.scrollX < NEAR_BEGINNING ? -1 : 1);
    const isGone = grpSky.x - eMapGroup.scrollX < SHIP_GONE;
    btnAchieveGift.visible =
      isGone &&
      GameWinManager.getIsShow(SystemInfo.TASKSYS) &&
      (DayTaskConfHelp.getIsRewardRed() || AchieveConfHelp.getAchieveRed());
    btnAchieveGift.y = grpSky.y - eMapGroup.scrollY + airShipObj.y + 10;
    if (isGone) airShipObj.visible = false;
    else this.updateAirShipState();
  }

  // ---- which part of it

  /** What is farther away follows more slowly: the towers by their scale. */
  private onScroll(): void {
    const { scrollX } = this.eMapGroup;
    this.eMapGroup1.scrollX = this.grpStars.scrollX = scrollX;
    this.cloudLayers.forEach((layer, i) => {
      layer.x = -scrollX * CLOUD_SPEEDS[i]!;
    });
    if (this.bShowGameScene) return;
    this.followAirShip();
    this.updateStateGrpsPosXY();
  }

  /** Moves the map to x, or as far as it goes, and gives where it will be. */
  setCapture(x: number, ms?: number, callback?: () => void): number {
    return this.camera.moveTo(x, ms, callback);
  }

  stopCapture(): void {
    this.camera.stop();
  }

  /** Moves the shop into the middle. */
  setCaptureById(businessId: number): number | undefined {
    const slot = this.getImgBusiness(businessId);
    return slot && this.camera.show(slot);
  }

  /** Shows the whole street, or comes near again. The sky has no room then. */
  setScaleAnim(zoomIn: boolean, x?: number): void {
    this.grpSky.visible = zoomIn;
    this.camera.zoom(zoomIn, x);
  }

  /** A locked map doesn't follow the player's finger. */
  lockMap(locked: boolean): void {
    this.eScroller.scrollPolicyX = locked ? 'off' : 'auto';
  }

  override fitParts(): void {
    super.fitParts();
    this.resetContent();
  }

  /** Lower screens show the lower part of the map. */
  resetContent(): void {
    this.eMapGroup.scrollY = MAP_HEIGHT - Math.min(MAP_HEIGHT, this.backdrop.height);
    this.updataStateGrps();
  }
}
