import { seenText } from '#common/lastSeen';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { badgeOf, eGuildRank } from '#config/guildRanks';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import type { Parts } from '#engine';
import { color } from '#engine/skin/tokens';
import type { Member } from '#proto/gen/guild';

/** What the leaders are doing with the list. */
export enum eOperate {
  Look = 0,
  Remove = 1,
  Deputies = 2,
  Successor = 3,
}

export interface MemberRow {
  member: Member;
  operate: eOperate;
  isTicked: boolean;
  tick(member: Member): void;
}

const PLATES = ['', 'fuhz', 'hz'];
const GREEN = color.mint[900];
const GREY = 0x8b6e98;

/** Everybody hangs up a coat of her own. */
const COATS = [30011, 30004, 30007, 39013, 30027];

export interface GuildMemerList extends Parts<'GuildMemerListSkin'> {}

/** A hook in the cloakroom: somebody's coat, as long as she is there. */
export class GuildMemerList extends BaseItemRender<MemberRow> {
  constructor() {
    super();
    this.skinName = 'GuildMemerListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.roleCom, this.showCard);
    this.addTouchEvent(this.btnRemove, this.askToRemove);
    this.addTouchEvent(this.btnTick, () => this._data!.tick(this._data!.member));
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { member, operate, isTicked } = this._data;
    const { actorId, head, headFrame, actorName, weekActive, totalActive, offlineTime, pos } = member;
    const isHere = !offlineTime;
    this.roleCom.data = { actorId, head, headFrame };
    this.roleCom.alpha = isHere ? 1 : 0.7;
    this.labName.text = actorName;
    this.labActive.text = `本周 ${weekActive}   累计 ${totalActive}`;
    this.imgPos.source = badgeOf(pos);
    this.grpPos.visible = pos > 0;
    this.imgPlate.source = pos > 0 ? `guild_json.pic_${PLATES[pos]}` : '';
    this.labPos.text = App.getModel('GuildModel').getJobName(pos);
    this.labTime.text = seenText(offlineTime, '1小时内');
    this.labTime.textColor = isHere ? GREEN : GREY;
    this.grpCoat.visible = isHere;
    this.imgCoat.source = coatOf(actorId);
    this.btnRemove.visible = operate === eOperate.Remove && pos === 0;
    this.btnTick.visible = operate >= eOperate.Deputies && pos !== eGuildRank.President;
    this.imgTick.visible = isTicked;
    this.labTime.visible = !this.btnRemove.visible && !this.btnTick.visible;
  }

  private showCard(): void {
    const { actorId } = this._data!.member;
    if (actorId !== App.getModel('RoleModel').attrValue(AttrEnum.actorId)) App.getCtrl('RoleCtrl').CActorInfo(actorId);
  }

  /** Whatever happens to the list meanwhile, it is the one whom she was asked about. */
  private askToRemove(): void {
    const { actorId } = this._data!.member;
    const remove = () => App.getCtrl('GuildCtrl').CGuildCRemoveMember(actorId);
    const question = new CommonTipsViewParam('删除成员', '确定删除该成员', 2, [], new CallFunc(remove, this));
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [question]);
  }
}

const coatOf = (actorId: number) =>
  ItemConfHelp.getItemIcon(ClosetConfHelp.getClosetConf(COATS[actorId % COATS.length]!), eItemType.CLOTHES);
