import { WishModel } from './WishModel.ts';

export default { WishModel };
