import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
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
