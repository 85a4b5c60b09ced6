import type { ElementData } from '#engine/skin/data';
import type { Theme } from '#engine/skin/theme';

/** The declarations that give every skin's parts, and every component class of the game, their types. */
export function partTypes(theme: Theme, classes: Map<string, string>): string {
  const skins = Object.entries(theme).sort(([a], [b]) => (a < b ? -1 : 1));
  return [
    '// Written by tools/skins/parts.ts from the skins and the component classes.',
    'export {};',
    "declare module '#engine/skin/elements' {",
    '  interface Classes {',
    ...Array.from(classes, ([name, type]) => `    ${name}: ${type};`),
    '  }',
    '  interface SkinParts {',
    ...skins.flatMap(([name, skin]) => [
      `    ${JSON.stringify(name)}: {`,
      ...parts(skin.children).map(part => `      ${JSON.stringify(part.id)}: ${typeOf(part, theme, classes)};`),
      '    };',
    ]),
    '  }',
    '}',
    '',
  ].join('\n');
}

function parts(elements: ElementData[] = []): ElementData[] {
  return elements.flatMap(element => [...(element.id ? [element] : []), ...parts(element.children)]);
}

/** A part with a skin of its own has that skin's parts too. */
function typeOf({ tag, class: name, props }: ElementData, theme: Theme, classes: Map<string, string>): string {
  const own = name === undefined ? `Elements['${tag}']` : classes.has(name) ? `Classes['${name}']` : 'never';
  const skin = props?.skinName;
  return typeof skin === 'string' && skin in theme ? `${own} & SkinParts['${skin}']` : own;
}
