import { FetterEvents } from '#common/events/FetterEvents';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type List } from '#engine';
import type { Man } from '#proto/gen/fetter';

/** What somebody has to tell: his talks, or his stories. */
export abstract class TalesPanel<Row extends { manId: number }> extends BaseUxView {
  protected man: Man | null = null;

  protected abstract get rows(): List;
  protected abstract find(manId: number): Row[];

  override open(man?: Man | null): void {
    super.open();
    this.man = man ?? null;
    if (man) UxUtils.delaySetList(this.rows, this.find(man.id));
  }

  protected override addModelEvents(): void {
    App.getModel('FetterModel').addEventListen(FetterEvents.FETTER_LIST_CHANGE, this.refresh, this);
  }

  private refresh(): void {
    if (this.man) UxUtils.setList(this.rows, this.find(this.man.id));
  }
}

/** One of them. It lights up as long as a finger presses it. */
export abstract class TaleRow<Row extends { manId: number }> extends BaseItemRender<Row> {
  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.TOUCH_BEGIN, this, () => this.light(true));
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]) {
      this.addEvent(end, this, () => this.light(false));
    }
  }

  private light(on: boolean): void {
    this.part('grpEff')!.visible = on;
  }

  protected get man(): Man | undefined {
    return App.getModel('FetterModel').getFetterManData(this.data?.manId ?? 0);
  }
}
