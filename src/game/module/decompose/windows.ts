import { ClothingDecomposeList } from './ClothingDecomposeList.ts';
import { ClothingDecomposeTipsView } from './ClothingDecomposeTipsView.ts';
import { ClothingDecomposeView } from './ClothingDecomposeView.ts';
import { DecomposeRwdList } from './DecomposeRwdList.ts';

export default { ClothingDecomposeView, ClothingDecomposeList, ClothingDecomposeTipsView, DecomposeRwdList };
