import { toRgb } from '../display/color.ts';
import { Ev, type StageTouch } from '../display/events.ts';
import type { Stage } from '../display/Stage.ts';
import { registerElement } from '../skin/elements.ts';
import { role } from '../skin/tokens.ts';
import { Label } from '../text/Label.ts';
import type { Line } from '../text/layoutText.ts';

/** The device's own way to type. Without one, as in tests, `enter` does what its keys would do. */
export interface Keyboard {
  /** Shows the input's text itself until `close`, and reports with the input's `enter`, `submit` and `blur`. */
  open(input: TextInput): void;
  close(): void;
}

let keyboard: Keyboard | null = null;
let focused: TextInput | null = null;

export function setKeyboard(value: Keyboard | null): void {
  keyboard = value;
}

/**
 * A text that the player can type, in the style of a label. `Ev.CHANGE` tells of what was typed; `Ev.FOCUS_IN` and
 * `Ev.FOCUS_OUT` tell of the keyboard, which a tap on the input opens and a touch elsewhere closes, `Ev.SUBMIT` of a line
 * that has ended with the Enter key.
 */
export class TextInput extends Label {
  /** 0: as many characters as the player likes. */
  maxChars = 0;
  /** The characters that can be typed, in the way of a regular expression: "0-9". Empty: all. */
  restrict = '';
  multiline = false;

  private value = '';
  private _prompt = '';
  private _password = false;
  private touchedStage: Stage | null = null;

  constructor() {
    super();
    this.verticalAlign = 'middle';
    this.on(Ev.TAP, this.focus, this);
    this.on(Ev.RESIZE, this.fit, this);
  }

  override get text(): string {
    return this.value;
  }
  override set text(value: string) {
    this.value = value === null || value === undefined ? '' : String(value);
    this.show();
  }

  /** Stands in the place of an empty text. */
  get prompt(): string {
    return this._prompt;
  }
  set prompt(value: string) {
    this._prompt = value;
    this.show();
  }

  /** Shows dots instead of the text. */
  get password(): boolean {
    return this._password;
  }
  set password(value: boolean) {
    this._password = value;
    this.show();
  }

  get focused(): boolean {
    return focused === this;
  }

  focus(): void {
    if (!this.stage || focused === this) return;
    focused?.blur();
    focused = this;
    this.touchedStage = this.stage;
    this.touchedStage.on(Ev.TOUCH_BEGIN, this.touched, this);
    keyboard?.open(this);
    this.show();
    this.emit(Ev.FOCUS_IN);
  }

  blur(): void {
    if (focused !== this) return;
    focused = null;
    this.touchedStage?.off(Ev.TOUCH_BEGIN, this.touched, this);
    keyboard?.close();
    this.show();
    this.emit(Ev.FOCUS_OUT);
  }

  /** The player has ended her line. */
  submit(): void {
    this.blur();
    this.emit(Ev.SUBMIT);
  }

  /** The player has typed: `text` is all that the input would hold now. What it may not hold is left out. */
  enter(text: string): void {
    const allowed = this.restrict ? text.replace(new RegExp(`[^${this.restrict}]`, 'gu'), '') : text;
    const kept = this.maxChars > 0 ? Array.from(allowed).slice(0, this.maxChars).join('') : allowed;
    if (kept === this.value) return;
    this.text = kept;
    this.emit(Ev.CHANGE);
  }

  protected override onRemoved(): void {
    this.blur();
  }

  private touched(touch: StageTouch): void {
    if (touch.target !== this) this.blur();
  }

  private show(): void {
    if (focused === this && keyboard) super.text = '';
    else if (this.value) super.text = this._password ? '●'.repeat(this.value.length) : this.value;
    else super.textFlow = [{ text: this._prompt, style: { textColor: toRgb(role.textDisabled) } }];
  }

  /** A long text shows its beginning; the keyboard's own field scrolls. */
  protected override fitting(lines: Line[]): Line[] {
    const { fixedHeight, size, lineSpacing } = this;
    if (!this.multiline || Number.isNaN(fixedHeight)) return lines;
    return lines.slice(0, Math.max(1, Math.floor((fixedHeight + lineSpacing) / (size + lineSpacing))));
  }

  /** A long single line is cut, not broken. */
  private fit(): void {
    this.maxWidth = this.multiline ? Number.NaN : this.fixedWidth;
  }
}

declare module '../skin/elements.ts' {
  interface Elements {
    input: TextInput;
  }
}
registerElement('input', TextInput);
