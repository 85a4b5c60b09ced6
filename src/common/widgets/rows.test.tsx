import { beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { registerClasses } from '#core/classes';
import { BaseController } from '#core/ctrl/BaseController';
import { BaseModel } from '#core/ctrl/BaseModel';
import { SoundMgr } from '#core/sound/SoundMgr';
import { listenToTaps } from '#core/stage/stageTap';
import { Ev, frame, type Group, pass, Scroller, stage } from '#engine';
import { skin } from '#engine/skin';
import { startClient } from '#testing/client';
import { BaseItemRender, eRunActionType } from './BaseItemRender.ts';
import { CustomList } from './CustomList.ts';
import { GiftBagEffect4List } from './GiftBagEffect4List.ts';

const W = 600;
const H = 100;
skin(
  'RowTestSkin',
  <skin width={W} height={H} states={['up', 'down', 'downAndSelected']}>
    <group id="container" width={W} height={H} />
  </skin>,
);
const model = new BaseModel(new BaseController());

class TestRow extends BaseItemRender<{ name: string }> {
  container!: Group;
  life: string[] = [];
  constructor() {
    super();
    this.skinName = 'RowTestSkin';
  }
  protected override initUI() {
    this.life.push('ui');
  }
  override initData() {
    this.life.push('data');
    model.addEventListen('changed', () => this.life.push('changed'), this);
  }
  protected override dataChanged() {
    this.life.push(this._data?.name ?? 'nothing');
  }
  get place() {
    const { x, y, alpha } = this.container;
    return [Math.round(x), Math.round(y), Math.round(alpha * 100) / 100];
  }
}
registerClasses({ TestRow });

const items = (...names: string[]) => names.map(name => ({ name }));
let scroller: Scroller;
let list: CustomList;
const rows = () => list.madeRows as TestRow[];
const names = () =>
  rows()
    .map(row => row.data!.name)
    .join('');
const places = () => rows().map(row => row.place);

beforeAll(async () => {
  await startClient({ player: null });
});
beforeEach(() => {
  stage.removeChildren();
  scroller = stage.addChild(Object.assign(new Scroller(), { width: W, height: 1000 }));
  list = scroller.viewport = Object.assign(new CustomList(), { itemRenderer: TestRow });
});

describe('a row', () => {
  it.each([Ev.ITEM_TAP, Ev.CHANGING, Ev.CHANGE])('clicks under the finger where its list answers to %s', event => {
    const click = vi.spyOn(SoundMgr.getInstance(), 'playUIClick').mockImplementation(() => {});
    const clicks = () => {
      stage.tap(50, 50);
      return click.mock.calls.splice(0).length;
    };
    listenToTaps();
    list.source = items('a');
    frame(16);
    const silent = clicks();
    rows()[0]!.selected = false;
    list.on(event, () => {});
    expect([silent, clicks()]).toEqual([0, 1]);
  });

  it('gets ready at every coming, and lets go of everything when its window closes', () => {
    list.runActionType = eRunActionType.Null;
    list.source = items('a');
    frame(16);
    const [row] = rows();
    const clicked = vi.fn();
    row!.setClickEvent(clicked);
    stage.tap(10, 10);
    scroller.removeFromParent();
    stage.addChild(scroller);
    stage.tap(10, 10);
    expect([clicked.mock.calls.length, row!.life]).toEqual([1, ['ui', 'data', 'a', 'data']]);
    row!.destroy();
    model.dispatch('changed');
    expect([row!.life.at(-1), row!.children]).toEqual(['data', []]);
  });

  it.each([
    [eRunActionType.EnterEff1, 3, [620, 0, 0], 690],
    [eRunActionType.EnterEff2, 4, [0, 0, 1], 0],
    [eRunActionType.EnterEff2, 6, [0, 500, 0.5], 500],
    [eRunActionType.EnterEff2, 2, [0, -100, 0.5], 500],
    [eRunActionType.EnterEff3, 3, [-620, 0, 1], 500],
    [eRunActionType.EnterEff5, 0, [0, 0, 0], 500],
  ])('comes in way %i at index %i from %j in %i ms', (way, index, from, ms) => {
    list.updateSource(items(...'abcdefgh'), way, 4, 500);
    frame(0);
    const row = rows()[index]!;
    expect(row.place).toEqual(from);
    pass(ms / 2);
    expect(row.place).not.toEqual(ms ? [0, 0, 1] : []);
    pass(ms / 2 + 16);
    expect(row.place).toEqual([0, 0, 1]);
  });

  it('does not come in again with another record', () => {
    list.updateSource(items('a'), eRunActionType.EnterEff5);
    pass(1000);
    list.runActionType = eRunActionType.EnterEff5;
    list.source = items('b');
    frame(0);
    expect([names(), places()]).toEqual(['b', [[0, 0, 1]]]);
  });
});

describe('a list whose selected item is gone', () => {
  const before = items('a', 'b', 'c');
  beforeEach(() => {
    list.updateSource(before, eRunActionType.Null);
    frame(16);
    list.selectedIndex = 0;
  });

  it('moves that row out, cannot be touched meanwhile, and then shows the latest items', () => {
    list.updateSource(before.slice(1));
    list.updateSource(items('z'));
    pass(100);
    stage.tap(10, 150);
    expect([list.running, list.selectedIndex, names(), rows()[0]!.place[0]! < -200]).toEqual([true, 0, 'abc', true]);
    expect(scroller.scrollPolicyY).toBe('off');
    pass(2000);
    expect([list.running, names(), places(), scroller.scrollPolicyY]).toEqual([false, 'z', [[0, 0, 1]], 'auto']);
  });

  it('lets several rows out one after another, and is free again when it leaves the stage meanwhile', () => {
    list.updateSource([before[1]!], eRunActionType.EnterEff1, 0, 0, [0, 2]);
    pass(100);
    expect(places().map(([x]) => x! < 0)).toEqual([true, false, false]);
    pass(250);
    expect(places().map(([x]) => x! < 0)).toEqual([true, false, true]);
    scroller.removeFromParent();
    stage.addChild(scroller);
    frame(16);
    expect([list.running, names(), list.touchChildren]).toEqual([false, 'b', true]);
  });
});

it('rewards appear one after another; what comes meanwhile is there at the end', () => {
  const ended = vi.fn();
  const effect = new GiftBagEffect4List(list);
  effect.on(GiftBagEffect4List.EVENT_RUN_ACTION_END, ended);
  effect.updateSource([]);
  pass(200);
  expect([list.visible, ended.mock.calls.length]).toEqual([false, 0]);

  list.runActionType = eRunActionType.Null;
  effect.updateSource(items('x'));
  effect.updateSource(items('a', 'b', 'c'));
  pass(200);
  effect.updateSource(items('d', 'e'));
  expect([list.visible, places().map(([, , alpha]) => alpha)]).toEqual([true, [1, 1, 0]]);
  pass(400);
  expect([names(), places().map(([, , alpha]) => alpha), ended.mock.calls.length]).toEqual(['de', [1, 1], 1]);
});
