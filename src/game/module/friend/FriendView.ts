import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { CardMode } from '#common/CardMode';
import { GuildEvents } from '#common/events/GuildEvents';
import { RoleEvents } from '#common/events/RoleEvents';
import { RoomView } from '#common/RoomView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ClothesEffSettingConfHelp, eClothesEffId } from '#config/helpers/ClothesEffSettingConfHelp';
import { FriendConfHelp } from '#config/helpers/FriendConfHelp';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import { updateAvatarDbData } from '#core/utils/dressing';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import {
  type DisplayObject,
  Ease,
  type EngineEvent,
  Ev,
  type Group,
  type Parts,
  type StageTouch,
  Tween,
} from '#engine';
import type { SActorInfo } from '#proto/gen/actor';
import { collectedText, leftAt, nameOf, type Person } from './FriendList.ts';
import { FriendModel } from './FriendModel.ts';

const FRIENDS = 0;
const ALLIES = 1;

const ENTRY = 400;
const MOVE = 600;
/** How far what stands at the sides moves out. */
const AWAY = 420;
/** Where her door stands, and where the middle is. */
const [DOOR, MIDDLE] = [-188, 0];

/** What she does: choose somebody, only look, or look at the clothes. */
type Mode = 'choose' | 'browse' | 'clothes';

export interface FriendView extends Parts<'FriendViewSkin'> {}

