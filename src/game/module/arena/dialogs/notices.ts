import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import type { Group, Parts } from '#engine';
import { SEEN } from '../ArenaCtrl.ts';

const A = 'assets/ui/places/arena/';
/** What the town says about the themes, from 1 on. */
const THEMES = [
  ['魅力', '让人回头，撞上灯杆。'],
  ['优雅', '人先站住，裙摆后停。'],
  ['活泼', '让整条街想跑两步。'],
] as const;

const info = () => App.getModel('ArenaModel').getArenaInfo()?.base;

export interface ArenaNewSeasonTipsView extends Parts<'ArenaNewSeasonTipsViewSkin'> {}

/** A season has begun: its poster. The themes of its first week come next. */
export class ArenaNewSeasonTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaNewSeasonTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open(): void {
    super.open();
    this.imgSeason.source = `arenaSeason_${info()?.seasonId ?? 1}_png`;
  }

  override showAction(): void {
    super.showAction(VIEW_ACTION_SCALE);
  }

  override close(): void {
    super.close();
    if (!((info()?.isTipsConfirmed ?? 0) & SEEN.themes)) App.ViewMgr.open(ViewConf.ArenaUpdataAttrTipsView);
  }
}

export interface ArenaUpdataAttrTipsView extends Parts<'ArenaUpdataAttrTipsViewSkin'> {}

/** The themes of a new week, for which she needs two outfits. */
export class ArenaUpdataAttrTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaUpdataAttrTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.dressUp);
  }

  override open(): void {
    super.open();
    const { theme = [] } = info() ?? {};
    const places = [
      [this.imgSign1, this.imgAttr1, this.labTheme1, this.labDes1],
      [this.imgSign2, this.imgAttr2, this.labTheme2, this.labDes2],
    ] as const;
    for (const [i, [sign, icon, name, des]] of places.entries()) {
      sign.source = `${A}theme_${theme[i] ?? 1}.png`;
      icon.source = getClotheAttrBigIcon(theme[i] ?? 1);
      [name.text, des.text] = THEMES[(theme[i] ?? 1) - 1]!;
    }
  }

  override showAction(): void {
    super.showAction(VIEW_ACTION_SCALE);
  }

  /** Her place on the ladder may be another one when she comes back. */
  private dressUp(): void {
    const ctrl = App.getCtrl('ArenaCtrl');
    // It hangs before the place where she dresses.
    App.ViewMgr.close('ArenaShopView');
    App.ViewMgr.open(ViewConf.ArenaClothesTipsView, null, new CallFunc(ctrl.CArenaInfo, ctrl));
    this.closeSelf();
  }

  override close(): void {
    super.close();
    App.getCtrl('ArenaCtrl').CArenaCWeekConfirm();
  }
}

export interface ArenaCommTipsView extends Parts<'ArenaCommTipsViewSkin'> {}

/** A line, and a button. */
export class ArenaCommTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaCommTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnOk, this.closeSelf);
  }

  override open(text: string, label?: string): void {
    super.open();
    this.labTips.text = text;
    this.btnOk.label = label || App._T.find('ArenaTips15');
  }
}
