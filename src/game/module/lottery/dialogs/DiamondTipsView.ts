import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { Award } from '#config/rows/award';
import type { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

export interface Exchange {
  content: string;
  /** What the player gives, and what she gets for it. */
  item1: Award;
  item2: Award;
  /** Of the buttons for yes and no. */
  btnLabels?: readonly (string | undefined)[];
  cbOk?: CallFunc | null;
  cbCancel?: CallFunc | null;
}

export interface DiamondTipsView extends Parts<'DiamondTipsViewSkin'> {}

/** Offers one currency for another. */
export class DiamondTipsView extends BaseUxView {
  private offer: Exchange | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DiamondTipsViewSkin';
  }

  /** Its buttons answer; a tap beside it only closes it. */
  protected override behindAddToStage(): void {
    this.addEvent(Ev.TAP, this.touchBg, this.closeSelf);
    this.addTouchEvent(this.eOneBtn, () => this.answer(this.offer?.cbOk));
    for (const no of [this.eTwoBtn, this.btnClose]) this.addTouchEvent(no, () => this.answer(this.offer?.cbCancel));
  }

  override open(offer: Exchange): void {
    super.open();
    this.offer = offer;
    const { content, item1, item2, btnLabels = [] } = offer;
    this.title = '紫钻不足';
    this.eTips.text = content;
    this.eTips1.text = `是否使用${item1.count}${nameOf(item1)}`;
    this.eTips2.text = `兑换${item2.count}${nameOf(item2)}`;
    this.imgIcon1.source = iconOf(item1);
    this.imgIcon2.source = iconOf(item2);
    this.eOneBtn.label = btnLabels[0] ?? '兑 换';
    this.eTwoBtn.label = btnLabels[1] ?? '取 消';
  }

  private answer(callback: CallFunc | null | undefined): void {
    callback?.exe();
    this.closeSelf();
  }
}

const itemOf = ({ id, type }: Award) => ItemDataFactory.getItemData(id, type).itemConfig;
const nameOf = (item: Award) => itemOf(item)?.name ?? '';
const iconOf = (item: Award) => ItemConfHelp.getItemIcon(itemOf(item), item.type);
