import type { Values } from './data.ts';
import { family, role, type TypeName, type } from './tokens.ts';

/** The label properties behind a text style of the design. */
export function textStyle(name: string): Values {
  const style: (typeof type)[TypeName] & { family?: keyof typeof family } = type[name as TypeName];
  if (!style) throw new Error(`No text style "${name}"`);
  return {
    size: style.size,
    lineSpacing: style.line - style.size,
    textColor: role.text,
    // The display font has one weight, which is bold already.
    ...(style.family ? { fontFamily: family[style.family] } : style.weight >= 700 ? { bold: true } : {}),
  };
}
