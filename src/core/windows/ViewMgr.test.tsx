/*
 * Drives the window manager through openings, closings, waiting, covering, loading and failures,
 * with the real window table and layers but small test windows. These write what happens to them
 * into `life`, while `seen` reads from the stage which windows are visible. Loading and the
 * player's tips are stubs: a test decides itself when a resource group arrives or fails. Manager,
 * stage and models are shared by the tests, so the state is reset before each one, and what a test
 * changes beyond that it puts back at its end.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LayerManager } from '#common/LayerManager';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import { type DisplayObject, Group, pass, RenderTexture, stage } from '#engine';
import { resources } from '#engine/assets/ResourceLoader';
import { skin } from '#engine/skin';
import { App } from '../App.ts';
import { CallFunc } from '../CallFunc.ts';
import { registerClasses } from '../classes.ts';
import { coreServices } from '../services.ts';
import { StageUtils } from '../stage/StageUtils.ts';
import { BaseUxView } from './BaseUxView.ts';
import { ViewMgr } from './ViewMgr.ts';

// Without a `groupBg`, `showAction` with no style goes straight on to `showEnd`, so such windows
// have no animation to wait for. `content` is there for the test of stage sizes at the end.
skin(
  'PlainTestSkin',
  <skin>
    <group id="content" />
    <group id="grpShowAction" width={400} height={400} />
    <group id="touchBg" width={50} height={50} />
  </skin>,
);

/** What the windows have lived through, "MailView open 1,2". */
let life: string[] = [];
/**
 * The template joins parameters with commas: `[1, 2]` gives `open 1,2`, and none gives `open `
 * with a space at its end, which some expectations contain.
 */
const tell = (view: BaseUxView, what: string) => life.push(`${view.constructor.name} ${what}`);

class TestView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlainTestSkin';
  }
  override open(...params: unknown[]): void {
    super.open();
    tell(this, `open ${params}`);
  }
  override close(...args: unknown[]): void {
    super.close();
    tell(this, `close ${args}`);
  }
  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    tell(this, 'top');
  }
}

const NAMES = [
  'MainUIView',
  'MailView',
  'FriendView',
  'AchievePanel',
  'QuickBuyPanel',
  'SettingView',
  'PopupView',
  'ClotheTipsView',
  'FeedbackPanel',
  'ConfirmBuyWin',
] as const;
// `tell` writes `constructor.name`. A class without a name takes that of the property it is
// assigned to, so building it inside an object literal names it after its window; passed on
// directly it would have no name of its own.
for (const name of NAMES) registerClasses({ [name]: { [name]: class extends TestView {} }[name]! });
const { MainUIView, MailView, FriendView, AchievePanel, QuickBuyPanel, SettingView, PopupView, ClotheTipsView } =
  ViewConf;

const tips = vi.fn();
/** Groups that the test lets arrive. */
let arriving: { groups: readonly string[]; done(): void; fail(): void }[] = [];
const views = ViewMgr.getInstance();
App.provide(coreServices);
App.provide({
  ViewMgr: () => views,
  ViewConf: () => ViewConf,
  LayerManager: () => LayerManager,
  StageUtils: () => StageUtils.getInstance(),
  TipsCtrl: () => ({ popTip: tips }),
  ResourceUtils: () => ({
    // Takes its arguments in the order in which `BaseUxView.loadResource` passes them, and keeps
    // the callbacks, so a window goes on loading until the test calls `done` or `fail`.
    loadResource: (groups: string[], _: unknown, done: () => void, __: unknown, fail: () => void) =>
      arriving.push({ groups, done, fail }),
  }),
} as never);
// The group exists, though empty, so `loadResource` waits for it. `res_without_pictures` is not
// created and gets filtered out.
resources.createGroup('res_slow', []);

beforeEach(() => {
  views.clear();
  App.StageUtils.getUIStage().removeChildren();
  const { UI_MAIN, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_POPUP, UI_TIPS } = LayerManager;
  // The order is the stacking, lowest first: `seen` lists windows in it, and the manager looks for
  // the topmost from its end.
  for (const layer of [UI_MAIN, UI_SYSTEM, UI_BEFORE_SYSTEM, UI_POPUP, UI_TIPS])
    App.StageUtils.getUIStage().addChild(layer);
  // Emptied after `clear`, because windows that it closes still write here.
  life = [];
  arriving = [];
  tips.mockClear();
});

