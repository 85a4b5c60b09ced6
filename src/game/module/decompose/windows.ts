import { ClothingDecomposeList } from './ClothingDecomposeList.ts';
import { ClothingDecomposeView } from './ClothingDecomposeView.ts';
import { DecomposeRwdList } from './DecomposeRwdList.ts';

export default { ClothingDecomposeView, ClothingDecomposeList, DecomposeRwdList };
