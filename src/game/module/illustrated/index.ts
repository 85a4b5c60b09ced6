import { IllustratedModel } from './IllustratedModel.ts';

export default { IllustratedModel };
