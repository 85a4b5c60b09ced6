import { App } from '#core/App';
import { usableRect } from '#core/stage/screen';
import { type DisplayObject, Ease, type Group, Tween } from '#engine';
import { CARD } from '../cardSize.ts';
import type { MemoryCard } from '../MemoryCard.ts';

interface VelvetParts {
  grpCards: Group;
  cardFront: MemoryCard;
  cardBehind: MemoryCard;
  grpArrows: Group;
  grpSheet: Group;
  btnFold: DisplayObject;
  imgFold: DisplayObject;
}

/** Above the cards stand the currencies, below them lies the sheet with its pages, or only a margin. */
const [HEAD, MARGIN] = [92, 30];
export const SHEET = 500;
/** The button above the sheet. */
const FOLD = 14;
const ARROW = 40;
const SLIDE = { by: 200, ms: 200 };
const FOLDING = 600;
const GROWING = 320;

/** Where the card lies. The sheet folds away for whoever wants to look at it. */
export class Velvet {
  isSliding = false;
  isFolding = false;
  private isFolded = false;
  /** The card that one sees, and the one that comes next. */
  private cards: [MemoryCard, MemoryCard];

  constructor(private readonly parts: VelvetParts) {
    this.cards = [parts.cardFront, parts.cardBehind];
    parts.cardBehind.visible = false;
  }

  show(id: number, skillLevel: number): void {
    this.cards[0].show(id, skillLevel);
  }

  /** The card that is shown next comes from the right with 1, from the left with -1; the present one gives way. */
  slide(step: 1 | -1): void {
    const [goes, comes] = this.cards;
    this.cards = [comes, goes];
    this.isSliding = true;
    comes.visible = true;
    Tween.get(comes, { override: true })
      .set({ x: MIDDLE + SLIDE.by * step, alpha: 0 })
      .to({ x: MIDDLE, alpha: 1 }, SLIDE.ms);
    Tween.get(goes, { override: true }).to({ x: MIDDLE - SLIDE.by * step, alpha: 0 }, SLIDE.ms);
    const end = () => {
      this.isSliding = goes.visible = false;
    };
    App.TimerMgr.doTimer(SLIDE.ms, 1, end, this);
  }

  /** The album's small card grows into the large one, while the sheet comes. */
  growFrom(small: DisplayObject): void {
    const { grpCards, grpSheet } = this.parts;
    const { y, scaleX, scaleY } = grpCards;
    const middle = small.localToStage(small.width / 2, small.height / 2);
    const from = grpCards.parent!.stageToLocal(middle.x, middle.y);
    const scale = small.width / CARD.w;
    Tween.get(grpCards, { override: true })
      .set({ horizontalCenter: from.x - usableRect().width / 2, y: from.y, scaleX: scale, scaleY: scale })
      .to({ horizontalCenter: 0, y, scaleX, scaleY }, GROWING, Ease.quadOut);
    Tween.get(grpSheet, { override: true }).set({ bottom: -SHEET }).to({ bottom: 0 }, GROWING, Ease.quadOut);
  }

  fold(): void {
    this.isFolded = !this.isFolded;
    this.isFolding = true;
    this.arrange(FOLDING);
    const end = () => {
      this.isFolding = false;
    };
    App.TimerMgr.doTimer(FOLDING, 1, end, this);
  }

  /** As large as there is room. */
  arrange(ms = 0): void {
    const { grpCards, grpArrows, grpSheet, btnFold, imgFold } = this.parts;
    const { width, height } = usableRect();
    const sheet = this.isFolded ? 0 : SHEET;
    const room = height - HEAD - MARGIN - sheet;
    const [most, sides] = this.isFolded ? [1.2, 24] : [1, 160];
    const scale = Math.min(most, room / (CARD.h - 2 * CARD.shadow), (width - sides) / (CARD.w - CARD.shadow));
    const y = HEAD + room / 2;
    move(grpCards, { y, scaleX: scale, scaleY: scale }, ms);
    move(grpArrows, { y: y - ARROW }, ms);
    move(grpSheet, { bottom: sheet - SHEET - (this.isFolded ? 80 : 0) }, ms);
    move(btnFold, { bottom: sheet + FOLD }, ms);
    move(imgFold, { rotation: this.isFolded ? 180 : 0 }, ms);
  }
}

const MIDDLE = -CARD.w / 2;

function move(part: DisplayObject, to: Partial<DisplayObject>, ms: number): void {
  if (ms) Tween.get(part, { override: true }).to(to, ms, Ease.sineOut);
  else Object.assign(part, to);
}
