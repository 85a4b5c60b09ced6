import type { ClosetConf } from '#config/rows/closet';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import type { DressUpItemSelector } from '../DressUpItemSelector.ts';
import { ContestEditor, type ContestTerms } from './ContestEditor.ts';
import { isSameOutfit, mapOf, type SavedOutfit, savedRows } from './outfit.ts';

/** The editor of an outfit that the server keeps for a contest. It stays open when that has been saved. */
export abstract class KeptOutfitEditor extends ContestEditor {
  private saved: SavedOutfit | null = null;
  private sent: SavedOutfit | null = null;

  private get selector(): DressUpItemSelector {
    return this.part<DressUpItemSelector>('viewItemSelector')!;
  }

  /** The outfit and the terms, as the server has last told them. */
  protected abstract told(): { outfit: SavedOutfit | null; terms: ContestTerms };
  protected abstract save(outfit: { clothesList: { id: number }[]; cardSlots: CarriedCard[] }): void;

  /** Begins with the outfit that is saved. */
  protected begin(): void {
    const { outfit, terms } = this.told();
    this.saved = outfit;
    this.showCards(outfit?.cardSlots ?? []);
    this.dressFor(terms, mapOf(this.latest()));
    this.selector.showListType();
  }

  /**
   * The server has told it anew, for whatever reason: a new day, a card that has grown. What she has put on stays, unless
   * another outfit is saved now.
   */
  protected onTold(): void {
    const { outfit, terms } = this.told();
    const isOwn = this.sent !== null && isSameOutfit(outfit, this.sent);
    if (!isOwn && !isSameOutfit(outfit, this.saved)) return this.begin();
    if (isOwn) this.onSaved(outfit!);
    this.changeTerms(terms);
    this.showScore();
    this.selector.updateUI();
  }

  private onSaved(outfit: SavedOutfit): void {
    this.saved = outfit;
    this.sent = null;
    this.answered();
    this.showCards(outfit.cardSlots);
    this.selector.showListType();
  }

  protected override latest(): ClosetConf[] {
    return savedRows(this.saved?.clothesList);
  }

  protected override send(clothesList: { id: number }[], cardSlots: CarriedCard[]): void {
    this.sent = { clothesList, cardSlots };
    this.save({ clothesList, cardSlots });
  }
}
