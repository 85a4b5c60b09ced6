import { App, type Models } from '#core/App';
import { TimerMgr } from '#core/time/TimerMgr';

/** What models tell, by the models' names. */
export type ModelEvents = Partial<Record<keyof Models, readonly string[]>>;

/** Whether something waits behind a button, and after which news that has to be looked at again. */
export interface RedRule {
  isRed(): boolean;
  after: ModelEvents;
  /** Dear to find out: a burst of news is answered once, so many ticks after its end. */
  patience?: number;
  /** Changes with the time too: in milliseconds. */
  every?: number;
}

export function listenTo(events: ModelEvents, callback: () => void, receiver: object): void {
  forEach(events, (model, event) => model.addEventListen(event, callback, receiver));
}

/** Keeps the red point of a button, by one rule at a time. */
export class RedWatch {
  private rule: RedRule | null = null;

  constructor(private readonly show: (red: boolean) => void) {}

  watch(rule: RedRule | null | undefined): void {
    this.stop();
    this.show(rule?.isRed() ?? false);
    if (!rule) return;
    this.rule = rule;
    listenTo(rule.after, this.hear, this);
    if (rule.every) TimerMgr.getInstance().doTimer(rule.every, 0, this.hear, this);
  }

  stop(): void {
    if (this.rule) forEach(this.rule.after, (model, event) => model.removeListener(event, this.hear, this));
    this.rule = null;
    const timer = TimerMgr.getInstance();
    timer.removeAll(this);
    timer.removeDelayFrame(this.look, this);
  }

  private hear(): void {
    const { patience } = this.rule!;
    if (!patience) return this.look();
    const timer = TimerMgr.getInstance();
    timer.removeDelayFrame(this.look, this);
    timer.setDelayFrame(patience, this.look, this, []);
  }

  private look(): void {
    if (this.rule) this.show(this.rule.isRed());
  }
}

function forEach(events: ModelEvents, act: (model: Models[keyof Models], event: string) => void): void {
  for (const [name, list] of Object.entries(events)) {
    for (const event of list) act(App.getModel(name as keyof Models), event);
  }
}
