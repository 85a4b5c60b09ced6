import { LoadingCtrl } from './LoadingCtrl.ts';
import { LoadingModel } from './LoadingModel.ts';
import { LoadingView } from './LoadingView.ts';

export default { LoadingCtrl, LoadingModel, LoadingView };
