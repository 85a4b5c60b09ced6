/*
 * Shows one trip event as a pop-up card: a page with title, story and first award, and six picture
 * layers standing on it. Setting the data fills the card without moving it; the window that holds
 * it calls unfold and fold for the animation.
 */
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleEventConf } from '#config/rows/schedule';
import { type DisplayObject, Ease, type Parts, type StageTouch, Tween } from '#engine';

/** The page opens, then the layers of the place stand up from its fold. */
const PAGE = 260;
/**
 * Each layer starts 80 ms after the one before: layer 0 at 200, layer 5 at 200 + 5 × 80 = 600, so
 * the last one stands at 900.
 */
const LAYER = { late: 200, apart: 80, ms: 300 };
const FOLDING = 200;
const FLAT = 0.02;

export interface ScheduleLuckTaskListItem extends Parts<'ScheduleLuckTaskItemSkin'> {}

/** A card that unfolds: where she was, what happened there, and what she has brought home. */
export class ScheduleLuckTaskListItem extends BaseItemRender<ScheduleEventConf> {
  constructor() {
    super();
    this.skinName = 'ScheduleLuckTaskItemSkin';
  }

  protected override dataChanged(): void {
    const event = this._data;
    if (!event) return;
    const { name } = ScheduleConfHelp.getTaskConfByEventId(event.id)!;
    // The position in the layers list is also the file name of the picture, so the order there
    // must not change.
    this.layers.forEach((layer, i) => {
      layer.source = `assets/ui/places/luck/${event.taskId}/${i}.png`;
    });
    this.labTitle.text = `【${name}】  ${event.title}`;
    this.labDes.text = event.des;
    this.slot.data = event.awards[0]!;
    this.slot.isShowCount(false);
  }

  private get layers() {
    return [this.imgLayer0, this.imgLayer1, this.imgLayer2, this.imgLayer3, this.imgLayer4, this.imgLayer5];
  }

  protected override onClick({ target }: StageTouch): void {
    // The whole card takes the touch, so the target decides whether the award was meant.
    if (target.isWithin(this.slot)) this.slot.popupItemTips();
  }

  unfold(): void {
    rise(this.grpPage, 0, PAGE);
    this.layers.forEach((layer, i) => {
      rise(layer, LAYER.late + i * LAYER.apart, LAYER.ms);
    });
  }

  /**
   * Everything folds in the same 200 ms, and the page alone carries the callback, so done runs
   * once and not once per layer.
   */
  fold(done: () => void): void {
    for (const part of this.layers) Tween.get<DisplayObject>(part, { override: true }).to({ scaleY: FLAT }, FOLDING, Ease.quadIn); // biome-ignore format: one rule
    Tween.get<DisplayObject>(this.grpPage, { override: true }).to({ scaleY: FLAT }, FOLDING, Ease.quadIn).call(done);
  }
}

function rise(part: DisplayObject, late: number, ms: number): void {
  part.scaleY = FLAT;
  // Replacing a running tween lets a card that is still folding or rising start again from flat.
  Tween.get(part, { override: true }).wait(late).to({ scaleY: 1 }, ms, Ease.backOut);
}