/** The windows that the player sees, the lowest first. */
function seen(): string[] {
  // A hidden layer or group hides all that is in it, and a window counts as a whole: its own parts
  // are not looked at.
  const shown = (object: DisplayObject): string[] => {
    if (!object.visible) return [];
    if (object instanceof BaseUxView) return [object.viewKey];
    return object instanceof Group ? object.children.flatMap(shown) : [];
  };
  return shown(App.StageUtils.getUIStage());
}
const open = (...entries: ViewConfEntry[]) => entries.map(entry => views.open(entry));
const callback = (name: string) => new CallFunc(() => life.push(name), life);

describe('a window', () => {
  it('opens with its parameters, is told when it is on top, and closes', () => {
    // The boolean tells whether the manager still knows the window when the event comes: it does
    // at the opening, and no longer at the closing.
    const events: string[] = [];
    for (const type of Object.values(ViewMgr.Event))
      views.addEventListener(
        type,
        e => events.push(`${type} ${e.data.viewKey} ${Boolean(views.getView('MailView'))}`),
        life,
      );
    const mail = views.open(MailView, [1, 2], callback('closed'))!;
    expect([mail.viewKey, mail.parent, seen()]).toEqual(['MailView', LayerManager.UI_SYSTEM, ['MailView']]);
    // `showEnd` comes one tick after the opening, and through it `setToTop`; without this pause
    // there would be no `top` in `life`.
    pass(16);
    views.close('MailView', 'why');
    expect(life).toEqual(['MailView open 1,2', 'MailView top', 'MailView close why', 'closed']);
    expect([seen(), views.currOpenNum(), mail.parent]).toEqual([[], 0, null]);
    expect(events).toEqual(['VIEW_OPEN MailView true', 'VIEW_CLOSE MailView false']);
    views.close('MailView');
    expect(life).toHaveLength(4);
  });

  it('that shows already only gets the new parameters and comes to the front', () => {
    const [tip] = open(ClotheTipsView, ViewConf.VirtualTips);
    pass(1000);
    views.open(ClotheTipsView, [7], callback('never'));
    expect(views.open(ClotheTipsView, [8])).toBe(tip);
    expect([tip!.scaleX, life.slice(-2)]).toEqual([1, ['ClotheTipsView open 7', 'ClotheTipsView open 8']]);
    views.close('ClotheTipsView');
    pass(100);
    expect(life).not.toContain('never');
  });

  it('opened anew while it closes, closes first', () => {
    const old = views.open(ClotheTipsView, [], callback('closed'));
    pass(500);
    views.close('ClotheTipsView');
    // The old window is still in its closing animation. Its end is brought forward, so `closed`
    // stands before the new `open`, and the time that passes below must not take the new window
    // away.
    const fresh = views.open(ClotheTipsView);
    expect([fresh === old, life.at(-2), life.at(-1)]).toEqual([false, 'closed', 'ClotheTipsView open ']);
    pass(500);
    expect([seen(), views.openViews()]).toEqual([['ClotheTipsView'], ['ClotheTipsView']]);
  });

  it('leaves no listener behind', () => {
    const [mail] = open(MailView);
    const count = stage.listenerCount;
    mail!.addTouchEvent(stage, () => life.push('tapped'));
    mail!.closeSelf();
    stage.tap(1, 1);
    expect([stage.listenerCount, life.includes('tapped')]).toEqual([count, false]);
  });
});

describe('on a layer of stacked windows', () => {
  it('only the newest shows; the one below comes back when it closes', () => {
    open(MailView, AchievePanel, SettingView);
    expect(seen()).toEqual(['AchievePanel', 'SettingView']);
    // Already open, so it moves to the top of its layer and `AchievePanel` hides. `SettingView`
    // stands on another layer and is not touched.
    open(MailView);
    expect(seen()).toEqual(['MailView', 'SettingView']);
    views.close('MailView');
    expect(seen()).toEqual(['AchievePanel', 'SettingView']);
  });

  it('a window of less depth waits until the others have closed, one after the other', () => {
    open(PopupView);
    expect(open(QuickBuyPanel, SettingView)).toEqual([null, null]);
    // A second request for a waiting window is not merged with the first: each has its turn, in
    // the order asked. Hence `SettingView` opens twice below, and the callback belongs to the
    // second time.
    views.open(SettingView, ['again'], callback('closed'));
    expect([seen(), views.isShow('SettingView')]).toEqual([['PopupView'], false]);
    views.close('PopupView');
    expect(seen()).toEqual(['QuickBuyPanel']);
    views.close('QuickBuyPanel');
    expect(seen()).toEqual(['SettingView']);
    views.close('SettingView');
    expect([seen(), life]).toEqual([['SettingView'], expect.arrayContaining(['SettingView open again'])]);
    views.close('SettingView');
    expect([seen(), life.at(-1)]).toEqual([[], 'closed']);
  });

  it('one that was there before the deeper window shows above it', () => {
    // The first `SettingView` is open already when the deeper window comes, so the last request
    // does not wait but brings it to the front.
    open(SettingView, PopupView, SettingView);
    expect(seen()).toEqual(['SettingView']);
  });
});

