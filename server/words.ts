import { readFileSync } from 'node:fs';

const list = readFileSync(new URL('../content/files/assets/config/filterword.txt', import.meta.url), 'utf8');
const words = list
  .replace(/^\ufeff/, '')
  .split('、')
  .filter(Boolean);

/** Whether a text holds none of the words that players may not use. */
export function isClean(text: string): boolean {
  return !words.some(word => text.includes(word));
}
