import { App } from '#core/App';
import type { Situations } from '../Evening.ts';

/** She puts on a whole suit, and again whenever a button has undressed her. */
function changesClothes(): void {
  const { tempModel } = App.getModel('DressUpModel');
  App.TimerMgr.doTimer(300, 0, () => tempModel.selectSuit(10018), tempModel);
}

export default { DressUpView: { 'she has changed': changesClothes } } satisfies Situations;
