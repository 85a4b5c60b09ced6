import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { Ev, type Image, type ItemTap, type Label, type List } from '#engine';
import { BaseItemRender } from './BaseItemRender.ts';
import type { SlotItem } from './slots/SlotItem.ts';
import { showAwards } from './slots/showAwards.ts';

const HEIGHT = 163;
const MIDDLE = HEIGHT / 2;

/** A stage of something that is climbed, with what it brings, on the line that leads through all. Its skin is a `Stage`. */
export abstract class StageRow<T> extends BaseItemRender<T> {
  private get awards(): List {
    return this.part<List>('listAwards')!;
  }

  override initData(): void {
    this.addEvent(Ev.ITEM_TAP, this.awards, ({ row }: ItemTap) => (row as SlotItem).popupItemTips());
  }

  /** The stage `num` of `count`, when she has passed so many. */
  protected showStage(num: number, count: number, passed: number, awards: readonly Award[]): void {
    this.part<Label>('labStage')!.text = formatLang(App._T.find('BusinessScoreTips10'), num);
    this.part<Image>('imgTaken')!.visible = passed >= num;
    showAwards(this.awards, awards, passed >= num);
    this.drawLine(num, num === count, passed);
  }

  /** From the first stage's middle to the last one's, filled as far as she has come. */
  private drawLine(num: number, isLast: boolean, passed: number): void {
    const isFirst = num === 1;
    const piece = isFirst || isLast ? 1 : 2;
    const top = isFirst ? MIDDLE : 0;
    const full = isLast ? MIDDLE : HEIGHT;
    const filled = passed > num ? full : MIDDLE;
    const fill = this.part<Image>('imgFill')!;
    fill.visible = passed >= num;
    for (const [line, kind, end] of [
      [this.part<Image>('imgTrack')!, 'di', full],
      [fill, 'hong', filled],
    ] as const) {
      line.source = `businessScore_json.progress-bar_${kind}_${piece}`;
      // Its round end is above; the last one stands on its head.
      Object.assign(line, { height: end - top, y: isLast ? end : top, scaleY: isLast ? -1 : 1 });
    }
  }
}
