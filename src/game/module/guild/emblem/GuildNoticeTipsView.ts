import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import { GuildModel } from '../GuildModel.ts';

export interface GuildNoticeTipsView extends Parts<'GuildNoticeTipsViewSkin'> {}

/** What is written over the fireplace. */
export class GuildNoticeTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildNoticeTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.save);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(): void {
    super.open();
    this.title = '联盟公告';
    this.editStr.text = '';
  }

  protected override addModelEvents(): void {
    const guild = App.getModel('GuildModel');
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.followGuild, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.followGuild, this);
  }

  private followGuild(): void {
    if (!App.getModel('GuildModel').getMyGuild()) this.closeSelf();
  }

  /** An empty text takes the notice away. */
  private save(): void {
    App.getCtrl('GuildCtrl').CGuildChangeGuildInfo({ notice: this.editStr.text });
    this.closeSelf();
  }
}
