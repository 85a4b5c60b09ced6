import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import { App } from '#core/App';
import type { Business, Process } from '#proto/gen/business';

/** A shop before its next stage. */
export class ScoreTry {
  readonly shop: Business;
  readonly stage: number;
  readonly score: number;
  readonly target: number;

  constructor({ businessId, process }: Process) {
    this.shop = App.getModel('BusinessModel').getBusinessData(businessId)!;
    this.stage = process + 1;
    this.score = BusinessScoreConfHelp.getScore(this.shop);
    this.target = BusinessScoreConfHelp.getBusinessScoreConf(businessId, this.stage)?.score ?? Number.POSITIVE_INFINITY;
  }

  get name(): string {
    return BusinessConfHelp.getBusinessConf(this.shop.businessId)!.name;
  }

  get isPassed(): boolean {
    return this.score >= this.target;
  }

  /** How far the score fills the bar. */
  get percent(): number {
    return BusinessScoreConfHelp.getPercent(this.score, this.target);
  }

  /** Of what the shop has made. */
  get productPictures(): string[] {
    const made = this.shop.productList.filter(({ level }) => level > 0);
    return made.map(({ productId }) => `product_${BusinessConfHelp.getBusinessProductConf(productId)!.icon}_png`);
  }

  claim(): void {
    if (this.isPassed) App.getCtrl('BusinessScoreCtrl').CBusinessScoreGetAward(this.shop.businessId);
  }
}
