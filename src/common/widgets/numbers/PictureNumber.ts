import { registerClasses } from '#core/classes';
import { Component, Image } from '#engine';

/** A digit is wider than the step to the next one: their edges overlap. */
const DIGIT = { width: 66, height: 84, step: 48 };

/** A number in painted digits, which lie in a sheet as "<font>_0" and so on. */
export class PictureNumber extends Component {
  private _text = '';
  private _font = '';

  constructor() {
    super();
    this.height = DIGIT.height;
    this.width = 0;
    this.touchEnabled = this.touchChildren = false;
  }

  /** "pvpView_json.number_sz" */
  get font(): string {
    return this._font;
  }
  set font(value: string) {
    this._font = value;
    this.write();
  }

  get text(): string {
    return this._text;
  }
  set text(value: string) {
    this._text = value;
    this.write();
  }

  private write(): void {
    this.removeChildren();
    const digits = this._font ? [...this._text] : [];
    for (const [i, digit] of digits.entries()) {
      this.addChild(Object.assign(new Image(`${this._font}_${digit}`), { x: i * DIGIT.step }));
    }
    this.width = digits.length && DIGIT.width + (digits.length - 1) * DIGIT.step;
  }
}

registerClasses({ PictureNumber });
