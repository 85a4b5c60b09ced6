import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import type { BeginnerLoginConf } from '#config/rows/days';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { type DisplayObject, Ease, type Parts, type StageTouch, Tween } from '#engine';

const A = 'assets/ui/places/seven/';
/** From one gift to the next, and how wide the light round them is. */
const [STEP, LIGHT] = [143, 155];
const BREATH = 1000;

export interface BeginnerLoginItem extends Parts<'BeginnerLoginItemSkin'> {}

/** The hat box of one of the first seven mornings. */
export class BeginnerLoginItem extends BaseItemRender<BeginnerLoginConf> {
  constructor() {
    super();
    this.skinName = 'BeginnerLoginItemSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { dayCnt, awards } = this._data;
    const info = App.getModel('BeginnerLoginModel').getInfoData();
    const isNext = info?.awardDayCnt === dayCnt - 1;
    this.imgBox.source = `${A}box_${dayCnt}.png`;
    this.imgXz.source = `${A}light_${dayCnt}.png`;
    this.labDay.text = `第${dayCnt}天`;
    this.imgXz.visible = this.imgRed.visible = BeginnerLoginConfHelp.getDayLoginRed(dayCnt);
    this.announce(isNext && info!.awardDayCnt === info!.loginDayCnt, awards.length);
    UxUtils.setList(this.listGifts, awards);
    for (const slot of this.slots) slot.initFunc = () => this.tick(slot);
  }

  /** It comes tomorrow: its light breathes. */
  private announce(isTomorrow: boolean, gifts: number): void {
    const { imgMr } = this;
    Tween.removeTweens(imgMr);
    Object.assign(imgMr, { visible: isTomorrow, alpha: 1, x: (STEP * gifts - LIGHT) / 2 });
    if (!isTomorrow) return;
    Tween.get(imgMr, { loop: true }).wait(BREATH).to({ alpha: 0.4 }, BREATH).to({ alpha: 1 }, BREATH);
  }

  private get slots(): SlotItem[] {
    this.listGifts.validateNow();
    return this.listGifts.madeRows as unknown as SlotItem[];
  }

  private tick(slot: SlotItem): void {
    const info = App.getModel('BeginnerLoginModel').getInfoData();
    const { awardSetId, dayCnt } = this._data!;
    const isHad = info !== undefined && (info.awardSetId > awardSetId || info.awardDayCnt >= dayCnt);
    const mark = slot.part<DisplayObject>('imgGx');
    if (mark) mark.visible = isHad;
    // The tick takes its place.
    if (isHad) slot.isShowCount(false);
  }

  protected override onClick(event: StageTouch): void {
    super.onClick(event);
    if (!this._data) return;
    App.SoundMgr.playUIClick();
    if (BeginnerLoginConfHelp.getDayLoginRed(this._data.dayCnt)) return this.claim();
    this.slots.find(slot => event.target.isWithin(slot))?.popupItemTips();
  }

  /** The lid jumps. */
  private claim(): void {
    const { imgBox } = this;
    const { y } = imgBox;
    Tween.get<DisplayObject>(imgBox, { override: true })
      .to({ y: y - 14 }, 80, Ease.quadOut)
      .to({ y }, 80, Ease.quadIn);
    App.getCtrl('BeginnerLoginCtrl').CBeginnerGetLoginAward();
  }
}
