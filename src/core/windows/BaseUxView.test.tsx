/*
 * Opens windows through the real window manager and checks what `BaseUxView` does over their life.
 * Two skins and a `Popup` class, which notes its hooks in `life`, are registered first; services
 * and the popup layer follow, since an opening needs all of them. The tests then emit taps or let
 * time pass, and read back positions, parts and `life`. The manager is shared, so it is cleared
 * before each test. The last block tries two other base classes without it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LayerManager } from '#common/LayerManager';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import { type Button, Ev, frame, type Group, Image, type Label, pass, setClassFinder, stage } from '#engine';
import { skin } from '#engine/skin';
import { App } from '../App.ts';
import { getClass, registerClasses } from '../classes.ts';
import { BaseController } from '../ctrl/BaseController.ts';
import { BaseModel } from '../ctrl/BaseModel.ts';
import { BaseSpriteView } from '../scenes/BaseSpriteView.ts';
import { BaseUxComponent } from './BaseUxComponent.ts';
import { BaseUxView } from './BaseUxView.ts';
import type { GroupBg } from './GroupBg.ts';
import './GroupBg.ts';
import { coreServices } from '../services.ts';
import { StageUtils } from '../stage/StageUtils.ts';
import { ViewMgr } from './ViewMgr.ts';

skin(
  'FrameTestSkin',
  <skin>
    <label id="labTitle" size={30} />
    <rect id="imgFrameLine" visible={false} />
  </skin>,
);
// On a stage of 720 x 1280 the centred group of 400 x 600 stands at x = (720 - 400) / 2 = 160,
// with its middle at 360, 640. `btnBuy` has an id but no name, `labDeep` has both: the lookup test
// depends on that.
skin(
  'PopupTestSkin',
  <skin>
    <group id="grpShowAction" width={400} height={600} horizontalCenter={0} verticalCenter={0}>
      <component id="groupBg" class="GroupBg" skinName="FrameTestSkin" />
      <button id="btnBuy" x={100} y={100} width={200} height={80} />
      <button id="btnClose" width={80} height={80} skinName="CloseBtnSkin" />
      <group name="corner">
        <label id="labDeep" name="deep" />
      </group>
    </group>
    <component id="ruleBtn" />
  </skin>,
);
skin('CloseBtnSkin', <skin />);

class Popup extends BaseUxView {
  grpShowAction!: Group;
  groupBg!: GroupBg & { labTitle: Label; imgFrameLine: Label };
  btnBuy!: Button;
  btnClose!: Button;
  labDeep!: Label;
  ruleBtn!: Button & { ruleId: number };
  life: string[] = [];
  constructor(layer: Group) {
    super(layer);
    // Set after `super()`, because the skin runs `initData` at once and that pushes into `life`, a
    // field which gets its array when `super()` has returned.
    this.skinName = 'PopupTestSkin';
  }
  protected override initData(): void {
    // The skin applies within the constructor, when there is no key yet.
    this.life.push(`data ${this.viewKey}${Boolean(this.btnBuy)}`);
  }
  protected override initUI(): void {
    super.initUI();
    this.life.push(`ui ${this.viewKey}`);
  }
  override open(): void {
    super.open();
    this.life.push('open');
  }
  protected override addModelEvents(): void {
    model.addEventListen('changed', () => this.life.push('changed'), this);
  }
}
/**
 * `Popup` refers to this constant above its declaration, which works because `addModelEvents` runs
 * at an opening, after this line.
 */
const model = new BaseModel(new BaseController());

registerClasses({ SettingView: Popup, NextWeekPreview: Popup });
// Skins name classes by string, as the frame does with `GroupBg`. It is in the registry because
// the bare import of GroupBg.ts runs its `registerClasses`; the type import alone would be erased.
setClassFinder(name => getClass(name) as never);
App.provide(coreServices);
App.provide({
  ViewMgr: () => ViewMgr.getInstance(),
  ViewConf: () => ViewConf,
  LayerManager: () => LayerManager,
  StageUtils: () => StageUtils.getInstance(),
});
App.StageUtils.getUIStage().addChild(LayerManager.UI_POPUP);

const open = (entry: ViewConfEntry = ViewConf.SettingView) => App.ViewMgr.open<Popup>(entry)!;
beforeEach(() => App.ViewMgr.clear());

it('lives in this order, and stops listening by itself when it closes', () => {
  const popup = open();
  model.dispatch('changed');
  App.ViewMgr.close('SettingView');
  model.dispatch('changed');
  expect(popup.life).toEqual(['data true', 'ui SettingView', 'open', 'changed']);
});

