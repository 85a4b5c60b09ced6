import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import type { DisplayObject, List, Scroller } from '#engine';
import type { TestClient } from '#testing/client';
import type { DressUpItemSelector } from '../DressUpItemSelector.ts';
import type { DressUpListItem } from '../DressUpListItem.ts';
import type { SuitEntry } from '../suitPage.ts';

/** Uses an editor's sheet of clothes as a player does, by the names that stand there. */
export function useSheet(game: TestClient, sheet: DressUpItemSelector) {
  const { listType, listTab, listSubType, listItem, listSuit, listSuitItem } = sheet;
  const page = () => [listType, listSubType, listItem, listSuit, listSuitItem].find(isVisible)!;

  /** Scrolls the tile into view before the tap. */
  function tapIn(list: List, name: string): void {
    const index = list.items.findIndex(item => nameOf(item) === name);
    if (index < 0) throw new Error(`There is no "${name}", only ${list.items.map(nameOf)}`);
    const scroller = list.parent as Scroller;
    const row = list.getRow(index)!;
    scroller.scrollTo?.({ x: row.x - 100, y: row.y - 20 }, 0);
    game.pass(32);
    game.tap(list.getRow(index)!);
  }

  return {
    /** Opens a tab, and one of its places where accessories are worn. */
    open(tab: string, place?: string): void {
      tapIn(isVisible(listType) ? listType : listTab, tab);
      if (place) tapIn(listSubType, place);
    },
    tap: (name: string): void => tapIn(page(), name),
    /** What the page shows, in order. */
    names: (): string[] => page().items.map(nameOf),
    /** The pieces in view that are marked as worn. */
    marked: (): string[] =>
      (page().madeRows as DressUpListItem[]).filter(tile => tile.grpWear.visible).map(tile => tile.labName.text),
  };
}

/** What is being tried on. */
export function tryingOn(): string[] {
  return App.getModel('DressUpModel').tempModel.dataToInfo().clotheIds.map(clothesName);
}

export function clothesName(id: number): string {
  return ClosetConfHelp.getClosetConf(id).name;
}

function nameOf(item: unknown): string {
  const { id, name, isCustom, suitId } = item as { id: number; name?: string } & SuitEntry;
  if (isCustom) return App.getModel('DressUpModel').getSuitData(suitId)!.suitName || `搭配${suitId}`;
  return name ?? ClosetConfHelp.getSuitConf(suitId)?.name ?? clothesName(id);
}

function isVisible(list: List): boolean {
  for (let o: DisplayObject | null = list; o; o = o.parent) if (!o.visible) return false;
  return true;
}
