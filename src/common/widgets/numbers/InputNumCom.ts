import { registerClasses } from '#core/classes';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ev, type Parts } from '#engine';

export interface InputNumCom extends Parts<'InputNumComSkin'> {}

/**
 * A number that the player types, or changes in steps. It always lies between 0 and `maxNum`: a number set beyond that
 * is refused, so set the maximum first.
 */
export class InputNumCom extends BaseUxComponent {
  static readonly NUMBER_CHANGE_EVENT = 'NUMBER_CHANGE_EVENT';

  /** Called when the "+" would go beyond the maximum. */
  refuse: (() => void) | null = null;

  private _num = 0;
  private _maxNum = 99;
  private _add_num = 1;

  constructor() {
    super();
    this.skinName = 'InputNumComSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addEvent(Ev.CHANGE, this.editNum, this.onTyped);
    this.addTouchEvent(this.btnReduce, this.reduce);
    this.addTouchEvent(this.btnAdd, this.add);
    this.add_num = this._add_num;
    this.editNum.text = String(this._num);
  }

  get num(): number {
    return this._num;
  }
  set num(value: number) {
    if (!(value >= 0 && value <= this._maxNum) || value === this._num) return;
    this.change(value);
    this.editNum.text = String(value);
  }

  get maxNum(): number {
    return this._maxNum;
  }
  set maxNum(value: number) {
    if (value === this._maxNum) return;
    this._maxNum = value;
    if (value < this._num) this.num = value;
  }

  /** How far a button goes. Only single steps leave the number to the keyboard. */
  get add_num(): number {
    return this._add_num;
  }
  set add_num(value: number) {
    this._add_num = value;
    this.editNum.touchEnabled = value === 1;
  }

  private reduce(): void {
    this.num = this._num - this._add_num;
  }

  private add(): void {
    if (this._num + this._add_num > this._maxNum) this.refuse?.();
    this.num = this._num + this._add_num;
  }

  private onTyped(): void {
    const { text } = this.editNum;
    const typed = Number.parseInt(text, 10) || 0;
    if (String(typed) !== text) this.editNum.text = String(typed);
    if (typed < 0 || typed > this._maxNum) {
      this.change(this._maxNum);
      this.editNum.text = String(this._maxNum);
    } else if (typed !== this._num) this.change(typed);
  }

  private change(value: number): void {
    this._num = value;
    this.emit(InputNumCom.NUMBER_CHANGE_EVENT, {});
  }
}

registerClasses({ InputNumCom });
