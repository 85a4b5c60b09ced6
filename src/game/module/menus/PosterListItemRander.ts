import { GameWinManager } from '#common/unlock/GameWinManager';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { MenuButton } from '#common/widgets/menus/menuButtons';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { ClothingDecomposeConfHelp } from '#config/helpers/ClothingDecomposeConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { RES_DIR_BUTTONLIST_ICON } from '#core/res/directories';
import { Ease, type Parts, type StageTouch, Tween } from '#engine';
import { isClosed, lockWords, refuseShop } from './storeyLock.ts';

/** Where somebody works at the left, the name hangs at the right. */
const WORK_AT_THE_LEFT = ['ClothesMakeView', 'IllustratedView'];

const NIGHTS: Record<string, string> = {
  ClothesView: 'pic_yftj_disa',
  ShopClothesView: 'banner_fzsd_disa',
  ClothesMakeView: 'banner_fzzz_disa',
  ClothingDecomposeView: 'banner_fzfj_disa',
};

const REDS: Record<string, () => boolean> = {
  IllustratedView: () => IllustratedConfHelp.getSuitAllRedPoind(),
  IllustratedLevelView: () => IllustratedConfHelp.getLevelAllRedPoind(),
  ClothesMakeView: () => ClothesMakeConfHelp.getSuitMakeAllRed(),
  ClothingDecomposeView: () => ClothingDecomposeConfHelp.getAllRed(),
};

export interface PosterListItemRander extends Parts<'PosterListItemSkin'> {}

/** A storey of the menu: somebody works there while its system is open, and sleeps as long as it isn't. */
export class PosterListItemRander extends BaseItemRender<MenuButton> {
  constructor() {
    super();
    this.initSkin();
    this.touchChildren = false;
  }

  protected initSkin(): void {
    this.skinName = 'PosterListItemSkin';
  }

  override getCurrentState(): string {
    return WORK_AT_THE_LEFT.includes(this._data?.winKey ?? '') ? 'mirrored' : 'normal';
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    const { label, icon, winKey, sysId } = row;
    const closed = isClosed(row);
    const picture = (part: string) => (icon ? `${RES_DIR_BUTTONLIST_ICON}banner_${icon}${part}.png` : '');
    this.name = winKey;
    this.invalidateState();
    this.imgBar.source = picture('');
    this.imgTitle.source = icon ? picture('_2') : 'assets/ui/menu/sign.png';
    this.labTitle.text = icon ? '' : label;
    this.imgRole.source = picture(closed ? '_asleep' : '_3');
    this.imgRed.visible = REDS[winKey]?.() ?? false;
    this.imgLock.source = `${RES_DIR_BUTTONLIST_ICON}${NIGHTS[winKey] ?? 'bg_tjk_disa'}.png`;
    this.imgLock.visible = this.imgSnore.visible = this.grpLogo.visible = closed;
    this.labLock.text = closed && sysId ? lockWords(sysId) : '';
    this.visible = this.includeInLayout = !sysId || GameWinManager.getIsShow(sysId);
  }

  /** The sign swings when somebody knocks. */
  protected override onClick(event: StageTouch): void {
    super.onClick(event);
    App.SoundMgr.playUIClick();
    Tween.get(this.grpSign, { override: true })
      .to({ rotation: 3 }, 90, Ease.quadOut)
      .to({ rotation: -2 }, 160, Ease.quadInOut)
      .to({ rotation: 0 }, 160, Ease.quadInOut);
    const { sysId, winKey } = this._data!;
    if (refuseShop(sysId)) return;
    if (sysId) GameWinManager.setWinID(sysId);
    else App.ViewMgr.open(App.ViewConf[winKey]);
  }
}

export class TujianListItemRender extends PosterListItemRander {
  protected override initSkin(): void {
    this.skinName = 'TuJianBtnListItemSkin';
  }
}
