import { beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { Collection, frame, pass, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { ScrollTabBar } from './ScrollTabBar.ts';

let game: TestClient;
beforeAll(async () => {
  game = await startClient({ player: null });
});
beforeEach(() => stage.removeChildren());

describe('tabs that scroll', () => {
  const make = () => {
    const bar = stage.addChild(Object.assign(new ScrollTabBar(), { width: 600, height: 96 }));
    bar.data = new Collection([...'一二三四五六七八'].map(label => ({ label })));
    frame(16);
    return bar;
  };

  it('show a tab that is chosen beyond the first four, and rest at a tab’s edge', () => {
    const bar = make();
    for (const [index, position] of [
      [3, 0],
      [5, 600],
      [4, 600],
    ]) {
      // biome-ignore format: a table
      bar.selectedIndex = index!;
      pass(200);
      expect(bar.getTabBar().scrollX).toBe(position);
    }
    expect([bar.flingTarget('x', 200, 0), bar.flingTarget('x', 300, 0), bar.flingTarget('x', 400, 600)]).toEqual([
      300, 450, 300,
    ]);
  });

  it('close the gap of a hidden tab', () => {
    const bar = make();
    bar.setItemShow(1, false);
    frame(16);
    expect([bar.getItemAt(2)!.x, bar.getTabBar().contentWidth]).toEqual([150, 1050]);
    bar.setItemShow(1, true);
    frame(16);
    expect([bar.getItemAt(2)!.x, game.textOf(bar.getItemAt(1)!)]).toEqual([300, '二']);
  });

  it('ask their owner, who may refuse', () => {
    const bar = make();
    const asked: number[] = [];
    bar.setCallback(event => {
      asked.push(bar.selectedIndex);
      if (bar.selectedIndex === 2) event.preventDefault();
    }, null);
    game.tap(bar.getItemAt(2)!);
    game.tap(bar.getItemAt(1)!);
    expect([asked, bar.selectedIndex]).toEqual([[2, 1], 1]);
  });
});
