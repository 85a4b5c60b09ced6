import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import type { AdCouponBaseView } from '#common/advert/AdCouponBaseView';
import { BusinessEvents } from '#common/events/BusinessEvents';
import { AdType } from '#config/AdType';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { CommonUtils } from '#core/utils/CommonUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { Ev, type Group, type ItemTap, type Parts, Tween } from '#engine';
import type { Business } from '#proto/gen/business';
import type { NewBusinessRecommendItem2 } from './NewBusinessRecommendItem2.ts';
import type { NewBusinessRecommendList, PromotableProduct } from './NewBusinessRecommendList.ts';

/** How long the chalk takes for a word. */
const CHALK = 600;

export interface NewBusinessRecommendTipsView extends Parts<'NewBusinessRecommendTipsViewSkin'> {}

/** The shop's window: the player chooses what stands there, and finds out what the public likes today. */
export class NewBusinessRecommendTipsView extends BaseUxView {
  private businessId = 0;
  /** The place that the next tapped product goes to. */
  private chosen = 0;
  private hasProducts = false;
  private readonly places: NewBusinessRecommendItem2[];

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessRecommendTipsViewSkin';
    this.places = [this.place1, this.place2, this.place3, this.place4, this.place5];
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = App._T.find('BusinessRecommendTips2');
    for (const [i, place] of this.places.entries()) {
      this.addTouchEvent(place, () => this.choose(i));
    }
    this.addTouchEvent(this.btnAnalyse, this.analyse);
    this.addEvent(Ev.ITEM_TAP, this.eProductList, this.put);
  }

  override showAction(): void {
    super.showAction(VIEW_ACTION_SCALE);
  }

  override open({ businessId, decoration }: Business): void {
    this.businessId = businessId;
    this.imgWall.source = `wall_${businessId}_jpg`;
    this.imgWindow.source = `sales_${businessId}_jpg`;
    this.imgAwning.source = `awning_${businessId}_png`;
    const factor = (BusinessConfHelp.getBusinessDecorateConf(decoration)?.proPosHotBuff ?? 100) / 100;
    const note = formatLang(App._T.find('BusinessRecommendTips1'), factor);
    this.labNote.textFlow = App.TextFlowMaker.generateTextFlow(note);
    this.btnAnalyse.visible = false;
    super.open();
    this.setActionScale(this.btnAnalyse);
  }

  protected override addModelEvents(): void {
    const model = App.getModel('BusinessModel');
    model.addEventListen(BusinessEvents.BUSINESS_LIST_CHANGE, this.setUp, this, true);
    model.addEventListen(BusinessEvents.PROMOTEPOS_UPDATE_CHANGE, this.onPromotion, this);
    model.addEventListen(BusinessEvents.ANALYSE_STATUS_UPDATE_CHANGE, this.showAnalysis, this);
    model.addEventListen(BusinessEvents.BUSINESS_INFO, this.showQuota, this, true);
  }

  override showEnd(): void {
    super.showEnd();
    App.getModel('BusinessModel').setRecommendTipsViewOpened(this.businessId);
  }

  private get shop(): Business {
    return App.getModel('BusinessModel').getBusinessData(this.businessId)!;
  }

  private setUp(): void {
    this.showAnalysis();
    this.showPlaces();
  }

  // ---- what the public likes

  private get quota(): number {
    return App.getModel('BusinessModel').getBusinessInfo()?.analyseQuota ?? 0;
  }

  private showQuota(): void {
    const most = BusinessConfHelp.getBusinessCommConf().adAnalyseTimes;
    this.labQuota.textFlow = App.TextFlowMaker.generateTextFlow(
      formatLang('分析次数：|C=0x17AF28&T={0}|/{1}', this.quota, most),
    );
  }

  private analyse(): void {
    if (this.quota) return App.getCtrl('BusinessCtrl').CBusinessAnalyseHotProduct(this.businessId);
    const dialog = App.ViewMgr.open<AdCouponBaseView>(App.ViewConf.AdCouponBaseView, [AdType.HOT_PRODUCTS]);
    if (!dialog) return;
    const most = BusinessConfHelp.getBusinessCommConf().adAnalyseTimes;
    const isVoucher = App.getModel('AchieveModel').getIsVoucher();
    dialog.setTitle('热销商品');
    dialog.setItemCount(`分析次数：<font color=#d34141>${this.quota}</font>/${most}`);
    dialog.setDis(isVoucher ? '使用1张观影券兑换分析次数7次' : '观看视频可免费获得分析次数7次');
  }

  /** The answer to the player's own question comes with a show. */
  private showAnalysis(): void {
    if (this.btnAnalyse.visible && this.shop.analyseStatus) return this.playAnalysis();
    this.showAnswer();
  }

  private showAnswer(): void {
    const { analyseStatus, hotProductType } = this.shop;
    this.btnAnalyse.visible = !analyseStatus;
    const type = analyseStatus ? BusinessConfHelp.getBusinessProductTypeConf(hotProductType) : undefined;
    this.labHotType.text = type?.name ?? '?';
    this.showProducts();
  }

  private playAnalysis(): void {
    this.btnAnalyse.visible = false;
    const light = this.grpEff.addChild(new CommonDBEffect(CommonUtils.getDBEffectData('fenxi_1')));
    light.scaleX = light.scaleY = 2;
    light.play('effect', 1);
    const done = () => {
      light.release();
      light.removeFromParent();
      if (!this.stage) return;
      this.showAnswer();
      this.writeAnswer();
    };
    App.ViewMgr.open(App.ViewConf.NewBusinessRecommendAnimTipsView, [], new CallFunc(done, this));
  }

  /** With chalk, a letter at a time. */
  private writeAnswer(): void {
    const { labHotType } = this;
    labHotType.shown = 0;
    Tween.get(labHotType, { override: true })
      .to({ shown: labHotType.text.length }, CHALK)
      .set({ shown: Number.POSITIVE_INFINITY });
  }

  // ---- what stands in the window

  private showPlaces(): void {
    const entries = App.getModel('BusinessModel').getpromotePosList(this.businessId);
    this.places.forEach((place, i) => {
      place.visible = entries[i] !== undefined;
      if (entries[i]) place.data = entries[i];
    });
    const free = entries.findIndex(({ id, data }) => this.isOpen(id) && !data?.productId);
    this.choose(free < 0 ? this.chosen : free);
  }

  private onPromotion(): void {
    this.showPlaces();
    this.showProducts();
  }

  private isOpen(place: number): boolean {
    return BusinessConfHelp.getBusinessProPosIsLock(this.businessId, place)[0];
  }

  private choose(index: number): void {
    if (!this.isOpen(index + 1)) return;
    this.chosen = index;
    for (const [i, place] of this.places.entries()) place.choose(i === index);
  }

  private showProducts(): void {
    const { level, decoration, promotePosList, hotProductType, analyseStatus } = this.shop;
    const made = BusinessConfHelp.getBusinessProductConfMap(this.businessId, level).filter(product => product.level);
    const proPosHotBuff = BusinessConfHelp.getBusinessDecorateConf(decoration)?.proPosHotBuff ?? 100;
    const products = made.map((data): PromotableProduct => {
      const isLogo = promotePosList.some(place => place.productId === data.productId);
      const isRecommend = BusinessConfHelp.getBusinessProductConf(data.productId)!.typeId === hotProductType;
      return { data, proPosHotBuff, isLogo, isRecommend, analyseStatus };
    });
    if (this.hasProducts) UxUtils.setList(this.eProductList, products);
    else UxUtils.delaySetList(this.eProductList, products);
    this.hasProducts = true;
  }

  /** What stands on the chosen place already is taken away. */
  private put({ item, row }: ItemTap<PromotableProduct>): void {
    const id = this.chosen + 1;
    const { productId } = item.data;
    const now = this.shop.promotePosList.find(place => place.id === id)?.productId;
    const isTaken = now === productId;
    App.getCtrl('BusinessCtrl').CBusinessSetPromotePos(this.businessId, { id, productId: isTaken ? 0 : productId });
    if (!isTaken) this.places[this.chosen]!.receive((row as NewBusinessRecommendList).imgIcon);
  }
}
