import type { DisplayObject } from '../display/DisplayObject.ts';
import type { Group } from '../display/Group.ts';
import { registerLayout } from '../skin/elements.ts';
import type { RowHost, RowLayout } from './rows.ts';
import {
  giveRoom,
  type Settings,
  SpacedLayout,
  type Span,
  setting,
  shareBefore,
  takenHeight,
  takenWidth,
  wholePixels,
} from './spacing.ts';

/**
 * Cells of one size, line after line: as large as the largest child unless the size is given. The alignments hold
 * inside a cell, and percentages count of it.
 */
export class TileLayout extends SpacedLayout implements RowLayout {
  @setting horizontalGap = 0;
  @setting verticalGap = 0;
  /** Whether the cells fill row after row or column after column. */
  @setting order: 'rows' | 'columns' = 'rows';
  /** How many columns make up a row, or rows a column; 0 for as many as there is room for. */
  @setting requestedColumnCount = 0;
  @setting requestedRowCount = 0;
  @setting columnWidth = Number.NaN;
  @setting rowHeight = Number.NaN;
  /** What takes the room that a line of cells leaves free. */
  @setting justify: 'none' | 'gaps' | 'cells' = 'none';

  private measuredPerLine = 0;
  private grid: Grid | null = null;
  private span: Span = { after: 0, before: 0 };

  constructor(settings?: Settings<TileLayout>) {
    super();
    Object.assign(this, settings);
  }

  /** The columns that the last layout had room for, or those wished for. */
  get columnCount(): number {
    return this.order === 'rows' ? this.requestedColumnCount || (this.grid?.perLine ?? 0) : (this.grid?.lines ?? 0);
  }
  get rowCount(): number {
    return this.order === 'rows' ? (this.grid?.lines ?? 0) : this.requestedRowCount || (this.grid?.perLine ?? 0);
  }

  get perLine(): number {
    return this.grid?.perLine ?? 1;
  }

  measure(group: Group): { width: number; height: number } {
    const { count, width, height } = largest(group);
    return this.measureGrid(group, count, width, height);
  }

  arrange(group: Group, width: number, height: number): void {
    const cells = largest(group);
    const grid = this.plan(group, cells.count, cells.width, cells.height, width, height);
    let index = 0;
    for (const child of group.inOrder) if (child.includeInLayout) this.put(child, index++, grid);
  }

  stillShows(list: RowHost): boolean {
    const from = this.scrolled(list);
    return from > this.span.after && from < this.span.before;
  }

  measureRows(list: RowHost): { width: number; height: number } {
    return this.measureGrid(list, list.rowCount, list.typicalWidth, list.typicalHeight);
  }

  arrangeRows(list: RowHost, width: number, height: number): void {
    const grid = this.plan(list, list.rowCount, list.typicalWidth, list.typicalHeight, width, height);
    const from = this.scrolled(list);
    const length = this.order === 'rows' ? height : width;
    const stride = Math.max(1, grid.thickness + grid.lineGap);
    // A line of which only the gap is in view isn't in view.
    const first = Math.floor((from + grid.lineGap) / stride);
    const end = Math.ceil((from + length) / stride);
    this.span = {
      after: Math.max(first * stride - grid.lineGap, (end - 1) * stride - length),
      before: Math.min((first + 1) * stride - grid.lineGap, end * stride - length),
    };
    const firstRow = Math.max(0, first) * grid.perLine;
    const endRow = Math.min(Math.max(0, end) * grid.perLine, list.rowCount);
    list.keepRows(firstRow, endRow);
    for (let i = firstRow; i < endRow; i++) {
      const row = list.getRow(i);
      if (row) this.put(row, i, grid);
    }
  }

  private scrolled(list: RowHost): number {
    return this.order === 'rows' ? list.scrollY - this.paddingTop : list.scrollX - this.paddingLeft;
  }

  private measureGrid(group: Group, count: number, width: number, height: number): { width: number; height: number } {
    const grid = this.gridFor(count, width, height, group.fixedWidth, group.fixedHeight);
    this.measuredPerLine = grid.perLine;
    return this.sizeOf(grid, count);
  }

