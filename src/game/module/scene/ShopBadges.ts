import { BagEvents } from '#common/events/BagEvents';
import { BusinessEvents } from '#common/events/BusinessEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { callLater } from '#core/time/wrappers';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Group, Image } from '#engine';

const SIZE = { width: 75, height: 85 };
/** How far they hang above the middle of their shop. */
const ABOVE = 30;
/** So high above the ground begins a shop's name, which stays free. */
const NAME = 272;
/** At the edge of the screen, for a shop that lies beyond. */
const SMALL = 0.7;

/** What there is to do in the shops of the map: a sign over each, or at the screen's edge for those that lie beyond. */
export class ShopBadges extends BaseUxComponent {
  private readonly badges = new Map<number, Badge>();

  constructor(private readonly slotOf: (businessId: number) => Group | undefined) {
    super();
    this.touchEnabled = this.touchChildren = false;
    this.percentWidth = this.percentHeight = 100;
  }

  protected override initUI(): void {
    const { ADD_ITEMS, UPDATE_ITEMS, DEL_ITEM } = BagEvents;
    const { BUSINESS_LIST_CHANGE, SET_OPENED_RECOMMEND_TIPS_VIEW, PRODUCT_UPDATE_CHANGE } = BusinessEvents;
    for (const event of [ADD_ITEMS, UPDATE_ITEMS, DEL_ITEM]) {
      App.getModel('BagModel').addEventListen(event, this.refresh, this);
    }
    for (const event of [BUSINESS_LIST_CHANGE, SET_OPENED_RECOMMEND_TIPS_VIEW, PRODUCT_UPDATE_CHANGE]) {
      App.getModel('BusinessModel').addEventListen(event, this.refresh, this);
    }
    const opened = SettingEvents.createEventName(SettingKey.OPENED_RECOMMEND);
    App.getModel('SettingModel').addEventListen(opened, this.refresh, this);
    this.refresh();
  }

  /** One tick later: by then the buildings stand where they belong. */
  @callLater(1)
  refresh(): void {
    const model = App.getModel('BusinessModel');
    for (const { businessId } of model.getBusinessList())
      this.badgeOf(businessId).state = model.getBuildingState(businessId);
    this.place();
  }

  /** Follows the map. */
  place(): void {
    for (const [businessId, badge] of this.badges) {
      const slot = badge.visible && this.slotOf(businessId);
      if (!slot) continue;
      this.placeOver(slot, badge);
      // A building is as large as its picture, which may still be on its way.
      this.addEvent(Ev.RESIZE, slot, this.place);
    }
  }

  private placeOver(slot: Group, badge: Badge): void {
    slot.validateNow();
    const middle = slot.localToStage(slot.width / 2, Math.min(slot.height / 2, slot.height - NAME));
    const { x, y } = this.stageToLocal(middle.x, middle.y);
    const left = x - SIZE.width / 2;
    const top = y - SIZE.height / 2 - ABOVE;
    const right = this.width - SIZE.width;
    const isBeyond = left <= 0 || left >= right;
    badge.scaleX = badge.scaleY = isBeyond ? SMALL : 1;
    badge.x = !isBeyond ? left : left <= 0 ? 0 : this.width - SIZE.width * SMALL;
    badge.y = isBeyond ? top + (SIZE.height / 4) * SMALL : top;
  }

  private badgeOf(businessId: number): Badge {
    const known = this.badges.get(businessId);
    if (known) return known;
    const badge = this.addChild(new Badge());
    this.badges.set(businessId, badge);
    return badge;
  }
}

class Badge extends MovieClipSetter {
  private shown = 0;

  constructor() {
    super();
    Object.assign(this, SIZE, { includeInLayout: false, visible: false, playCount: -1, playOnAdd: false });
    this.addChild(Object.assign(new Image(), { source: 'buildingState_png', ...SIZE }));
  }

  /** Which of the signs it shows, if any. */
  set state(state: number) {
    if (this.shown === state) return;
    this.shown = state;
    this.visible = state > 0;
    this.effectSource = `business_state${state}`;
    if (state) this.play();
    else this.stop();
  }
}
