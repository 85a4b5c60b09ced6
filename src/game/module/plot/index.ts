import { PlotCtrl } from './PlotCtrl.ts';
import { PlotModel } from './PlotModel.ts';

export default { PlotCtrl, PlotModel };
