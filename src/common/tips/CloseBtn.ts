import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';

/** Closes the window that it stands in, whichever that is. Skins place it. */
export class CloseBtn extends BaseUxView {
  constructor() {
    super();
    this.skinName = 'CloseBtnSkin';
    this.touchChildren = false;
    this.addTouchEvent(this, this.closeOwner);
  }

  private closeOwner(): void {
    let owner = this.parent;
    while (owner && !(owner instanceof BaseUxView)) owner = owner.parent;
    if (owner) App.ViewMgr.closeView(owner);
  }
}

registerClasses({ CloseBtn });
