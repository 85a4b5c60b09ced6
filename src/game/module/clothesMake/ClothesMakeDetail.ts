import { BagEvents } from '#common/events/BagEvents';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { RoomView } from '#common/RoomView';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import {
  ClothesMakeConfHelp,
  ClothesMakeItemState,
  copiesOf,
  ePieceState,
  type MakeDetailData,
  type MakePiece,
} from '#config/helpers/ClothesMakeConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { eClosetSlot, eOtherJewelrySlot } from '#config/outfits/closetTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { RES_DIR_CLOSET_TYPE_ICON, RES_DIR_SHOW_ICON } from '#core/res/directories';
import { ScrollBarType } from '#core/stage/ScrollBarType';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { ColorUtil } from '#core/utils/ColorUtil';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ease, Ev, type Group, type Parts, Tween } from '#engine';
import { size } from '#engine/skin';
import type { Material } from './ClothesMakeDetailItem.ts';
import { ClothesMakeModel } from './ClothesMakeModel.ts';
import { originOf } from './origin.ts';
import { layOut, sew } from './sewing.ts';

/** The tape measure slides to what is made; its marks are finer than pieces. */
const TAPE = { whole: 1000, ms: 1000 };

export interface ClothesMakeDetail extends Parts<'ClothesMakeDetailSkin'> {}

