import { type DisplayObject, type Group, Image, Tween } from '#engine';

const A = 'assets/ui/places/contest/';
/** The mirror in the picture of the wall: its bulbs stand along the frame, from the left foot over the top to the right. */
const FRAME = { x: 392, foot: 542, top: 74, radius: 158 };
const BULBS = 23;
const SIZE = 72;
const [SIGN, SIGN_UP] = [88, 46];
/** Between two bulbs that change. */
const STEP = 40;

function bulbAt(i: number): [x: number, y: number] {
  const { x, foot, top, radius } = FRAME;
  const side = foot - top - radius;
  const way = (i / (BULBS - 1)) * (2 * side + Math.PI * radius);
  if (way < side) return [x - radius, foot - way];
  const angle = (way - side) / radius;
  if (angle < Math.PI) return [x - Math.cos(angle) * radius, top + radius - Math.sin(angle) * radius];
  return [x + radius, top + radius + way - side - Math.PI * radius];
}

/** The mirror before which she dresses. Its bulbs tell how much of the score she has that the contest asks for. */
export class Mirror {
  private readonly bulbs: Image[];
  private readonly sign: Image;
  private lit = 0;
  private readonly steps = {};

  constructor(private readonly holder: Group) {
    this.bulbs = Array.from({ length: BULBS }, (_, i) => {
      const [x, y] = bulbAt(i);
      return holder.addChild(picture('bulb_off', { x: x - SIZE / 2, y: y - SIZE / 2, width: SIZE, height: SIZE }));
    });
    const place = { x: FRAME.x - SIGN / 2, y: FRAME.top - SIGN_UP, width: SIGN, height: SIGN };
    this.sign = holder.addChild(picture('theme_1', place));
  }

  set theme(theme: number) {
    this.sign.visible = theme > 0;
    if (theme) this.sign.source = `${A}theme_${theme}.png`;
  }

  /** One bulb after the other follows. When all are lit, they flash twice. */
  show(part: number): void {
    const wanted = Math.min(BULBS, Math.floor(part * BULBS));
    Tween.removeTweens(this.steps);
    if (wanted === this.lit) return;
    const next = () => {
      const isMore = wanted > this.lit;
      this.bulbs[isMore ? this.lit++ : --this.lit]!.source = `${A}bulb_${isMore ? 'on' : 'off'}.png`;
      if (this.lit !== wanted) this.after(next);
      else if (wanted === BULBS) this.flash();
    };
    next();
  }

  private after(then: () => void): void {
    Tween.get(this.steps).wait(STEP).call(then);
  }

  private flash(): void {
    const steps = Tween.get<DisplayObject>(this.holder, { override: true });
    for (let i = 0; i < 2; i++) steps.to({ alpha: 0.45 }, 90).to({ alpha: 1 }, 140);
  }

  stop(): void {
    for (const moving of [this.steps, this.holder]) Tween.removeTweens(moving);
  }
}

const picture = (name: string, place: object) => Object.assign(new Image(`${A}${name}.png`), place);
