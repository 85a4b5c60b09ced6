import { SingtonClass } from '#core/SingtonClass';
import { takeResource } from '#core/takeResource';

declare module '#core/App' {
  interface Services {
    /** The text table. */
    _T: I18NUtil;
  }
}

/** The texts of the game by their keys. */
export class I18NUtil extends SingtonClass {
  private _lang: Record<string, string> = {};

  /** Takes the table that the start-up group has brought. */
  init(): void {
    this.setTexts(takeResource<Record<string, string>>('i18n_cn_json') ?? this._lang);
  }

  setTexts(texts: Record<string, string>): void {
    this._lang = texts;
  }

  /** The text with its placeholders, "{0}" and so on, which the caller fills; undefined for a key that has none. */
  find(key: string): string {
    return this._lang[key]!;
  }
}
