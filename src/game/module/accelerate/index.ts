import { AccelerateCommCtrl } from './AccelerateCommCtrl.ts';
import { AccelerateCommModle } from './AccelerateCommModle.ts';

export default { AccelerateCommCtrl, AccelerateCommModle };
