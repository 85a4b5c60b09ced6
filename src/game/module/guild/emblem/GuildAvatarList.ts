import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { GuildHeadConf } from '#config/rows/guild';
import { App } from '#core/App';
import type { Parts } from '#engine';
import { emblemOf } from '../guildTexts.ts';

export interface GuildAvatarList extends Parts<'GuildAvatarListSkin'> {}

/** An emblem to choose. */
export class GuildAvatarList extends BaseItemRender<GuildHeadConf> {
  constructor() {
    super();
    this.skinName = 'GuildAvatarListSkin';
    this.touchChildren = false;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id } = this._data;
    this.imgHead.source = emblemOf(id);
    this.imgUsed.visible = App.getModel('GuildModel').getMyGuild()?.guildHead === id;
  }
}