describe('a window that covers the screen', () => {
  it('hides what lies beneath once it has opened, and shows it again as it closes', () => {
    open(MainUIView, AchievePanel, ViewConf.FeedbackPanel, SettingView, FriendView);
    // Covering starts in `showEnd`, after the opening. `FeedbackPanel` and `SettingView` lie on
    // higher layers than `FriendView` and stay visible; uncovering below needs no such wait.
    pass(100);
    expect(seen()).toEqual(['FriendView', 'FeedbackPanel', 'SettingView']);
    views.close('FriendView');
    expect(seen()).toEqual(['MainUIView', 'AchievePanel', 'FeedbackPanel', 'SettingView']);
  });

  it('covers nothing while a smaller one hides it', () => {
    open(MainUIView, FriendView);
    pass(100);
    // Both share a layer, so `MailView` hides `FriendView`, and what that one had covered has to
    // show again.
    open(MailView);
    pass(100);
    expect(seen()).toEqual(['MainUIView', 'MailView']);
    views.close('MailView');
    expect(seen()).toEqual(['FriendView']);
  });

  it('is in the picture that the next one has behind it', () => {
    open(MainUIView, FriendView);
    pass(100);
    const pictured: string[][] = [];
    // Notes what is visible at the moment of drawing, which must be before the new window shows.
    // It returns `this`, hence a `function` and not an arrow.
    vi.spyOn(RenderTexture.prototype, 'draw').mockImplementation(function (this: RenderTexture) {
      pictured.push(seen());
      return this;
    });
    open(ViewConf.ConfirmBuyWin);
    expect(pictured).toEqual([['FriendView']]);
    vi.restoreAllMocks();
  });

  it('does nothing of the kind while a new player is told her story', () => {
    App.models.LoginModel = { bCreateStep: true } as never;
    open(MainUIView, FriendView);
    pass(100);
    expect(seen()).toEqual(['MainUIView', 'FriendView']);
    // `App.models` outlives the test; left in place, the flag would switch covering off for those
    // that follow.
    App.models.LoginModel = undefined as never;
  });
});

describe('all windows together', () => {
  it('close for a story and come back as they were, the main screen apart', () => {
    open(MainUIView, MailView);
    views.open(SettingView, [3], callback('setting closed'));
    open(PopupView);
    const list = views.closeAllView();
    // The list runs from the newest to the oldest and leaves out `MainUIView`, which stays, and
    // `PopupView`, which closes. The callback of `SettingView` has not run: it travels with the
    // list and runs at the final closing.
    expect([seen(), list.map(v => v.key), life.includes('setting closed')]).toEqual([
      ['MainUIView'],
      ['SettingView', 'MailView'],
      false,
    ]);
    views.openViewsByList(list);
    expect([list, views.openViews()]).toEqual([[], ['MainUIView', 'MailView', 'SettingView']]);
    expect(life.at(-1)).toBe('SettingView open 3');
    views.closeAll();
    expect([views.openViews(), life.at(-1)]).toEqual([[], 'setting closed']);
  });

  it('go with their scene: also those that wait, that close, and that a closing one would open', () => {
    open(PopupView, QuickBuyPanel, ClotheTipsView);
    views.open(MailView, [], new CallFunc(() => open(AchievePanel), life));
    views.close('ClotheTipsView');
    views.clear();
    expect([seen(), views.openViews(), views.getView('ClotheTipsView')]).toEqual([[], [], undefined]);
    // Had the waiting request for `QuickBuyPanel` outlived `clear`, this closing would give it its
    // turn.
    open(SettingView);
    views.close('SettingView');
    pass(500);
    expect(seen()).toEqual([]);
  });
});

