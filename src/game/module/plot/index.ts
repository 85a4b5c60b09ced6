import { PlotModel } from './PlotModel.ts';

export default { PlotModel };
