import { AchieveEvents } from '#common/events/AchieveEvents';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import type { Achieve, SAchieveList } from '#proto/gen/achieve';
import type { SUpdateMaxPt, SVoucher } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    AchieveModel: AchieveModel;
  }
}

/** The player's achievements, and news that concern all of her game: a new day, her stores, coupons for adverts. */
export class AchieveModel extends AchieveEvents {
  /** Nothing before the first list. */
  private _achieveList: Achieve[] | undefined;
  /** Reached, and not told yet. */
  private readonly newFinished: Achieve[] = [];
  private maxPt: SUpdateMaxPt | undefined;
  private voucher: SVoucher | undefined;

  // ---- achievements

  setAchieveList({ list }: SAchieveList): void {
    this._achieveList ??= [];
    const known = this._achieveList;
    const star = list.find(record => this.isCompletedNow(record));
    let isChanged = false;
    for (const record of list) {
      const place = known.findIndex(({ id }) => id === record.id);
      if (place >= 0 && isSame(known[place]!, record)) continue;
      known[place < 0 ? known.length : place] = record;
      isChanged = true;
    }
    if (!isChanged) return;
    if (star) this.dispatch(AchieveEvents.PLAY_ADD_STAR, star.id);
    else this.dispatch(AchieveEvents.UPDATE_ACHIEVE_LIST);
  }

  /** Its last reward has just been claimed. */
  private isCompletedNow({ id, awardedStage = 0 }: Achieve): boolean {
    const before = this.getAchieveById(id);
    if (!before || awardedStage <= (before.awardedStage ?? 0)) return false;
    const row = AchieveConfHelp.getAchieveConfs()[id];
    return !row?.hasStage || !AchieveConfHelp.getAchieveStageConfs(id, awardedStage + 1);
  }

  getAchieveList(): readonly Achieve[] {
    return this._achieveList ?? [];
  }

  /** The first list has come. */
  get hasList(): boolean {
    return this._achieveList !== undefined;
  }

  getAchieveById(id: number): Achieve | undefined {
    return this._achieveList?.find(record => record.id === id);
  }

  setAchieveNewFinish(record: Achieve): void {
    this.newFinished.push(record);
    this.dispatch(AchieveEvents.ACHIEVE_NEW_FINISH);
  }

  getNewGetAchieve(): readonly Achieve[] {
    return this.newFinished;
  }

  /** The first one has been told. */
  setShiftNewGetAchieve(): void {
    this.newFinished.shift();
  }

  // ---- other news

  setActorNewDay(): void {
    this.dispatch(AchieveEvents.NEW_DAY);
  }

  setActorUpdateMaxPT(maxPt: SUpdateMaxPt): void {
    this.maxPt = maxPt;
    this.dispatch(AchieveEvents.ACTOR_UPDATA_MAXPT);
  }

  /** The incomes that her stores are measured by. */
  getMaxPt(): SUpdateMaxPt | undefined {
    return this.maxPt;
  }

  setActorVoucher(voucher: SVoucher): void {
    this.voucher = voucher;
    this.dispatch(AchieveEvents.ACTOR_VOUCHER);
  }

  /** Coupons take the place of adverts. */
  getIsVoucher(): boolean {
    return this.voucher?.isEnabled ?? false;
  }

  /** The coupons of this row are still to be had. */
  getVoucherIsAwarded(id: number): boolean {
    return this.voucher !== undefined && !this.voucher.awardedIds.includes(id);
  }
}

function isSame(a: Achieve, b: Achieve): boolean {
  return a.process === b.process && a.awardedStage === b.awardedStage;
}
