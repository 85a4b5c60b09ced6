import { FirstChargeList } from './FirstChargeList.ts';
import { FirstChargeView } from './FirstChargeView.ts';

export default { FirstChargeList, FirstChargeView };
