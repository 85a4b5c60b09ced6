import { SystemInfo } from '#config/SystemInfo';
import type { ViewConf } from '../../ViewConf.ts';

/** A button of a menu: it opens a system, or a window without one. */
export interface MenuButton {
  label: string;
  /** Names its banner below assets/icon/buttonListIcon/. */
  icon?: string;
  winKey: keyof typeof ViewConf;
  sysId?: SystemInfo;
}

/** Systems that belong together, behind one button of the main screen. */
export interface MenuButtons {
  title: string;
  /** The title as a picture. */
  titleIcon?: string;
  /** Of the lists of one group only one is open at a time. */
  groupName: string;
  btnList: readonly MenuButton[];
}

export const TuJianBtnList: MenuButtons = {
  title: '图 鉴',
  titleIcon: 'tj',
  groupName: 'tujianTab',
  btnList: [
    { label: '衣服图鉴', icon: 'yftj', winKey: 'ClothesView', sysId: SystemInfo.TUJIAN_CLOTHES },
    { label: '套装图鉴', icon: 'tztj', winKey: 'IllustratedView', sysId: SystemInfo.TUJIAN_SUIT },
    { label: '等级图鉴', icon: 'djtj', winKey: 'IllustratedLevelView', sysId: SystemInfo.TUJIAN_LEVEL },
  ],
};

export const ClothBtnList: MenuButtons = {
  title: '服 装',
  titleIcon: 'fzgf',
  groupName: 'clothTab',
  btnList: [
    { label: '服装商店', icon: 'fzsd', winKey: 'ShopClothesView', sysId: SystemInfo.CLOTHES_SHOP },
    { label: '服装制作', icon: 'fzzz', winKey: 'ClothesMakeView', sysId: SystemInfo.CLOTHES_MAKE },
    { label: '服装分解', icon: 'fzfj', winKey: 'ClothingDecomposeView', sysId: SystemInfo.CLOTHES_DECOMPOSE },
  ],
};

export const WanFaBtnList: MenuButtons = {
  title: '玩 法',
  groupName: 'wanFaTab',
  btnList: [
    { label: '经营评分', winKey: 'BusinessScoreView', sysId: SystemInfo.BUSINESS_SCORE },
    { label: '时尚天梯', winKey: 'ArenaView', sysId: SystemInfo.ARENA },
    { label: '风格进阶', winKey: 'TowerView', sysId: SystemInfo.TOWER },
    { label: '搭配考验', winKey: 'MatchTrialView', sysId: SystemInfo.MATCH_TRIAL },
  ],
};
