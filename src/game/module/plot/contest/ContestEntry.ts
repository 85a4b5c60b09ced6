import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { CarriedCard } from '#core/utils/BattleDataVo';
import { isDecent, putOnMust, wornRows } from './contestOutfit.ts';
import { isOwned } from './must.ts';
import type { PlotClothesTipsView } from './PlotClothesTipsView.ts';

/** So long the server has for its verdict. */
const PATIENCE = 5000;

/** The way from the mirror to the stage: nobody goes without what the contest asks for, and cards may come along. */
export class ContestEntry {
  /** Chosen since the mirror opened. */
  cards: CarriedCard[] = [];
  private readonly since = App.GameLogic.serverTime;
  /** The server is asked for its verdict. */
  private isAsked = false;

  constructor(private readonly view: PlotClothesTipsView) {}

  goOn(): void {
    const { view, isAsked } = this;
    const { tryOn, must, clothes, rule } = view;
    if (isAsked) return;
    if (!isDecent(tryOn.data)) return view.say('过关提示', '需要换好上下装或连衣裙才可进行下一步哦');
    if (must && !clothes.includes(must.id)) {
      if (!isOwned(must)) return view.showMust();
      putOnMust(tryOn, must, rule.theme);
      view.viewItemSelector.showListOnekey(wornRows(tryOn.data));
      return App.TipsCtrl.popTip('已为您自动穿戴本关必备衣服，可再次尝试挑战');
    }
    if (App.getModel('GuardHeartModel').getAllCardList().length) this.chooseCards();
    else this.fight([]);
  }

  /** While she chooses, the score shows what they would add. */
  private chooseCards(): void {
    const { view, cards: before } = this;
    const preview = (cards: CarriedCard[]) => {
      this.cards = cards;
      view.showScore(cards);
    };
    const answer = (cards?: CarriedCard[] | null) => (cards ? this.fight(cards) : preview(before));
    const params = [view.rule.theme, view.clothes, structuredClone(before), preview, this, view.must];
    App.ViewMgr.open(App.ViewConf.GuardHeartCarryTipsView, params, new CallFunc(answer, this));
  }

  /** One request at a time. When no answer comes, she may try again. */
  private fight(cards: CarriedCard[]): void {
    if (this.isAsked) return;
    this.isAsked = true;
    this.view.showSheet(false);
    const { id, section } = App.getModel('PlotModel').position;
    const seconds = Math.floor((App.GameLogic.serverTime - this.since) / 1000);
    Reporter.log(ClientReportDataType.plotClothesTime, seconds, cards.length ? undefined : `${id}_${section}`);
    const clothes = this.view.clothes.map(one => ({ id: one }));
    App.getCtrl('PlotCtrl').CPlotMatchClothes(id, clothes, cards);
    App.TimerMgr.doTimer(PATIENCE, 1, this.giveUp, this);
  }

  private giveUp(): void {
    if (App.ViewMgr.isShow('StoryBattleSceneView')) return;
    this.isAsked = false;
    this.view.showSheet(true);
  }

  stop(): void {
    App.TimerMgr.removeAll(this);
  }
}
