import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import type { BusinessScoreConf } from '#config/rows/BusinessScoreConf';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { Ev, type ItemTap, type Parts } from '#engine';
import { showAwards } from './awards.ts';

const HEIGHT = 163;
const MIDDLE = HEIGHT / 2;

export interface BusinessScoreRewardList extends Parts<'BusinessScoreRewardListSkin'> {}

export class BusinessScoreRewardList extends BaseItemRender<BusinessScoreConf> {
  constructor() {
    super();
    this.skinName = 'BusinessScoreRewardListSkin';
  }

  override initData(): void {
    this.addEvent(Ev.ITEM_TAP, this.listAwards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  protected override dataChanged(): void {
    const { id, num, award } = this._data!;
    const passed = App.getModel('BusinessScoreModel').getProcessesData(id)?.process ?? 0;
    this.labStage.text = formatLang(App._T.find('BusinessScoreTips10'), num);
    this.imgTaken.visible = passed >= num;
    showAwards(this.listAwards, award, passed >= num);
    this.drawLine(num === 1, num === BusinessScoreConfHelp.getBusinessScoreConfCnt(id), passed);
  }

  /** From the first stage's middle to the last one's, filled as far as the shop has come. */
  private drawLine(isFirst: boolean, isLast: boolean, passed: number): void {
    const { num } = this._data!;
    const piece = isFirst || isLast ? 1 : 2;
    const top = isFirst ? MIDDLE : 0;
    const full = isLast ? MIDDLE : HEIGHT;
    const filled = passed > num ? full : MIDDLE;
    this.imgFill.visible = passed >= num;
    for (const [line, kind, end] of [
      [this.imgTrack, 'di', full],
      [this.imgFill, 'hong', filled],
    ] as const) {
      line.source = `businessScore_json.progress-bar_${kind}_${piece}`;
      // Its round end is above; the last one stands on its head.
      Object.assign(line, { height: end - top, y: isLast ? end : top, scaleY: isLast ? -1 : 1 });
    }
  }
}
