import { GiftBagEffect4List } from '#common/widgets/GiftBagEffect4List';
import type { Award } from '#config/rows/award';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts, TileLayout } from '#engine';

const COLUMNS = 4;
const ROW_HEIGHT = 185;
const PADDING = 66;
const MAX_HEIGHT = 676;

export interface NewBusinessItemGetTipsView extends Parts<'NewBusinessItemGetTipsViewSkin'> {}

/** New drawings, which the shops can make something from: they appear one after another. */
export class NewBusinessItemGetTipsView extends BaseUxView {
  private awards: readonly Award[] = [];
  private readonly effect: GiftBagEffect4List;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessItemGetTipsViewSkin';
    this.effect = new GiftBagEffect4List(this.list);
  }

  override open(awards: readonly Award[]): void {
    super.open();
    this.awards = [...awards];
    const lines = Math.ceil(awards.length / COLUMNS);
    this.grpItem.height = Math.min(ROW_HEIGHT * lines + PADDING, MAX_HEIGHT);
    (this.list.layout as TileLayout).requestedColumnCount = Math.min(COLUMNS, awards.length);
    this.mcEff.playFile('assets/mc/eff_reward', 1, null, false);
  }

  override showEnd(): void {
    super.showEnd();
    this.effect.updateSource(this.awards, { x: 0, y: 0 });
  }

  override close(): void {
    super.close();
    this.effect.running = false;
  }
}
