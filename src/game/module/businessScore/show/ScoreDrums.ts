import { Component, Group, Image, Label } from '#engine';
import { color } from '#engine/skin';

const COUNT = 5;
const STEP = 85;
const [WIDTH, HEIGHT] = [80, 120];
const LINE = 104;

/** The till's counter: five drums, which roll as the score goes up. */
export class ScoreDrums extends Component {
  private readonly drums = Array.from({ length: COUNT }, (_, i) => this.addChild(new Drum(i * STEP)));

  /** `isRolling`: the drums stand between two digits. */
  show(score: number, isRolling: boolean): void {
    this.drums.forEach((drum, i) => {
      const unit = 10 ** (COUNT - 1 - i);
      const exact = score / unit;
      drum.show(Math.floor(exact), isRolling ? exact % 1 : 0);
    });
  }
}

class Drum extends Group {
  private readonly digits = [0, 1].map(() => this.addDigit());

  constructor(x: number) {
    super();
    Object.assign(this, { x, width: WIDTH, height: HEIGHT, clip: { x: 0, y: 0, width: WIDTH, height: HEIGHT } });
    const [ground, shade] = ['drum_png', 'drum_shade_png'].map(source =>
      Object.assign(new Image(source), { width: WIDTH, height: HEIGHT }),
    );
    this.addChildAt(ground!, 0);
    this.addChild(shade!);
  }

  /** Leading zeros are pale. */
  show(count: number, part: number): void {
    for (const [i, digit] of this.digits.entries()) {
      const shown = count + i;
      digit.text = `${shown % 10}`;
      digit.textColor = shown ? color.blush[700] : color.plum[300];
      digit.visible = !i || part > 0;
      digit.y = 8 + (i - part) * LINE;
    }
  }

  private addDigit(): Label {
    return this.addChild(Object.assign(new Label(), { size: 88, bold: true, width: WIDTH, textAlign: 'center' }));
  }
}
