import { DressUpItemSelector } from '#common/dressUp/DressUpItemSelector';
import type { TabList } from '#common/dressUp/SelectorPages';
import { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import type { SClothe } from '#proto/gen/closet';

/** The clothes that a new player may choose from. All tabs open, and those with something for her are marked. */
export class ClientDressUpItemSelector extends DressUpItemSelector {
  protected override initUI(): void {
    const isMarked = (tab: number) =>
      this.getClothesDatasByType(tab).some(({ id }) => !this.dressUpModel.tempModel.isWear(id));
    for (const list of [this.listType, this.listTab, this.listSubType] as TabList[]) {
      Object.assign(list, { bCheckLock: false, isMarked });
    }
    super.initUI();
    this.preSetSelectorMode(false);
  }

  protected override getClothesDatasByType(slot: number): readonly SClothe[] {
    const offered = CreateRoleConfHelp.getClothesByType(slot) ?? [];
    return offered.map(({ id }) => ({ id, count: 1, dressUpStatus: 0, addTime: 0, illuStatus: 0 }));
  }
}
