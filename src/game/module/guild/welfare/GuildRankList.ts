import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Parts } from '#engine';
import type { SRankList_RankItem } from '#proto/gen/guild';
import { emblemOf } from '../guildTexts.ts';

const MEDALS = 3;

export interface GuildRankList extends Parts<'GuildRankListSkin'> {}

export class GuildRankList extends BaseItemRender<SRankList_RankItem> {
  constructor() {
    super();
    this.skinName = 'GuildRankListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { idx, head, name, level, active } = this._data;
    const hasMedal = idx <= MEDALS;
    this.imgFirst.visible = idx === 1;
    this.imgPlace.source = hasMedal ? `guild_json.icon_no${idx}` : '';
    this.labPlace.text = hasMedal ? '' : String(idx);
    this.imgHead.source = emblemOf(head);
    this.labName.text = name;
    this.labLevel.text = `${level}级`;
    this.labActive.text = `活跃度 ${active}`;
  }
}
