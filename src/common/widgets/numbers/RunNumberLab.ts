import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import { Component, type Group, Label, type Parts } from '#engine';

export interface RunNumberLab extends Parts<'RunNumberLabSkin'> {}

/** How far a character moves in a frame. */
const SPEED = 3;

/** A number whose characters roll to the next one, upwards when it grows. */
export class RunNumberLab extends Component {
  private dir = 1;
  /** Whether the old and the new characters have arrived. */
  private bStop: [old: boolean, next: boolean] = [false, false];

  constructor() {
    super();
    this.skinName = 'RunNumberLabSkin';
    this.touchEnabled = this.touchChildren = false;
  }

  /** The height of a line, and the width that the numbers end at. */
  private get tH(): number {
    return this.labText.height;
  }
  private get cW(): number {
    return this.width;
  }

  set text(value: string) {
    this.bStop = [false, false];
    const old = this.labText.text;
    if (value === old) return;
    this.stop();
    this.labText.text = value;
    // Nobody sees it roll off the stage, and nothing would end it there.
    if (old === '' || !this.stage) return;
    this.dir = Number.parseInt(value, 10) - Number.parseInt(old, 10) > 0 ? 1 : -1;
    this.fill(this.dgCur, old, 0);
    this.fill(this.dgNext, value, this.tH * this.dir);
    this.labText.visible = false;
    this.dgCur.visible = true;
    this.clip = { x: 0, y: 0, width: this.width, height: this.height };
    TimerMgr.getInstance().doFrame(1, 0, this.run, this);
  }

  protected override onRemoved(): void {
    super.onRemoved();
    this.stop();
  }

  private fill(group: Group, text: string, y: number): void {
    const { labText } = this;
    let x = 0;
    for (const character of text) {
      const label = group.addChild(new Label(character));
      const { size, textColor, fontFamily, bold } = labText;
      Object.assign(label, { size, textColor, fontFamily, bold, x, y });
      x += label.textWidth;
    }
    group.x = this.cW - x;
  }

  private run(): void {
    if (this.bStop[0] && this.bStop[1]) return this.stop();
    this.bStop = [this.roll(this.dgCur, -this.tH * this.dir), this.roll(this.dgNext, 0)];
  }

  /** Moves one character; true when all have arrived. */
  private roll({ children }: Group, target: number): boolean {
    for (const character of this.dir > 0 ? children : [...children].reverse()) {
      if ((target - character.y) * this.dir >= 0) {
        character.y = target;
        continue;
      }
      character.y -= SPEED * this.dir;
      return false;
    }
    return true;
  }

  private stop(): void {
    TimerMgr.getInstance().remove(this.run, this);
    this.bStop = [false, false];
    this.labText.visible = true;
    this.dgCur.removeChildren();
    this.dgNext.removeChildren();
  }
}

registerClasses({ RunNumberLab });
