import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import type { GuildHeadConf } from '#config/rows/guild';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, Ev, type Parts, Tween } from '#engine';
import { emblemOf } from '../guildTexts.ts';

export interface EmblemChoice extends Parts<'EmblemChoiceSkin'> {}

/** The patches below, and the chosen one sewn on the jacket above. */
export class EmblemChoice extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'EmblemChoiceSkin';
    UxUtils.setList(this.list, GuildConfHelp.getGuildHeadList());
  }

  protected override initUI(): void {
    this.addEvent(Ev.CHANGE, this.list, this.sew);
  }

  get chosen(): number {
    return (this.list.selectedItem as GuildHeadConf | undefined)?.id ?? 0;
  }
  set chosen(id: number) {
    this.list.selectedIndex = id - 1;
    this.imgHead.source = emblemOf(id);
  }

  /** The patch flies up, and lands. */
  private sew(): void {
    App.SoundMgr.playUIClick();
    this.imgHead.source = emblemOf(this.chosen);
    Tween.get(this.imgHead, { override: true }).set({ y: 80, alpha: 0 }).to({ y: 0, alpha: 1 }, 260, Ease.backOut);
  }
}
