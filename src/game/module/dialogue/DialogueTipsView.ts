/*
 * Shows the choices one after another, lets the player tap one, fades the rest and then the chosen
 * one, and reports its index. The index is the button's place, which equals the place in the ways
 * passed to open. Touches are locked from the tap until the answer is given, so a second choice
 * can't come in between.
 */
import type { DialogueNext } from '#config/rows/dialogue';
import type { CallFunc } from '#core/CallFunc';
import { lock, unlock } from '#core/utils/touch';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Button, type Group, type Parts, Tween } from '#engine';

export interface DialogueTipsView extends Parts<'DialogueTipsViewSkin'> {}

/** Offers up to three ways in which a dialogue may go on, and calls back with the chosen one's index. */
export class DialogueTipsView extends BaseUxView {
  private chosen: CallFunc | null = null;
  private isAnswered = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DialogueTipsViewSkin';
  }

  private get buttons(): Button[] {
    return [this.eOneBtn, this.eTwoBtn, this.eThreeBtn];
  }

  protected override initUI(): void {
    super.initUI();
    this.buttons.forEach((button, i) => {
      this.addTouchEvent(button, () => this.onClickItem(i));
    });
  }

  override open(ways: readonly DialogueNext[], chosen: CallFunc): void {
    super.open();
    this.chosen = chosen;
    this.buttons.forEach((button, i) => {
      // A tween from an earlier opening could otherwise still change the button.
      Tween.removeTweens(button);
      button.visible = false;
      // Buttons without a way take no room, so two choices stand as close as three.
      button.includeInLayout = i < ways.length;
      // Starts are 220 ms apart, so the third button appears after 440 ms.
      if (ways[i]) this.doBtnTw(button, ways[i][2] ?? '', i * 220);
    });
  }

  /** It comes narrow and without its words. */
  private doBtnTw(button: Button, label: string, delay: number): void {
    // The words come back once the button has widened, so they aren't seen squeezed.
    Object.assign(button, { label: '', alpha: 0.5, scaleX: 0.5 });
    Tween.get(button)
      .wait(delay)
      .set({ visible: true })
      .to({ scaleX: 1.2 }, 100)
      .set({ label })
      .to({ alpha: 1, scaleX: 1 }, 100);
  }

  private onClickItem(index: number): void {
    lock();
    this.isAnswered = true;
    const button = this.buttons[index]!;
    button.currentState = 'down';
    const others = this.buttons.filter(other => other !== button && other.visible);
    let longest = 0;
    others.forEach((other, i) => {
      // With two others they take 300 and 350 ms. The chosen one waits 350 + 500 = 850 and fades
      // for 300, so the answer comes after 1150 ms. Without others it comes after 800.
      longest = 300 + i * 50;
      Tween.get(other, { override: true }).to({ alpha: 0 }, longest);
    });
    const answer = () => {
      unlock();
      // Told before closing, so chosen is called while this view is still open.
      this.chosen?.exep([index]);
      this.closeSelf();
    };
    Tween.get(button, { override: true })
      .wait(longest + 500)
      .to({ alpha: 0 }, 300)
      .call(answer);
  }

  /** The dialogue may end while the answer fades. */
  override close(): void {
    super.close();
    if (this.isAnswered) unlock();
  }
}
