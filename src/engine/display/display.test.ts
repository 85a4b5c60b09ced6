import { beforeEach, describe, expect, test } from 'vitest';
import { clock, DisplayObject, Ev, Group, Stage } from '#engine';

class Box extends DisplayObject {
  constructor(w: number, h: number) {
    super();
    this.measuredWidth = w;
    this.measuredHeight = h;
  }
  grow(w: number): void {
    this.measuredWidth = w;
    this.invalidateSize();
  }
}

function group(props: Partial<Group>, ...children: DisplayObject[]): Group {
  const g = new Group();
  for (const child of children) g.addChild(child);
  return Object.assign(g, props);
}

let stage: Stage;
beforeEach(() => {
  stage = new Stage(720, 1280);
});

const box = (o: DisplayObject) => [o.x, o.y, o.width, o.height];

describe('constraints', () => {
  test.each<[string, Partial<Box>, number[]]>([
    ['left and top', { left: 10, top: 20 }, [10, 20, 100, 50]],
    ['right and bottom', { right: 10, bottom: 20 }, [610, 1210, 100, 50]],
    ['stretched', { left: 10, right: 20, top: 0, bottom: 0 }, [10, 0, 690, 1280]],
    ['centred', { horizontalCenter: 0, verticalCenter: -10 }, [310, 605, 100, 50]],
    ['percent', { percentWidth: 50, percentHeight: 100 }, [0, 0, 360, 1280]],
    ['halved and right', { scaleX: 0.5, scaleY: 0.5, right: 0 }, [670, 0, 100, 50]],
    ['mirrored and left', { scaleX: -1, left: 5 }, [105, 0, 100, 50]],
    ['anchored in the middle', { anchorX: 50, anchorY: 25, left: 0, top: 0 }, [50, 25, 100, 50]],
    ['none', { x: 7, y: 8 }, [7, 8, 100, 50]],
  ])('%s', (_, props, expected) => {
    const child = stage.addChild(Object.assign(new Box(100, 50), props));
    stage.validate();
    expect(box(child)).toEqual(expected);
  });

  test('a centred group follows content that grows', () => {
    const inner = new Box(100, 50);
    const outer = stage.addChild(group({ horizontalCenter: 0 }, inner));
    stage.validate();
    expect(outer.x).toBe(310);
    inner.grow(300);
    expect(outer.width).toBe(300);
    stage.validate();
    expect(outer.x).toBe(210);
  });

  test('a second pass has nothing to do, and only changed branches are visited', () => {
    const a = new Box(10, 10);
    const b = new Box(10, 10);
    stage.addChild(group({ width: 50, height: 50 }, a));
    stage.addChild(group({ width: 50, height: 50 }, b));
    stage.validate();
    expect(stage.belowDirty).toBe(false);
    a.grow(20);
    expect([a.belowDirty, b.belowDirty]).toEqual([true, false]);
  });
});

describe('the stage tells its objects when they come and go', () => {
  test('a child that is taken away while its parent hears of the leaving hears of it too', () => {
    const child = new Group();
    const parent = stage.addChild(group({}, child));
    const heard: string[] = [];
    child.on(Ev.REMOVED, () => heard.push('child'));
    parent.on(Ev.REMOVED, () => parent.removeChild(child));
    stage.removeChild(parent);
    expect(heard).toEqual(['child']);
  });

  test('parents before children, and a move within the tree is a leaving and a coming', () => {
    const heard: string[] = [];
    const child = new Box(1, 1);
    const g = group({}, child);
    for (const [name, o] of Object.entries({ g, child })) {
      o.on(Ev.ADDED, () => heard.push(`+${name}`));
      o.on(Ev.REMOVED, () => heard.push(`-${name}`));
    }
    stage.addChild(g);
    stage.addChild(child);
    g.removeFromParent();
    expect(heard).toEqual(['+g', '+child', '-child', '+child', '-g']);
  });

  test('an object taken away by its own arrival stays away', () => {
    const child = new Box(1, 1);
    const g = group({}, child);
    g.on(Ev.ADDED, () => g.removeFromParent());
    stage.addChild(g);
    expect([g.stage, child.stage, stage.children.length]).toEqual([null, null, 0]);
  });
});

