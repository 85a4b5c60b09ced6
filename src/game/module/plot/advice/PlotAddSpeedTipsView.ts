import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf } from '#common/ViewConf';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { MainUIView } from '../../mainUI/MainUIView.ts';

/** The kind of advice that speaks of products; all others speak of shops. */
const PRODUCTS = 2;

export interface PlotAddSpeedTipsView extends Parts<'PlotAddSpeedTipsViewSkin'> {}

/** The shops have to earn something before the story goes on: it tells what makes that faster, and leads there. */
export class PlotAddSpeedTipsView extends BaseUxView {
  private shop = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotAddSpeedTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btnGoto, this.goToShop);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(kind: number): void {
    super.open();
    const business = App.getModel('BusinessModel');
    const isProducts = kind === PRODUCTS;
    this.title = App._T.find('TITLE23');
    this.labDes.text = isProducts ? '研发和升级商品可以更快完成目标哦' : '提升店铺等级可以缩短预计时间哦';
    this.btnGoto.label = isProducts ? '商品升级' : '店铺升级';
    this.shop = isProducts ? business.getBusinessItemRedIndex() : business.getBusinessMinLevelIndex();
  }

  /** The chapter comes back when she leaves the shop. */
  private goToShop(): void {
    const main = () => App.ViewMgr.getView<MainUIView>('MainUIView');
    const backToCity = () => new CallFunc(() => main()?.hideChangeSceneBtn(false), App);
    const backToStory = () => {
      main()?.hideChangeSceneBtn(true);
      GameWinManager.setWinID(SystemInfo.PLOT, null, backToCity());
    };
    this.closeSelf();
    App.ViewMgr.close('PlotView');
    main()?.hideChangeSceneBtn(true);
    App.ViewMgr.open(ViewConf.NewBusinessUpgradeView, [this.shop], new CallFunc(backToStory, App));
  }
}
