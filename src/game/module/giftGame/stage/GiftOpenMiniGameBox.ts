import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { App } from '#core/App';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { Ease, type Image, type Parts, Tween } from '#engine';
import { BIG_REWARD_SCRIPT_ID } from '../GiftOpenLinesMgr.ts';
import { BOMB } from '../GiftOpenMiniGameModel.ts';
import { playClip, stopClip } from '../giftClips.ts';
import { fadeLine, hideLine, STANDS, showLine } from './speak.ts';

const A = 'assets/ui/places/gift-game/crew/';
/** The sellers, by personality. */
const SELLERS = ['', 'peacock', 'fox', 'rabbit', 'panda'];
/** Whose paper each box has. He is the one who stands there first. */
const OWNERS = [1, 3, 2, 4];
/** How far a seller sinks: behind an open box, or out of sight. */
const [LOW, GONE] = [36, 250];
/** Feathers and ears rise over the place that he has. */
const [OVER, DEEP] = [200, 110];
const [DUCK, RISE] = [160, 220];
const STRONGEST = 4;

export interface GiftOpenMiniGameBox extends Parts<'openGiftMiniGameBoxSkin'> {}

/** One of the four boxes, with whoever praises it. */
export class GiftOpenMiniGameBox extends BaseUxComponent {
  static readonly BIG_REWARD_SCRIPT_ID = BIG_REWARD_SCRIPT_ID;

  index = 0;
  /** The gift that it shows: 0 while it is closed. */
  awardId = 0;
  /** Who stands behind it. */
  seller = 0;
  private shakes = 0;
  private readonly restY: number;

  constructor() {
    super();
    this.skinName = 'openGiftMiniGameBoxSkin';
    this.touchEnabled = false;
    this.restY = this.imgSeller.y;
  }

  get isOpen(): boolean {
    return this.awardId !== 0;
  }
  get isBomb(): boolean {
    return this.awardId === BOMB;
  }

  setIndex(index: number): void {
    this.index = index;
    const owner = SELLERS[OWNERS[index]!]!;
    this.imgBox.source = `${A}${owner}_box.png`;
    this.imgOpen.source = `${A}${owner}_open.png`;
    // On the right the bubble reaches to the left.
    const isTurned = index > 1;
    this.grpTalk.horizontalCenter = isTurned ? 46 : -46;
    this.imgTalk.scaleX = isTurned ? -1 : 1;
    this.reset();
  }

  reset(): void {
    for (const part of [this.btnGift, this.imgIcon, this.imgBomb, this.imgSeller]) Tween.removeTweens(part);
    this.hideTalk();
    stopClip(this.mcEff);
    Object.assign(this.btnGift, { scaleX: 1, scaleY: 1, visible: true, alpha: 1, rotation: 0 });
    Object.assign(this.imgIcon, { alpha: 1, scaleX: 1, scaleY: 1, visible: false });
    this.imgSeller.visible = true;
    this.imgBomb.visible = this.imgOpen.visible = this.imgTick.visible = false;
    this.shakes = this.awardId = 0;
    this.stand(OWNERS[this.index]!);
  }

  // ---- who stands behind it

  /** He is seen above its edge; in an open box a little deeper. */
  private cover(): void {
    const { width, height } = this.grpSeller;
    const depth = this.imgOpen.visible ? DEEP : 0;
    this.grpSeller.clip = { x: 0, y: -OVER, width, height: height + OVER + depth };
  }

  private stand(seller: number): void {
    const isTorn = this.imgOpen.visible;
    this.cover();
    this.seller = seller;
    const name = SELLERS[seller]!;
    this.imgSeller.source = `${A}${name}.png`;
    this.imgPaws.source = `${A}${name}_paws.png`;
    this.imgSeller.y = isTorn ? this.restY + LOW : this.restY;
    this.imgPaws.visible = !isTorn;
  }

