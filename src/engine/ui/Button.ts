import { Ev } from '../display/events.ts';
import type { Texture } from '../display/Texture.ts';
import { registerElement } from '../skin/elements.ts';
import type { Label } from '../text/Label.ts';
import { Component } from './Component.ts';
import type { Image } from './Image.ts';
import { Press } from './Press.ts';

/**
 * Shows the states "up", "down" and "disabled" of its skin, and shrinks a little under the finger. Text and icon go to
 * the skin's parts `labelDisplay` and `iconDisplay`, whatever skin the button wears. It is touched as one thing.
 */
export class Button extends Component {
  private _label: string | undefined;
  private _icon: string | Texture | null | undefined;
  private _enabled = true;
  /** A finger that came down on the button is still on the screen. */
  private readonly press = new Press(this);

  constructor() {
    super();
    this.touchChildren = false;
    this.on(Ev.TOUCH_BEGIN, () => this.hold(true));
    for (const end of [Ev.TOUCH_END, Ev.TOUCH_RELEASE_OUTSIDE, Ev.TOUCH_CANCEL]) this.on(end, () => this.hold(false));
  }

  get label(): string {
    return this._label ?? this.part<Label>('labelDisplay')?.text ?? '';
  }
  set label(value: string) {
    this._label = value;
    const display = this.part<Label>('labelDisplay');
    if (display) display.text = value;
  }

  get icon(): string | Texture | null {
    return this._icon ?? this.part<Image>('iconDisplay')?.source ?? null;
  }
  set icon(value: string | Texture | null) {
    this._icon = value;
    const display = this.part<Image>('iconDisplay');
    if (display) display.source = value;
  }

  /** Off: the button looks disabled and takes no touches. */
  get enabled(): boolean {
    return this._enabled;
  }
  set enabled(value: boolean) {
    this._enabled = value;
    this.touchEnabled = value;
    this.invalidateState();
  }

  override getCurrentState(): string {
    return this._enabled ? (this.press.held ? 'down' : 'up') : 'disabled';
  }

  protected override skinApplied(): void {
    if (this._label !== undefined) this.label = this._label;
    if (this._icon !== undefined) this.icon = this._icon;
  }

  protected override onRemoved(): void {
    this.hold(false);
  }

  private hold(held: boolean): void {
    if (this.press.held === held) return;
    this.press.held = held;
    this.invalidateState();
  }

  /** A finger on the very edge stays on the button while that shrinks. */
  override containsPoint(x: number, y: number): boolean {
    const { zoom } = this;
    const edge = (1 - zoom) / 2;
    return super.containsPoint(x * zoom + this.width * edge, y * zoom + this.height * edge);
  }
}

/** A button that stays down: each tap changes `selected`, and `Ev.CHANGE` tells of it. */
export class ToggleButton extends Button {
  private _selected = false;

  constructor() {
    super();
    this.on(Ev.TAP, this.toggled, this);
  }

  get selected(): boolean {
    return this._selected;
  }
  set selected(value: boolean) {
    if (this._selected === value) return;
    this._selected = value;
    this.invalidateState();
  }

  /** A chosen button shows "upAndSelected" and its like where the skin has them, else "down". */
  override getCurrentState(): string {
    const state = super.getCurrentState();
    if (!this._selected) return state;
    if (this.hasState(`${state}AndSelected`)) return `${state}AndSelected`;
    return state === 'disabled' ? state : 'down';
  }

  private toggled(): void {
    this.selected = !this._selected;
    this.emit(Ev.CHANGE);
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    button: Button;
    toggle: ToggleButton;
  }
}
registerElement('button', Button);
registerElement('toggle', ToggleButton);
