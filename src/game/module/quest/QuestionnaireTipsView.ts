import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

export interface QuestionnaireTipsView extends Parts<'QuestionnaireTipsViewSkin'> {}

/** The operator asks the players something, on a page of the web. */
export class QuestionnaireTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'QuestionnaireTipsViewSkin';
    this.addTouchEvent(this.btnOk, this.answer);
  }

  override open(): void {
    super.open();
    this.title = '问卷调查';
  }

  private answer(): void {
    App.platform.openURL(AppVars.wenJuanUrl!);
    this.closeSelf();
  }
}
