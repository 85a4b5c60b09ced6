import { PageTurner } from '#common/widgets/tabs/PageTurner';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import { shopPicture } from '#config/shops/shopPicture';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import type { Process } from '#proto/gen/business';
import { BusinessScoreModel } from './BusinessScoreModel.ts';
import type { BusinessScoreTipsInfo } from './BusinessScoreTipsInfo.ts';

const FAR = 0.66;

export interface BusinessScoreTipsView extends Parts<'BusinessScoreTipsViewSkin'> {}

/** Leafs through the stages of a shop's score, up to the one that it tries next. */
export class BusinessScoreTipsView extends BaseUxComponent {
  private businessId = 0;
  private stageNumber = 1;
  /** The shop has passed a stage, behind another window. */
  private isBehind = false;
  private readonly pages: PageTurner<BusinessScoreTipsInfo>;

  constructor() {
    super();
    this.skinName = 'BusinessScoreTipsViewSkin';
    this.pages = new PageTurner(this.info, this.info1);
  }

  protected override initUI(): void {
    this.addTouchEvent(this.btnLeft, () => this.turn(-1));
    this.addTouchEvent(this.btnRight, () => this.turn(1));
    this.pages.swing(this.btnLeft, this.btnRight);
    const model = App.getModel('BusinessScoreModel');
    model.addEventListen(BusinessScoreModel.BUSINESSSCORE_INFO_CHANGE, this.onPassed, this);
  }

  show({ businessId }: Process): void {
    this.businessId = businessId;
    this.isBehind = false;
    const { source, scaleXY } = shopPicture(App.getModel('BusinessModel').getBusinessData(businessId)!);
    this.house.show(source, [scaleXY[0] * FAR, scaleXY[1] * FAR]);
    this.goTo(this.nextStage);
  }

  private get process(): Process {
    const known = App.getModel('BusinessScoreModel').getProcessesData(this.businessId);
    return known ?? { businessId: this.businessId, process: 0 };
  }

  private get count(): number {
    return BusinessScoreConfHelp.getBusinessScoreConfCnt(this.businessId);
  }

  private get nextStage(): number {
    return Math.min(this.process.process + 1, this.count);
  }

  /** The news may come before the player is back at this window, or after. */
  private onPassed(): void {
    if (!this.businessId) return;
    this.isBehind = true;
    if (App.ViewMgr.getStageTopView()?.viewKey === 'BusinessScoreView') this.catchUp();
  }

  catchUp(): void {
    if (!this.isBehind) return;
    this.isBehind = false;
    if (this.nextStage > this.stageNumber) this.goTo(this.nextStage, 1);
    else this.pages.shown.data = [this.process, this.stageNumber];
  }

  private goTo(stageNumber: number, direction?: 1 | -1): void {
    this.stageNumber = stageNumber;
    this.btnLeft.visible = stageNumber > 1;
    this.btnRight.visible = stageNumber < this.count;
    this.labStage.text = formatLang('第 {0} 关', stageNumber);
    const page = direction ? this.pages.next : this.pages.shown;
    page.data = [this.process, stageNumber];
    if (!direction) return;
    // The tutorial finds the button by its name: that of the page in view.
    this.pages.shown.btnStart.name = '';
    this.pages.turn(direction);
  }

  private turn(direction: 1 | -1): void {
    if (this.pages.isTurning) return;
    const to = this.stageNumber + direction;
    if (to <= this.nextStage) this.goTo(to, direction);
    else App.TipsCtrl.popTip('请先通过当前关卡');
  }
}
