import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { Ease, type Image, Tween } from '#engine';
import type { GiftOpenMiniGame } from '../GiftOpenMiniGame.ts';
import { playClip } from '../giftClips.ts';
import { flyingCopy, flyingPicture } from './flights.ts';

const [COMES, GROWS, OPENS] = [300, 400, 300];
/** One gift after the other comes out, onto a circle. */
const [PAUSE, FLIGHT, RADIUS] = [500, 600, 120];
const SIZE = 110;
const TAKEN = 300;

/** The great box comes down to her, and opens when she taps it. */
export class BonusStep {
  private box: Image | null = null;
  private gifts: Image[] = [];
  private awards: readonly Award[] = [];
  private done: () => void = () => {};
  /** What her next tap does. */
  private next: (() => void) | null = null;

  constructor(private readonly view: GiftOpenMiniGame) {}

  start(awards: readonly Award[], done: () => void): void {
    this.awards = awards;
    this.done = done;
    const { grpBonus, bcBigReward } = this.view;
    this.show('');
    grpBonus.visible = true;
    grpBonus.alpha = 0;
    Tween.get(grpBonus, { override: true }).to({ alpha: 1 }, COMES);
    bcBigReward.hideTalk();
    bcBigReward.shock();
    App.TimerMgr.doTimer(450, 1, this.comeDown, this);
  }

  /** A tap anywhere. */
  tap(): void {
    const { next } = this;
    this.next = null;
    next?.();
  }

  stop(): void {
    App.TimerMgr.removeAll(this);
    this.next = this.box = null;
    this.gifts = [];
    Tween.removeTweens(this.view.grpBonus);
    this.view.grpBonus.visible = false;
  }

  private show(hint: string): void {
    this.view.labBonus.text = hint;
  }

  private get middle() {
    const { width, height } = this.view.grpFly;
    return { x: width / 2, y: height / 2 };
  }

  private comeDown(): void {
    const { grpFly, bcBigReward } = this.view;
    const box = flyingCopy(grpFly, bcBigReward.imgBox);
    this.box = box;
    bcBigReward.imgBox.visible = false;
    box.scaleX = box.scaleY = 1.5;
    Tween.get(box)
      .to(this.middle, COMES, Ease.quadOut)
      .to({ scaleX: 2, scaleY: 2 }, GROWS, Ease.backOut)
      .call(() => {
        this.show('点一下，拆大的');
        this.next = () => this.open(box);
        Tween.get(box, { override: true, loop: true })
          .to({ rotation: -10 }, 100)
          .to({ rotation: 10 }, 200)
          .to({ rotation: 0 }, 100)
          .wait(300);
      });
  }

  private open(box: Image): void {
    this.show('');
    Tween.get(box, { override: true }).to({ scaleX: 1, scaleY: 1, alpha: 0 }, OPENS);
    const { grpFly } = this.view;
    const places = App.MathUtils.getDispresePos(this.middle, this.awards.length, RADIUS);
    this.gifts = this.awards.map((award, i) => {
      const item = ItemDataFactory.getItemDataBySerData(award);
      const gift = flyingPicture(grpFly, ItemConfHelp.getItemIcon(item.itemConfig, item.type), SIZE);
      Object.assign(gift, this.middle, { alpha: 0.4, scaleX: 0.4, scaleY: 0.4 });
      Tween.get(gift)
        .wait((PAUSE + FLIGHT) * i)
        .to({ ...places[i]!, alpha: 1, scaleX: 1, scaleY: 1 }, FLIGHT, Ease.backOut);
      return gift;
    });
    // Neither the gifts nor the clip may be cut short.
    let left = 2;
    const ready = () => {
      left--;
      if (left) return;
      this.show('点一下，收进口袋');
      this.next = () => this.take();
    };
    playClip(this.view.mcShow, 'open_bigBox', ready);
    App.TimerMgr.doTimer((PAUSE + FLIGHT) * Math.max(0, this.awards.length - 1) + FLIGHT, 1, ready, this);
  }

  private take(): void {
    const { view, awards, gifts, done } = this;
    this.stop();
    for (const [i, gift] of gifts.entries()) view.bag.take(gift, awards[i]!);
    App.TimerMgr.doTimer(
      TAKEN,
      1,
      () => {
        view.bag.show(true, true);
        done();
      },
      this,
    );
  }
}
