import { beforeEach, describe, expect, it, vi } from 'vitest';
import {
  EngineEvent,
  frame,
  Group,
  Image,
  ImageSource,
  Label,
  StageTouch,
  setTextMeter,
  stage,
  Texture,
} from '#engine';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { registerClasses } from '../classes.ts';
import { IconFlyUtils } from '../effects/IconFlyUtils.ts';
import type { BaseUxView } from '../windows/BaseUxView.ts';
import { CommonUtils } from './CommonUtils.ts';
import { RedPointUtils } from './RedPointUtils.ts';

/** The rooms above, as far as the helpers look at them. */
const ui = stage.addChild(new Group());
const tips = vi.fn();
const open = vi.fn();
/**
 * Handlers that helpers register with ViewMgr land here, and no test takes them out again.
 */
const listeners: ((event: EngineEvent) => void)[] = [];
const above = {
  StageUtils: { getUIStage: () => ui },
  LayerManager: { UI_TIPS: ui },
  TipsCtrl: { popTip: tips },
  ViewConf: { DiamondPanelEx: { key: 'DiamondPanelEx' }, DiamondNotEnoughView: { key: 'DiamondNotEnoughView' } },
  ViewMgr: {
    open,
    // `panel` is declared further down; this works because the arrow reads it only when called,
    // after the module has run.
    getView: () => panel,
    closeView: vi.fn(),
    addEventListener: (_: string, handler: (event: EngineEvent) => void) => listeners.push(handler),
  },
  _T: { find: (key: string) => ({ PopTips25: '{0}不足', TEN_THOUSAND: '万' })[key] },
  _C: {
    find: (table: string) => (table === 'VirtualDataConf' ? { 1: { 1: { name: '紫钻' } } } : { 9: { name: '剪刀' } }),
  },
};
// Each service is handed over as a function that returns it, not as the object itself.
App.provide(Object.fromEntries(Object.entries(above).map(([name, service]) => [name, () => service])));
const panel = Object.assign(new Group(), { setGoodsInfo: vi.fn() });

// Empties the call records and the shared group before each test. Listeners, registered classes
// and the stage's other children stay, so tests must clean those up themselves.
beforeEach(() => {
  vi.clearAllMocks();
  ui.removeChildren();
});

describe('a player short of diamonds', () => {
  const close = vi.fn();
  const spend = (cost: number) => CommonUtils.openDiamonds(cost, new CallFunc(close, close));

  beforeEach(() => {
    // Reset because a test below sets `isAd`, which would send later cases down the other branch.
    globalThis.AppVars = {};
    // 100 diamonds and 50 red ones. A cost up to 100 passes, 101 to 150 can be met by exchange,
    // and from 151 on even both together fall short.
    App.models.RoleModel = { attrValue: (id: number) => ({ 1: 100, 11: 50 })[id] } as never;
  });

  it('is left alone while she has enough', () => {
    // The border case: a cost equal to what she owns returns before any tip, window or callback.
    spend(100);
    expect(close).not.toHaveBeenCalled();
  });

  it('is offered to exchange red diamonds for what is missing, be it once another window has closed', () => {
    // Only the first opening returns the window, so it is filled at once. The second, for 140,
    // gets nothing back and has to wait for the opening event.
    open.mockReturnValueOnce(panel);
    spend(130);
    expect(tips).toHaveBeenCalledWith('紫钻不足');
    expect(panel.setGoodsInfo).toHaveBeenCalledWith(1, 30);
    expect(close).toHaveBeenCalledTimes(1);

    spend(140);
    expect(panel.setGoodsInfo).toHaveBeenCalledTimes(1);
    // Another window's event must not fill the panel, the first matching one must, and the
    // repeated one must find nothing left to do. Hence one further call, with 140 - 100 = 40.
    for (const key of ['Other', 'DiamondPanelEx', 'DiamondPanelEx']) {
      for (const heard of listeners) heard(new EngineEvent('VIEW_OPEN', { viewKey: key }));
    }
    expect(panel.setGoodsInfo.mock.calls.slice(1)).toEqual([[1, 40]]);
  });

  it('is offered to recharge when red diamonds do not suffice, or told so where there is no recharge', () => {
    // One more than 100 + 50, the lowest cost that an exchange cannot cover.
    spend(151);
    expect(open).toHaveBeenCalledWith(above.ViewConf.DiamondNotEnoughView, [null, 'diamond']);
    AppVars.isAd = true;
    spend(151);
    expect(open).toHaveBeenCalledTimes(1);
    expect(tips).toHaveBeenCalledWith('紫钻不足');
    // The callback ran in both editions, though only the first opened a window.
    expect(close).toHaveBeenCalledTimes(2);
  });

  it('has her window closed when she goes to recharge', () => {
    CommonUtils.openDiamondNotEnoughView(panel as unknown as BaseUxView);
    // The first argument in the list passed to `open` is the callback that takes the player's
    // answer: 0 leaves the window alone, any other number closes it.
    const answer = open.mock.calls[0]![1][0] as CallFunc;
    answer.exepn([0]);
    expect(above.ViewMgr.closeView).not.toHaveBeenCalled();
    answer.exepn([1]);
    expect(above.ViewMgr.closeView).toHaveBeenCalledWith(panel);
  });
});

