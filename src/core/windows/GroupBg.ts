import { Component, type DisplayObject, type Label } from '#engine';
import { registerClasses } from '../classes.ts';

/**
 * The standard frame of a popup: with it a window pops up, and its title is `labTitle` of the frame's skin. What adorns
 * the title stands in `grpTitle`, and shows with it.
 */
export class GroupBg extends Component {
  /** Of titles that are not too long. */
  titleSize = 30;

  /** For skins of windows whose title never changes. */
  get title(): string {
    return this.part<Label>('labTitle')?.text ?? '';
  }
  set title(text: string) {
    const label = this.part<Label>('labTitle');
    if (label) label.text = text;
    const adorned = this.part<DisplayObject>('grpTitle');
    if (adorned) adorned.visible = text !== '';
  }
}

/** The standard frame of a window that fills the screen. */
export class GroupBg1 extends GroupBg {}

registerClasses({ GroupBg, GroupBg1 });
