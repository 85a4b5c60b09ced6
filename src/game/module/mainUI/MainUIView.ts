import { BagEvents } from '#common/events/BagEvents';
import { BusinessEvents } from '#common/events/BusinessEvents';
import { ChatEvents } from '#common/events/ChatEvents';
import { CustomerEvents } from '#common/events/CustomerEvents';
import { FirstChargeEvents } from '#common/events/FirstChargeEvents';
import { FriendEvents } from '#common/events/FriendEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { type OpenedSystem, RoleEvents } from '#common/events/RoleEvents';
import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { ViewConf } from '#common/ViewConf';
import { ownHead } from '#common/widgets/heads/ownHead';
import { Income } from '#common/widgets/money/Income';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { RoleAttrConst } from '#core/RoleAttrConst';
import { callLater } from '#core/time/wrappers';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { addButtonShader } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeOutStage, showSoftly } from '#core/windows/fadeOut';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { type DisplayObject, Ev, type Group, type Parts } from '#engine';
import type { Msg } from '#proto/gen/chat';
import { ActivityList, openActivity } from './entries/ActivityList.ts';
import { ChatEntry } from './entries/ChatEntry.ts';
import { FunColumn } from './entries/FunColumn.ts';
import { GoalEntry } from './entries/GoalEntry.ts';
import { GuestBubble } from './entries/GuestBubble.ts';
import type { CityPanel } from './panels/CityPanel.ts';
import type { ClosetPanel } from './panels/ClosetPanel.ts';
import { followSettings, showMoney } from './player.ts';
import { listenTo, type ModelEvents } from './redPoints.ts';
import { CITY, HOME, type Scene, START, sceneInfo, sceneNews } from './scenes.ts';
import { initTips } from './startPopups.ts';

/** From her wish to dress until her room is there for sure. */
const ROOM_WAIT = 101;

export interface MainUIView extends Parts<'MainUIViewSkin'> {}

/**
 * The main screen: it stays from entering the game until leaving it, over the player's home and over the city, and leads
 * everywhere. Windows that take its place hide its groups, and give them back when they close.
 */
export class MainUIView extends BaseUxView {
  /** The loading screen shows it when everything is there. */
  override bHideDefault = true;