it('names items of every kind', () => {
  const named = (name: string) => () => ({ name });
  // The helper calls these on the class itself, so they are attached as statics.
  registerClasses({
    ClosetConfHelp: Object.assign(class {}, { getClosetConf: named('长裙'), getSuitConf: named('套装') }),
  });
  // Kinds 6 and 8 read the same table, hence the same name twice. Kind 99 has no lookup and yields
  // undefined instead of throwing.
  const names = [
    [1, 1],
    [9, 2],
    [5, 6],
    [5, 7],
    [5, 8],
    [1, 99],
  ].map(([id, type]) => CommonUtils.getItemName(id!, type!));
  expect(names).toEqual(['紫钻', '剪刀', '长裙', '套装', '长裙', undefined]);
  expect(CommonUtils.NumberStringCompress(123456)).toBe('12万');
});

it('reads query texts', () => {
  // The text overrides the value already in the object, parts that are empty or lack a key are
  // dropped, and the trailing equals signs of `sig` are cut. `toEqual` would also accept a missing
  // `c`.
  expect(CommonUtils.httpStr2Obj({ a: '0' }, 'a=1&&b=2&=5&c&sig=ab==')).toEqual({
    a: '1',
    b: '2',
    c: undefined,
    sig: 'ab',
  });
  // The closing semicolon adds no empty entry, and ids and amounts stay strings.
  expect(CommonUtils.strAward2GoodList('1,2;3,4;')).toEqual([
    { goodsId: '1', amount: '2' },
    { goodsId: '3', amount: '4' },
  ]);
  expect(CommonUtils.strAward2GoodList(null)).toEqual([]);
});

it('measures texts on one label, which keeps the width of the last text that had one', () => {
  // Every character is as wide as its font size, so four at size 10 make 40.
  setTextMeter({ advance: (_, font) => font.size });
  expect(CommonUtils.getTextSize('一二三四', 'f', 10)).toEqual([40, 10]);
  expect(CommonUtils.getTextSize('一二三四', 'f', 10, 20)).toEqual([20, 25]);
  // Without a width the label still wraps at the 20 of the call before, so the result depends on
  // the order of calls.
  expect(CommonUtils.getTextSize('一二三四', 'f', 10)).toEqual([20, 25]);
  expect(CommonUtils.getHtmlTextSize('<font size=20>一</font>二', 10, 600, 2)).toEqual([30, 20]);
  expect(CommonUtils.getSizeLabel().text).toBe('');
  const like = Object.assign(new Label('x'), { x: 5, size: 30 });
  expect(CommonUtils.createTextFieldByLabel(like)).toMatchObject({ x: 5, size: 30, text: '' });
  // The meter is set for the whole engine, so it must be taken back.
  setTextMeter(null);
});

it('locks all touches, and one unlock frees them', () => {
  const button = ui.addChild(new Group());
  // Gives the button an area that holds the tapped point (5, 5).
  Object.assign(button, { width: 10, height: 10 });
  const tapped = vi.fn();
  button.on('tap', tapped);
  CommonUtils.lock();
  CommonUtils.lock();
  stage.tap(5, 5);
  expect(tapped).not.toHaveBeenCalled();
  CommonUtils.unlock();
  stage.tap(5, 5);
  expect(tapped).toHaveBeenCalledTimes(1);
});

