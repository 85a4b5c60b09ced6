import type { Layout } from '../display/BasicLayout.ts';
import type { DisplayObject } from '../display/DisplayObject.ts';
import type { Group } from '../display/Group.ts';
import type { RowSizes } from './RowSizes.ts';

/** A group that makes a child for an item only while the item is in view. */
export interface RowHost extends Group {
  readonly rowCount: number;
  /** The lengths of the rows, for layouts that place them one after the other. */
  readonly rowSizes: RowSizes;
  /** The first row's size, which stands for all rows that were never made. */
  readonly typicalWidth: number;
  readonly typicalHeight: number;
  /** Frees the rows outside of the range: `getRow` takes them for other items. */
  keepRows(first: number, end: number): void;
  getRow(index: number): DisplayObject | null;
  getItem(index: number): unknown;
}

/** A layout that can place the rows in view alone. */
export interface RowLayout extends Layout {
  /** How many rows come into view at once. */
  readonly perLine: number;
  /** Whether the list, scrolled since the last layout, still shows the same rows: most frames need no other. */
  stillShows(list: RowHost): boolean;
  measureRows(list: RowHost): { width: number; height: number };
  arrangeRows(list: RowHost, width: number, height: number): void;
}

export function placesRows(layout: Layout): layout is RowLayout {
  return 'arrangeRows' in layout;
}
