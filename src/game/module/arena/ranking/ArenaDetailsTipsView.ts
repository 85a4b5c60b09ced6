import { RoomView } from '#common/RoomView';
import { Ev, type Group, type Parts } from '#engine';
import type { Actor } from '#proto/gen/arena';
import { OutfitPanel } from './OutfitPanel.ts';

export interface ArenaDetailsTipsView extends Parts<'ArenaDetailsTipsViewSkin'> {}

/** What an opponent wears for the two themes. */
export class ArenaDetailsTipsView extends RoomView {
  private panel: OutfitPanel | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaDetailsTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.panel = new OutfitPanel(this);
    this.addTouchEvent(this.btnBack, this.closeSelf);
  }

  override open(actor: Actor, themes: readonly number[] = []): void {
    super.open();
    this.panel!.show(actor, themes);
    this.addEvent(Ev.CHANGE, this.tabBar2, () => this.panel?.sortTab(actor, themes));
  }

  override close(): void {
    super.close();
    this.panel?.release();
    this.panel = null;
  }
}
