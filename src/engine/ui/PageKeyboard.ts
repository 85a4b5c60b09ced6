import { cssFont } from '../text/TextMeter.ts';
import { clock } from '../time/Clock.ts';
import type { Keyboard, TextInput } from './TextInput.ts';

/** So many milliseconds after its field a phone's keyboard is gone too. */
const KEYBOARD_LEAVES = 500;

/**
 * Types with a field of the page that lies exactly over the input on the canvas. So the player has the keyboard, the
 * marks and the Chinese input method of the device.
 */
export class PageKeyboard implements Keyboard {
  private field: HTMLInputElement | HTMLTextAreaElement | null = null;
  private input: TextInput | null = null;

  constructor(private readonly canvas: HTMLCanvasElement) {
    // A click on the canvas would take the focus back that its own tap has just given. The stage tells who loses it.
    canvas.addEventListener('mousedown', event => event.preventDefault());
  }

  open(input: TextInput): void {
    this.input = input;
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    this.field = field;
    if (field instanceof HTMLInputElement) field.type = input.password ? 'password' : 'text';
    if (/^[\d-]+$/.test(input.restrict)) field.inputMode = 'numeric';
    field.autocomplete = 'off';
    // An iPhone would begin an account's name with a capital letter, and find another word for a gift code.
    field.autocapitalize = 'off';
    field.setAttribute('autocorrect', 'off');
    field.value = input.text;
    field.addEventListener('input', event => {
      // Half a Chinese word is no text yet: its letters come one by one until the player has chosen.
      if (!(event as InputEvent).isComposing) this.typed();
    });
    field.addEventListener('compositionend', () => this.typed());
    field.addEventListener('keydown', event => {
      const { key, keyCode, isComposing } = event as KeyboardEvent;
      // The key that chooses a Chinese word is the input method's. Safari tells of it after the word, and only by its code.
      if (isComposing || keyCode === 229) return;
      if (key === 'Escape') input.blur();
      else if (key === 'Enter' && !input.multiline) input.submit();
    });
    field.addEventListener('blur', () => input.blur());
    Object.assign(field.style, this.style(input));
    // Beside the canvas, so that a page that turns the one turns the other.
    this.canvas.parentElement!.append(field);
    this.follow();
    clock.onTick(this.follow, this);
    field.focus();
  }

  close(): void {
    // What the input method still holds counts as typed.
    this.typed();
    const { field } = this;
    this.input = null;
    this.field = null;
    clock.offTick(this.follow, this);
    field?.remove();
    setTimeout(() => this.bringBack(), KEYBOARD_LEAVES);
  }

  /** An iPhone pushes the page up to show the field above its keyboard, and may leave it there, where no finger moves it. */
  private bringBack(): void {
    if (!this.field) window.scrollTo(0, 0);
  }

  private typed(): void {
    const { field, input } = this;
    if (!field || !input) return;
    input.enter(field.value);
    if (field.value !== input.text) field.value = input.text;
  }

  private style(input: TextInput): Partial<CSSStyleDeclaration> {
    const { size, lineSpacing, textAlign, textColor, fontFamily, bold, italic } = input;
    return {
      position: 'absolute',
      left: '0',
      top: '0',
      transformOrigin: '0 0',
      boxSizing: 'border-box',
      margin: '0',
      padding: '0',
      border: '0',
      outline: 'none',
      resize: 'none',
      // Some Safaris let nobody type where the page's text can't be selected.
      webkitUserSelect: 'text',
      background: 'transparent',
      font: cssFont({ family: fontFamily, size, bold, italic }),
      lineHeight: `${size + lineSpacing}px`,
      textAlign,
      color: `#${textColor.toString(16).padStart(6, '0')}`,
    };
  }

  /** Windows slide in, and the page changes its size when the keyboard comes. */
  private follow(): void {
    const { canvas, field, input } = this;
    if (!field || !input?.stage) return;
    const scaleX = canvas.clientWidth / input.stage.width;
    const scaleY = canvas.clientHeight / input.stage.height;
    const { a, b, c, d, tx, ty } = input.stageMatrix();
    const x = canvas.offsetLeft + tx * scaleX;
    const y = canvas.offsetTop + ty * scaleY;
    field.style.transform = `matrix(${[a * scaleX, b * scaleY, c * scaleX, d * scaleY, x, y].join()})`;
    field.style.width = `${input.width}px`;
    field.style.height = `${input.height}px`;
  }
}