it('has one curtain, which goes on top of the interface each time it moves', () => {
  const played = vi.fn();
  class GuoChangeEff extends Group {
    showGuoChangeEff = played;
    closeGuoChangeEff = played;
  }
  registerClasses({ GuoChangeEff });
  // With no curtain there this must do nothing. The exact list of calls below would show a stray
  // closing, as both methods share one mock.
  CommonUtils.removeGuoChangeEff();
  CommonUtils.guoChangEff();
  const curtain = ui.children[0];
  // Covers the curtain, so that the next call has to lift it back from index 0 to 1.
  ui.addChild(new Group());
  CommonUtils.guoChangEff(false);
  expect(ui.children[1]).toBe(curtain);
  expect(played.mock.calls).toEqual([
    [true, null],
    [false, null],
  ]);
  expect(CommonUtils.checkHasGuoChange()).toBe(true);
  CommonUtils.removeGuoChangeEff();
  expect(CommonUtils.checkHasGuoChange()).toBe(false);
});

it('shows the last of several taps within a tick', () => {
  const playFile = vi.fn();
  class MovieClip extends Group {
    playFile = playFile;
  }
  registerClasses({ MovieClip });
  // The effect goes on the stage itself, which already has children, so only those added from here
  // on are looked at.
  const before = stage.children.length;
  CommonUtils.addTouchEff(new StageTouch('tap', 1, 2, 0));
  CommonUtils.addTouchEff(new StageTouch('tap', 3, 4, 0));
  frame(16);
  expect(stage.children.slice(before)).toMatchObject([{ x: 3, y: 4 }]);
  expect(playFile).toHaveBeenCalledWith('assets/mc/eff_click', 1, null, true);
  // The reset before each test empties only `ui`, not the stage.
  stage.removeChild(stage.children[before]!);
});

it('keeps one red dot on a component, and gives it back', () => {
  class RedPoint extends Group {
    redNum = 0;
  }
  registerClasses({ RedPoint });
  const button = new Group();
  // Even a hidden dot is created and keeps its count. A scale of -1 mirrors it sideways only,
  // since the height takes the absolute value.
  RedPointUtils.showRedPoint2(button, false, 3, -1);
  const dot = button.children[0];
  expect(dot).toMatchObject({ visible: false, redNum: 3, scaleX: -1, scaleY: 1, top: -5 });
  // The count is left out and falls back to 0 instead of keeping the 3.
  RedPointUtils.showRedPoint2(button, true);
  expect(button.children).toEqual([dot]);
  expect(RedPointUtils.getRedPoint(button)).toEqual({ visible: true, num: 0 });
  // Hiding this way detaches the dot and pushes it into the pool, so no count is reported any
  // more; the next showing pops one again.
  RedPointUtils.showRedPoint(button, false);
  expect(RedPointUtils.getRedPoint(button)).toEqual({ visible: false });
  RedPointUtils.showRedPoint(button, true, 1);
  expect(button.children).toEqual([dot]);
});

it('lets a copy of an icon fly from middle to middle, grown to its target', () => {
  const texture = new Texture(new ImageSource(20, 20));
  const source = ui.addChild(new Image(texture));
  const target = new Group();
  Object.assign(target, { x: 100, y: 200, width: 40, height: 40 });
  const landed = vi.fn();
  // The target has no parent yet: no copy appears, and `landed` must not be called for this
  // attempt either.
  IconFlyUtils.getInstance().flyIcon(source, target, 0, true, 1, landed);
  expect(ui.children).toHaveLength(1);
  ui.addChild(target);
  IconFlyUtils.getInstance().flyIcon(source, target, 100, true, 1, landed);
  const copy = ui.children[2] as Image;
  // The middle of a 20 by 20 picture at the origin.
  expect([copy.x, copy.y, copy.anchorX, copy.texture]).toEqual([10, 10, 10, texture]);
  for (let i = 0; i < 20; i++) frame(16);
  // The target's middle is 100 + 20 and 200 + 20, and its width of 40 against 20 gives the scale
  // of 2.
  expect([copy.x, copy.y, copy.scaleX]).toEqual([120, 220, 2]);
  expect(landed).toHaveBeenCalledExactlyOnceWith(copy);
});
