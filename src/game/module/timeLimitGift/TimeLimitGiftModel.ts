import { TimeLimitGiftEvents } from '#common/events/TimeLimitGiftEvents';
import { TimeLimitGiftConfHelp } from '#config/helpers/TimeLimitGiftConfHelp';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { UnseenGift } from '#config/rows/welfare';
import { App } from '#core/App';
import type { STimeLimitGift, STimeLimitGift_Gift } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    TimeLimitGiftModel: TimeLimitGiftModel;
  }
}

/** Gifts that can be bought for some hours, or until they are. */
export class TimeLimitGiftModel extends TimeLimitGiftEvents {
  /** In the order in which they came; nothing before the server has told. */
  private gifts: STimeLimitGift_Gift[] | undefined;
  private closeId = 0;

  /** The whole list. What was there at the log-in is no news. */
  onActorTimeLimitGiftChange({ gifts: told }: STimeLimitGift): void {
    const isFirst = !this.gifts;
    const held = this.gifts ?? [];
    const now = new Map(told.map(gift => [gift.id, gift]));
    const known = new Set(held.map(({ id }) => id));
    const news = told.filter(({ id }) => !known.has(id));
    this.gifts = [...held.flatMap(({ id }) => now.get(id) ?? []), ...news];
    if (!isFirst) this.noteUnseen(news);
    this.setDispatch();
  }

  /** A gift without an end calls until she looks, whatever comes later. */
  private noteUnseen(news: readonly STimeLimitGift_Gift[]): void {
    const settings = App.getModel('SettingModel');
    let unseen: UnseenGift = settings.getTimeLimitGiftRedTime();
    if (unseen.id && !unseen.endTime) return;
    for (const { id, endTime } of news) {
      const until = unseen.id ? latest(unseen.endTime, endTime) : endTime;
      unseen = { id, endTime: until };
    }
    settings.setTimeLimitGiftRedTime(unseen);
  }

  setDispatch(): void {
    this.dispatch(TimeLimitGiftEvents.ACTOR_TIME_LIMIT_GIFT_CHANGE);
  }

  /** Those that can still be bought. */
  getGifts(): readonly STimeLimitGift_Gift[] {
    return (this.gifts ?? []).filter(({ endTime }) => TimeLimitGiftConfHelp.isActive(endTime));
  }

  /** When the first of them ends, in the server's seconds; 0 without any. */
  getEndTime(): number {
    const ends = this.getGifts().flatMap(({ endTime }) => endTime || []);
    return ends.length ? Math.min(...ends) : 0;
  }

  /** The one that the window showed last. */
  getCloseId(): number {
    return this.closeId;
  }
  setCloseId(giftId: number): void {
    this.closeId = giftId;
  }

  /** The one with heart coins, also when it has ended. */
  getGiftXb(): STimeLimitGift_Gift | undefined {
    return this.gifts?.find(({ id }) => {
      const award = TimeLimitGiftConfHelp.getTimeLimitGiftConf(id)?.awards[0];
      return award?.type === eItemType.VIRTUAL_MONEY && award.id === eVirtualType.starCoin;
    });
  }
}

/** Of two ends; 0 is none, and so the later one. */
const latest = (one = 0, other = 0) => (one && other ? Math.max(one, other) : 0);
