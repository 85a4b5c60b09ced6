import { App } from '#core/App';
import { type DisplayObject, Ev, type Group, type List } from '#engine';
import { DressUpEvents } from '../events/DressUpEvents.ts';
import { RoomView } from '../RoomView.ts';
import { type RankingParts, RankingSlides } from './slides.ts';

/** What `RankingRoom` and its pieces in #skins/ranking give, with the list itself. */
interface Parts<T> extends RankingParts {
  /** The name of the list: hers takes its place. */
  grpTitle: DisplayObject;
  list: List;
  btnSee: DisplayObject;
  imgBg: DisplayObject;
  /** The player's own rung, below the others. */
  eMyRankBase: Group & { data: T | null; selected: boolean };
}

/** A ranking: whoever is chosen from it stands beside it, and then, with all that she wears, in its place. */
export abstract class RankingView<T> extends RoomView {
  /** Whose outfit shows. */
  protected dataInfo: T | null = null;
  protected slides!: RankingSlides;

  private get ranking(): Parts<T> {
    return this as unknown as Parts<T>;
  }

  protected override initUI(): void {
    super.initUI();
    const { ranking } = this;
    this.slides = new RankingSlides(ranking);
    ranking.btnSee.visible = false;
    this.addEvent(Ev.ITEM_TAP, ranking.list, this.setTabEff);
    const taps = [
      [ranking.btnBack, this.closeSelf],
      [ranking.btnSee, this.see],
      [ranking.eMyRankBase, this.chooseMyself],
    ] as const;
    for (const [part, act] of taps) this.addTouchEvent(part, () => !this.slides.isAnim && act.call(this));
    this.addEvent(Ev.TAP, ranking.imgBg, () => !this.slides.isAnim && this.hideDetails());
  }

  protected override addModelEvents(): void {
    const dressUp = App.getModel('DressUpModel');
    dressUp.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.updateDress, this);
    dressUp.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.updateDress, this);
  }

  /** Why the player's own outfit can't be looked at, if it can't. */
  protected abstract refusal(own: T): string | undefined;
  /** Dresses the chosen one; nobody stands there without one. */
  protected abstract updateDress(): void;
  /** Fills the panels with all that she wears. */
  protected abstract showDetails(chosen: T): void;

  // ---- who is chosen

  /** To be called when the list has come. Whoever looks at an outfit goes on looking at that one. */
  protected chooseFirst(): void {
    App.TimerMgr.setDelayFrame(3, this.takeFirst, this, []);
  }

  private takeFirst(): void {
    const { grpDetails, list } = this.ranking;
    if (grpDetails.visible) return;
    list.selectedIndex = 0;
    this.setTabEff();
  }

  private setTabEff(): void {
    const { list, eMyRankBase } = this.ranking;
    eMyRankBase.selected = false;
    this.choose((list.selectedItem as T | undefined) ?? null);
  }

  private chooseMyself(): void {
    const { list, eMyRankBase } = this.ranking;
    const refusal = this.refusal(eMyRankBase.data!);
    if (refusal) return App.TipsCtrl.popTip(refusal);
    list.selectedIndex = -1;
    eMyRankBase.selected = true;
    this.choose(eMyRankBase.data);
  }

  private choose(who: T | null): void {
    this.dataInfo = who;
    this.ranking.btnSee.visible = who !== null;
    this.updateDress();
  }

  // ---- what she wears

  private see(): void {
    if (!this.dataInfo) return;
    this.ranking.grpTitle.visible = false;
    this.showDetails(this.dataInfo);
    this.slides.modelMoveCenter();
  }

  private hideDetails(): void {
    if (!this.ranking.grpDetails.visible) return;
    this.ranking.grpTitle.visible = true;
    this.slides.modelMoveCenter1();
    this.updateDress();
  }

  override close(): void {
    super.close();
    this.slides?.stop();
    App.TimerMgr.removeAll(this);
  }
}
