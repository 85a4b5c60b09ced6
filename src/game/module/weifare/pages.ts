import { AD_ITEM_ID } from '#config/AdType';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import type { BaseUxView } from '#core/windows/BaseUxView';

/** The pages of the welfare window. Each has a cloth on the line, in the colour of its place. */
export interface WelfarePage {
  sysId: SystemInfo;
  label: string;
  cloth: string;
  ruleId: number;
  /** The skins whose pictures must be there when it shows. */
  skins: readonly string[];
}

export const [COURSE, SIGN_IN, BEGINNERS, DAILY_GIFTS] = [0, 1, 2, 3] as const;

export const PAGES: readonly WelfarePage[] = [
  {
    sysId: SystemInfo.WEIFARE_PASS_CHECK,
    label: '课程',
    cloth: 'pass',
    ruleId: 10,
    skins: ['PassCheckPanel', 'PassCheckRewardList'],
  },
  { sysId: SystemInfo.WEIFARE_SIGN_IN, label: '签到', cloth: 'signin', ruleId: 11, skins: ['SignInPanel'] },
  { sysId: SystemInfo.BEGINNER_TASK, label: '萌新任务', cloth: 'newcomer', ruleId: 38, skins: ['BeginnerTaskPanel'] },
  { sysId: SystemInfo.WEIFARE_DAILY_GIFT, label: '每日好礼', cloth: 'gifts', ruleId: 12, skins: ['DailyGiftPanel'] },
];

/** The fourth purse is the page's own: the coins of the course, or coupons. Its "+" tells where they come from. */
const FOURTH = 3;

export function showPurses(view: BaseUxView, page: number): void {
  const diamond = { attrEnum: AttrEnum.diamond, bRunNum: true };
  const starCoin = { attrEnum: AttrEnum.starCoin };
  if (page === BEGINNERS) return view.setMoneyTopBar([diamond, starCoin]);
  const isCourse = page === COURSE;
  const { iconPath } = ItemDataFactory.getItemData(0, eItemType.PASS_COIN);
  const own = isCourse ? { specialMoneyUrl: iconPath, count: courseCoins() } : { itemId: AD_ITEM_ID };
  view.setMoneyTopBar([{ attrEnum: AttrEnum.redDiamond, bRunNum: true }, diamond, starCoin, own]);
  const about = isCourse ? [0, eItemType.PASS_COIN] : [AD_ITEM_ID, eItemType.ITEM];
  const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, about);
  view.bagMoneyTopBar!.bingSpecialAddBtnCb(FOURTH, new CallFunc(explain, view));
}

export function updateCourseCoins(view: BaseUxView): void {
  view.bagMoneyTopBar?.updateSpecialMoney(FOURTH, courseCoins());
}

const courseCoins = () => App.getModel('PassCheckModel').getPassCoin();
