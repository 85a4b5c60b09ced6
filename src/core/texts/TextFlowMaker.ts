import type { TextRun, TextStyle } from '#engine';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    TextFlowMaker: TextFlowMaker;
  }
}

/**
 * Rich text from one compact string: runs are separated by "|", and a run is plain text or key=value pairs joined by
 * "&", as in "再获得|C=0x1bae2d&T=5|经验". There is no way to write these three signs inside a text.
 */
export class TextFlowMaker extends SingtonClass {
  static readonly PROP_TEXT = 'T';
  static readonly STYLE_SIZE = 'S';
  static readonly STYLE_COLOR = 'C';
  static readonly STYLE_UNDERLINE = 'U';
  static readonly STYLE_HREF = 'H';
  static readonly STYLE_STROKE = 'ST';
  static readonly STYLE_STROKE_COLOR = 'SC';

  generateTextFlow(text: string): TextRun[] {
    return text.split('|').map(segment => this.getSingleTextFlow(segment));
  }

  getSingleTextFlow(segment: string): TextRun {
    const run = { text: '', style: {} };
    for (const part of segment.split('&')) {
      const [key = '', value] = part.split('=');
      const set = setters.get(key);
      // A single letter may be a text, as the grade S is.
      if (set && value !== undefined) set(run, value);
      else run.text = key;
    }
    return run;
  }
}

type Setter = (run: TextRun & { style: TextStyle }, value: string) => unknown;

const setters = new Map<string, Setter>([
  [TextFlowMaker.PROP_TEXT, (run, value) => Object.assign(run, { text: value })],
  [TextFlowMaker.STYLE_SIZE, number('size')],
  [TextFlowMaker.STYLE_COLOR, number('textColor')],
  [TextFlowMaker.STYLE_STROKE, number('stroke')],
  [TextFlowMaker.STYLE_STROKE_COLOR, number('strokeColor')],
  [TextFlowMaker.STYLE_HREF, (run, value) => Object.assign(run.style, { href: `event:${value}` })],
  [TextFlowMaker.STYLE_UNDERLINE, (run, value) => value === 'true' && Object.assign(run.style, { underline: true })],
]);

function number(field: 'size' | 'textColor' | 'stroke' | 'strokeColor'): Setter {
  return (run, value) => {
    // biome-ignore lint/correctness/useParseIntRadix: it reads "0x…" too
    const parsed = Number.parseInt(value);
    if (!Number.isNaN(parsed)) run.style[field] = parsed;
  };
}

/** Builds one run: `new TextElement('5').bold().textColor(0x1bae2d)`. */
export class TextElement implements TextRun {
  readonly style: TextStyle = {};

  constructor(public text: string) {}

  bold(): this {
    return this.with({ bold: true });
  }
  italic(): this {
    return this.with({ italic: true });
  }
  underline(): this {
    return this.with({ underline: true });
  }
  fontFamily(fontFamily: string): this {
    return this.with({ fontFamily });
  }
  href(href: string): this {
    return this.with({ href });
  }
  size(size: number): this {
    return this.with({ size });
  }
  stroke(stroke: number): this {
    return this.with({ stroke });
  }
  strokeColor(strokeColor: number): this {
    return this.with({ strokeColor });
  }
  textColor(textColor: number): this {
    return this.with({ textColor });
  }

  private with(style: TextStyle): this {
    Object.assign(this.style, style);
    return this;
  }
}
