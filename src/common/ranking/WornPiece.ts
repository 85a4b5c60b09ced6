import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import type { DisplayObject, Image, Label } from '#engine';
import { BaseItemRender } from '../widgets/BaseItemRender.ts';
import type { StarCom } from '../widgets/StarCom.ts';

/**
 * A piece that somebody else wears, locked as long as the player has none. Its skin has the parts `imgIcon`, `labName`,
 * `starCom` and `grpLock`.
 */
export abstract class WornPiece<T extends { id: number }> extends BaseItemRender<T> {
  private get row() {
    return this._data ? ClosetConfHelp.getClosetConf(this._data.id) : undefined;
  }

  override initData(): void {
    this.touchChildren = false;
    this.clickSound = true;
    this.addTouchEvent(this, this.onTouchEvent);
  }

  protected override dataChanged(): void {
    const { row } = this;
    if (!row) return;
    const { id, type, name, quality } = row;
    this.part<Image>('imgIcon')!.source = ItemConfHelp.getGarmentIcon(row, eItemType.CLOTHES);
    this.part<Label>('labName')!.text = name;
    this.part<StarCom>('starCom')!.show(quality);
    this.part<DisplayObject>('grpLock')!.visible = !App.getModel('ClosetModel').getClothesData(id, type);
  }

  protected onTouchEvent(): void {
    if (this.row) App.ViewMgr.open(App.ViewConf.ClotheTipsView, [this.row]);
  }
}
