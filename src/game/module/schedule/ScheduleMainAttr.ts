import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import { clockOf, kindName, pictureOf } from './themes.ts';

export interface ScheduleMainAttr extends Parts<'ScheduleMainAttrSkin'> {}

/** The sign of a theme, as it hangs in the station. */
export class ScheduleMainAttr extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'ScheduleMainAttrSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  setMainAttr(theme: number): void {
    const { hub, face } = clockOf(theme);
    this.imgFace.source = face;
    this.imgHub.source = hub;
    this.imgSign.source = pictureOf('sign', theme);
    this.labKind.text = kindName(theme);
  }
}
