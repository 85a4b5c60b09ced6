import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { GuardHeartConfHelp, progress } from '#config/helpers/GuardHeartConfHelp';
import { themeValue } from '#config/outfits/OutfitScore';
import { FIRST_CARD, isHeldBack, type UpLimit } from '#config/rules/cards';
import { App } from '#core/App';
import type { Card, Skill } from '#proto/gen/guardheart';
import { activationFiles } from './activationFiles.ts';

declare module '#core/App' {
  interface Models {
    GuardHeartModel: GuardHeartModel;
  }
}

/** The player's cards. */
export class GuardHeartModel extends GuardHeartEvents {
  private readonly cardList = new Map<number, Card>();
  /** By theme the id of the strongest card, and of the one with the highest skill; of equal ones the first to be so. */
  private readonly strongest = new Map<number, number>();
  private readonly mostSkilled = new Map<number, number>();
  /** The album shows the cards of this attribute, or all (0); paging through single cards follows it. */
  cardType = 0;

  getCardData(id: number): Card | undefined {
    return this.cardList.get(id);
  }

  /** Those that have been activated. */
  getAllCardList(): Card[] {
    return this.cards.filter(({ state }) => state !== 0);
  }

  getNoActivationCardList(): Card[] {
    return this.cards.filter(({ state }) => state === 0);
  }

  private get cards(): Card[] {
    return [...this.cardList.values()].sort((a, b) => a.id - b.id);
  }

  /** The album: the finest first, then those that have come furthest. */
  getCardList(): Card[] {
    const { cardType } = this;
    const worth = ({ id, level }: Card) => worthOf(id, level, confOf(id).mainAttr);
    return this.getAllCardList()
      .filter(({ id }) => !cardType || confOf(id).mainAttr === cardType)
      .sort((a, b) => byProgress(a, b) || worth(b) - worth(a) || a.id - b.id);
  }

  /** The cards to carry with an outfit, the best first, and its score with the best of them. */
  getAttrCardList(theme: number, clothes: readonly number[]): [cards: Card[], score: number] {
    const cards = this.getAllCardList();
    const scores = new Map(cards.map(card => [card, ClosetConfHelp.getSuitAllAttr(clothes, [{ cardId: card.id }], theme)])); // biome-ignore format: one map
    cards.sort((a, b) => scores.get(b)! - scores.get(a)! || byProgress(a, b) || a.id - b.id);
    return [cards, Math.max(ClosetConfHelp.getSuitAllAttr(clothes, [], theme), ...scores.values())];
  }

  getCardSkillData(id: number): Skill | undefined {
    return this.getCardData(id)?.skills.find(({ index }) => index === 1);
  }

  /** The percent by which the card's skill raises clothes. */
  getCardBuff(id: number): number {
    const level = this.getCardSkillData(id)?.skillLevel ?? 0;
    return GuardHeartConfHelp.getGuardHeartSkillLevelConf(confOf(id).skills[0]!, level)?.buffValue ?? 0;
  }

  /** What holds a card of this level back; [0, 0] for nothing. */
  checkCanUpLevel(level: number): UpLimit {
    const limit = GuardHeartConfHelp.getGuardHeartUpLimit(level);
    return isHeldBack(limit, progress()) ? limit : [0, 0];
  }

  /** The strongest card of a theme. */
  getMaxAttrCard(theme: number): Card | undefined {
    return this.getCardData(this.strongest.get(theme) ?? 0);
  }

  /** The card of the theme whose skill is the highest: the finest first. */
  getMaxSkillLvCard(theme: number): Card | undefined {
    return this.getCardData(this.mostSkilled.get(theme) ?? 0);
  }

  /** Loads what the first card needs to appear, when its section has just been completed. */
  checkLoadActivate(): void {
    if (App.getModel('PlotModel').preAchieveSectionId === FIRST_CARD.section) this.loadGuardHeartCfg(FIRST_CARD.id);
  }

  /** Loads ahead what a card needs to be woken, so that it turns over without a pause. */
  loadGuardHeartCfg(cardId: number, loaded = () => {}, receiver: object = App): void {
    App.ResourceMgr.loadResGroup(`GuardHeartActivate${cardId}`, activationFiles(cardId), loaded, receiver);
  }

  // ---- what the server tells

  /** Some of the cards, or all. What her tables don't know yet is left out: no window could show it. */
  onGuardHeartListChange(pushed: readonly Card[]): void {
    const cards = pushed.filter(({ id }) => GuardHeartConfHelp.getGuardHeartConf(id));
    this.showTips(cards);
    for (const card of cards) {
      this.cardList.set(card.id, card);
      this.compare(card);
    }
    this.dispatch(GuardHeartModel.GUARDHEART_LIST_CHANGE, cards);
  }

  private compare(card: Card): void {
    const { id, level } = card;
    const { mainAttr } = confOf(id);
    const skilled = this.getMaxSkillLvCard(mainAttr);
    if (!skilled || skillWorth(card) > skillWorth(skilled)) this.mostSkilled.set(mainAttr, id);
    if (!level) return;
    for (const theme of THEMES) {
      const best = this.getMaxAttrCard(theme);
      if (!best || worthOf(id, level, theme) > worthOf(best.id, best.level, theme)) this.strongest.set(theme, id);
    }
  }

  /** A card that has grown is celebrated. */
  private showTips(cards: readonly Card[]): void {
    const risen: number[] = [];
    for (const card of cards) {
      const old = this.cardList.get(card.id);
      if (!old?.state) continue;
      const { GuardHeartLevelUpTipsView, GuardHeartSkillUpTipsView } = App.ViewConf;
      if (card.level > old.level) {
        App.ViewMgr.open(GuardHeartLevelUpTipsView, [old, card]);
        risen.push(card.id);
      }
      if ((card.skills[0]?.skillLevel ?? 0) > (old.skills[0]?.skillLevel ?? 0)) {
        App.ViewMgr.open(GuardHeartSkillUpTipsView, [old, card]);
        risen.push(card.id);
      }
    }
    if (risen.length) this.dispatch(GuardHeartModel.GUARDHEART_CARDS_UPGRADE, risen);
  }
}

const THEMES = [1, 2, 3];

const confOf = (id: number) => GuardHeartConfHelp.getGuardHeartConf(id)!;

function worthOf(id: number, level: number, theme: number): number {
  const row = GuardHeartConfHelp.getGuardHeartLevelConf(id, level);
  return row ? themeValue(row, theme) : 0;
}

/** A finer card counts more than any skill. */
const skillWorth = ({ id, skills }: Card) => confOf(id).quality * 1000 + (skills[0]?.skillLevel ?? 0);

/** A card that has just been woken, then the finest, then by level and skill. */
function byProgress(a: Card, b: Card): number {
  const skill = ({ skills }: Card) => skills[0]?.skillLevel ?? 0;
  return (
    Number(b.level === 0) - Number(a.level === 0) ||
    confOf(b.id).quality - confOf(a.id).quality ||
    b.level - a.level ||
    skill(b) - skill(a)
  );
}
