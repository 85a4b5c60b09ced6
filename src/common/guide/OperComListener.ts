import { App } from '#core/App';
import { TimerMgr } from '#core/time/TimerMgr';
import { type DisplayObject, Scroller } from '#engine';

/** How often a component is looked for, and in which steps. */
const POLLS = 10;
const PAUSE = 30;
/** So often it has to be seen. */
const SIGHTINGS = 3;

interface Callbacks {
  found(component: DisplayObject): void;
  /** `isFinal`: nobody looks any more. Before that a hidden component fails, and may still show. */
  failed?(isFinal: boolean): void;
}

/** Waits for something in a window that a tutorial points at: rows and buttons come a moment after their window. */
export class OperComListener {
  private readonly searches = new Map<string, Search>();

  addListen(view: string, comName: string, scroller: string | undefined, callbacks: Callbacks): void {
    if (!App.ViewMgr.isShow(view)) return callbacks.failed?.(true);
    const key = [view, comName, scroller].filter(Boolean).join('&');
    const running = this.searches.get(key);
    if (running) running.waiting.push(callbacks);
    else this.searches.set(key, new Search(view, comName, scroller, [callbacks], () => this.searches.delete(key)));
  }

  removeAll(): void {
    for (const search of this.searches.values()) search.stop();
    this.searches.clear();
  }
}

/** Who stands on the stage can be pointed at; a window's parts exist before that. */
export function findComponent(view: string, comName: string): DisplayObject | null {
  const component = App.ViewMgr.getView(view)?.getUIChild(comName);
  return component?.stage ? component : null;
}

class Search {
  private sightings = 0;
  private polls = 0;

  constructor(
    private readonly view: string,
    private readonly comName: string,
    private readonly scroller: string | undefined,
    readonly waiting: Callbacks[],
    private readonly ended: () => void,
  ) {
    TimerMgr.getInstance().doTimer(PAUSE, 0, this.look, this);
  }

  stop(): void {
    TimerMgr.getInstance().remove(this.look, this);
  }

  private look(): void {
    const component = findComponent(this.view, this.comName);
    const isLast = ++this.polls >= POLLS;
    if (component?.visible) this.sightings++;
    if (component && (this.sightings === SIGHTINGS || isLast)) this.end(({ found }) => found(component));
    else if (isLast) this.end(({ failed }) => failed?.(true));
    else if (component && !component.visible) for (const { failed } of [...this.waiting]) failed?.(false);
    else if (!component) this.scrollOn();
  }

  private end(tell: (callbacks: Callbacks) => void): void {
    this.stop();
    this.ended();
    for (const callbacks of this.waiting) tell(callbacks);
  }

  /** Lists make only the rows that can be seen. */
  private scrollOn(): void {
    const scroller = this.scroller && findComponent(this.view, this.scroller);
    const content = scroller instanceof Scroller ? scroller.viewport : null;
    if (content) content.scrollY += content.contentHeight / 10;
  }
}