/** The sewing machine: the pieces of one suit, what goes into each, and the one that the player makes. */
export class ClothesMakeDetail extends RoomView {
  protected override lowest = size.stage.h;
  private detail!: MakeDetailData;
  /** A row that has to come into view, once. */
  private wanted = -1;
  /** What was made of the suit when it was last shown. */
  private shownPart = -1;
  private isSewing = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesMakeDetailSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.setMoneyTopBar([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.starCoin }]);
    this.tape.maximum = TAPE.whole;
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.btnMake, this.btnMakeClick);
    this.addEvent(Ev.ITEM_TAP, this.list, this.choose);
    this.addTouchEvent(this.grpPrice, this.explainPrice);
  }

  /** Without a drawing the last one comes back; without a row, the piece at which the player was. */
  override open(detail?: MakeDetailData | null, row?: number | null): void {
    const model = App.getModel('ClothesMakeModel');
    model.makeDetailData = this.detail = detail ?? model.makeDetailData!;
    const { cfg, closetId } = this.detail;
    this.wanted = closetId ? this.pieces.findIndex(({ conf }) => conf.id === closetId) : -1;
    UxUtils.setList(this.list, this.pieces);
    this.list.selectedIndex = Math.max(0, this.wanted >= 0 ? this.wanted : (row ?? model.getRecordOpenIdMap(cfg.suitId) ?? 0)); // biome-ignore format: one rule
    super.open();
    layOut(this);
  }

  protected override addModelEvents(): void {
    const closet = App.getModel('ClosetModel');
    closet.addEventListen(ClosetEvents.UPDATE_CLOTHE, this.refresh, this);
    closet.addEventListen(ClosetEvents.ADD_CLOTHE, this.refresh, this);
    for (const event of [BagEvents.ADD_ITEMS, BagEvents.DEL_ITEM, BagEvents.UPDATE_ITEMS]) {
      App.getModel('BagModel').addEventListen(event, this.refresh, this);
    }
    const drawings = App.getModel('ClothesMakeModel');
    drawings.addEventListen(ClothesMakeModel.MAKE_CLOTHESMAKE_SUCCESS, this.refresh, this);
    drawings.addEventListen(ClothesMakeModel.MAKE_DRAWINGSE_UPDATA, this.refresh, this);
    this.show();
  }

  override close(): void {
    super.close();
    App.getModel('ClothesMakeModel').setRecordOpenIdMap(this.detail.cfg.suitId, this.list.selectedIndex);
  }

  private get pieces(): MakePiece[] {
    return ClothesMakeConfHelp.getMakeList(this.detail.cfg.suitId);
  }

  private get piece(): MakePiece | undefined {
    return this.pieces[this.list.selectedIndex];
  }

  // ---- what there is

  /** Making one piece changes many. */
  @delayFrame(1)
  private refresh(): void {
    this.show();
  }

  private show(): void {
    UxUtils.setList(this.list, this.pieces);
    if (this.wanted >= 0) App.TimerMgr.delayFrame(3, this.scrollToWanted, this);
    this.showSuit();
    this.showPiece();
  }

  private scrollToWanted(): void {
    UxUtils.scrollToIndex(this.scroller, this.list, this.wanted, false, ScrollBarType.VScrollBar);
    this.wanted = -1;
  }

  private showSuit(): void {
    const { suitId } = this.detail.cfg;
    const [made, all] = [ClosetConfHelp.getMakeSuitNum(suitId), this.pieces.length];
    const part = made / all;
    this.labSuit.text = ClosetConfHelp.getSuitConf(suitId)!.name;
    this.labMade.text = `${made}/${all}`;
    const grows = this.shownPart >= 0 && part > this.shownPart;
    this.tape.slideDuration = grows ? TAPE.ms : 0;
    this.tape.value = TAPE.whole * part;
    if (grows) this.glow.follow(this.tape);
    this.shownPart = part;
  }

  private showPiece(): void {
    const { piece } = this;
    if (!piece) return;
    const { conf, isHave } = piece;
    this.detail.closetId = conf.id;
    const isLocked = isHave === ePieceState.NO_DRAWING;
    const isMade = isHave === ePieceState.OWNED;
    this.labName.text = conf.name;
    this.imgShow.source = `${RES_DIR_SHOW_ICON}${conf.showIcon}.png`;
    this.imgType.source = `${RES_DIR_CLOSET_TYPE_ICON}tag_wb_${tagOf(conf.slot)}.png`;
    this.labCharm.text = `${conf.charm}`;
    this.labGrace.text = `${conf.grace}`;
    this.labLively.text = `${conf.lively}`;
    this.starCom.starCount = conf.quality;
    this.labUnlock.text = originOf(conf.id).long;
    ShaderUtil.setGray(this.imgShow, isLocked, ShaderUtil.GRAY_BTN_FILTERS);
    this.grpLock.visible = isLocked;
    this.imgMade.visible = isMade;
    this.btnMake.visible = !isMade;
    this.btnMake.enabled = isHave === ePieceState.MAKEABLE && !this.isSewing;
    RedPointUtils.showRedPoint2(this.btnMake, isHave === ePieceState.MAKEABLE, 0, 1, 0, 12);
    this.showMaterials(conf.id, isMade);
  }

  private showMaterials(clothesId: number, isMade: boolean): void {
    const { costs } = ClothesMakeConfHelp.getMakeClothesConf(clothesId)!;
    const materials = costs.map(([id, maxCount]): Material => ({ id, maxCount, count: copiesOf(id) }));
    UxUtils.setList(this.listMaterial, materials);
    const { price } = this;
    this.grpPrice.visible = this.grpPrice.includeInLayout = Boolean(price) && !isMade;
    if (!price) return;
    const item = ItemDataFactory.getItemData(price.id, price.type, price.count);
    this.imgPrice.source = item.iconPath;
    this.labPrice.text = `${price.count}`;
    this.labPrice.textColor = this.lacksPrice ? ColorUtil.COMMON_BUY_RED : ColorUtil.COMMON_BUY_GREEN;
  }

  /** What else the piece costs. */
  private get price(): Award | undefined {
    const { piece } = this;
    return piece && ClothesMakeConfHelp.getMakeClothesConf(piece.conf.id)?.otherCosts[0];
  }

  private get lacksPrice(): boolean {
    const { price } = this;
    return price?.type === eItemType.ITEM && App.getModel('BagModel').getItemNum(price.id) < price.count;
  }

  private explainPrice(): void {
    App.SoundMgr.playUIClick();
    const { id, type } = this.price!;
    App.ViewMgr.open(App.ViewConf.ItemTips, [id, type, null, null, 1]);
  }

  private choose(): void {
    App.SoundMgr.playUIClick();
    this.showPiece();
    Tween.get(this.grpGarment, { override: true })
      .set({ scaleX: 0.9, scaleY: 0.9 })
      .to({ scaleX: 1, scaleY: 1 }, 200, Ease.backOut);
  }

  // ---- the machine

  /** Whoever lacks the scraps hears it at once, from the server; else the needle runs first. */
  private btnMakeClick(): void {
    const { cfg, state } = this.detail;
    if (state === ClothesMakeItemState.NOT_OPEN) return App.TipsCtrl.popTip(cfg.unlock);
    const { id } = this.piece!.conf;
    const ask = () => App.getCtrl('ClothesMakeCtrl').CMakeClothesMake(id);
    if (this.lacksPrice) return ask();
    this.isSewing = true;
    this.btnMake.enabled = false;
    sew(this, () => {
      ask();
      App.Session.whenOver(() => this.rest());
    });
  }

  private rest(): void {
    this.isSewing = false;
    if (this.stage) this.showPiece();
  }
}

/** Tail, foreground and standing ornament have one tag. */
const tagOf = (slot: number) => (eOtherJewelrySlot.includes(slot) ? eClosetSlot.CLS_JEWELRY_OTHER_BAIJIAN : slot);
