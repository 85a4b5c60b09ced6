import { HorizontalLayout } from '../layout/LineLayout.ts';
import { List } from '../list/List.ts';
import { registerElement } from '../skin/elements.ts';

/**
 * Tabs side by side, one of them always selected. `Ev.CHANGING` lets the owner refuse a tab: `selectedIndex` gives the
 * tapped one, `preventDefault()` leaves the present one selected.
 */
export class TabBar extends List {
  constructor() {
    super();
    this.layout = new HorizontalLayout();
    this.requireSelection = true;
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    tabbar: TabBar;
  }
}
registerElement('tabbar', TabBar);
