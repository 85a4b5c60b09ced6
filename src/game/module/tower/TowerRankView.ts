import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { rankedPieces } from '#common/ranking/ArenaClothesTypeList';
import { RankingView } from '#common/ranking/RankingView';
import { ownHead } from '#common/widgets/heads/ownHead';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { updateAvatarDbData } from '#core/utils/dressing';
import { Ev, type Group, type Parts } from '#engine';
import type { Suit } from '#proto/gen/tower';
import { lookOf } from './looks.ts';
import { TowerModel } from './TowerModel.ts';
import { type Climber, isOwn } from './TowerRankList.ts';

const [, FRIENDS] = [0, 1];
const SIZE = 0.92;

export interface TowerRankView extends Parts<'TowerRankViewSkin'> {}

/** Who has climbed a tower how far, and in what. */
export class TowerRankView extends RankingView<Climber> {
  private attrType = 1;
  private avatar: AvatarDBEffect | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'TowerRankViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.avatar = newAvatar({ scaleX: SIZE, scaleY: SIZE });
    this.addEvent(Ev.CHANGE, this.tabBar, this.updataList);
  }

  override open(attrType: number): void {
    super.open();
    this.attrType = attrType;
    this.imgTitle.source = lookOf(attrType).rankTitle;
    this.grpDetails.visible = false;
    // Until the list has come, nobody knows her place.
    this.eMyRankBase.visible = false;
    this.tabBar.selectedIndex = 0;
    App.getModel('TowerModel').addEventListen(TowerModel.TOWER_RANKLIST_CHANGE, this.updataList, this, true);
    App.getCtrl('TowerCtrl').CTowerRankList(attrType);
  }

  // ---- the list

  private updataList(): void {
    const ranking = App.getModel('TowerModel').getRankData(this.attrType);
    if (!ranking) return;
    const friends = App.getModel('FriendModel');
    const isAmongFriends = this.tabBar.selectedIndex === FRIENDS;
    const rows = ranking.list.filter(one => !isAmongFriends || isOwn(one) || friends.getIsFriend(one.actorId));
    UxUtils.setList(this.list, rows);
    this.labEmpty.visible = !rows.length;
    this.eMyRankBase.visible = true;
    this.eMyRankBase.data = this.ownRow(ranking.self);
    this.eMyRankBase.setMyInfo(isAmongFriends ? rows.findIndex(isOwn) + 1 : (ranking.self?.rank ?? 0));
    this.chooseFirst();
  }

  private ownRow(self: Climber | null): Climber {
    const role = App.getModel('RoleModel');
    const name = role.attrValue(AttrEnum.name) ?? '';
    return { name, headFrame: role.attrValue(AttrEnum.headFrame) ?? 1, ...self, actorId: 0 };
  }

  protected override refusal({ rank }: Climber): string | undefined {
    return rank ? undefined : '暂无进度';
  }

  // ---- her outfit

  protected override updateDress(): void {
    const { avatar, dataInfo, grpPosition } = this;
    grpPosition.visible = dataInfo !== null;
    if (!avatar || !dataInfo) return;
    updateAvatarDbData(avatar.avatarDBData, dataInfo.suit?.clothesList.map(({ id }) => id) ?? []);
    if (!avatar.parent) grpPosition.addChild(avatar);
  }

  protected override showDetails(chosen: Climber): void {
    const { attrType } = this;
    const { name = '', actorId = 0, head = 0, headFrame = 1, towerLevel = 0, suit } = chosen;
    this.labRoleName.text = name;
    this.roleHeadCom.data = isOwn(chosen) ? ownHead() : { actorId, head, headFrame };
    this.roleHeadCom.touchEnabled = false;
    this.labStrength.text = `第${towerLevel}关`;
    this.imgTheme.source = getClotheAttrIcon(attrType);
    this.labStrength1.text = `${suit ? strengthOf(suit, attrType) : 0}`;
    UxUtils.setList(this.listSubdivType, rankedPieces(suit?.clothesList ?? [], attrType));
    UxUtils.setList(this.guardHeartList, suit?.cardSlots ?? []);
  }

  override close(): void {
    super.close();
    this.avatar?.release();
    this.avatar = null;
  }
}

/** All that her clothes, her cards and their skills add to the tower's attribute. */
function strengthOf({ clothesList, cardSlots }: Suit, attrType: number): number {
  const valued = [...clothesList, ...cardSlots.flatMap(slot => [slot, ...slot.skillProps])];
  const values = valued.flatMap(({ propValues }) => propValues).filter(({ type }) => type === attrType + 3);
  return values.reduce((sum, { value }) => sum + value, 0);
}