describe('resources that a window needs', () => {
  let slow: BaseUxView;
  beforeEach(() => {
    registerClasses({
      FeedbackPanel: class FeedbackPanel extends TestView {
        override __loadGroups = ['res_slow', 'res_without_pictures'];
      },
    });
    [slow] = open(ViewConf.FeedbackPanel) as [BaseUxView];
  });

  it('come first; asked for twice, it opens once', () => {
    // The window counts as open while it loads, so this starts no second load and just replaces
    // the parameters: `open` runs once, with `latest`.
    views.open(ViewConf.FeedbackPanel, ['latest']);
    expect([arriving.map(a => a.groups), seen(), views.isShow('FeedbackPanel')]).toEqual([[['res_slow']], [], true]);
    arriving[0]!.done();
    expect([seen(), life]).toEqual([['FeedbackPanel'], ['FeedbackPanel open latest']]);
  });

  it('that arrive after it was closed change nothing', () => {
    views.close('FeedbackPanel');
    life = [];
    arriving[0]!.done();
    expect([seen(), life, slow.parent]).toEqual([[], [], null]);
  });

  it('that never come close it, and the player is told', () => {
    arriving[0]!.fail();
    expect([views.openViews(), tips.mock.calls.length]).toEqual([[], 1]);
  });
});

describe('a window that is not there, or broken,', () => {
  const fail = () => {
    throw new Error('broken');
  };
  class NoWindow extends BaseUxView {
    constructor(layer: Group) {
      super(layer);
      fail();
    }
  }
  // `initUI = fail` is a field, set on the instance once the base constructor is through. It hides
  // the method of the class, so the error comes when the window reaches the stage and not while it
  // is built.
  class HalfWindow extends TestView {
    protected override initUI = fail;
  }
  class NoOpening extends TestView {
    override showAction = fail;
  }
  // Keeps errors that are passed on in a microtask from reaching vitest as uncaught ones. `void`
  // matters: vitest would take a returned function, which the spy is, for a cleanup and call it.
  beforeEach(() => void vi.spyOn(globalThis, 'queueMicrotask').mockImplementation(() => {}));
  afterEach(() => void vi.restoreAllMocks());

  // The row without a class has to come first, since a class registered by a later row stays
  // registered. In each row `SettingView` waits behind `PopupView` and must still get its turn
  // after the failure.
  it.each([
    ['that nobody has built', undefined],
    ['that fails in its constructor', NoWindow],
    ['that fails on the stage', HalfWindow],
    ['that fails in its animation', NoOpening],
  ])('%s, is told to the player, its callback runs, and the others have their turn', (_, View) => {
    if (View) registerClasses({ ArenaSettleAccountsTipsView: View });
    open(PopupView);
    views.open(ViewConf.ArenaSettleAccountsTipsView, null, callback('called back'));
    open(SettingView);
    views.close('PopupView');
    expect([tips.mock.calls.length, views.openViews(), seen()]).toEqual([1, ['SettingView'], ['SettingView']]);
    expect(life).toContain('called back');
  });

  it('opens nothing', () => {
    expect(views.open(null)).toBe(null);
  });
});

it('opens a system for the first time once, and only when the server has told what she has opened before', () => {
  const stored: Record<string, unknown> = {};
  const sent = vi.fn();
  const listeners: (() => void)[] = [];
  const model = {
    bClientDataInit: false,
    addEventListen: (_: string, heard: () => void) => listeners.push(heard),
    removeListener: () => {},
    getClientDataValue: (key: string) => stored[key],
    setClientDataByKey: (key: string, value: unknown) => (stored[key] = value),
  };
  App.models.CommModel = model as never;
  App.ctrls.CommCtrl = { sendClientData: sent } as never;
  open(MailView);
  pass(50);
  expect(sent).not.toHaveBeenCalled();
  // The flag goes up before the listeners are called, so that they find the data marked as
  // arrived. The key `opened_20` is then stored, and the second opening finds it and sends
  // nothing.
  model.bClientDataInit = true;
  for (const heard of listeners) heard();
  expect([stored, sent.mock.calls.length]).toEqual([{ opened_20: 1 }, 1]);
  views.close('MailView');
  open(MailView);
  pass(50);
  expect(sent).toHaveBeenCalledTimes(1);
  App.models.CommModel = undefined as never;
});

// The usable area ends at 960 x 1560: a height of 1600 gives 1560, a width of 1000 gives 960, and
// smaller stages are used in full.
it.each([
  [720, 1280, 720, 1280],
  [720, 1560, 720, 1560],
  [720, 1600, 720, 1560],
  [960, 1280, 960, 1280],
  [1000, 1280, 960, 1280],
])('a stage of %i x %i gives a content of %i x %i', (width, height, contentWidth, contentHeight) => {
  const [friends] = open(FriendView);
  stage.resize(width, height);
  views.resetSize();
  expect(friends!.part('content')).toMatchObject({ width: contentWidth, height: contentHeight });
  stage.resize(720, 1280);
});
