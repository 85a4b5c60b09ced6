import { ViewStackEx } from '#common/widgets/tabs/ViewStackEx';
import { moveOnWindow } from '#core/windows/fadeOut';

const RIDE = 300;

/** The floors of the department store lie one above the other: the next one comes from there. */
export class Floors extends ViewStackEx {
  protected override leave(next: number): void {
    moveOnWindow(this, next > this.selectedIndex ? this.height : -this.height, RIDE);
  }
}
