import { ClothesMakeModel } from './ClothesMakeModel.ts';

export default { ClothesMakeModel };
