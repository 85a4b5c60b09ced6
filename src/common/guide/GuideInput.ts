import { eGuideOperation } from '#config/rows/guide';
import { type DisplayObject, Ev, type Row, type StageTouch, stage, TabBar } from '#engine';
import type { SceneBuildItem } from '#game/module/scene/SceneBuildItem';
import { LongPressComponent } from '../widgets/touch/LongPressComponent.ts';
import type { NewGuideView } from './NewGuideView.ts';

const CLICK_BUILDING: typeof SceneBuildItem.CLICK_BUILDING_EVENT = 'click_building_event';

/** Hears whether the player does what a step of a tutorial asks for. */
export class GuideInput {
  private press: LongPressComponent | null = null;
  private stopListening: (() => void) | null = null;

  constructor(
    private readonly operationType: eGuideOperation,
    private readonly done: () => void,
  ) {}

  /** Any tap in the lit area, or a long one. */
  listenToArea(view: NewGuideView): void {
    this.hold(stage, touch => view.isInArea(touch.stageX, touch.stageY) && this.done());
  }

  /** A tab has to be chosen, a shop has its own tap, everything else is pressed. */
  listenTo(component: DisplayObject, view: NewGuideView): void {
    const tabBar = component.parent;
    const isTap = this.operationType === eGuideOperation.tap;
    if (isTap && tabBar instanceof TabBar) {
      const { itemIndex } = component as Row;
      if (tabBar.selectedIndex !== itemIndex) {
        return this.on(tabBar, Ev.CHANGING, () => tabBar.selectedIndex === itemIndex && this.done());
      }
    }
    if (isTap && component.name.includes('building_')) return this.on(component, CLICK_BUILDING, this.done);
    this.hold(component, ({ stageX, stageY }) => view.isInArea(stageX, stageY) && this.done());
  }

  remove(): void {
    this.press?.remove();
    this.stopListening?.();
    this.press = this.stopListening = null;
  }

  private hold(target: DisplayObject, tapped: (touch: StageTouch) => void): void {
    // Who is to scroll may touch as she likes: that step ends by itself.
    if (this.operationType === eGuideOperation.scroll) return;
    const isLong = this.operationType === eGuideOperation.hold;
    this.press = new LongPressComponent(target, this, isLong ? this.done : null, isLong ? null : tapped);
  }

  private on(target: DisplayObject, event: string, handler: () => void): void {
    target.on(event, handler, this);
    this.stopListening = () => target.off(event, handler, this);
  }
}