  private readonly activities: ActivityList;
  private readonly column: FunColumn;
  private readonly chat: ChatEntry;
  private readonly goal: GoalEntry;
  private readonly guests: GuestBubble;
  private readonly incomes: readonly Income[];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MainUIViewSkin';
    this.touchEnabled = false;
    this.viewStack.removeForDelay();
    this.activities = new ActivityList(this.eVidList);
    this.column = new FunColumn(this);
    this.chat = new ChatEntry(this);
    this.goal = new GoalEntry(this);
    this.guests = new GuestBubble(this.grpCustomer);
    this.incomes = [
      new Income(AttrEnum.goldCoin, this.grpGoldSpeed, this.labGoldCoinSpeed, this.labGoldCoinMax),
      new Income(AttrEnum.starCoin, this.grpStarSpeed, this.labStarCoinSpeed, this.labStarCoinMax),
    ];
  }

  // ---- the scenes

  override open(scene: Scene = START): void {
    super.open();
    this.changeViewStack(scene);
  }

  goHome(): void {
    this.changeViewStack(HOME);
  }

  gotoCity(): void {
    this.changeViewStack(CITY);
  }

  /** The dress-up screen over her home. When she leaves it, the callback runs, and she is back where she began. */
  gotoDress(callback?: CallFunc): void {
    this.goHome();
    this.getClosetPanel().hideMenu();
    const back = () => {
      this.getClosetPanel().showMenu();
      callback?.exe();
      this.changeViewStack(START);
    };
    App.ViewMgr.open(ViewConf.DressUpView, null, new CallFunc(back, this));
    App.TimerMgr.doTimer(ROOM_WAIT, 1, this.showRoom, this);
  }

  private showRoom(): void {
    const { ViewMgr, LayerManager } = App;
    LayerManager.UI_MAIN.visible = LayerManager.GAME_SCENE.visible = true;
    const { key } = ViewConf.ClothesWallSceneView;
    const room = ViewMgr.getView(key) ?? ViewMgr.open(ViewConf.ClothesWallSceneView);
    room?.setVisible(true);
  }

  getViewStackIdx(): number {
    return this.viewStack.selectedIndex;
  }

  getClosetPanel(): ClosetPanel {
    return this.viewStack.getElementAt(HOME) as ClosetPanel;
  }

  getCityPanel(): CityPanel {
    return this.viewStack.getElementAt(CITY) as CityPanel;
  }

  private changeViewStack(scene: Scene): void {
    if (this.isShow() && scene !== this.getViewStackIdx()) fadeOutStage();
    this.viewStack.open(scene);
    const { btnIcon, text, plate } = sceneInfo[scene];
    this.imgPlate.source = plate;
    this.btnIcon.source = btnIcon;
    this.imgText.source = text;
    // The tutorial points at it by this name.
    this.btnChangeScene.name = `btnChangeScene_${scene}`;
    this.grpGoldCoinSpeed.visible = this.grpStarCoinSpeed.visible = scene === CITY;
    this.showDayOrNightBtn(GameWinManager.getIsOpen(SystemInfo.DAY_OR_NIGHT, false));
    this.updataChangeSceneRed();
  }

  private onChangeScene(): void {
    this.changeViewStack(sceneInfo[this.getViewStackIdx() as Scene].toIdx);
  }

  @callLater(5)
  private updataChangeSceneRed(): void {
    RedPointUtils.showRedPoint2(this.btnChangeScene, sceneInfo[this.getViewStackIdx() as Scene].isRed());
  }

  showDayOrNightBtn(show: boolean): void {
    this.btnDayOrNight.visible = show && this.getViewStackIdx() === CITY;
  }

  // ---- its groups, which windows hide and give back

  hideChangeSceneBtn(hide: boolean): void {
    for (const group of [this.vidLeft, this.grpLeft, this.grpRight, this.grpUp]) showSoftly(group, !hide);
    this.chat.updataChatBtn();
    this.updataGrmbBtn(null, hide);
  }

  showTopGrp(show: boolean): void {
    showSoftly(this.grpUp, show);
  }

  removeRightFunBtns(): void {
    this.column.clear();
  }

  @callLater(1)
  updateRightFunBtns(): void {
    this.column.build();
    // Some currencies can be had now.
    this.moneyTopBar.moneyData.refresh();
    this.chat.updataChatBtn();
    this.updataLeftList();
  }

  @callLater(1)
  updateRightFunBtnsLayout(): void {
    this.column.layOut();
  }

  crateSubGroup(group: string): void {
    this.column.unfold(group);
  }

  bShowSubGroup(): boolean {
    return this.subBtnGroup.visible && this.subBtnGroup.children.length > 0;
  }

  hideSubGroup(): void {
    this.column.fold();
  }

  /** Activities that have ended go only with `fade`. Models call it with their news. */
  updataLeftList(fade?: unknown): void {
    if (fade === true || fade === 1) this.activities.updateWithFade();
    else this.activities.update();
  }

  @callLater(1)
  private updataGrmbBtn(finished?: { id: number } | null, hide?: boolean): void {
    this.goal.update(finished, hide);
  }

  // ---- coming to the top, and the popups that wait for that

  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    const panel = this.viewStack.selectedChild as ClosetPanel | CityPanel | null;
    if (this.getViewStackIdx() === CITY) {
      const city = this.getCityPanel();
      city.visible = true;
      if (city.gameScene && !city.gameScene.visible) city.gameScene.setVisible(true);
    }
    // Whoever has hidden the menu may have been closed without a word.
    if (panel?.isMenuHidden && manager.showMainUIOnly()) panel.showMenu();
    initTips();
  }

  endPopUpView(): void {
    NewGuideMgr.getInstance().checkCacheSys();
  }

  // ---- its parts

  protected override initUI(): void {
    super.initUI();
    this.viewStack.addBack();
    this.grpCustomer.visible = this.grpGrmb.visible = false;
    addButtonShader(this.btnChangeScene);
    showMoney(this.moneyTopBar);
    this.listenToTaps();
    this.listenToModels();
    this.updateRightFunBtns();
    initTips();
  }

  private listenToTaps(): void {
    const { ViewMgr } = App;
    const taps: [DisplayObject, () => void][] = [
      [this.btnChangeScene, this.onChangeScene],
      [this.grpGoldCoinSpeed, () => ViewMgr.open(ViewConf.NewBusinessCapacityTipsView, [1])],
      [this.grpStarCoinSpeed, () => ViewMgr.open(ViewConf.NewBusinessCapacityTipsView, [2])],
      [this.btnDayOrNight, () => ViewMgr.open(ViewConf.DayOrNightSettingView, [App.DayOrNightMgr.dayOrNightSetting])],
      [this.roleHeadCom, () => ViewMgr.open(ViewConf.RoleInfoPanel)],
      [this.btnChat, () => this.chat.onChatTouch()],
      [this.grpChatNewMsg, () => this.chat.onChatNewMsgTouch()],
      [this.grpGrmb, () => GameWinManager.setWinID(SystemInfo.GRMB)],
      [this.grpCustomer, () => this.guests.onTouch()],
    ];
    for (const [part, act] of taps) this.addTouchEvent(part, act);
    this.addEvent(Ev.ITEM_TAP, this.eVidList, openActivity);
  }

  /** What is there already shows at once. */
  private listenToModels(): void {
    const follow = <T>(events: ModelEvents, show: (news?: T) => void) => {
      listenTo(events, show, this);
      show.call(this);
    };
    const attribute = (id: AttrEnum) => ({ RoleModel: [RoleAttrConst.getAttrEvent(id)] });
    followSettings(this);
    follow(attribute(AttrEnum.name), this.showName);
    follow({ RoleModel: [AttrEnum.head, AttrEnum.headFrame].map(RoleAttrConst.getAttrEvent) }, this.showHead);
    for (const income of this.incomes) income.follow(this);
    hearOfSystems(this.updateRightFunBtns, this);
    const showOpened = (systems: readonly OpenedSystem[] = []) => {
      if (systems.some(({ sysId }) => sysId === SystemInfo.GRMB)) this.updataGrmbBtn();
    };
    follow({ RoleModel: [RoleEvents.UPDATE_SYS_OPEN_STATE] }, showOpened);
    const talk = {
      FriendModel: [FriendEvents.FRIEND_INFO_CHANGE],
      ChatModel: [ChatEvents.RECEIVE_CHAT_MSG, ChatEvents.CHAT_GUILD_MSG_STATE_CHANGE],
    };
    follow(talk, () => this.chat.updateRed());
    follow<Msg>({ ChatModel: [ChatEvents.RECEIVE_CHAT_NEW_MSG] }, message => this.chat.receiveNewChat(message));
    const activities = {
      BagModel: [BagEvents.ADD_ITEMS],
      TimeLimitGiftModel: [TimeLimitGiftEvents.ACTOR_TIME_LIMIT_GIFT_CHANGE],
      FirstChargeModel: [FirstChargeEvents.ACTOR_FIRST_RECHARGE_CHANGE],
      BusinessModel: [BusinessEvents.BUSINESS_LIST_CHANGE, BusinessEvents.BUSINESS_CLOSE_COMMODITY_SHOP_CHANGE],
    };
    follow(activities, this.updataLeftList);
    follow({ QuestModel: [QuestEvents.ON_MAIN_QUEST_DATA_CHANGED] }, this.updataGrmbBtn);
    follow(sceneNews, this.updataChangeSceneRed);
    const { GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE } = CustomerEvents;
    follow({ CustomerModel: [GUEST_TOPIC_CHANGE, GUEST_MESSAGE_CHANGE] }, this.updataCustomer);
  }

  updataCustomer(): void {
    this.guests.update();
  }

  private showName(): void {
    this.labRoleName.text = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
  }

  private showHead(): void {
    this.roleHeadCom.data = ownHead();
  }
}
