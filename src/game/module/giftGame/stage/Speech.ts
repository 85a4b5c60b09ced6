import { App } from '#core/App';
import type { DisplayObject } from '#engine';
import type { GiftOpenMiniGameBox } from './GiftOpenMiniGameBox.ts';
import { lineOf } from './speak.ts';

const [TURN, TURNS] = [6000, 999];
/** They speak one after the other. */
const STEP = 1300;
/** Two change places. */
const CHANGE = 380;

/** The sellers praise their boxes as long as she hesitates. Each has his own voice, wherever he stands. */
export class Speech {
  private order = [1, 2, 3, 4];
  private level = 0;
  /** What the others have just said: nobody says the same. */
  private said: string[] = [];

  constructor(
    private readonly boxes: readonly GiftOpenMiniGameBox[],
    private readonly view: DisplayObject,
  ) {}

  shuffle(): void {
    this.order = App.ArrayUtils.shuffle([...this.order]);
  }

  start(level: number): void {
    this.stop();
    this.level = level;
    App.TimerMgr.doTimer(TURN, TURNS, this.takeTurns, this);
    this.takeTurns();
  }

  stop(): void {
    App.TimerMgr.removeAll(this);
    for (const box of this.boxes) box.hideTalk();
  }

  private takeTurns(): void {
    if (!this.view.stage) return this.stop();
    const closed = this.boxes.filter(box => !box.isBomb);
    const count = 1 + Math.floor(Math.random() * 4);
    const speakers = App.ArrayUtils.shuffle(closed).slice(0, count);
    speakers.forEach((box, j) => {
      const speak = () => this.speak(this.order[j]!, box);
      if (box.index) App.TimerMgr.doTimer(STEP * box.index, 1, speak, this);
      else speak();
    });
  }

  private speak(seller: number, box: GiftOpenMiniGameBox): void {
    const line = lineOf(this.level, seller, this.said);
    this.said = [...this.said, line].slice(1 - this.boxes.length);
    box.say(line, this.place(seller, box));
  }

  /** Brings him to this box, if he stands at another one, and gives the time that it takes. */
  private place(seller: number, box: GiftOpenMiniGameBox): number {
    const other = this.boxes.find(one => one.seller === seller);
    if (!other || other === box) return 0;
    other.changeSeller(box.seller);
    box.changeSeller(seller);
    return CHANGE;
  }
}
