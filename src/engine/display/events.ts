import type { DisplayObject } from './DisplayObject.ts';
import { EngineEvent } from './Emitter.ts';

/** Names of the events that display objects and components send. */
export const Ev = {
  /** Put on the stage, and taken off it. Parents hear it before their children. */
  ADDED: 'added',
  REMOVED: 'removed',
  /** The laid-out size changed. */
  RESIZE: 'resize',
  /** The skin's parts have been assigned; later, on the first stay on the stage, the children are created. */
  SKIN: 'skin',
  CREATED: 'created',

  TOUCH_BEGIN: 'touchBegin',
  TOUCH_MOVE: 'touchMove',
  TOUCH_END: 'touchEnd',
  /** The touch was taken away: by a scroller, a lost window, a lock. No tap follows. */
  TOUCH_CANCEL: 'touchCancel',
  /** Sent to the touched object when the finger is lifted elsewhere. */
  TOUCH_RELEASE_OUTSIDE: 'touchReleaseOutside',
  TAP: 'tap',
  /** A mouse wheel turned over the object, in a page. */
  WHEEL: 'wheel',
  /** A group's `scrollX` or `scrollY` changed. */
  SCROLL: 'scroll',

  /** A value was changed by the player; CHANGING asks first and may be refused. */
  CHANGE: 'change',
  CHANGING: 'changing',
  /** An animation, a fling or a sliding value has ended. */
  END: 'end',
  COMPLETE: 'complete',
  LOOP_COMPLETE: 'loopComplete',
  ITEM_TAP: 'itemTap',
  /** A collection's items changed. */
  ITEMS: 'items',
  /** A link in a text was tapped; its data is the link's target. */
  LINK: 'link',
  /** The player has typed a line, and ended it with the key for that. */
  SUBMIT: 'submit',
  FOCUS_IN: 'focusIn',
  FOCUS_OUT: 'focusOut',
} as const;

const TOUCHES = [Ev.TOUCH_BEGIN, Ev.TOUCH_MOVE, Ev.TOUCH_END, Ev.TAP] as const;

export class StageTouch extends EngineEvent {
  declare target: DisplayObject;
  declare currentTarget: DisplayObject;

  constructor(
    type: string,
    readonly stageX: number,
    readonly stageY: number,
    readonly touchId: number,
  ) {
    super(type, undefined, true);
  }

  /** The touched point as the listener's object sees it. */
  get local(): { x: number; y: number } {
    return this.currentTarget.stageToLocal(this.stageX, this.stageY);
  }
}

export class StageWheel extends EngineEvent {
  /** How far the page would scroll, in pixels of the stage. */
  constructor(
    readonly deltaX: number,
    readonly deltaY: number,
  ) {
    super(Ev.WHEEL, undefined, true);
  }
}

export function listensToTouches(object: DisplayObject): boolean {
  return TOUCHES.some(type => object.hasListener(type));
}