  private plan(
    group: Group,
    count: number,
    cellWidth: number,
    cellHeight: number,
    width: number,
    height: number,
  ): Grid {
    const grid = this.gridFor(count, cellWidth, cellHeight, width, height);
    this.grid = grid;
    const size = this.sizeOf(grid, count);
    group.contentWidth = size.width;
    group.contentHeight = size.height;
    // Other room than expected breaks the lines elsewhere, and the group gets higher or lower.
    if (grid.perLine !== this.measuredPerLine && !group.hasFixedSize) group.invalidateSize();
    return grid;
  }

  private gridFor(count: number, cellWidth: number, cellHeight: number, width: number, height: number): Grid {
    const rows = this.order === 'rows';
    const columnWidth = Number.isNaN(this.columnWidth) ? cellWidth : this.columnWidth;
    const rowHeight = Number.isNaN(this.rowHeight) ? cellHeight : this.rowHeight;
    let cell = rows ? columnWidth : rowHeight;
    let gap = rows ? this.horizontalGap : this.verticalGap;
    const room = rows ? width - this.paddingLeft - this.paddingRight : height - this.paddingTop - this.paddingBottom;

    let perLine = rows ? this.requestedColumnCount : this.requestedRowCount;
    if (!perLine) perLine = Number.isNaN(room) ? count : Math.floor((room + gap) / (cell + gap));
    if (!Number.isFinite(perLine) || perLine < 1) perLine = 1;

    const free = room - perLine * (cell + gap) + gap;
    if (this.justify === 'cells' && !Number.isNaN(free)) cell += free / perLine;
    if (this.justify === 'gaps' && free > 0 && perLine > 1) gap += free / (perLine - 1);
    return {
      perLine,
      lines: Math.ceil(count / perLine),
      cell,
      gap,
      thickness: rows ? rowHeight : columnWidth,
      lineGap: rows ? this.verticalGap : this.horizontalGap,
    };
  }

  private put(child: DisplayObject, index: number, grid: Grid): void {
    const line = Math.floor(index / grid.perLine);
    // Whole pixels, without letting what was rounded off add up.
    const cellAt = (index % grid.perLine) * (grid.cell + grid.gap);
    const at = Math.round(cellAt);
    const cell = Math.round(cellAt + grid.cell) - at;
    const lineAt = line * (grid.thickness + grid.lineGap);

    const rows = this.order === 'rows';
    const width = rows ? cell : grid.thickness;
    const height = rows ? grid.thickness : cell;
    giveRoom(
      child,
      this.horizontalAlign === 'justify' ? width : Math.round((width * child.percentWidth) / 100),
      this.verticalAlign === 'justify' ? height : Math.round((height * child.percentHeight) / 100),
    );
    const asideX = Math.round((width - takenWidth(child)) * shareBefore(this.horizontalAlign));
    const asideY = Math.round((height - takenHeight(child)) * shareBefore(this.verticalAlign));
    child.setLayoutPosition(
      this.paddingLeft + (rows ? at : lineAt) + asideX,
      this.paddingTop + (rows ? lineAt : at) + asideY,
    );
  }

  private sizeOf(grid: Grid, count: number): { width: number; height: number } {
    const length = Math.max(0, Math.min(count, grid.perLine) * (grid.cell + grid.gap) - grid.gap);
    const depth = Math.max(0, grid.lines * (grid.thickness + grid.lineGap) - grid.lineGap);
    const rows = this.order === 'rows';
    return {
      width: wholePixels((rows ? length : depth) + this.paddingLeft + this.paddingRight),
      height: wholePixels((rows ? depth : length) + this.paddingTop + this.paddingBottom),
    };
  }
}

/** Lines of cells: rows or columns, by the layout's order. */
interface Grid {
  perLine: number;
  lines: number;
  /** A cell's length along its line, and the gap to the next one. */
  cell: number;
  gap: number;
  thickness: number;
  lineGap: number;
}

function largest(group: Group): { count: number; width: number; height: number } {
  const size = { count: 0, width: 0, height: 0 };
  for (const child of group.inOrder) {
    if (!child.includeInLayout) continue;
    size.count++;
    size.width = Math.max(size.width, child.preferredWidth * Math.abs(child.scaleX));
    size.height = Math.max(size.height, child.preferredHeight * Math.abs(child.scaleY));
  }
  return size;
}

declare module '../skin/elements.ts' {
  interface Layouts {
    tile: TileLayout;
  }
}
registerLayout('tile', TileLayout);
