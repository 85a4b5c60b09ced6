import { away } from '#common/lastSeen';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { color } from '#engine/skin/tokens';
import type { Member } from '#proto/gen/guild';

const GREY = 0x5f597b;

export interface GuildApprovalList extends Parts<'GuildApprovalListSkin'> {}

/** Somebody who wants to join. */
export class GuildApprovalList extends BaseItemRender<Member> {
  constructor() {
    super();
    this.skinName = 'GuildApprovalListSkin';
    this.roleCom.touchEnabled = false;
  }

  override initData(): void {
    const answer = (isAgree: boolean) => () => App.getCtrl('GuildCtrl').CGuildCJoin(isAgree, this._data!.actorId);
    this.addTouchEvent(this.btnAgree, answer(true));
    this.addTouchEvent(this.btnRefuse, answer(false));
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { actorId, head, headFrame, actorName, collectionCount, offlineTime } = this._data;
    this.roleCom.data = { actorId, head, headFrame };
    this.labName.text = actorName;
    this.labPro.text = `收集度：${collectionCount}`;
    this.labTime.text = offlineTime ? seenText(offlineTime) : '在线';
    this.labTime.textColor = offlineTime ? GREY : color.mint[700];
  }
}

function seenText(time: number): string {
  const { days, hours } = away(time);
  if (days) return '24小时前';
  return hours ? `${hours}小时前` : '1小时内';
}
