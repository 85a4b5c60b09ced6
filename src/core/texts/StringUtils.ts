import type { TextRun, TextStyle } from '#engine';
import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    StringUtils: StringUtils;
  }
}

/** The template with "{0}", "{1}" and so on replaced by the values. */
export function formatLang(template: string, ...values: readonly unknown[]): string {
  return formatLang2(template, values);
}

export function formatLang2(template: string, values: readonly unknown[]): string {
  return template.replace(/\{(\d+)\}/g, (whole, index) => (index in values ? `${values[index]}` : whole));
}

/** A player's words for marked-up text: whatever signs they hold, they stay text. */
export function plainText(words: string): string {
  return words.replace(/&/g, '&amp;').replace(/</g, '&lt;');
}

export class StringUtils extends SingtonClass {
  format = formatLang;
  formatLang = formatLang;
  formatLang2 = formatLang2;

  /**
   * Markup as runs for a label: `<font color=… size=…>` may stand within another, `<br>` breaks the line, and
   * everything else is text. `plainText` makes sure of it.
   */
  static parseHtmlText(markup: string): TextRun[] {
    const runs: TextRun[] = [];
    const styles: TextStyle[] = [{}];
    const add = (text: string) => {
      if (text) runs.push({ text: text.replace(/&(lt|amp);/g, sign), style: { ...styles.at(-1) } });
    };
    let end = 0;
    for (const tag of markup.matchAll(/<(font\b[^<>]*|\/font|br\s*\/?)>/gi)) {
      add(markup.slice(end, tag.index));
      end = tag.index + tag[0].length;
      const name = tag[1]!.toLowerCase();
      if (name.startsWith('br')) add('\n');
      else if (name.startsWith('font')) styles.push({ ...styles.at(-1), ...readStyle(name) });
      else if (styles.length > 1) styles.pop();
    }
    add(markup.slice(end));
    return runs;
  }
}

function sign(_entity: string, name: string): string {
  return name === 'lt' ? '<' : '&';
}

function readStyle(tag: string): TextStyle {
  const style: TextStyle = {};
  const color = attribute(tag, 'color');
  const size = attribute(tag, 'size');
  // Colours come as "#1bae2d" from texts, and as decimal digits from code.
  if (color) style.textColor = Number(color.replace('#', '0x'));
  if (size) style.size = Number(size);
  return style;
}

function attribute(tag: string, name: string): string | undefined {
  return new RegExp(`\\b${name}\\s*=\\s*["']?([^\\s"'/]+)`).exec(tag)?.[1];
}
