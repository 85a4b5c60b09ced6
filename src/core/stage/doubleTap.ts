import { clock, type DisplayObject, Group, stage, takerOf } from '#engine';

/** Within this time, in milliseconds, two taps on one place are a double tap. */
const DOUBLE = 300;
const SIZE = 100;
/** By then the page has heard of every finger, however long its frames are. */
const HEARD = 5000;

/**
 * It takes the fingers that come down before the end, also when they are heard later, until they go up. All others go
 * through, and so does one that is down already: its tap is the first.
 */
class Shield extends Group {
  override findTouched(...place: Parameters<Group['findTouched']>): DisplayObject | null {
    const { touchTarget } = stage;
    const isCaught = touchTarget ? touchTarget === shield : now() - stage.fingerWaited < end;
    return isCaught ? super.findTouched(...place) : null;
  }
}

/** Fingers don't wait for frames, which may be rare. */
const now = () => clock.now + clock.sinceStep();

let last = { x: 0, y: 0, at: Number.NEGATIVE_INFINITY, target: stage as DisplayObject };
let end = 0;
const shield = Object.assign(new Shield(), { touchEnabled: true, width: SIZE, height: SIZE });

/** To be told of every finger on the stage, before the button beneath it is: some act at once. */
export function touchBegan(x: number, y: number, target: DisplayObject): void {
  last = { x, y, at: now(), target };
  // A finger that drums on.
  if (target === shield) end = last.at + DOUBLE;
}

/** What a finger has just come down on, if it did so a moment ago. */
export function lastTouched(): { button: DisplayObject; x: number; y: number } | null {
  if (clock.now - last.at >= 2 * DOUBLE) return null;
  const button = takerOf(last.target);
  return button && button !== stage ? { ...last, button } : null;
}

/**
 * Something else is about to show. The second tap of a double tap still means what was there before: it doesn't reach what
 * has come beneath the finger.
 */
export function catchSecondTap(): void {
  if (clock.now - last.at >= HEARD) return;
  end = last.at + DOUBLE;
  stage.addChild(Object.assign(shield, { x: last.x - SIZE / 2, y: last.y - SIZE / 2 }));
  clock.onTick(lower);
}

function lower(): void {
  if (clock.now < end + HEARD) return;
  clock.offTick(lower);
  shield.removeFromParent();
}
