import { CommonDBEffect } from '#avatar/entities/CommonDBEffect';
import { shopPicture } from '#config/shops/shopPicture';
import { App } from '#core/App';
import { CommonUtils } from '#core/utils/CommonUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, Image, type Parts, Tween } from '#engine';
import type { Process } from '#proto/gen/business';
import { iconPlaces, MOST_ICONS } from './iconPlaces.ts';
import { ScoreTry } from './ScoreTry.ts';

const HOUSE_AFTER = 100;
const ICONS_AFTER = 500;
const ICON = 88;
/** What the icons fly to. */
const TILL = { x: 360 - ICON / 2, y: 640 - ICON / 2 };
const FLIGHT = 500;

export interface BusinessScoreAnimTipsView extends Parts<'BusinessScoreAnimTipsViewSkin'> {}

/** The public judges a shop by what it sells: product by product the score goes up. */
export class BusinessScoreAnimTipsView extends BaseUxView {
  private attempt!: ScoreTry;
  private isOver = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BusinessScoreAnimTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, () => this.isOver && this.closeSelf());
  }

  override open(process: Process): void {
    super.open();
    this.attempt = new ScoreTry(process);
    const { shop } = this.attempt;
    const { source, scaleXY } = shopPicture(shop);
    this.imgGround.source = `assets/icon/businessScore/businessScoreBg_${shop.businessId}.jpg`;
    this.house.show(source, scaleXY);
    this.house.visible = false;
    this.drums.show(0, false);
    App.TimerMgr.doTimer(HOUSE_AFTER, 1, () => (this.house.visible = true), this);
    App.TimerMgr.doTimer(ICONS_AFTER, 1, this.flyIcons, this);
  }

  override close(): void {
    App.TimerMgr.removeAll(this);
    if (this.isOver) this.attempt.claim();
    super.close();
  }

  private flyIcons(): void {
    const pictures = this.attempt.productPictures.slice(0, MOST_ICONS);
    const count = pictures.length;
    if (!count) {
      pop(this.grpScore, 200, 200);
      App.TimerMgr.doTimer(300, 1, () => this.showScore(1), this);
      return;
    }
    const interval = Math.min(300, Math.floor(2000 / count));
    const popTime = count < 10 ? 300 : 3000 / count;
    let arrived = 0;
    iconPlaces(count).forEach(([x, y], i) => {
      const turn = i + 1;
      const icon = Object.assign(new Image(pictures[i]), { width: ICON, height: ICON, visible: false });
      this.grpIcons.addChild(icon);
      Tween.get(icon)
        .wait(interval * turn)
        .set({ visible: true, ...sized(x, y, 0.3) })
        .to(sized(x, y, 1.05), popTime / 2)
        .to(sized(x, y, 1), popTime / 2)
        .wait((interval + 50) * count - 50 * turn)
        .to({ ...TILL, scaleX: 0.3, scaleY: 0.3, alpha: 0 }, FLIGHT, Ease.sineIn)
        .call(() => {
          icon.removeFromParent();
          this.showScore(++arrived / count);
        });
    });
    App.TimerMgr.doTimer(interval + popTime + interval * count, 1, () => pop(this.grpScore, 200, 200), this);
  }

  private showScore(part: number): void {
    const { score, percent } = this.attempt;
    this.drums.show(Math.floor(score * part), false);
    this.imgFill.percentWidth = percent * part;
    if (part >= 1) this.showResult();
  }

  private showResult(): void {
    const { isPassed } = this.attempt;
    this.imgRing.source = isPassed ? 'img_yuan01_png' : 'img_yuan02_png';
    this.imgFailed.visible = !isPassed;
    this.imgResult.source = isPassed ? 'score_passed_png' : 'score_failed_png';
    if (isPassed) {
      const paper = this.grpEff.addChild(new CommonDBEffect(CommonUtils.getDBEffectData('jingying_6')));
      paper.play('jingying_2', 1);
    }
    this.grpResult.visible = true;
    pop(this.imgResult, 300, 100);
    this.isOver = true;
  }
}

/** An icon of that size around its own middle. */
function sized(x: number, y: number, scale: number) {
  const margin = (ICON * (1 - scale)) / 2;
  return { x: x + margin, y: y + margin, scaleX: scale, scaleY: scale };
}

function pop(part: DisplayObject, grow: number, settle: number): void {
  Object.assign(part, { visible: true, scaleX: 0.3, scaleY: 0.3 });
  Tween.get(part).to({ scaleX: 1.05, scaleY: 1.05 }, grow).to({ scaleX: 1, scaleY: 1 }, settle);
}
