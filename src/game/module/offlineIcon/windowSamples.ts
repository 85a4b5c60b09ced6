import type { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';

/** What the windows of this folder are opened with by those who only want to see them. */
export default {
  OfflineIconView() {
    const model = App.getModel('OfflineIncomModel');
    model.onOfflineIncome({ duration: 30245, gold: 12860, starCoin: 1426 });
    model.isOpen = false;
    return [];
  },
} satisfies Partial<Record<keyof typeof ViewConf, () => unknown[]>>;