/** The house where her friends live: whoever is chosen stands in the door. */
export class FriendView extends RoomView {
  private readonly avatar: AvatarDBEffect;
  private clothes: readonly number[] = [];
  private mode: Mode = 'choose';
  private isEntering = true;
  /** The one who was chosen, wherever she stands in the list now. */
  private chosenId = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FriendViewSkin';
    this.avatar = newAvatar();
    const { avatarDBData } = this.avatar;
    avatarDBData.bShowClotheEff = ClothesEffSettingConfHelp.isShowClothesEffect(eClothesEffId.friendDressView);
  }

  protected override initUI(): void {
    super.initUI();
    UxUtils.setList(this.tabBar, ['好友', '联盟']);
    this.addEvent(Ev.CHANGING, this.tabBar, this.mayChange);
    this.addEvent(Ev.CHANGE, this.tabBar, this.changeTab);
    this.addEvent(Ev.ITEM_TAP, this.list, this.choose);
    this.addTouchEvent(this.btnInfo, () =>
      this.withChosen(({ actorId }) => App.getCtrl('RoleCtrl').CActorInfo(actorId)),
    );
    this.addTouchEvent(this.btnChat, () =>
      this.withChosen(({ actorId }) => App.ViewMgr.open(App.ViewConf.FriendChatView, [actorId])),
    );
    this.addTouchEvent(this.btnDelete, () => this.withChosen(person => this.askToDelete(person)));
    this.addTouchEvent(this.btnSee, () => this.withChosen(() => this.enter('clothes')));
    this.addTouchEvent(this.btnBrowse, () => this.whenChoosing(() => this.enter('browse')));
    this.addTouchEvent(this.btnAdd, () => this.whenChoosing(() => App.ViewMgr.open(App.ViewConf.FriendAddNewTipsView)));
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this, this.leaveMode);
  }

  override open(): void {
    super.open();
    this.tabBar.selectedIndex = FRIENDS;
    this.show();
    App.getCtrl('FriendCtrl').CFriendCInfo();
    this.playEntry();
  }

  protected override addModelEvents(): void {
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATA_ACTOR_INFO, this.takeClothes, this);
    this.friends.addEventListen(FriendModel.FRIEND_INFO_CHANGE, this.show, this);
    this.friends.addEventListen(FriendModel.FRIEND_QUERY_LIST, this.showRequests, this);
    for (const event of [
      GuildEvents.GUILD_MYGUILD_CHANGE,
      GuildEvents.GUILD_MEMBER_DEL_CHANGE,
      GuildEvents.GUILD_MEMBER_UPDATE_CHANGE,
    ]) {
      App.getModel('GuildModel').addEventListen(event, this.showAllies, this);
    }
  }

  override setVisible(visible: boolean): void {
    super.setVisible(visible);
    // Until somebody stands in the door, nobody would stop her.
    if (visible && this.avatar?.parent) this.avatar.startFrame();
    else this.avatar?.stopFrame();
  }

  private get friends() {
    return App.getModel('FriendModel');
  }

  // ---- the list

  private mayChange(event: EngineEvent): void {
    if (this.tabBar.selectedIndex !== ALLIES || App.getModel('GuildModel').getMyGuild()) return;
    event.preventDefault();
    App.TipsCtrl.popTip('尚未加入联盟');
  }

  private changeTab(): void {
    App.SoundMgr.playUIClick();
    this.avatar.visible = false;
    this.chosenId = 0;
    this.list.selectedIndex = -1;
    this.scroller.stop();
    this.list.scrollY = 0;
    this.show();
  }

  /** The allies change without her friends. */
  private showAllies(): void {
    if (this.tabBar.selectedIndex === ALLIES) this.show();
  }

  private show(): void {
    const isFriends = this.tabBar.selectedIndex === FRIENDS;
    const people: readonly Person[] = isFriends ? this.friends.getFriendList() : allies();
    const before = this.list.selectedIndex;
    UxUtils.setList(this.list, people);
    const place = people.findIndex(({ actorId }) => actorId === this.chosenId);
    this.list.selectedIndex = place >= 0 ? place : before > 0 ? (before < people.length ? before : -1) : 0;
    this.labFriendNum.text = isFriends
      ? formatLang('好友数：{0}/{1}', people.length, FriendConfHelp.getFriendConf().friendMaxNum)
      : formatLang('联盟成员：{0}', App.getModel('GuildModel').getMyGuild()?.membersNum ?? 0);
    const isAnybody = people.length > 0;
    for (const part of [this.btnInfo, this.btnChat, this.btnBrowse, this.grpSee]) part.visible = isAnybody;
    this.btnDelete.visible = this.btnDelete.includeInLayout = isAnybody && isFriends;
    this.showHint();
    this.showRequests();
    this.choose();
  }

  private showHint(): void {
    this.grpAddTips.visible = this.tabBar.selectedIndex === FRIENDS && !this.list.rowCount && !this.isEntering;
  }

  private showRequests(): void {
    RedPointUtils.showRedPoint2(this.btnAdd, this.friends.getFriendQueryList().length > 0, 0, 1, 8, 2);
  }

  // ---- who is chosen

  private get chosen(): Person | undefined {
    return this.list.selectedItem as Person | undefined;
  }

  /** While she only looks, the buttons that are on their way out do nothing. */
  private whenChoosing(act: () => void): void {
    if (this.mode === 'choose') act();
  }

  private withChosen(act: (person: Person) => void): void {
    this.whenChoosing(() => this.chosen && act(this.chosen));
  }

  @delayFrame(1)
  private choose(): void {
    const { chosen } = this;
    this.chosenId = chosen?.actorId ?? 0;
    if (chosen) App.getCtrl('RoleCtrl').CActorInfo(chosen.actorId, CardMode.Tell);
    else {
      this.dress();
      this.enter('choose');
    }
  }

  private takeClothes({ actorId, clotheIds }: SActorInfo): void {
    // Somebody else may have been chosen since she was asked about.
    if (actorId !== this.chosenId) return;
    this.clothes = clotheIds;
    this.dress();
  }

  /** Whoever has never dressed wears what everybody begins with. */
  private dress(): void {
    const { chosen } = this;
    this.avatar.visible = chosen !== undefined;
    if (!chosen) return;
    if (!this.clothes.length) this.clothes = ClosetConfHelp.getClosetMiscConf().defaultSuit;
    const ids = this.clothes.filter(id => id > 0).sort((a, b) => a - b);
    const { actorId, head, headFrame } = chosen;
    this.roleCom.data = { actorId, head, headFrame };
    this.labRoleName.text = nameOf(chosen);
    this.labPro.text = collectedText(chosen);
    UxUtils.setList(this.listSubdivType, ids.map(id => ({ id }))); // biome-ignore format: one step
    const bySlot = new Map(ids.map(id => [ClosetConfHelp.getClosetConf(id)?.slot ?? id, id]));
    updateAvatarDbData(this.avatar.avatarDBData, [...bySlot.values()]);
    if (!this.avatar.parent) this.grpPosition.addChild(this.avatar);
  }

  /** Whatever happens to the list meanwhile, it is the one whom she was asked about. */
  private askToDelete({ actorId }: Person): void {
    const remove = () => App.getCtrl('FriendCtrl').CFriendDelFriend(actorId);
    const question = new CommonTipsViewParam('删除好友', '确定删除好友吗？', 2, [], new CallFunc(remove, this));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }

  // ---- looking

  private playEntry(): void {
    for (const [group, from] of [
      [this.grpRight, AWAY],
      [this.grpLeft, -AWAY],
      [this.grpBack, -AWAY],
    ] as const) {
      slide(group, from, 0, ENTRY, 0, 1);
    }
    App.TimerMgr.doTimer(ENTRY, 1, this.endEntry, this);
  }

  private endEntry(): void {
    this.isEntering = false;
    this.showHint();
  }

  private enter(mode: Mode): void {
    if (mode === this.mode) return;
    const before = this.mode;
    this.mode = mode;
    const isChoosing = mode === 'choose';
    this.grpBack.visible = isChoosing;
    Tween.get(this.grpScene, { override: true }).to(
      { horizontalCenter: isChoosing ? DOOR : MIDDLE },
      MOVE,
      Ease.sineOut,
    );
    // Only looking, everything else fades; the clothes push it aside.
    const away = mode === 'clothes' || before === 'clothes' ? AWAY : 0;
    for (const [group, side] of [
      [this.grpRight, 1],
      [this.grpLeft, -1],
    ] as const) {
      slide(
        group,
        isChoosing ? side * away : 0,
        isChoosing ? 0 : side * away,
        MOVE,
        Number(!isChoosing),
        Number(isChoosing),
      );
    }
    if (mode === 'clothes') slide(this.grpClothes, AWAY, 0, MOVE, 0, 1);
    else if (before === 'clothes') slide(this.grpClothes, 0, AWAY, MOVE, 1, 0);
  }

  private leaveMode({ target }: StageTouch): void {
    if (this.mode === 'choose' || target.isWithin(this.listSubdivType)) return;
    // The button that has just begun it.
    if ([this.btnSee, this.btnBrowse].some(button => target.isWithin(button))) return;
    this.enter('choose');
  }
}

/** All members but herself: who is there, then who was there last. */
function allies(): Person[] {
  const own = App.getModel('RoleModel').attrValue(AttrEnum.actorId);
  return [...App.getModel('GuildModel').getMemberList()]
    .filter(({ actorId }) => actorId !== own)
    .sort(
      (a, b) =>
        Number(leftAt(a) > 0) - Number(leftAt(b) > 0) || leftAt(b) - leftAt(a) || b.collectionCount - a.collectionCount,
    );
}

/** Moves something in or out; what has gone takes no taps. */
function slide(group: DisplayObject, from: number, to: number, ms: number, alpha: number, end: number): void {
  Object.assign(group, { x: from, alpha, visible: true });
  Tween.get(group, { override: true })
    .to({ x: to, alpha: end }, ms, Ease.sineOut)
    .call(() => {
      group.visible = end > 0;
    });
}
