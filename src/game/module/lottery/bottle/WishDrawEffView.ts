import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { MusicConfHelp } from '#config/helpers/MusicConfHelp';
import type { Award } from '#config/rows/award';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, Tween } from '#engine';
import type { WishDrawItem } from './WishDrawItem.ts';
import { WishPopo } from './WishPopo.ts';

const MUSIC = 2;
const EMPTY = 'assets/ui/places/draw/bottle_empty.png';
const COMING = 1000;
/** How the bottle bobs before it opens: how far, and in how many milliseconds. */
const WAVES = [
  [-25, 500],
  [25, 1600],
  [-25, 500],
  [25, 1600],
  [-25, 500],
] as const;
const [NEAR, SHRINKS, POURS] = [1.5, 900, 200];
/** Between two bubbles, between two cards, before the first card, and how long one turns. */
const [NEXT_BUBBLE, NEXT_CARD, BEFORE_CARDS, TURNS] = [100, 200, 300, 300];
const LEAVING = 250;

export interface WishDrawEffView extends Parts<'WishDrawEffSkin'> {}

/** Wishes as a message in a bottle: another show for what they bring. */
export class WishDrawEffView extends BaseUxView {
  private awards: readonly Award[] = [];
  private popos: WishPopo[] = [];
  /** By piece, the first bubble that holds it, where she doesn't have it yet. */
  private readonly firsts = new Map<number, number>();
  private isWhole = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'WishDrawEffSkin';
  }

  override open(awards: readonly Award[]): void {
    super.open();
    App.SoundMgr.playBg(MusicConfHelp.getMusicUrl(MUSIC, 1));
    this.awards = awards;
    awards.forEach(({ id }, i) => {
      const type = ClosetConfHelp.getClosetConf(id)?.type ?? 0;
      if (!this.firsts.has(id) && !App.getModel('ClosetModel').getClothesData(id, type)) this.firsts.set(id, i);
    });
    this.addTouchEvent(this.eBackBtn, this.pour);
    this.addTouchEvent(this, this.leave);
    const { grpContent, grpBottle, imgBg } = this;
    grpContent.alpha = 0;
    for (const near of [grpBottle, imgBg]) near.scaleX = near.scaleY = NEAR;
    Tween.get(grpContent).to({ alpha: 1 }, COMING, Ease.quartOut);
    const { y } = grpBottle;
    const bob = Tween.get(grpBottle).wait(COMING);
    for (const [far, ms] of WAVES) bob.to({ y: y + far }, ms, Ease.sineInOut);
    bob.call(this.pour, this);
  }

  override destroy(): void {
    App.TimerMgr.removeAll(this);
    super.destroy();
    App.SoundMgr.resetDefaultBg();
    App.getCtrl('LotteryCtrl').drawsShown([]);
  }

  // ---- the bubbles

  /** The button spares her the waves. */
  private pour(): void {
    if (!this.eBackBtn.visible) return;
    this.eBackBtn.visible = false;
    for (const near of [this.grpBottle, this.imgBg]) {
      Tween.get<DisplayObject>(near, { override: true }).to({ scaleX: 1, scaleY: 1 }, SHRINKS);
    }
    App.TimerMgr.doTimer(POURS, 1, () => Object.assign(this.imgBottle, { source: EMPTY }), this);
    App.TimerMgr.doTimer(SHRINKS, 1, this.fly, this);
  }

  private fly(): void {
    const { awards, grpBottle } = this;
    let there = 0;
    this.popos = awards.map(({ id }, i) => {
      const place = awards.length > 1 ? this.part<Group>(`grpPopo${i}`)! : this.grpPopoOne;
      const popo = place.addChild(new WishPopo(ClosetConfHelp.getClosetConf(id)?.quality ?? 1));
      const { width, height } = popo;
      const way = { x: grpBottle.x - place.x - width / 2, y: grpBottle.y - place.y - height / 2 };
      const home = { x: width / 2, y: height / 2, scaleX: 1, scaleY: 1, alpha: 1 };
      Object.assign(popo, { anchorX: width / 2, anchorY: height / 2, includeInLayout: false });
      Object.assign(popo, { x: way.x + width / 2, y: way.y + height / 2, scaleX: 0.2, scaleY: 0.2, alpha: 0 });
      // A pixel takes a millisecond.
      const ms = Math.hypot(way.x, way.y);
      Tween.get<DisplayObject>(popo)
        .wait(i * NEXT_BUBBLE)
        .to(home, ms, Ease.sineOut)
        .call(() => {
          there++;
          if (there === awards.length) this.arrived();
        });
      return popo;
    });
  }

  private arrived(): void {
    if (this.awards.length > 1) return this.announce([...this.firsts.values()]);
    this.popos[0]!.visible = false;
    this.present(this.awards[0]!.id, this.leaveSoftly);
  }

  // ---- what they held

  /** One new piece after the other, in the order of their bubbles; then the cards. */
  private announce([next, ...others]: readonly number[]): void {
    if (next === undefined) return this.turnCards();
    this.present(this.awards[next]!.id, () => App.TimerMgr.delayFrame(1, () => this.announce(others), this));
  }

  private present(id: number, then: () => void): void {
    App.ViewMgr.open(App.ViewConf.ClothesGetNewTipsView, [{ id, count: 1 }, 'scale'], new CallFunc(then, this));
  }

  private turnCards(): void {
    this.awards.forEach((award, i) => {
      const card = this.part<WishDrawItem>(`item${i}`)!;
      const turn = () => {
        this.popos[i]!.visible = false;
        card.show(award, this.firsts.get(award.id) === i);
        card.visible = true;
        card.scaleX = 0;
        const coming = Tween.get<DisplayObject>(card).to({ scaleX: 1 }, TURNS, Ease.quadOut);
        if (i === this.awards.length - 1) coming.call(() => Object.assign(this, { isWhole: true }));
      };
      App.TimerMgr.doTimer(i * NEXT_CARD + BEFORE_CARDS, 1, turn, this);
    });
  }

  private leave(): void {
    if (this.isWhole) this.leaveSoftly();
  }

  private leaveSoftly(): void {
    this.isWhole = false;
    Tween.get(this.grpContent, { override: true }).to({ alpha: 0 }, LEAVING);
    Tween.get<DisplayObject>(this, { override: true })
      .wait(LEAVING)
      .to({ alpha: 0 }, LEAVING)
      .call(() => this.closeSelf());
  }
}
