import { Component } from './Component.ts';

/** A component with a value between two others. They may come in any order: the value is fitted when it is read. */
export abstract class Range extends Component {
  private _minimum = 0;
  private _maximum = 100;
  private _value = 0;

  get minimum(): number {
    return this._minimum;
  }
  set minimum(value: number) {
    this._minimum = value;
    this.rangeChanged();
  }

  get maximum(): number {
    return this._maximum;
  }
  set maximum(value: number) {
    this._maximum = value;
    this.rangeChanged();
  }

  get value(): number {
    return this.fit(this._value);
  }
  set value(value: number) {
    this._value = value;
    this.rangeChanged();
  }

  /** Within the range; the minimum where the range is upside down. */
  protected fit(value: number): number {
    return Math.max(this._minimum, Math.min(value, this._maximum));
  }

  /** How much of the range lies below the value, from 0 to 1. */
  protected partOf(value: number): number {
    const length = this._maximum - this._minimum;
    return length > 0 ? (this.fit(value) - this._minimum) / length : 0;
  }

  /** Overridden: shows the value, or the range, that was set. */
  protected abstract rangeChanged(): void;
}
