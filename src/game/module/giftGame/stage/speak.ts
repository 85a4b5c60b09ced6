import { type Group, type Label, Tween } from '#engine';
import { GiftOpenLinesMgr } from '../GiftOpenLinesMgr.ts';

/** So long a bubble stands. It fades as slowly, since a line needs two seconds to be read. */
export const STANDS = 1000;
const [COMES, FADES] = [120, 1000];
/** So many letters fit into a bubble's row. */
const SHORT = 9;

interface Speaker {
  grpTalk: Group;
  labTalk: Label;
}

/** One of the lines that he has there, besides those that are `taken`; nothing where there is none. */
export function lineOf(script: number, personality: number, taken: readonly string[] = []): string {
  const lines = GiftOpenLinesMgr.getInstance()
    .getCfg(script, personality)
    .filter(line => !taken.includes(line));
  return lines[Math.floor(Math.random() * lines.length)] ?? '';
}

export function showLine({ grpTalk, labTalk }: Speaker, line: string): void {
  labTalk.text = inTwo(line);
  grpTalk.visible = true;
  grpTalk.alpha = 0;
  Tween.get(grpTalk, { override: true }).to({ alpha: 1 }, COMES);
}

export function fadeLine({ grpTalk }: Speaker): void {
  Tween.get(grpTalk, { override: true }).to({ alpha: 0 }, FADES).set({ visible: false });
}

export function hideLine({ grpTalk }: Speaker): void {
  Tween.removeTweens(grpTalk);
  grpTalk.visible = false;
}

/** Breaks a line behind the sign that is nearest to its middle. */
function inTwo(line: string): string {
  if (line.length <= SHORT) return line;
  const half = line.length / 2;
  // He may fall silent before he goes on: "行。……够了" breaks in two places.
  const signs = [...line.matchAll(/(?:[，。！？：]+|[…—]+)”?(?![，。！？：”]|$)/g)].map(
    sign => sign.index + sign[0].length,
  );
  const breaks = signs.filter(at => Math.max(at, line.length - at) <= SHORT);
  const at = breaks.sort((a, b) => Math.abs(a - half) - Math.abs(b - half))[0] ?? Math.ceil(half);
  return `${line.slice(0, at)}\n${line.slice(at)}`;
}
