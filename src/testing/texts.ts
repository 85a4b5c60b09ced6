const sources = import.meta.glob<{ default: Record<string, string> }>('../../content/texts/*.ts', { eager: true });

/** The demo world's text table, from its sources. */
export function worldTexts(): Record<string, string> {
  return Object.assign({}, ...Object.values(sources).map(texts => texts.default));
}
