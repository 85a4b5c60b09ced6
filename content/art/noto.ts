import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** The open signs of everyday things, "red-apple" or "violin". */
interface Signs {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}
let signs: Signs | undefined;

/** The markup of a sign, which fills 128 x 128. */
export function noto(name: string): string {
  signs ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json'), 'utf8'),
  ) as Signs;
  const icon = signs.icons[name] ?? signs.icons[signs.aliases[name]?.parent ?? ''];
  if (!icon) throw new Error(`there is no sign "${name}"`);
  return icon.body;
}
