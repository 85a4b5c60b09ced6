import { GuildConfHelp } from '#config/GuildConfHelp';
import { BaseUxComponent } from '#core/BaseUxComponent';
import { UxUtils } from '#core/UxUtils';
import type { Parts } from '#engine';

export interface GuildBuyPanel extends Parts<'GuildBuyPanelSkin'> {}

/** What the guild can buy for all its members. */
export class GuildBuyPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'GuildBuyPanelSkin';
  }

  open(): void {
    const gifts = GuildConfHelp.getGuildWelfareList().filter(({ type }) => type > 0);
    UxUtils.setList(this.list, gifts);
  }
}
