import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { lookPicture } from '#config/shops/shopPicture';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ease, type Group, type Parts, Tween } from '#engine';
import type { Business } from '#proto/gen/business';

const NEAR = 1.24;
/** The cloth hangs so long, then drops. */
const HANGING = 500;
const DROP = 350;
/** The paper falls so long from above the screen to its middle. */
const FALL = 2000;

export interface NewBusinessNewExteriorTipsView extends Parts<'NewBusinessNewExteriorTipsViewSkin'> {}

/** What a renovation has made of a shop. A tap anywhere closes it. */
export class NewBusinessNewExteriorTipsView extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'NewBusinessNewExteriorTipsViewSkin';
  }

  override open(now: Business, before: Business): void {
    super.open();
    const { businessId, level, decoration } = now;
    const { scaleXY } = BusinessConfHelp.getBusinessDecorateConf(decoration)!;
    this.imgPaint.source = `paint_${businessId}_png`;
    this.house.show(lookPicture(businessId, decoration), [scaleXY[0] * NEAR, scaleXY[1] * NEAR]);
    [this.labNow1.text, this.labNow2.text, this.labNow3.text] = gains(now);
    [this.labBefore1.text, this.labBefore2.text, this.labBefore3.text] = gains(before);
    this.celebrate();
    const canPromote = level >= BusinessConfHelp.getBusinessConf(businessId)!.proPosOpenLevel;
    for (const group of [this.grpInfo1, this.grpInfo3]) group.visible = group.includeInLayout = canPromote;
  }

  /** The cloth drops from the house and lies at its feet; then paper rains, and goes on to fall. */
  private celebrate(): void {
    const { imgHanging, imgCover, imgPaper } = this;
    imgCover.alpha = 0;
    Tween.get(imgHanging, { override: true })
      .wait(HANGING)
      .to({ scaleY: 0.12 }, DROP, Ease.quadIn)
      .set({ visible: false });
    Tween.get(imgCover, { override: true })
      .wait(HANGING + DROP - 80)
      .to({ alpha: 1 }, 80);
    imgPaper.y = -imgPaper.height;
    Tween.get(imgPaper, { override: true })
      .wait(HANGING + DROP)
      .to({ y: this.height }, 2 * FALL);
  }
}

/** Places for promoted products, the highest level of a product, and what hot ones earn. */
function gains({ businessId, decoration }: Business): [places: string, most: string, hot: string] {
  const stage = BusinessConfHelp.getBusinessDecorateConf(decoration);
  const stages = BusinessConfHelp.getBusinessConfDressList(businessId).filter(({ id }) => id <= decoration);
  const places = new Set(stages.flatMap(({ proPos }) => proPos));
  return [`${places.size}`, `${stage?.productMaxLevel ?? 0}`, `${stage?.proPosHotBuff ?? 100}%`];
}
