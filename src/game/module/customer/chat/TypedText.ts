import { App } from '#core/App';
import type { Label } from '#engine';

const PACE = 3;
const WIDEST = 360;

/** Gives a label the room that the text takes, which is no wider than this. */
export function fitTo(label: Label, measure: Label, text: string, widest: number): void {
  measure.width = Number.NaN;
  measure.text = text;
  measure.width = label.width = Math.min(widest, Math.ceil(measure.width));
  label.height = Math.ceil(measure.height);
}

/** Writes a text letter by letter, in a bubble that already has its size. */
export class TypedText {
  private rest: string[] = [];

  constructor(
    private readonly label: Label,
    /** Never shown: it tells how much room a text takes. */
    private readonly measure: Label,
    private readonly done: () => void,
  ) {}

  get isTyping(): boolean {
    return this.rest.length > 0;
  }

  show(text: string, letterByLetter: boolean): void {
    this.stop();
    const { label, measure } = this;
    fitTo(label, measure, text, WIDEST);
    label.text = letterByLetter ? '' : text;
    if (!letterByLetter) return;
    this.rest = [...text];
    App.TimerMgr.doFrame(PACE, 0, this.type, this);
  }

  private type(): void {
    this.label.text += this.rest.shift() ?? '';
    if (this.rest.length) return;
    this.stop();
    this.done();
  }

  stop(): void {
    this.rest = [];
    App.TimerMgr.remove(this.type, this);
  }
}
