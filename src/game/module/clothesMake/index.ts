import { ClothesMakeCtrl } from './ClothesMakeCtrl.ts';
import { ClothesMakeModel } from './ClothesMakeModel.ts';

export default { ClothesMakeCtrl, ClothesMakeModel };
