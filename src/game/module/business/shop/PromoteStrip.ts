import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { StringUtils } from '#core/texts/StringUtils';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ease, type Group, type Image, type Label, type List, type Scroller, stage, Tween } from '#engine';
import type { Business } from '#proto/gen/business';
import type { NewBusinessRecommendItem } from '../hot/NewBusinessRecommendItem.ts';

const OPEN = 240;
const CLOSED = 100;
/** A strip that appears grows from here. */
const SEED = 30;
const TIME = 200;

interface Parts {
  grpRecommend: Group;
  grpRail: Group;
  scrollerItems: Scroller;
  eRecommendList: List;
  imgArrow: Image;
  labHot: Label;
  labNextHot: Label;
}

/** The shop's promoted products in their show window, which the player folds and unfolds. */
export class PromoteStrip {
  /** While it opens or closes, the window takes no taps. */
  isMoving = false;
  /** The shop as it was when the strip was last laid out. */
  private last: Business | null = null;
  private isFilled = false;

  constructor(private readonly parts: Parts) {}

  show(shop: Business): void {
    const { businessId, level } = shop;
    const { proPosOpenLevel } = BusinessConfHelp.getBusinessConf(businessId)!;
    const { grpRecommend, scrollerItems } = this.parts;
    const hasJustOpened =
      this.last?.businessId === businessId && this.last.level === proPosOpenLevel - 1 && level === proPosOpenLevel;
    this.last = shop;
    // On a slow line she may be looking through the goods by now.
    const isHeld = stage.touchOwner === scrollerItems;
    if (!hasJustOpened && !isHeld) scrollerItems.viewport!.scrollY = 0;
    this.fill(businessId);
    this.showHotBuff(shop.decoration);
    grpRecommend.visible = grpRecommend.includeInLayout = level >= proPosOpenLevel;
    if (!grpRecommend.visible) return;
    const isOpen = this.settle(App.getModel('SettingModel').setOpenRecommend().isOpen);
    this.showRed(shop);
    if (!hasJustOpened) {
      grpRecommend.height = isOpen ? OPEN : CLOSED;
      return;
    }
    grpRecommend.height = SEED;
    this.moveTo(isOpen);
    for (const row of this.parts.eRecommendList.madeRows) (row as NewBusinessRecommendItem).setAnim();
  }

  fill(businessId: number): void {
    const places = App.getModel('BusinessModel').getpromotePosList(businessId);
    if (this.isFilled) UxUtils.setList(this.parts.eRecommendList, places);
    else UxUtils.delaySetList(this.parts.eRecommendList, places);
    this.isFilled = true;
  }

  toggle(): void {
    const isOpen = this.parts.eRecommendList.visible;
    this.moveTo(App.getModel('SettingModel').setOpenRecommend(!isOpen).isOpen);
  }

  private moveTo(isOpen: boolean): void {
    const { grpRecommend, eRecommendList } = this.parts;
    const height = isOpen ? OPEN : CLOSED;
    if (grpRecommend.height === height) return;
    this.settle(isOpen);
    this.isMoving = true;
    eRecommendList.visible = true;
    eRecommendList.touchChildren = false;
    Tween.get(grpRecommend, { override: true })
      .to({ height }, TIME, Ease.quadOut)
      .call(() => {
        this.isMoving = false;
        this.settle(isOpen);
      });
  }

  /** Only an open window shows what stands in it. */
  private settle(isOpen: boolean): boolean {
    const { eRecommendList, imgArrow } = this.parts;
    eRecommendList.visible = eRecommendList.touchChildren = isOpen;
    imgArrow.scaleY = isOpen ? 1 : -1;
    return isOpen;
  }

  private showHotBuff(decoration: number): void {
    const { labHot, labNextHot } = this.parts;
    const percent = (stage: number) => BusinessConfHelp.getBusinessDecorateConf(stage)?.proPosHotBuff;
    const next = percent(decoration + 1);
    labHot.textFlow = rich(`当前上架的热销商品<font color=#1bae2d>${percent(decoration) ?? 100}%</font>收益`);
    labNextHot.textFlow = rich(next ? `下一阶段：<font color=#1bae2d>${next}%</font>` : '');
  }

  /** She hasn't looked at the products of this shop on this new day. */
  private showRed({ businessId, level }: Business): void {
    const isNew = App.getModel('CommModel').IsRecommendOneRed && level > 0;
    const isRed = isNew && !App.getModel('BusinessModel').getIsCityOneOpen(businessId);
    RedPointUtils.showRedPoint2(this.parts.grpRail, isRed, 0, 1, 8, 70);
  }
}

const rich = (text: string) => StringUtils.parseHtmlText(text);
