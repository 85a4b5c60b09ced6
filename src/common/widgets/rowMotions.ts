import { type DisplayObject, Ease, type EaseFunction, Tween } from '#engine';

/** How a row's content comes in when the row gets its first record. */
export enum eRunActionType {
  Null = 0,
  /** From the right, fading in, each row a little later than the one above. */
  EnterEff1 = 1,
  /** Upwards or downwards to its place, by its side of the list's `initIndex`. */
  EnterEff2 = 2,
  /** From the right and the left in turn. */
  EnterEff3 = 3,
  /** Growing. */
  EnterEff4 = 4,
  EnterEff5 = 5,
}

export type Done = (() => void) | null | undefined;

/** The fields in which a row's content moves. */
type Place = Partial<Record<'x' | 'y' | 'alpha' | 'scaleX' | 'scaleY', number>>;

interface Entrance {
  from: Place;
  to: Place;
  ms: number;
  ease?: EaseFunction;
}

const LONG = 500;
const MARGIN = 20;

/** What a list tells of the place from which its rows spread out. */
export interface Origin {
  initIndex?: number;
  initHeight?: number;
}

/** Moves the content from outside to the place where it is laid out. */
export function enter(content: DisplayObject, kind: eRunActionType, index: number, list: Origin): void {
  const entrance = ENTRANCES[kind]?.(content, index, list);
  if (!entrance) return;
  const { from, to, ms, ease } = entrance;
  if (kind <= eRunActionType.EnterEff3) Tween.removeTweens(content);
  Object.assign(content, from);
  Tween.get(content).to(to, ms, ease);
}

const ENTRANCES: Partial<
  Record<eRunActionType, (content: DisplayObject, index: number, list: Origin) => Entrance | null>
> = {
  [eRunActionType.EnterEff1]: ({ x, width }, index) => ({
    from: { x: width + MARGIN, alpha: 0 },
    to: { x, alpha: 1 },
    ms: 300 + 130 * index,
    ease: Ease.quartOut,
  }),
  [eRunActionType.EnterEff2]: (content, index, { initIndex = 0, initHeight = 0 }) => {
    const { y, height } = content;
    const from = index > initIndex ? y + initHeight : y - height;
    if (index !== initIndex) return { from: { y: from, alpha: 0.5 }, to: { y, alpha: 1 }, ms: LONG };
    content.alpha = 1;
    return null;
  },
  [eRunActionType.EnterEff3]: ({ x, width }, index) => ({
    from: { x: (width + MARGIN) * (index % 2 ? -1 : 1) },
    to: { x },
    ms: LONG,
    ease: Ease.quartOut,
  }),
  [eRunActionType.EnterEff4]: () => ({
    from: { scaleX: 0.7, scaleY: 0.7, alpha: 0 },
    to: { scaleX: 1, scaleY: 1, alpha: 1 },
    ms: LONG,
  }),
  [eRunActionType.EnterEff5]: () => ({ from: { alpha: 0 }, to: { alpha: 1 }, ms: LONG }),
};

/** Leads the content away, or in, and then calls back. Where there is nothing to move it calls back at once. */
export function move(
  content: DisplayObject | null,
  done: Done,
  lead: (tween: Tween<DisplayObject>, content: DisplayObject) => Tween<DisplayObject>,
): void {
  if (!content?.visible) {
    done?.();
    return;
  }
  lead(Tween.get(content), content).call(() => {
    Tween.removeTweens(content);
    done?.();
  });
}
