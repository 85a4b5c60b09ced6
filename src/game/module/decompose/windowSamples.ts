import { eItemType } from '#config/itemTypes';

export default {
  ClothingDecomposeTipsView: () => [{ id: 2002, type: eItemType.ITEM, count: 0, name: '碎花布片' }],
};
