import { clock, type DisplayObject, Group, Image } from '#engine';

const COUNT = 14;
/** Pixels and degrees a second, and how far the wind carries them to and fro. */
const WIND = { x: -26, y: 34, turn: 40, sway: 22 };

/** Blossoms of the street's trees, on their way down. They rest while nobody sees the street. */
export class Petals extends Group {
  private readonly petals = Array.from({ length: COUNT }, (_, i) => {
    const size = 0.7 + (i % 4) * 0.15;
    const image = new Image(i % 3 ? 'mainUI_json.petal' : 'mainUI_json.petal_light');
    this.addChild(Object.assign(image, { anchorX: 9, anchorY: 6, scaleX: size, scaleY: size }));
    // Spread over the street, so that none follows another.
    return { image, size, x: (i * 0.618) % 1, y: (i * 0.382 + 0.1) % 1 };
  });
  private time = 0;

  constructor() {
    super();
    this.touchEnabled = this.touchChildren = false;
  }

  protected override onAdded(): void {
    clock.onTick(this.drift, this);
  }

  protected override onRemoved(): void {
    clock.offTick(this.drift, this);
  }

  private drift(ms: number): void {
    for (let o: DisplayObject | null = this; o; o = o.parent) if (!o.visible) return;
    this.time += ms / 1000;
    const { width, height, time } = this;
    for (const { image, size, x, y } of this.petals) {
      image.x = within(x * width + WIND.x * size * time, width) + WIND.sway * Math.sin(time * size + 9 * x);
      image.y = within(y * height + WIND.y * size * time, height);
      image.rotation = 360 * x + WIND.turn * size * time;
      // None appears or goes at once.
      image.alpha = Math.min(1, (6 * Math.min(image.y, height - image.y)) / height);
    }
  }
}

/** Who leaves at one side comes in at the other. */
function within(place: number, length: number): number {
  return ((place % length) + length) % length;
}
