import { SignInItemList } from './calendar/SignInItemList.ts';
import { SignInLineList } from './calendar/SignInLineList.ts';
import { SignInPanel } from './calendar/SignInPanel.ts';
import { CardPocket } from './cards/CardPocket.ts';
import { MonthCardExList } from './cards/MonthCardExList.ts';
import { MonthCardExView } from './cards/MonthCardExView.ts';
import { MonthCardItemList } from './cards/MonthCardItemList.ts';
import { MonthCardList } from './cards/MonthCardList.ts';
import { MonthCardPanel } from './cards/MonthCardPanel.ts';
import { DailyGiftList } from './gifts/DailyGiftList.ts';
import { DailyGiftPanel } from './gifts/DailyGiftPanel.ts';
import { PrivilegeTipsView } from './levels/PrivilegeTipsView.ts';
import { RechargeVipUpTipsView } from './levels/RechargeVipUpTipsView.ts';
import { PearlString } from './recharge/PearlString.ts';
import { RechargeList } from './recharge/RechargeList.ts';
import { RechargePanel } from './recharge/RechargePanel.ts';
import { WeifareMakeUpTipsView } from './WeifareMakeUpTipsView.ts';
import { WeifareView } from './WeifareView.ts';
import { WelfareCloth } from './WelfareCloth.ts';

export default {
  CardPocket,
  DailyGiftList,
  DailyGiftPanel,
  MonthCardExList,
  MonthCardExView,
  MonthCardItemList,
  MonthCardList,
  MonthCardPanel,
  PearlString,
  PrivilegeTipsView,
  RechargeList,
  RechargePanel,
  RechargeVipUpTipsView,
  SignInItemList,
  SignInLineList,
  SignInPanel,
  WeifareMakeUpTipsView,
  WeifareView,
  WelfareCloth,
};
