import { GiftBagEffect4List } from '#common/widgets/GiftBagEffect4List';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { RES_DIR_DRAW_SUIT_ICON, RES_DIR_MC } from '#core/res/directories';
import { deepCopy } from '#core/utils/records';
import { BaseUxView } from '#core/windows/BaseUxView';
import { fadeIn } from '#core/windows/fadeOut';
import { Ease, Ev, type Group, type ItemTap, type Parts, type TileLayout, Tween } from '#engine';

/** Further rows scroll. */
const COLUMNS = 4;
const MOST_ROWS = 2;
const ROW = 156;
const AROUND = 52;
const UNROLLING = 400;

export interface ClothesGetNewDrawingTips extends Parts<'ClothesGetNewDrawingTipsSkin'> {}

/** The drawings that the player has just got, those of one suit: she can make its clothes now. */
export class ClothesGetNewDrawingTips extends BaseUxView {
  private awards: Award[] = [];
  private effect!: GiftBagEffect4List;
  /** As far as the drawing is unrolled. */
  private readonly sheet = { height: 0 };

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesGetNewDrawingTipsSkin';
    this.touchEnabled = false;
  }

  protected override initUI(): void {
    super.initUI();
    this.effect = new GiftBagEffect4List(this.dtgList);
    this.addEvent(Ev.ITEM_TAP, this.dtgList, ({ row }: ItemTap<Award>) => (row as SlotItem).popupItemTips());
  }

  override open(awards: readonly Award[]): void {
    super.open();
    this.awards = deepCopy(awards) as Award[];
    const suit = ClosetConfHelp.getSuitConf(suitOf(this.awards[0]));
    this.grpSuit.visible = this.grpSuit.includeInLayout = Boolean(suit);
    this.imgSuit.source = suit ? `${RES_DIR_DRAW_SUIT_ICON}${suit.icon}.png` : '';
    (this.dtgList.layout as TileLayout).requestedColumnCount = Math.min(COLUMNS, awards.length);
    this.grpItem.height = AROUND + ROW * Math.min(MOST_ROWS, Math.ceil(awards.length / COLUMNS));
    App.SoundMgr.playUIGetAward();
    this.mcEff.playFile(`${RES_DIR_MC}eff_reward`, 1, null, false);
  }

  /** The drawing unrolls. */
  override showAction(style?: number): void {
    const { sheet } = this;
    const unroll = () => {
      this.grpSuit.clip = { x: -135, y: -60, width: 620, height: 60 + sheet.height };
    };
    unroll();
    fadeIn(this.grpNews);
    Tween.get(sheet, { onChange: unroll, onChangeObj: this })
      .to({ height: this.grpSuit.height }, UNROLLING, Ease.quadOut)
      .call(() => {
        this.grpSuit.clip = null;
        super.showAction(style);
      });
  }

  override showEnd(): void {
    super.showEnd();
    this.effect.updateSource(this.awards, { x: 0, y: 0 });
  }

  override close(): void {
    super.close();
    Tween.removeTweens(this.sheet);
    this.effect.running = false;
    App.TimerMgr.removeAll(this.effect);
  }
}

function suitOf(award: Award | undefined): number {
  if (!award) return 0;
  return award.type === eItemType.SUIT_DRAWING ? award.id : (ClosetConfHelp.getClosetConf(award.id)?.suitId ?? 0);
}
