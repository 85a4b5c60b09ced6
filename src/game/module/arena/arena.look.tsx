import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { before, type Scenes } from '#look';

const POPUPS = ['ArenaSettleAccountsTipsView', 'PopupView', 'ArenaUpdataAttrTipsView'];

/** The ladder, once everything that is new has been read. */
const ladder = (change?: () => void) =>
  before(2000, () => {
    const view = App.ViewMgr.open(ViewConf.ArenaView)!;
    const read = () => {
      for (const popup of POPUPS) App.ViewMgr.close(popup);
    };
    App.TimerMgr.doTimer(250, 5, read, view);
    if (change) App.TimerMgr.doTimer(1400, 1, change, view);
  });

export default {
  'ladder-open': ladder(),
  'ladder-closed': ladder(() => {
    App.getModel('ArenaModel').onUpdateSeason({ seasonId: 3, isEnd: true, weekEnding: false });
  }),
} satisfies Scenes;
