/*
 * Checks line and tile layouts by the numbers they produce. Box supplies children of known size,
 * and lay puts them in a group on a fresh stage and validates it. Positions and sizes are read
 * only after that validation, so a test that changes something later validates again before it
 * reads.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { DisplayObject, Group, HorizontalLayout, Stage, TileLayout, VerticalLayout } from '#engine';

class Box extends DisplayObject {
  constructor(w: number, h: number, props: Partial<DisplayObject> = {}) {
    super();
    this.measuredWidth = w;
    this.measuredHeight = h;
    // Comes after the measured size, so props can override it as well as set scale, percentages or
    // includeInLayout.
    Object.assign(this, props);
  }
}

let stage: Stage;
beforeEach(() => {
  // The width counts: a group with left 0 and right 500 gets 720 - 500 = 220, room for two tiles
  // of 100.
  stage = new Stage(720, 1280);
});

function lay(layout: Group['layout'], props: Partial<Group>, ...children: DisplayObject[]): Group {
  // The layout is assigned last, so it wins over one in props.
  const g = stage.addChild(Object.assign(new Group(), props, { layout }));
  for (const child of children) g.addChild(child);
  stage.validate();
  return g;
}
/** x, y, width, height of every child. */
const boxes = (g: Group) => g.children.map(c => [c.x, c.y, c.width, c.height]);

describe('lines', () => {
  test('a group is as large as its line: gaps, padding, scale, what is left out', () => {
    const g = lay(
      new VerticalLayout({ gap: 10, paddingTop: 5, paddingLeft: 7 }),
      {},
      new Box(100, 50),
      new Box(300, 300, { includeInLayout: false, y: 900 }),
      new Box(40, 20, { scaleX: 0.5, scaleY: 0.5 }),
    );
    // Height is 5 + 50 + 10 + 20 * 0.5 = 75 and width 7 + 100 = 107. The excluded box adds neither
    // length nor gap, and the scaled one still reports its unscaled 40 by 20.
    expect([g.width, g.height]).toEqual([107, 75]);
    expect(boxes(g)).toEqual([
      [7, 5, 100, 50],
      [0, 900, 300, 300],
      [7, 65, 40, 20],
    ]);
  });

  test.each<[string, object, number[][]]>([
    [
      'middle',
      { horizontalAlign: 'center', verticalAlign: 'middle', gap: 10 },
      [
        [70, 20, 60, 40],
        [140, 0, 90, 80],
      ],
    ],
    [
      'end',
      { horizontalAlign: 'right', verticalAlign: 'bottom' },
      [
        [150, 40, 60, 40],
        [210, 0, 90, 80],
      ],
    ],
    [
      'stretched',
      { horizontalAlign: 'justify', verticalAlign: 'justify', gap: 11 },
      [
        [0, 0, 145, 80],
        [156, 0, 144, 80],
      ],
    ],
  ])('aligned: %s', (_, settings, expected) => {
    // For "middle", 300 - 60 - 10 - 90 leaves 140, so the line starts at 70. For "stretched", 289
    // / 2 = 144.5 becomes 145 and 144, which still end at 300.
    const g = lay(new HorizontalLayout(settings), { width: 300, height: 80 }, new Box(60, 40), new Box(90, 80));
    expect(boxes(g)).toEqual(expected);
  });

  test('percentages share what the others leave, and never more than all of it', () => {
    const half = new Box(5, 5, { percentWidth: 50, percentHeight: 50 });
    const g = lay(new HorizontalLayout({ gap: 10 }), { width: 330, height: 100 }, new Box(100, 5), half);
    // Half of 330 - 100 - 10 = 220.
    expect(half.width).toBe(110);
    expect(half.height).toBe(50);
    const whole = g.addChild(new Box(5, 5, { percentWidth: 150 }));
    stage.validate();
    // Two gaps now leave 210. The 200 percent asked for shrink to a quarter and three quarters,
    // 52.5 and 157.5, given as whole pixels that fill the group to its edge.
    expect([half.width, whole.width, whole.x + whole.width]).toEqual([53, 157, 330]);
  });

  test('a changed setting lays out again', () => {
    const g = lay(new VerticalLayout(), {}, new Box(10, 10), new Box(10, 10));
    // The setter tells the group only when the value differs.
    (g.layout as VerticalLayout).gap = 30;
    stage.validate();
    expect([g.height, g.children[1]!.y]).toEqual([50, 40]);
  });
});

describe('tiles', () => {
  const tiles = (n: number) => Array.from({ length: n }, () => new Box(100, 50));
  const corners = (g: Group) => g.children.map(c => [c.x, c.y]);

  test.each<[string, object, Partial<Group>, number[], number[][]]>([
    [
      'wished columns',
      { requestedColumnCount: 2, horizontalGap: 10, verticalGap: 5 },
      {},
      [210, 105],
      [
        [0, 0],
        [110, 0],
        [0, 55],
      ],
    ],
    [
      'as many as fit',
      { horizontalGap: 10 },
      { width: 215 },
      [215, 100],
      [
        [0, 0],
        [110, 0],
        [0, 50],
      ],
    ],
    [
      'as many as fit between constraints',
      {},
      { left: 0, right: 500 },
      [220, 100],
      [
        [0, 0],
        [100, 0],
        [0, 50],
      ],
    ],
    [
      'columns first',
      { order: 'columns', requestedRowCount: 2 },
      {},
      [200, 100],
      [
        [0, 0],
        [0, 50],
        [100, 0],
      ],
    ],
    [
      'gaps take the rest',
      { requestedColumnCount: 3, justify: 'gaps' },
      { width: 500 },
      [500, 50],
      [
        [0, 0],
        [200, 0],
        [400, 0],
      ],
    ],
    [
      'centred in cells',
      { requestedColumnCount: 3, justify: 'cells', horizontalAlign: 'center' },
      { width: 600 },
      [600, 50],
      [
        [50, 0],
        [250, 0],
        [450, 0],
      ],
    ],
  ])('%s', (_, settings, props, size, expected) => {
    // For "gaps take the rest", 500 - 300 is split over two gaps, so tiles start 200 apart. For
    // "centred in cells", each cell is 600 / 3 = 200 wide, which puts a tile 50 in.
    const g = lay(new TileLayout(settings), props, ...tiles(3));
    expect([g.width, g.height]).toEqual(size);
    expect(corners(g)).toEqual(expected);
  });
});
