import { expect, test } from 'vitest';
import { frame, List, Scroller, stage } from '#engine';
import { bind, skin } from '#engine/skin';

skin(
  'SayingTestSkin',
  <skin>
    <label left={20} right={20} top={10} bottom={10} size={20} text={bind('data')} />
  </skin>,
);

test('a row is as high as its wrapped text, also when it is used again for another', () => {
  stage.removeChildren();
  const list = new List();
  list.itemRendererSkinName = 'SayingTestSkin';
  list.items = Array.from({ length: 40 }, (_, i) => '字'.repeat(10 * ((i % 3) + 1)));
  stage.addChild(Object.assign(new Scroller(), { width: 240, height: 300, viewport: list }));
  for (const scrollY of [0, 400, 700, 100]) {
    list.scrollY = scrollY;
    frame(16);
    let y = list.madeRows[0]!.y;
    for (const row of list.madeRows) {
      expect([row.y, row.height]).toEqual([y, 40 + 20 * (row.itemIndex % 3)]);
      y += row.height;
    }
    expect(y).toBeGreaterThanOrEqual(scrollY + 300);
  }
});