describe('touches', () => {
  const taps = (o: DisplayObject) => {
    const heard: DisplayObject[] = [];
    o.on(Ev.TAP, e => heard.push(e.target));
    return heard;
  };

  test('a picture without listeners is touched for its group, and lets others beneath through', () => {
    const below = stage.addChild(new Box(200, 200));
    const picture = new Box(50, 50);
    const button = stage.addChild(group({ x: 100 }, picture));
    const decoration = stage.addChild(new Box(720, 1280));
    const onBelow = taps(below);
    const onButton = taps(button);
    stage.tap(10, 10);
    stage.tap(120, 10);
    expect([onBelow, onButton]).toEqual([[below], [picture]]);
    expect(decoration.touchEnabled).toBe(false);
  });

  test('what is switched off hears only of touches that its children take', () => {
    const link = Object.assign(new Box(20, 20), { x: 30 });
    const button = group({ touchEnabled: false }, new Box(50, 50), link);
    const window = stage.addChild(group({}, button));
    const [onLink, onButton, onWindow] = [taps(link), taps(button), taps(window)];
    stage.tap(10, 10);
    expect([onButton, onWindow]).toEqual([[], [window]]);
    stage.tap(40, 10);
    expect([onLink, onButton, onWindow]).toEqual([[link], [link], [window, link]]);
  });

  test('a finger lifted elsewhere releases outside and taps nothing; a cancelled one neither', () => {
    const button = stage.addChild(new Box(50, 50));
    const heard: string[] = [];
    for (const type of [Ev.TAP, Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]) {
      button.on(type, () => heard.push(type));
    }
    stage.touchBegin(10, 10);
    stage.touchMove(500, 500);
    stage.touchEnd(500, 500);
    stage.touchBegin(10, 10);
    stage.touchCancel();
    stage.touchEnd(10, 10);
    expect(heard).toEqual([Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]);
  });

  test('a hand that rests on the screen leaves it to the next finger, one that moves does not', () => {
    const button = Object.assign(stage.addChild(new Box(50, 50)), { x: 300 });
    const ground = taps(stage);
    const onButton = taps(button);
    const tapWithOther = () => {
      stage.touchBegin(310, 10, 2);
      stage.touchEnd(310, 10, 2);
    };
    stage.touchBegin(10, 10, 1);
    clock.step(400);
    stage.touchMove(10, 40, 1);
    clock.step(400);
    tapWithOther();
    expect(onButton).toHaveLength(0);
    clock.step(400);
    stage.touchMove(10, 45, 1);
    tapWithOther();
    tapWithOther();
    stage.touchEnd(10, 45, 1);
    expect([onButton.length, ground]).toEqual([2, [button, button]]);
  });

  test('clips, masks, scale, rotation, scrolling and switched-off subtrees are respected', () => {
    const target = Object.assign(new Box(100, 100), { x: 100, rotation: 90, scaleX: 2 });
    const g = stage.addChild(group({ width: 300, height: 300 }, target));
    taps(target);
    expect(stage.objectAt(50, 150)).toBe(target);
    g.scrollY = 100;
    expect(stage.objectAt(50, 150)).toBe(stage);
    expect(target.localToStage(100, 0).y).toBeCloseTo(100);
    expect(target.hitTestPoint(50, 50)).toBe(true);
    g.scrollY = 0;
    g.clip = { x: 0, y: 0, width: 300, height: 120 };
    expect(stage.objectAt(50, 150)).toBe(stage);
    g.clip = null;
    g.mask = stage.addChild(Object.assign(new Box(60, 60), { x: 40, y: 40 }));
    expect([stage.objectAt(50, 50), stage.objectAt(50, 150)]).toEqual([target, stage]);
    g.touchChildren = false;
    expect(stage.objectAt(50, 50)).toBe(stage);
  });
});
