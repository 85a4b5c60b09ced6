import { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { RoleAttrConst } from '#core/RoleAttrConst';
import type { PropValue } from '#proto/gen/comm';

type Theme = 'charm' | 'grace' | 'lively';

export class ArenaConfHelp {
  /** The attribute that a theme (1, 2 or 3) asks for, by its key. */
  static getThemeStrById(theme: number): Theme {
    return RoleAttrConst.AttrName[theme + 3] as Theme;
  }

  /** What the server has reckoned, by attribute. Of two values for one the later counts. */
  static getThemeAttrs(values: readonly PropValue[]): Record<number, number> {
    const attributes: Record<number, number> = { [AttrEnum.charm]: 0, [AttrEnum.grace]: 0, [AttrEnum.lively]: 0 };
    for (const { type, value } of values) attributes[type] = value ?? 0;
    return attributes;
  }
}

registerClasses({ ArenaConfHelp });
