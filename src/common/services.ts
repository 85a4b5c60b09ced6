import { LayerManager } from './LayerManager.ts';
import { ViewConf } from './ViewConf.ts';

export const commonServices = {
  LayerManager: () => LayerManager,
  ViewConf: () => ViewConf,
};
