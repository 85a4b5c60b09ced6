import { ClothingDecomposeCtrl } from './ClothingDecomposeCtrl.ts';
import { ClothingDecomposeModel } from './ClothingDecomposeModel.ts';

export default { ClothingDecomposeCtrl, ClothingDecomposeModel };
