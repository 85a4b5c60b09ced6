import { CardPocket } from './cards/CardPocket.ts';
import { MonthCardExList } from './cards/MonthCardExList.ts';
import { MonthCardExView } from './cards/MonthCardExView.ts';
import { MonthCardItemList } from './cards/MonthCardItemList.ts';
import { MonthCardList } from './cards/MonthCardList.ts';
import { MonthCardPanel } from './cards/MonthCardPanel.ts';
import { PearlString } from './recharge/PearlString.ts';
import { RechargeList } from './recharge/RechargeList.ts';
import { RechargePanel } from './recharge/RechargePanel.ts';
import { WeifareView } from './WeifareView.ts';
import { WelfareCloth } from './WelfareCloth.ts';

export default {
  CardPocket,
  MonthCardExList,
  MonthCardExView,
  MonthCardItemList,
  MonthCardList,
  MonthCardPanel,
  PearlString,
  RechargeList,
  RechargePanel,
  WeifareView,
  WelfareCloth,
};
