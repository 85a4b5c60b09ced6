import { App } from '#core/App';
import { listenToTaps } from '#core/stage/stageTap';
import { Component, clock, type DisplayObject, Group, Label, stage } from '#engine';
import { Sound } from '#engine/audio/Sound';
import { line, passExactly, settle } from './time.ts';

/** One picture of a film: what has happened since the one before. */
export interface Moment {
  /** In milliseconds, since the finger touched the part or the window began to open. */
  time: number;
  /** Each with the time when it began. */
  sounds: { name: string; time: number }[];
  /** Where the finger is, on the stage. */
  finger: { x: number; y: number } | null;
}

/** A tap takes so long. */
const TOUCH = 100;

let start = 0;
let finger: Moment['finger'] = null;
let sounds: Moment['sounds'] = [];

const { play } = Sound.prototype;
Sound.prototype.play = function (...args) {
  sounds.push({ name: this.name.replace(/_mp3$/, ''), time: clock.now - start });
  return play.apply(this, args);
};

/** The player has tapped before, so that sounds play, and every tap is heard. */
export function readyForTaps(): void {
  App.SoundMgr.bGetFocus = true;
  listenToTaps();
}

/** From now on time counts, and files arrive as late as wished. */
export function beginFilm(delay: number): void {
  start = clock.now;
  sounds = [];
  line.delay = delay;
}

export function endFilm(): void {
  line.delay = 0;
  if (finger) stage.touchCancel();
  finger = null;
}

export function touch(wanted: string): void {
  finger = placeOf(wanted);
  stage.touchBegin(finger.x, finger.y);
}

export async function tap(wanted: string): Promise<void> {
  const { x, y } = placeOf(wanted);
  stage.tap(x, y);
  await settle(1000);
}

export async function nextMoment(ms: number): Promise<Moment> {
  const time = clock.now - start;
  const untilRelease = finger ? Math.max(TOUCH - time, 0) : ms;
  if (finger && untilRelease < ms) {
    await passExactly(untilRelease);
    stage.touchEnd(finger.x, finger.y);
    finger = null;
    await passExactly(ms - untilRelease);
  } else await passExactly(ms);
  return { time: clock.now - start, sounds: sounds.splice(0), finger };
}

// ---- finding what shall be tapped

/** The middle of the uppermost part, row or text of that name that a finger can reach. */
function placeOf(wanted: string): { x: number; y: number } {
  let covered: DisplayObject | undefined;
  for (const object of called(wanted, stage)) {
    const { x, y } = object.localToStage(object.width / 2, object.height / 2);
    const taker = stage.objectAt(x, y);
    if (taker !== stage && (taker.isWithin(object) || object.isWithin(taker))) return { x, y };
    covered ??= taker;
  }
  if (!covered) throw new Error(`Nothing that shows is called ${wanted}`);
  throw new Error(`${wanted} cannot be tapped: ${covered.name || covered.constructor.name} takes the touch there`);
}

/** From the top down. */
function* called(wanted: string, root: DisplayObject): Generator<DisplayObject> {
  if (!root.visible) return;
  if (root instanceof Component) {
    const part = root.part<DisplayObject>(wanted);
    if (part?.visible && part.stage) yield part;
  }
  if (root instanceof Group) for (const child of root.children.toReversed()) yield* called(wanted, child);
  if (root.name === wanted || (root instanceof Label && root.text === wanted) || isRowOf(wanted, root)) yield root;
}

/** Many entries are pictures without a text: their data says which they are. */
function isRowOf(wanted: string, object: DisplayObject & { data?: unknown }): boolean {
  const { data } = object;
  return data instanceof Object && Object.values(data).flat().includes(wanted);
}
