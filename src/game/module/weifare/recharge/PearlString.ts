import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, type Parts, Tween } from '#engine';

/** Of the string's 360 px: before the first pearl, and from one to the next. */
const [CLASP, PEARL] = [12, 16.8];
const PEARLS = 21;
const FILLING = 500;

export interface PearlString extends Parts<'PearlStringSkin'> {}

/** How far she is with a level of those who pay: pearl after pearl takes its colour. */
export class PearlString extends BaseUxComponent {
  private shown = 0;

  constructor() {
    super();
    this.skinName = 'PearlStringSkin';
  }

  /** From 0 to 1. What has come while she looks fills up one by one. */
  show(share: number, fills = false): void {
    const pearls = Math.floor(Math.min(1, share) * PEARLS);
    if (!fills || pearls < this.pearls) this.pearls = pearls;
    Tween.get<PearlString>(this, { override: true }).to({ pearls }, FILLING, Ease.quadOut);
  }

  get pearls(): number {
    return this.shown;
  }
  set pearls(count: number) {
    this.shown = count;
    const whole = Math.floor(count);
    const width = whole ? CLASP + whole * PEARL : 0;
    this.imgFull.clip = { x: 0, y: 0, width, height: this.imgFull.height };
  }
}
