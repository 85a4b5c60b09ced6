import { ClothesMakeDetail } from './ClothesMakeDetail.ts';
import { ClothesMakeDetailItem } from './ClothesMakeDetailItem.ts';
import { ClothesMakeDetailList } from './ClothesMakeDetailList.ts';
import { ClothesMakeItem } from './ClothesMakeItem.ts';
import { ClothesMakeView } from './ClothesMakeView.ts';
import { TapeMeasure } from './TapeMeasure.ts';

export default {
  ClothesMakeView,
  ClothesMakeItem,
  ClothesMakeDetail,
  ClothesMakeDetailList,
  ClothesMakeDetailItem,
  TapeMeasure,
};
