import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import type { eCard } from '#config/rules/privilegeCards';
import { formatLang2, StringUtils } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

/** Missed gifts of the day: cheaper, or for nothing. */
const MISSED_GIFTS = 16;

interface Privilege {
  type: eCard;
  id: number;
  p: number[];
}

export interface MonthCardList extends Parts<'MonthCardListSkin'> {}

/** One thing that a privilege card allows. */
export class MonthCardList extends BaseItemRender<Privilege> {
  constructor() {
    super();
    this.skinName = 'MonthCardListSkin';
  }

  protected override dataChanged(): void {
    if (this._data) this.labText.textFlow = StringUtils.parseHtmlText(textOf(this._data));
  }
}

function textOf({ type, id, p }: Privilege): string {
  if (id === MISSED_GIFTS && p[0] === 0) return '每日好礼免费补签';
  const { des } = WeifareConfHelp.getPrivilegeBonusTypeConf(id) ?? { des: [] };
  return formatLang2(des[type - 1] || des[0] || '', p);
}
