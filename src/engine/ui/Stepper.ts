import { Ev } from '../display/events.ts';
import { registerElement } from '../skin/elements.ts';
import type { Label } from '../text/Label.ts';
import { Range } from './Range.ts';

/** A number with a button for less and one for more, the skin's parts `btnReduce` and `btnAdd`. */
export class Stepper extends Range {
  step = 1;

  protected override skinApplied(): void {
    super.skinApplied();
    this.part('btnReduce')?.on(Ev.TAP, () => this.change(-this.step));
    this.part('btnAdd')?.on(Ev.TAP, () => this.change(this.step));
    this.rangeChanged();
  }

  protected override rangeChanged(): void {
    const label = this.part<Label>('labelDisplay');
    if (label) label.text = String(this.value);
  }

  private change(by: number): void {
    const before = this.value;
    this.value = before + by;
    if (this.value !== before) this.emit(Ev.CHANGE);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    stepper: Stepper;
  }
}
registerElement('stepper', Stepper);
