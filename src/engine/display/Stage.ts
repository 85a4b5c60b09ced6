import { clock } from '../time/Clock.ts';
import type { DisplayObject } from './DisplayObject.ts';
import { EngineEvent } from './Emitter.ts';
import { Ev, StageTouch, StageWheel } from './events.ts';
import { Group } from './Group.ts';

/** Milliseconds after which a finger rests that has strayed no further than this. */
const RESTS = 500;
const STRAYS = 16;

/**
 * The root of everything that shows. The host reports its size and the player's touches, the painter reads `repaint`.
 * One finger counts at a time. One that rests gives way to the next: it may be the hand that holds the phone.
 */
export class Stage extends Group {
  /** What changed since the painter's last look. */
  readonly repaint: DisplayObject[] = [];
  /** What left the stage since then; it may have come back. */
  readonly released: DisplayObject[] = [];
  /** While it is set, touches reach nothing. */
  touchLocked = false;
  /** What acts as long as it is held sets it: the finger on it doesn't rest. The next one begins without it. */
  keepsFinger = false;
  /** Frames a second at most, whatever the screen can do. */
  frameRate = 60;
  /** Hears of each finger that comes down, before what it touches does. */
  onFinger: ((x: number, y: number, target: DisplayObject) => void) | null = null;
  /** Hears of each tap, after what was tapped: also where that keeps the tap to itself. */
  onTap: ((tap: StageTouch) => void) | null = null;

  /** Milliseconds for which the latest finger had been down before it was heard: fingers wait while a long frame lasts. */
  fingerWaited = 0;

  private finger: Finger | null = null;

  constructor(width = 720, height = 1280) {
    super();
    this.stage = this;
    this.width = width;
    this.height = height;
    this.touchEnabled = true;
    this.repaint.push(this);
  }

  resize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    this.validate();
  }

  /** The object that takes a touch at this point: the stage itself where there is nothing else. */
  objectAt(x: number, y: number): DisplayObject {
    return this.findTouched(x, y, { passive: null }) ?? this;
  }

  touchBegin(x: number, y: number, id = 0, waited = 0): void {
    if (this.touchLocked) return;
    if (this.finger) {
      if (this.keepsFinger || clock.now - this.finger.lay.since < RESTS) return;
      this.touchCancel();
    }
    this.validate();
    this.fingerWaited = waited;
    const target = this.objectAt(x, y);
    this.finger = { id, target, taker: takerOf(target), x, y, lay: { x, y, since: clock.now }, owner: null };
    this.keepsFinger = false;
    this.onFinger?.(x, y, target);
    target.emit(new StageTouch(Ev.TOUCH_BEGIN, x, y, id));
  }

  touchMove(x: number, y: number, id = 0): void {
    const { finger } = this;
    if (finger?.id !== id) return;
    if (this.touchLocked) return this.touchCancel(id);
    finger.x = x;
    finger.y = y;
    if (Math.hypot(x - finger.lay.x, y - finger.lay.y) > STRAYS) finger.lay = { x, y, since: clock.now };
    (finger.owner ?? this.objectAt(x, y)).emit(new StageTouch(Ev.TOUCH_MOVE, x, y, id));
  }

  touchEnd(x: number, y: number, id = 0): void {
    const finger = this.finger;
    if (finger?.id !== id) return;
    if (this.touchLocked) return this.touchCancel(id);
    const target = finger.owner ?? this.objectAt(x, y);
    this.finger = null;
    if (finger.owner) {
      target.emit(new StageTouch(Ev.TOUCH_END, x, y, id));
      return;
    }
    // Begun and ended on the same thing, be it on different pictures of one button.
    const tapped = finger.taker && finger.taker === takerOf(target) ? finger.taker : null;
    target.emit(new StageTouch(Ev.TOUCH_END, x, y, id));
    if (!tapped) {
      touched(finger).emit(new StageTouch(Ev.TOUCH_RELEASE_OUTSIDE, x, y, id));
      return;
    }
    const tap = new StageTouch(Ev.TAP, x, y, id);
    (finger.target === target ? touched(finger) : tapped).emit(tap);
    this.onTap?.(tap);
  }

  /** Ends the touch without a tap: the window loses it, a lock falls, it has rested. */
  touchCancel(id = this.finger?.id): void {
    const finger = this.finger;
    if (!finger || finger.id !== id) return;
    this.finger = null;
    this.tellOfCancel(finger, touched(finger));
  }

  /** What was touched hears a cancel; the rest of the touch goes to `owner` alone, wherever the finger is. */
  takeTouch(owner: DisplayObject): void {
    const finger = this.finger;
    if (!finger || finger.owner === owner) return;
    const loser = touched(finger);
    finger.owner = owner;
    this.tellOfCancel(finger, loser);
  }

  /** Scrollers watch the finger from the stage: they hear of it also when what it touched has gone. */
  private tellOfCancel({ x, y, id }: Finger, loser: DisplayObject): void {
    const cancel = new StageTouch(Ev.TOUCH_CANCEL, x, y, id);
    loser.emit(cancel);
    if (!loser.stage) this.emit(cancel);
  }

  /** What the finger that is down came down on. */
  get touchTarget(): DisplayObject | null {
    return this.finger?.target ?? null;
  }

  /** Who has taken the touch under way for itself. */
  get touchOwner(): DisplayObject | null {
    return this.finger?.owner ?? null;
  }

  wheel(x: number, y: number, deltaX: number, deltaY: number): void {
    if (!this.touchLocked) this.objectAt(x, y).emit(new StageWheel(deltaX, deltaY));
  }

  /** A finger down and up again at one place, as tests and the tutorial do it. */
  tap(x: number, y: number): void {
    this.touchBegin(x, y);
    this.touchEnd(x, y);
  }

  /** Events that concern the whole app: 'pause', 'resume'. */
  announce(type: string): void {
    this.emit(new EngineEvent(type));
  }
}

interface Finger {
  id: number;
  target: DisplayObject;
  /** What takes the touch for a target that doesn't itself. */
  taker: DisplayObject | null;
  x: number;
  y: number;
  /** Where it has been for a while. */
  lay: { x: number; y: number; since: number };
  owner: DisplayObject | null;
}

/** Who hears of the touch: a picture may be gone by now, replaced when its button went down. */
function touched({ owner, target, taker }: Finger): DisplayObject {
  return owner ?? (taker && !target.isWithin(taker) ? taker : target);
}

/** The button or row that a touch of this picture is for. */
export function takerOf(object: DisplayObject): DisplayObject | null {
  let o: DisplayObject | null = object;
  while (o && !o.touchEnabled) o = o.parent;
  return o;
}
