import { AchieveEvents } from '#common/events/AchieveEvents';
import { DayTaskEvents } from '#common/events/DayTaskEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { DayTaskConfHelp } from '#config/helpers/DayTaskConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { RES_DIS_SCENE_OBJ } from '#core/res/directories';
import { BaseSpriteView } from '#core/scenes/BaseSpriteView';
import { AnchorUtil } from '#core/utils/AnchorUtil';
import { Ev, Group, Image, Tween } from '#engine';
import { AirShipObjCtrl } from './AirShipObjCtrl.ts';
import type { GameSceneView } from './GameSceneView.ts';
import { CrossFade } from './light/CrossFade.ts';
import { GameSceneLight, type GameSceneState } from './light/GameSceneLight.ts';
import { GameSceneStateObj } from './light/GameSceneStateObj.ts';

/** It floats up and down by so much, and takes so long for each way. */
const BOB = { range: 20, ms: 4000 };
/** The picture begins with the banner, which the ship draws behind it. */
const BANNER = 136;

const pictureIn = (light: GameSceneState) => `${RES_DIS_SCENE_OBJ}${light}/airShip.png`;

/** The airship above the city. A gift hangs beside it when the day's tasks or an achievement have brought something. */
export class AirShipObj extends BaseSpriteView {
  private picture: CrossFade | null = null;
  private reward: Group | null = null;
  private rewardDir = 1;
  private restingY = 0;

  constructor(
    /** It bobs as soon as it is there. */
    private readonly bobs = false,
    /** It is the one of the city, which `AirShipObjCtrl` leads. */
    private readonly isBound = false,
  ) {
    super();
    this.includeInLayout = this.touchChildren = false;
    new GameSceneStateObj(this, this.showLight, 5000, 10_000);
  }

  protected override initUI(): void {
    this.touchEnabled = true;
    const image = this.addChild(Object.assign(new Image(), { x: -BANNER }));
    this.picture = new CrossFade(image);
    if (this.bobs) image.once(Ev.COMPLETE, this.run, this);
    if (this.isBound) AirShipObjCtrl.getInstance().bindAirShip(this);
    this.restingY = this.y;
    this.changeAirShipStyle();
    this.addReward();
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, this.updateReward, this);
    hearOfRewards(this.updateReward, this);
    this.updateReward();
  }

  protected override onRemoved(): void {
    if (this.isBound) AirShipObjCtrl.getInstance().unBindAirShip();
    Tween.removeTweens(this);
    super.onRemoved();
  }

  initPosition(x: number, y: number): void {
    this.x = x;
    this.y = this.restingY = y;
  }

  run(): void {
    if (Tween.hasTweens(this)) return Tween.resumeTweens(this);
    const { restingY: y } = this;
    const { range, ms } = BOB;
    Tween.get<AirShipObj>(this, { loop: true })
      .to({ y: y - range }, ms)
      .to({ y }, ms)
      .to({ y: y + range }, ms)
      .to({ y }, ms);
  }

  stop(): void {
    Tween.pauseTweens(this);
  }

  // ---- its look. There is one picture of it in each light, whatever ship and banner the player has chosen.

  changeAirShipStyle(_style?: number): void {
    if (this.picture) this.picture.shown.source = pictureIn(GameSceneLight.currGameSceneState);
  }
  changeBannerStyle(_style: number): void {}
  changeBannerText(_text: string): void {}

  private readonly showLight = (light: GameSceneState, ms: number, done: () => void): void => {
    if (this.picture) this.picture.turnInto(pictureIn(light), ms, done);
    else done();
  };

  // ---- the gift

  private addReward(): void {
    const bubble = Object.assign(new Image(), { source: 'dayTask_json.dayTask_10', scaleX: -1 });
    const gift = Object.assign(new Image(), { source: 'commom_json.ui_lihe_nor', x: 2, y: 4, width: 56, height: 56 });
    for (const image of [bubble, gift]) AnchorUtil.setAnchor(image, 0.5);
    this.reward = this.addChild(new Group());
    this.reward.x = 180;
    this.reward.addChild(bubble);
    this.reward.addChild(gift);
    this.rewardDir = 1;
  }

  updateReward(): void {
    if (!this.reward) return;
    const isRiding = App.ViewMgr.getView<GameSceneView>('GameSceneView')?.bShowGameScene;
    const isDue = () => DayTaskConfHelp.getIsAllRedPoint() || AchieveConfHelp.getAchieveRed();
    this.reward.visible = !isRiding && GameWinManager.getIsOpen(SystemInfo.TASKSYS, false) && isDue();
  }

  /** -1: it hangs on the left. */
  changeRewardDir(direction: number): void {
    if (!this.reward || this.rewardDir === direction) return;
    this.rewardDir = direction;
    Object.assign(this.reward, direction < 0 ? { x: 10, y: 0 } : { x: 260, y: 10 }, { scaleX: direction });
  }
}

/** Whatever can change that something waits to be collected. */
export function hearOfRewards(listener: () => void, receiver: object): void {
  const { UPDATE_ACHIEVE_LIST, ACHIEVE_NEW_FINISH, PLAY_ADD_STAR } = AchieveEvents;
  App.getModel('DayTaskModel').addEventListen(DayTaskEvents.QUEST_DAILYQUESTINFO_CHANGE, listener, receiver);
  for (const event of [UPDATE_ACHIEVE_LIST, ACHIEVE_NEW_FINISH, PLAY_ADD_STAR]) {
    App.getModel('AchieveModel').addEventListen(event, listener, receiver);
  }
}

registerClasses({ AirShipObj });
