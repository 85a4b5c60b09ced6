import { eHandbook } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { BaseController } from '#core/ctrl/BaseController';
import type { SIllustrationAward, SIllustrationLevelInfo } from '#proto/gen/closet';
import { ProtoMap } from '#proto/ProtoMap';
import { type HandbookLevel, IllustratedModel } from './IllustratedModel.ts';

declare module '#core/App' {
  interface Ctrls {
    IllustratedCtrl: IllustratedCtrl;
  }
}

export class IllustratedCtrl extends BaseController<IllustratedModel> {
  /** Levels that have come within this frame. */
  private news: SIllustrationLevelInfo | null = null;

  constructor() {
    super();
    const model = new IllustratedModel(this);
    this.addS2CPushEvent(ProtoMap.closetIllustrationInfo, ({ suitList }) => model.onIllustrationInfoChange(suitList), this); // biome-ignore format: one rule
    this.addS2CPushEvent(ProtoMap.closetIllustrationLevelInfo, this.SIllustrationLevelInfo, this);
  }

  /** The player has looked at a piece of hers: it is no longer new. */
  CIllustrationCheckClothe(clotheId: number): void {
    this.sendRequest(ProtoMap.closetIllustrationCheckClothe, { clotheId });
  }

  /** Claims the reward of a complete suit. */
  CIllustrationGetAward(suitId: number): void {
    const done = ({ suit }: SIllustrationAward) => {
      if (suit) this.getModel().onIllustrationGetAward(suit);
    };
    this.sendRequest(ProtoMap.closetIllustrationAward, { suitId }, done, this);
  }

  /** Collects a complete suit into the handbook of its quality or of its attribute. */
  CIllustrationCollect(suitId: number, type: eHandbook): void {
    this.sendRequest(ProtoMap.closetIllustrationCollect, { suitId, type });
  }

  // ---- levels

  /** Several pushes of one frame may tell of different handbooks, and are shown together. */
  private SIllustrationLevelInfo(info: SIllustrationLevelInfo): void {
    if (!this.news) App.TimerMgr.delayFrame(1, this.tellNews, this);
    const { qualityList = [], attrList = [] } = this.news ?? {};
    this.news = {
      qualityList: [...qualityList, ...info.qualityList],
      attrList: [...attrList, ...info.attrList],
    };
  }

  private tellNews(): void {
    const news = this.news!;
    this.news = null;
    const { QUALITY, ATTRIBUTE } = eHandbook;
    const model = this.getModel();
    const changes: Change[] = [
      ...news.qualityList.map((now): Change => [QUALITY, model.getLevelData(QUALITY, now.quality), now]),
      ...news.attrList.map((now): Change => [ATTRIBUTE, model.getLevelData(ATTRIBUTE, now.attrType), now]),
    ];
    // What a player has when she comes is no news.
    const risen = model.hasLevels ? changes.filter(([, old, now]) => now.level > (old?.level ?? 0)) : [];
    model.onIllustrationLevelInfo(news);
    this.showRises(risen);
  }

  /** One notice after another. */
  private showRises([next, ...others]: Change[]): void {
    if (!next) return;
    const closed = new CallFunc(() => App.TimerMgr.delayFrame(1, () => this.showRises(others), this), this);
    App.ViewMgr.open(App.ViewConf.IllustratedLevelUpTipsView, [...next], closed);
  }
}

/** A handbook's kind, the level that was known, and that which has come. */
type Change = [type: eHandbook, old: HandbookLevel | undefined, now: HandbookLevel];
