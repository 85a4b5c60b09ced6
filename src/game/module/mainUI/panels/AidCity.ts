import { GameWinManager } from '#common/unlock/GameWinManager';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { eFirstCharge } from '#config/chargeTypes';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { CommodityShopConfHelp } from '#config/helpers/CommodityShopConfHelp';
import type { EntryConf } from '#config/rows/mainUI';
import { App } from '#core/App';
import { RES_DIS_SYS_BTN } from '#core/res/directories';
import { type DisplayObject, type Parts, Tween } from '#engine';
import { redRuleOf } from '../entries/entryReds.ts';
import { setPressEffect } from '../pressEffect.ts';
import { RedWatch } from '../redPoints.ts';

const FADE = 200;

/** Activities that come to an end, and whether they have. */
const endings: Record<string, () => boolean> = {
  FirstChargeView: () => App.getModel('FirstChargeModel').getFirstState() === eFirstCharge.CLAIMED,
  CommodityShopView: () => !CommodityShopConfHelp.getIsShow(),
  BeginnerLoginView: () => !BeginnerLoginConfHelp.getIsShow(),
};

export interface AidCity extends Parts<'AidCitySkin'> {}

/** An entry of the main screen's menus: the way into a system, or the announcement of one. */
export class AidCity extends BaseItemRender<EntryConf> {
  protected isPreviewed = false;
  private readonly reds = new RedWatch(red => {
    this.eRedImage.visible = red;
  });

  constructor() {
    super();
    this.touchChildren = false;
    this.skinName = this.ownSkin;
  }

  protected get ownSkin(): string {
    return 'AidCitySkin';
  }

  /** Its name has another picture while the system is only announced. */
  protected get hasFadedName(): boolean {
    return true;
  }

  /** What the entry shows; others find a system's place by it. */
  get dataInfo(): EntryConf | null {
    return this._data;
  }

  protected override dataChanged(): void {
    const row = this._data;
    this.removeAllListener();
    Tween.removeTweens(this);
    this.visible = this.includeInLayout = row !== null && this.isShown(row);
    if (!row) return;
    this.isPreviewed = GameWinManager.getWinIsPreview(row.sysId);
    // The tutorial points at it by this name.
    this.name = `aidCity_${row.id}`;
    this.alpha = 1;
    this.grpLogo.visible = this.isPreviewed;
    setPressEffect(this, !this.isPreviewed);
    this.showPictures(row);
    this.reds.watch(redRuleOf(row));
  }

  protected isShown({ sysId }: EntryConf): boolean {
    return GameWinManager.getIsShow(sysId);
  }

  /** Its name, with what belongs to it. */
  private get sign(): DisplayObject {
    return this.part('grpZi') ?? this.imgText;
  }

  protected showPictures({ showIcon, showeff }: EntryConf): void {
    const variant = this.isPreviewed ? '2' : '';
    this.iconDisplay.source = `${RES_DIS_SYS_BTN}${showIcon}${variant}.png`;
    this.imgText.source = `${RES_DIS_SYS_BTN}wb_${showIcon}${this.hasFadedName ? variant : ''}.png`;
    const [icon, name] = this.isPreviewed ? ['', ''] : showeff;
    this.iconDisplay.visible = !icon;
    this.sign.visible = !name;
    play(this.clipTimeLimitGift, icon);
    play(this.clipTimeLimitZi, name);
  }

  /** Still pictures again: it has drawn enough attention. */
  clear(): void {
    this.iconDisplay.visible = this.sign.visible = true;
    play(this.clipTimeLimitGift, '');
    play(this.clipTimeLimitZi, '');
  }

  protected override onClick(...args: Parameters<BaseItemRender['onClick']>): void {
    this.clear();
    super.onClick(...args);
  }

  /** Calls back when an entry that has come to its end has faded away; else at once. Its open window goes first. */
  setCloseAnim(done: () => void): void {
    const window = this._data?.entrance[0] ?? '';
    if (App.ViewMgr.isShow(window) || !endings[window]?.()) return done();
    Tween.get<DisplayObject>(this, { override: true }).to({ alpha: 0 }, FADE).call(done);
  }

  removeAllListener(): void {
    this.reds.stop();
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.removeAllListener();
  }
}

function play(clip: MovieClipSetter, name: string): void {
  clip.visible = name !== '';
  if (!name) return clip.stop();
  clip.effectSource = name;
  clip.playCount = -1;
  clip.play();
}
