import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Award } from '#config/rows/award';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts } from '#engine';

interface TickedAward {
  isGx: boolean;
  award: Award;
}

export interface BusinessScoreRewardItemList extends Parts<'BusinessScoreRewardItemListSkin'> {}

/** What a stage brings, with its name apart; ticked off once it has been taken. */
export class BusinessScoreRewardItemList extends BaseItemRender<TickedAward> {
  constructor() {
    super();
    this.setSkin();
  }

  protected setSkin(): void {
    this.skinName = 'BusinessScoreRewardItemListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this, () => this.slot.popupItemTips());
  }

  protected override dataChanged(): void {
    const { isGx, award } = this._data!;
    this.slot.data = award;
    this.slot.part('imgGx')!.visible = isGx;
    this.labName.text = this.describe(this.slot.itemData?.itemConfig?.name ?? '', award.count);
  }

  protected describe(name: string, _count: number): string {
    return name;
  }
}

/** The count stands behind the name. */
export class BusinessScoreTipsInfoItemList extends BusinessScoreRewardItemList {
  protected override setSkin(): void {
    this.skinName = 'BusinessScoreTipsInfoItemListSkin';
  }

  protected override dataChanged(): void {
    super.dataChanged();
    this.slot.isShowCount(false);
  }

  protected override describe(name: string, count: number): string {
    return formatLang('{0}*{1}', name, count);
  }
}
