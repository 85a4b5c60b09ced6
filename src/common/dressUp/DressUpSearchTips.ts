import type { ClothSearch } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { DisplayObject, Group, Parts, StageTouch } from '#engine';

const THEMES = [1, 2, 3];
const QUALITIES = [1, 2, 3, 4, 5];

export interface DressUpSearchTips extends Parts<'DressUpSearchTipsSkin'> {}

/**
 * Asks which clothes the player looks for: those that are best at one thing, and of which qualities. Its close callback
 * gets the answer: `{ theme, quality }`.
 */
export class DressUpSearchTips extends BaseUxView {
  /** The opener's own record, which changes as she taps. */
  private search: ClothSearch = {};

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DressUpSearchTipsSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.onTap);
    const marks = [...THEMES.map(n => `grpAttr${n}`), ...QUALITIES.map(n => `grpQuality${n}`)];
    for (const name of marks) addButtonClickSound(this.part<DisplayObject>(name)!);
  }

  override open(search?: ClothSearch): void {
    super.open();
    this.title = App._T.find('TITLE13');
    this.search = search ?? {};
    // Whoever just closes the popup looks for nothing any more.
    this.answer({ theme: 0, quality: [] });
    this.showMarks();
  }

  private answer(search: ClothSearch): void {
    if (this.closeCb) this.closeCb.params = [search];
  }

  private onTap({ target }: StageTouch): void {
    const { search } = this;
    const theme = THEMES.find(n => target === this.part(`grpAttr${n}`));
    const quality = QUALITIES.find(n => target === this.part(`grpQuality${n}`));
    search.quality ??= [];
    if (target === this.btnReset || target === this.btnOk) {
      if (target === this.btnReset) Object.assign(search, { theme: 0, quality: [] });
      this.answer(search);
      return this.closeSelf();
    }
    if (theme) search.theme = theme;
    if (quality && !search.quality.includes(quality)) search.quality.push(quality);
    else if (quality) search.quality = search.quality.filter(n => n !== quality);
    this.showMarks();
  }

  private showMarks(): void {
    const { theme, quality = [] } = this.search;
    const mark = (name: string, on: boolean) => Object.assign(this.part<DisplayObject>(name)!, { visible: on });
    for (const n of THEMES) mark(`imgAttr${n}`, theme === n);
    for (const n of QUALITIES) mark(`imgQuality${n}`, quality.includes(n));
  }
}

registerClasses({ DressUpSearchTips });
