import type { ViewConf, ViewConfEntry } from '#common/ViewConf';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { eHandbook, IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { isOpen } from '#config/openSystems';
import { themeValue } from '#config/outfits/garmentScore';
import { SystemInfo } from '#config/SystemInfo';
import type { Emblem } from '#content/art/kit/emblems';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';

type Key = keyof typeof ViewConf;

/** What helps in a contest: of a section of the story, or of anything else that knows the same. */
export interface Advised {
  id: number;
  illustratedLv: number;
  scheduleLv: number;
  guardHearAttr: number;
}

/** A way to a higher score. The first one is better clothes, and has ways of its own. */
export interface Way {
  sysId: SystemInfo;
  emblem: Emblem;
  title: string;
  /** How far she should be, and is. */
  levels?: [wanted: string, now: string];
  view?: Key;
  params?: unknown[];
  isOpened?: boolean;
}

const text = (key: string) => App._T.find(key);

/** All that are open to her. */
export function waysTo(theme: number, row: Advised): Way[] {
  const handbook = App.getModel('IllustratedModel').getLevelData(eHandbook.ATTRIBUTE, theme)?.level ?? 0;
  const card = App.getModel('GuardHeartModel').getMaxAttrCard(theme);
  const strength = card && GuardHeartConfHelp.getGuardHeartLevelConf(card.id, card.level);
  const ways: Way[] = [
    { sysId: SystemInfo.CLOTHES_SHOP, emblem: 'wardrobe', title: '获得更高属性衣服' },
    {
      sysId: SystemInfo.TUJIAN_LEVEL,
      emblem: 'album',
      title: `${text(`ScheduleTips${theme}`)}图鉴`,
      levels: [`推荐等级：${row.illustratedLv}`, `当前等级：${handbook}`],
      view: 'IllustratedLevelTipsView',
      params: [IllustratedConfHelp.getTypeSuitItem(eHandbook.ATTRIBUTE, theme)],
    },
    {
      sysId: SystemInfo.SCHEDULE,
      emblem: 'event',
      title: `${text(`ScheduleTips${theme + 3}`)}行程`,
      levels: [
        `推荐等级：${row.scheduleLv}`,
        `当前等级：${App.getModel('ScheduleModel').getScheduleLevel(theme)?.level ?? 0}`,
      ],
      view: 'ScheduleView',
    },
    {
      sysId: SystemInfo.GUARD_HEART,
      emblem: 'heartCoin',
      title: '记忆刻印',
      levels: [`推荐实力：${row.guardHearAttr}`, `当前实力：${strength ? themeValue(strength, theme) : 0}`],
      view: 'GuardHeartView',
    },
  ];
  return ways.filter(({ sysId }) => isOpen(sysId));
}

/** Where better clothes come from. */
export const waysToClothes = (): Way[] =>
  CLOTHES.map(([sysId, emblem, title, des, view]): Way => ({ sysId, emblem, title, levels: [des, ''], view })).filter(
    ({ sysId }) => isOpen(sysId),
  );
const CLOTHES = [
  [SystemInfo.CLOTHES_SHOP, 'store', '商 店', '购买更高属性的衣服', 'ShopClothesView'],
  [SystemInfo.CLOTHES_MAKE, 'brush', '制 作', '制作更高属性的衣服', 'ClothesMakeView'],
  [SystemInfo.WISH, 'wish', '祈 愿', '获取更高属性的衣服', 'WishView'],
  [SystemInfo.WEIFARE_RECHARGE, 'giftCard', '尊享特权', '免费领高属性的衣服', 'PrivilegeTipsView'],
] as const;

/** All windows make way, and come back when she leaves that place. */
export function goTo({ view, params }: Way): void {
  const { ViewMgr } = App;
  ViewMgr.close('PlotRecommendTipsView');
  const before = ViewMgr.closeAllView();
  const back = new CallFunc(() => ViewMgr.openViewsByList(before), ViewMgr);
  ViewMgr.open((App.ViewConf as Record<string, ViewConfEntry>)[view!], params ?? null, back);
}
