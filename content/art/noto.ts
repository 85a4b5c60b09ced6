import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** The open signs of everyday things, "red-apple" or "violin". */
interface Signs {
  icons: Record<string, { body: string }>;
  aliases: Record<string, { parent: string }>;
}
let signs: Signs | undefined;

/** The markup of a sign, which fills 128 x 128, in the soft colours of everything else. */
export function noto(name: string): string {
  signs ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/noto/icons.json'), 'utf8'),
  ) as Signs;
  const icon = signs.icons[name] ?? signs.icons[signs.aliases[name]?.parent ?? ''];
  if (!icon) throw new Error(`there is no sign "${name}"`);
  return icon.body.replace(/(?<=(?:fill|stroke|stop-color)=")#[\da-f]{3,6}(?=")/gi, soften);
}

/** Daylight through a curtain: nothing is black, and nothing shouts. */
function soften(colour: string): string {
  const digits = colour.length === 4 ? [...colour.slice(1)].map(digit => digit + digit) : colour.match(/[\da-f]{2}/gi)!;
  const [r, g, b] = digits.map(digit => Number.parseInt(digit, 16)) as [number, number, number];
  const grey = 0.3 * r + 0.59 * g + 0.11 * b;
  const calm = (channel: number, light: number) => {
    const muted = grey + (channel - grey) * 0.8;
    return Math.round(muted + (light - muted) * (0.12 + 0.22 * (1 - grey / 255)));
  };
  const soft = [calm(r, 255), calm(g, 232), calm(b, 236)];
  return `#${soft.map(channel => channel.toString(16).padStart(2, '0')).join('')}`;
}