describe('a popup with the standard frame', () => {
  it('pops up about its middle, and its buttons a moment later, but for that which closes it', () => {
    const { grpShowAction, btnBuy, btnClose } = open();
    frame(0);
    // 200, 300 is the middle of the group in its own coordinates. It must stay at 360, 640 while
    // the scale goes from 0.3 over 1.1 to 1, so the group's place has to move along with its
    // scale.
    const middle = () => grpShowAction.localToStage(200, 300);
    expect([grpShowAction.scaleX, btnBuy.scaleX, btnClose.scaleX, middle()]).toEqual([0.3, 0.7, 1, { x: 360, y: 640 }]);
    pass(200);
    expect([grpShowAction.scaleX, middle()]).toEqual([1.1, { x: 360, y: 640 }]);
    pass(200);
    expect([grpShowAction.scaleX, grpShowAction.x, btnBuy.scaleX, btnBuy.x]).toEqual([1, 160, 1, 100]);
  });

  it.each([
    ['设置', 30],
    ['一二三四五六七八九十', 18],
    ['十九八七六五四三二一', 18],
  ])('writes the title %s with %i', (title, size) => {
    const popup = open();
    // Twelve characters leave the label at 180 / 12 = 15. The next title must be measured at 30
    // again: ten characters are then wider than 190 and get 180 / 10 = 18, whereas at 15 they
    // would fit and stay too small.
    popup.title = '一二三四五六七八九十一二';
    popup.title = title;
    expect(popup.groupBg.labTitle).toMatchObject({ text: title, size });
  });

  it('has the ornament of its frame above its content', () => {
    const { groupBg, grpShowAction } = open();
    // `setFrameLineToTop` waits three ticks, then makes the ornament the last child of the frame's
    // parent, at y = 600 - 94 = 506.
    pass(50);
    expect(groupBg.imgFrameLine).toMatchObject({ parent: grpShowAction, visible: true, x: 4, y: 506 });
  });
});

it('closes with its button, and tells its rules', () => {
  const popup = open();
  const rules = vi.fn();
  App.provide({ showRuleTipsById: () => rules });
  popup.ruleBtn.ruleId = 7;
  popup.ruleBtn.emit(Ev.TAP);
  expect(rules).toHaveBeenCalledWith(7);
  popup.btnClose.emit(Ev.TAP);
  expect(App.ViewMgr.isShow('SettingView')).toBe(false);
});

it('gives its parts to whoever points at them, and lets go of what they hold when it is gone', () => {
  const popup = open();
  expect([popup.getUIChild('btnBuy'), popup.getUIChild('deep'), popup.getUIChildByName('btnBuy')]).toEqual([
    popup.btnBuy,
    popup.labDeep,
    null,
  ]);
  const avatar = Object.assign(new Image(), { stopFrame: vi.fn(), recoverDbs: vi.fn() });
  popup.grpShowAction.addChild(avatar);
  // `destroy` calls `releaseTree` before it removes the children; the other way round the
  // picture's `recoverDbs` would not be reached.
  popup.closeSelf();
  expect([avatar.recoverDbs.mock.calls.length, popup.children]).toEqual([1, []]);
});

it('is only for the manager to be told that it is on top', () => {
  expect(() => open().setToTop({} as ViewMgr)).toThrow('本函数只提供覆盖');
});

it('stands on a picture of the game where its entry asks for one', () => {
  // The entry keeps its key, by which it is closed below, but gets the layer that stands on the
  // stage here and a class that is registered.
  const entry = { ...ViewConf.ConfirmBuyWin, Parent: LayerManager.UI_POPUP, ClassName: 'NextWeekPreview' };
  const popup = open(entry);
  pass(1000);
  const picture = popup.children[0] as Image;
  expect([picture.name, picture.width, picture.height]).toEqual([LayerManager.SNAP_IMAGE_NAME, 720, 1280]);
  App.ViewMgr.close('ConfirmBuyWin');
  expect([picture.parent, picture.source]).toEqual([null, null]);
});

describe('other bases', () => {
  it('a component listens until its owner closes it', () => {
    const heard = vi.fn();
    const part = new BaseUxComponent();
    part.addTouchEvent(stage, heard);
    stage.tap(1, 1);
    part.close();
    part.close();
    stage.tap(1, 1);
    expect(heard).toHaveBeenCalledTimes(1);
  });

  it('a sprite view is built anew each time that it comes to the stage', () => {
    const life: string[] = [];
    class Ship extends BaseSpriteView {
      protected override initData(): void {
        life.push(`data ${this.children.length}`);
      }
      protected override initUI(): void {
        this.addChild(new Image());
        this.addTouchEvent(stage, () => life.push('tap'));
        App.TimerMgr.doTimer(100, 1, () => life.push('timer'), this);
      }
    }
    const ship = new Ship();
    // Two rounds end before a tap comes or time passes. Their listeners, timers and children must
    // be gone, or the third round would show more than one `tap`, one `timer` and one child.
    for (let i = 0; i < 2; i++) {
      stage.addChild(ship);
      stage.removeChild(ship);
    }
    stage.addChild(ship);
    stage.tap(1, 1);
    pass(200);
    expect([life, ship.children.length]).toEqual([['data 0', 'data 0', 'data 0', 'tap', 'timer'], 1]);
    ship.removeFromParent();
  });
});