  /** He comes up behind it, and lays his paws on the lid. */
  private rise(seller: number): void {
    this.stand(seller);
    const { imgSeller, imgPaws } = this;
    const [{ y }, { visible }] = [imgSeller, imgPaws];
    imgSeller.y = this.restY + GONE;
    imgPaws.visible = false;
    Tween.get(imgSeller, { override: true })
      .to({ y }, RISE, Ease.backOut)
      .call(() => (imgPaws.visible = visible));
  }

  /** Somebody else comes up behind it. */
  changeSeller(seller: number): void {
    if (seller === this.seller) return;
    this.seller = seller;
    this.imgPaws.visible = false;
    Tween.get(this.imgSeller, { override: true })
      .to({ y: this.restY + GONE }, DUCK, Ease.quadIn)
      .call(() => this.rise(seller));
  }

  // ---- it opens

  /** It comes into its place. */
  growEff(done: () => void): void {
    if (this.isBomb) return done();
    this.btnGift.visible = this.imgSeller.visible = false;
    playClip(this.mcEff, 'grow', () => {
      this.btnGift.visible = this.imgSeller.visible = true;
      App.EffectUtils.blowUp(this.btnGift);
      this.rise(this.seller);
      done();
    });
  }

  /** She has chosen it: the paper tears, and nobody knows yet. */
  openBoxEff(done: () => void = () => {}): void {
    this.tear();
    Tween.get(this.btnGift, { override: true })
      .to({ scaleX: 0.4, scaleY: 0.4, alpha: 0 }, 300)
      .set({ visible: false, alpha: 1 });
    playClip(this.mcEff, 'open_box', done);
  }

  private tear(): void {
    this.imgOpen.visible = true;
    this.cover();
    this.imgPaws.visible = false;
    Tween.get(this.imgSeller, { override: true }).to({ y: this.restY + LOW }, 200);
  }

  /** Shows what was in it. The picture that she has won is handed on, and leaves the box empty. */
  openGift(awardId: number, done: ((picture: Image) => void) | null = null): void {
    this.awardId = awardId;
    this.tear();
    hideLine(this);
    this.imgTick.visible = done !== null && !this.isBomb;
    App.EffectUtils.blowUp(this.btnGift, () => (this.btnGift.visible = false));
    if (this.isBomb) {
      this.imgBomb.visible = true;
      done?.(this.imgBomb);
      return;
    }
    const gift = GiftGameAwardConfHelp.getGiftGameAwardConf(awardId);
    const item = gift && ItemDataFactory.getItemDataBySerData(gift);
    this.imgIcon.source = item ? ItemConfHelp.getItemIcon(item.itemConfig, item.type) : '';
    Object.assign(this.imgIcon, { visible: true, alpha: 0.4, scaleX: 0.4, scaleY: 0.4 });
    Tween.get(this.imgIcon, { override: true })
      .to({ alpha: 1, scaleX: 1, scaleY: 1 }, 600, Ease.backOut)
      .call(() => {
        done?.(this.imgIcon);
        if (done) this.imgIcon.visible = false;
      });
  }

  /** It was opened before, and held a bomb. */
  setBomb(): void {
    this.awardId = BOMB;
    this.btnGift.visible = this.imgIcon.visible = false;
    this.imgBomb.visible = this.imgOpen.visible = true;
    this.stand(this.seller);
  }

  // ---- he speaks

  say(line: string, delay: number): void {
    App.TimerMgr.doTimer(Math.max(1, delay), 1, () => this.speak(line), this);
  }

  private speak(line: string): void {
    if (this.isOpen) return;
    this.shock();
    if (!line) return;
    showLine(this, line);
    App.TimerMgr.doTimer(STANDS, 1, () => !this.isOpen && fadeLine(this), this);
  }

  hideTalk(): void {
    App.TimerMgr.removeAll(this);
    hideLine(this);
  }

  /** Each time a little harder. */
  shock(): void {
    if (this.isOpen) return;
    Tween.removeTweens(this.imgIcon);
    this.imgIcon.alpha = 1;
    const s = this.shakes;
    App.EffectUtils.shake(this.btnGift, 5 + 2 * s, 10 + 4 * s, 50 - 2 * s);
    this.shakes = Math.min(STRONGEST, s + 1);
  }
}
