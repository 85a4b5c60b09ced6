/*
 * Draws one trip event and decides whether it counts as seen, which isSeen reads from the model
 * and the album and posters share. The state, the title and the answer to a tap all hang on that.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { ScheduleEventConf } from '#config/rows/schedule';
import { App } from '#core/App';
import type { Parts } from '#engine';

/**
 * Until the model has schedule data, every event counts as unseen.
 */
export const isSeen = ({ id }: ScheduleEventConf) =>
  App.getModel('ScheduleModel').getScheduleData()?.eventIds.includes(id) ?? false;

export const countSeen = (events: readonly ScheduleEventConf[]) => events.filter(isSeen).length;

export interface ScheduleTripItem extends Parts<'ScheduleTripItemSkin'> {}

/** Something that can happen on a trip: its name once it has, and what the special ones have brought. */
export class ScheduleTripItem extends BaseItemRender<ScheduleEventConf> {
  constructor() {
    super();
    // Called from here so that a subclass can name another skin. Its own fields are not yet set at
    // this point.
    this.initSkin();
    this.touchChildren = false;
  }

  protected initSkin(): void {
    this.skinName = 'ScheduleTripItemSkin';
  }

  override getCurrentState(): string {
    if (!this._data || !isSeen(this._data)) return 'unseen';
    return this._data.isSpecial ? 'special' : 'seen';
  }

  protected override dataChanged(): void {
    const event = this._data;
    if (!event) return;
    // The state also depends on the model, so it is asked for again with each filling.
    this.invalidateState();
    // Only the first award is shown, and the row needs at least one.
    const { type, id } = event.awards[0]!;
    this.imgAward.source = ItemConfHelp.getItemIcon(ItemDataFactory.getItemData(id, type).itemConfig, type);
    this.labTitle.text = isSeen(event) ? event.title : '？？？？';
  }

  protected override onClick(): void {
    App.SoundMgr.playUIClick();
    if (!isSeen(this._data!)) return App.TipsCtrl.popTip(App._T.find('PopTips40'));
    App.ViewMgr.open(App.ViewConf.ScheduleLuckTaskTipsView, [this._data!.id]);
  }
}
