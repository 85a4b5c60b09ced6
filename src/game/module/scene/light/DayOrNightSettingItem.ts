import type { DisplayObject } from '#engine';

/** One of the lights that the player can choose. */
export class DayOrNightSettingItem {
  readonly name: string;

  constructor(
    readonly index: number,
    readonly part: DisplayObject,
    private readonly marks: readonly DisplayObject[],
  ) {
    this.name = `item_${index}`;
  }

  get select(): boolean {
    return this.marks[0]!.visible;
  }
  set select(on: boolean) {
    for (const mark of this.marks) mark.visible = on;
  }
}
