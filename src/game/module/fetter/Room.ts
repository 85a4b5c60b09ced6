import type { ViewStackEx } from '#common/widgets/tabs/ViewStackEx';
import type { ManConf } from '#config/rows/fetter';
import { App } from '#core/App';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, Tween, type TweenProps } from '#engine';
import { hangingAt } from './people/Visited.ts';

/** What moves on the screen of the bonds. */
export interface RoomParts {
  grpPosition: Group;
  grpInfo: Group;
  grpRight: Group;
  grpAnim: Group;
  eProGroup: Group;
  grpTabBar: Group;
  viewStack: ViewStackEx;
  btnBack: DisplayObject;
  ruleBtn: DisplayObject;
  imgArrow: DisplayObject;
  bagMoneyTopBar: DisplayObject | null;
}

/** Where he hangs. */
const TOP = 57;
const CLOSER = 1.1;
/** How high the box is, and how far above the lower edge the locket stands: open, and folded down. */
const OPEN = { height: 493, above: 484 };
const FOLDED = { height: 187, above: 178 };
const MOVE = 400;

/** Makes room: the box of gifts folds down, and for a talk everything but him leaves the screen. */
export class Room {
  /** Everything is on its way somewhere: nothing can be tapped. */
  isMoving = false;
  private isFolded = false;

  constructor(private readonly parts: RoomParts) {}

  place(man: ManConf): void {
    Object.assign(this.parts.grpPosition, { y: hangingAt(TOP, man), scaleX: 1, scaleY: 1 });
  }

  /** Folds the box down, or up again. */
  fold(): void {
    this.isFolded = !this.isFolded;
    const { grpAnim, eProGroup, imgArrow } = this.parts;
    const { height, above } = this.size;
    imgArrow.scaleY = this.isFolded ? -1 : 1;
    this.showPanel(MOVE / 2);
    slide(grpAnim, { height });
    slide(eProGroup, { bottom: above });
    slide(imgArrow, { bottom: height - ARROW });
    this.move();
  }

  /** At once: another page has come. */
  arrange(): void {
    const { height, above } = this.size;
    const { grpAnim, eProGroup, imgArrow } = this.parts;
    grpAnim.height = height;
    eProGroup.bottom = above;
    imgArrow.bottom = height - ARROW;
    this.showPanel();
  }

  /** He comes closer, and has the screen for himself. */
  clear(man: ManConf, done: () => void): void {
    const { grpPosition, grpInfo, grpRight, grpAnim, eProGroup, grpTabBar, viewStack, bagMoneyTopBar } = this.parts;
    const { height } = this.size;
    slide(grpPosition, { scaleX: CLOSER, scaleY: CLOSER, y: hangingAt(TOP, man, CLOSER) });
    for (const part of [grpInfo, ...this.buttons]) slide(part, { alpha: 0 });
    slide(grpRight, { right: -140 });
    slide(eProGroup, { bottom: -190 });
    slide(grpAnim, { bottom: -height - 20 });
    slide(viewStack, { top: height + 20, bottom: -height - 20 });
    slide(grpTabBar, { bottom: -120 });
    if (bagMoneyTopBar) slide(bagMoneyTopBar, { top: -90 });
    this.move(done);
  }

  restore(man: ManConf): void {
    const { grpPosition, grpInfo, grpRight, grpAnim, eProGroup, grpTabBar, viewStack, bagMoneyTopBar } = this.parts;
    slide(grpPosition, { scaleX: 1, scaleY: 1, y: hangingAt(TOP, man) });
    for (const part of [grpInfo, ...this.buttons]) slide(part, { alpha: 1 });
    slide(grpRight, { right: 16 });
    slide(eProGroup, { bottom: this.size.above });
    slide(grpAnim, { bottom: 0 });
    slide(viewStack, { top: 0, bottom: 0 });
    slide(grpTabBar, { bottom: 0 });
    if (bagMoneyTopBar) slide(bagMoneyTopBar, { top: 6 });
    this.move();
  }

  /** The window closes: whatever was to follow a movement doesn't. */
  leave(): void {
    App.TimerMgr.removeAll(this);
  }

  private get size(): typeof OPEN {
    return this.isFolded ? FOLDED : OPEN;
  }

  private get buttons(): DisplayObject[] {
    const { btnBack, ruleBtn, imgArrow } = this.parts;
    return [btnBack, ruleBtn, imgArrow];
  }

  /** What lies in the box is there only while it is open. */
  private showPanel(ms = 0): void {
    const panel = (this.parts.viewStack.selectedChild as BaseUxView | null)?.part('grpPanel');
    if (!panel) return;
    const visible = !this.isFolded;
    panel.visible = true;
    Tween.get(panel, { override: true })
      .to({ alpha: Number(visible) }, ms)
      .set({ visible });
  }

  /** By a timer of its own: others may end the tweens. */
  private move(done = () => {}): void {
    this.isMoving = true;
    const end = () => {
      this.isMoving = false;
      done();
    };
    App.TimerMgr.doTimer(MOVE, 1, end, this);
  }
}

/** From the box's upper edge down to the arrow's lower one. */
const ARROW = 34;

const slide = <T extends DisplayObject>(part: T, to: TweenProps<T>) =>
  void Tween.get(part, { override: true }).to(to, MOVE, Ease.quadOut);
