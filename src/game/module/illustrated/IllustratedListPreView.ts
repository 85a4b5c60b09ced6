import { IllustratedList } from './IllustratedList.ts';

/** A suit that is announced: whatever the player has of it, and without a way into the handbook. */
export class IllustratedListPreView extends IllustratedList {
  protected override get bPreViewState(): boolean {
    return true;
  }

  protected override onTouch(): void {}
}
