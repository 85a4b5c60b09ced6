/*
 * Asks for a yes or no and runs the caller's callback on yes. The callback is bound to its
 * receiver and data in open, and the OK handler calls it before closing; the back button closes
 * without it.
 */
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface ScheduleTipsView extends Parts<'ScheduleTipsViewSkin'> {}

/** Asks once more before something begins. */
export class ScheduleTipsView extends BaseUxView {
  private agree: (() => void) | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScheduleTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE1');
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.btnOk, () => {
      this.agree?.();
      this.closeSelf();
    });
  }

  override open(data: unknown, callback: ((data: unknown) => void) | null, receiver: unknown): void {
    super.open();
    // A null callback stays null, and OK then merely closes.
    this.agree = callback && (() => callback.call(receiver, data));
  }
}
