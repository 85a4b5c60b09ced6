import { balanceOf, shortOf } from '#common/buy/money';
import { AD_ITEM_ID, AdType } from '#config/AdType';
import { eChat } from '#config/chatTypes';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType, eVirtualType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { eBonus, eCard } from '#config/rules/privilegeCards';
import { discounted } from '#config/rules/tokenPacks';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import { ColorUtil } from '#core/utils/ColorUtil';
import { openDiamonds } from '#core/utils/diamonds';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';

/** What has been missed: a day of the calendar, or a gift at the window. */
enum eMissed {
  DAY = 1,
  GIFT = 2,
}
const KINDS = {
  [eMissed.DAY]: { title: '补签', verb: '补签', advert: AdType.SIGN_IN },
  [eMissed.GIFT]: { title: '每日好礼补领', verb: '补领', advert: AdType.DAILY_GIFT },
};
/** What the callback is told: she pays. */
const PAID = 2;
/** Without the tick box between the two ways and their buttons it is lower. */
const HEIGHT = { choice: 640, voucher: 580 };

type Count = readonly [left: number, total: number];
type Parameters = [
  type: eMissed,
  price: Award | null | undefined,
  paid: Count,
  free: Count,
  callback: (type: number) => void,
  receiver: object,
  giftId?: number,
];

export interface WeifareMakeUpTipsView extends Parts<'WeifareMakeUpTipsViewSkin'> {}

/** What she has missed, for diamonds or for a film; a coupon takes the film's place. */
export class WeifareMakeUpTipsView extends BaseUxView {
  private asked!: Parameters;
  private coupons = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WeifareMakeUpTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.cboxAd.selected = true;
    this.addTouchEvent(this.btnBuy, this.buy);
    this.addTouchEvent(this.btnAd, this.watch);
  }

  override open(...asked: Parameters): void {
    super.open();
    this.asked = asked;
    const [type, price, paid, free] = asked;
    const { title, verb } = KINDS[type];
    const { isVoucher } = this;
    this.coupons = App.getModel('BagModel').getItemNum(AD_ITEM_ID);
    this.title = title;
    this.labDis.text = formatLang(isVoucher ? '可使用观影券或紫钻进行{0}' : '可选择观看视频或消耗紫钻进行{0}', verb);
    this.labDis.size = isVoucher ? 28 : 24;
    this.btnBuy.label = `紫钻${verb}`;
    this.btnAd.skinName = isVoucher ? 'ComBtn2Skin' : 'ComPlayBtnSkin';
    this.btnAd.icon = 'kit_json.glyph_play_w';
    this.btnAd.label = `${isVoucher ? '观影券' : '免费'}${verb}`;

    this.cboxAd.visible = !isVoucher;
    this.grpShowAction.height = isVoucher ? HEIGHT.voucher : HEIGHT.choice;
    const color = tintOf(this.coupons);
    this.cboxAd.labelDisplay.textFlow = StringUtils.parseHtmlText(
      `消耗观影券代替(剩余<font color=${color}>${this.coupons}</font>张)`,
    );
    this.grpCoupon.visible = isVoucher;
    this.imgCoupon.source = ItemDataFactory.getItemData(AD_ITEM_ID, eItemType.ITEM).iconPath;
    this.grpPrice.visible = Boolean(price);
    if (price) this.imgPrice.source = ItemDataFactory.getItemData(price.id, price.type).iconPath;
    this.labPrice.text = `${this.cost}`;
    this.grpCheaper.visible = this.tenths > 0 && !AppVars.isAd;
    this.labCheaper.text = `${this.tenths}折`;
    this.labPaid.textFlow = countLine(paid);
    this.labFree.textFlow = countLine(free);
  }

  private get isVoucher(): boolean {
    return App.getModel('AchieveModel').getIsVoucher();
  }

  /** 0 where nothing makes it cheaper. */
  private get tenths(): number {
    return this.asked[0] === eMissed.GIFT
      ? Math.max(0, WeifareConfHelp.getMonthCardBuff(eBonus.MISSED_GIFTS, eCard.WEEK))
      : 0;
  }

  private get cost(): number {
    return discounted(this.asked[1]?.count ?? 0, this.tenths || 10);
  }

  private buy(): void {
    const [, price, [left], , callback, receiver] = this.asked;
    if (left <= 0 || !price) return App.TipsCtrl.popTip(App._T.find('PopTips47'));
    if (balanceOf(price) >= this.cost) {
      callback.call(receiver, PAID);
      this.closeSelf();
    } else if (price.type === eItemType.VIRTUAL_MONEY && price.id === eVirtualType.diamond) {
      openDiamonds(this.cost, new CallFunc(this.closeSelf, this));
    } else {
      const { itemConfig } = ItemDataFactory.getItemData(price.id, price.type);
      App.TipsCtrl.popTip(shortOf(itemConfig?.name ?? ''));
    }
  }

  /** The server makes it up when the film has been seen, or the coupon taken. */
  private watch(): void {
    const { asked, isVoucher } = this;
    const [type, , , [left], , , giftId] = asked;
    if (left <= 0) return App.TipsCtrl.popTip(App._T.find('PopTips48'));
    const { advert } = KINDS[type];
    const words = type === eMissed.GIFT ? [String(giftId)] : [];
    if (!isVoucher && !this.cboxAd.selected) {
      App.getCtrl('ChatCtrl').CChat(eChat.Commands, `@ad ${advert} ${words.join('')}`);
    } else if (this.coupons > 0) {
      App.getCtrl('CommCtrl').CUseADCouponItem(advert, words);
    } else {
      const again = () => App.ViewMgr.open(App.ViewConf.WeifareMakeUpTipsView, asked);
      App.ViewMgr.open(App.ViewConf.ItemTips, [AD_ITEM_ID, eItemType.ITEM], new CallFunc(again, App.ViewMgr));
    }
    this.closeSelf();
  }
}

function countLine([left, total]: Count) {
  return StringUtils.parseHtmlText(`剩余次数<font color=${tintOf(left)}>${left}</font>/${total}次`);
}

const tintOf = (left: number) => (left > 0 ? 0x17af28 : ColorUtil.COMMON_STROKE_RED);
