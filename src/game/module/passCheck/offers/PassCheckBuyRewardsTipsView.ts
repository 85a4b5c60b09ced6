/*
 * Shows the extra awards of the pass levels, added up, for the offer whose number it is opened
 * with. For offer 2 they are split at the configured border level into two lists; for the other,
 * the first list is hidden and the second has everything.
 */
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import type { PassLevelConf } from '#config/rows/passCheck';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type ItemTap, type Parts } from '#engine';

/** The offer that begins higher up: what its levels bring stands apart. */
const QUICK = 2;

export interface PassCheckBuyRewardsTipsView extends Parts<'PassCheckBuyRewardsTipsViewSkin'> {}

/** All that the whole course brings besides. */
export class PassCheckBuyRewardsTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PassCheckBuyRewardsTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.title = App._T.find('TITLE19');
    // The row is looked up at the tap, so one listener per list serves whatever awards it holds
    // later.
    for (const list of [this.list, this.extraList]) {
      this.addEvent(Ev.ITEM_TAP, list, ({ itemIndex }: ItemTap) => list.getRow<SlotItem>(itemIndex)?.popupItemTips());
    }
  }

  override open(offer: number): void {
    super.open();
    const isQuick = offer === QUICK;
    const levels = PassCheckConfHelp.getPassLevelList();
    // A border of 0 sends every level above 0 to the second list. With a border of 10, level 10
    // would fall into the first list and level 11 into the second.
    const border = isQuick ? PassCheckConfHelp.getPassMiscConf().Charge2ExpLevel : 0;
    this.grpList.visible = this.grpList.includeInLayout = isQuick;
    UxUtils.setList(this.list, merged(levels.filter(({ level }) => level <= border)));
    UxUtils.setList(this.extraList, merged(levels.filter(({ level }) => level > border)));
  }
}

/** Each thing once, clothes first. */
function merged(levels: readonly PassLevelConf[]): Award[] {
  // Awards with the same type and id become one entry: counts of 3 and 5 give 8. Each is copied by
  // the spread, so the config rows keep their own counts.
  const sums = new Map<string, Award>();
  for (const award of levels.flatMap(({ extraAwards }) => extraAwards)) {
    const key = `${award.type}:${award.id}`;
    sums.set(key, { ...award, count: award.count + (sums.get(key)?.count ?? 0) });
  }
  const all = [...sums.values()];
  const isClothes = ({ type }: Award) => type === eItemType.CLOTHES;
  return [...all.filter(isClothes), ...all.filter(award => !isClothes(award))];
}
