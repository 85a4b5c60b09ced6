import { Ease, Image, Tween } from '#engine';

/** Two pictures in one place: while one fades, the other takes its place. */
export class CrossFade {
  private other: Image | null = null;

  constructor(
    /** The one that shows, or comes. */
    public shown: Image,
    private readonly outAlpha = 0,
  ) {}

  /** At once when there is no time for it. The first picture stays above the second. */
  turnInto(source: string, ms: number, done: () => void): void {
    const outgoing = this.shown;
    if (this.other) Tween.removeTweens(this.other);
    Tween.removeTweens(outgoing);
    if (ms <= 0) {
      if (this.other) leave(this.other);
      Object.assign(outgoing, { alpha: 1, visible: true, source });
      return done();
    }
    const incoming = this.other ?? companionOf(outgoing);
    this.other = outgoing;
    this.shown = incoming;
    Object.assign(incoming, { source, alpha: this.outAlpha, visible: true });
    outgoing.alpha = 1;
    // One comes early and the other leaves late: what lies behind them never shines through.
    Tween.get(incoming).to({ alpha: 1 }, ms, Ease.cubicOut).call(done);
    Tween.get(outgoing)
      .to({ alpha: 0 }, ms, Ease.cubicIn)
      .call(() => leave(outgoing));
  }
}

/** Its picture may be needed no more. */
const leave = (image: Image) => Object.assign(image, { alpha: 0, visible: false, source: '' });

const PLACE = ['bottom', 'left', 'right', 'top', 'horizontalCenter'] as const;

/** Stands just below it, in the same place. Sizes that only its picture gives are left to the companion's own. */
function companionOf(image: Image): Image {
  const { x, y, scaleX, scaleY, ownWidth, ownHeight, includeInLayout, touchSetting, pixelHit, parent } = image;
  const companion = new Image();
  Object.assign(companion, { x, y, scaleX, scaleY, includeInLayout, touchSetting, pixelHit });
  if (!Number.isNaN(ownWidth)) companion.width = ownWidth;
  if (!Number.isNaN(ownHeight)) companion.height = ownHeight;
  for (const key of PLACE) if (!Number.isNaN(image[key])) companion[key] = image[key];
  parent!.addChildAt(companion, parent!.children.indexOf(image));
  return companion;
}
