import { TipsCtrl } from './TipsCtrl.ts';

export const tipsServices = { TipsCtrl: () => TipsCtrl.getInstance() };
