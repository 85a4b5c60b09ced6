import { TipsCtrl } from './toast/TipsCtrl.ts';

export const tipsServices = { TipsCtrl: () => TipsCtrl.getInstance() };
