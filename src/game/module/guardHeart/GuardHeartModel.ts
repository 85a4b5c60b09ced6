import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { ClosetConfHelp } from '#config/ClosetConfHelp';
import type { Card } from '#proto/gen/guardheart';

declare module '#core/App' {
  interface Models {
    GuardHeartModel: GuardHeartModel;
  }
}

/** The player's cards. */
export class GuardHeartModel extends GuardHeartEvents {
  getCardData(_id: number): Card | undefined {
    return undefined;
  }

  /** Those that have been activated. */
  getAllCardList(): readonly Card[] {
    return [];
  }

  /** The cards to carry with an outfit, the best first, and its score with the best of them. */
  getAttrCardList(theme: number, clothes: readonly number[]): [cards: readonly Card[], score: number] {
    return [[], ClosetConfHelp.getSuitAllAttr(clothes, [], theme)];
  }

  /** The strongest card of a theme. */
  getMaxAttrCard(_theme: number): Card | undefined {
    return undefined;
  }

  /** The card of the theme whose skill is the highest. */
  getMaxSkillLvCard(_theme: number): Card | undefined {
    return undefined;
  }

  /** Loads what the first card needs to appear, when its section has just been completed. */
  checkLoadActivate(): void {}
}
