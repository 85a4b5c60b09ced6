import { fillSlider } from '#common/widgets/bars/fillSlider';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts, type Slider } from '#engine';
import { size } from '#engine/skin';

const MOST = size.stage.notch;

export interface ScreenAutoFitView extends Parts<'ScreenAutoFitViewSkin'> {}

/** Keeps the interface clear of a notch above and of a bar below: the player moves both edges until they fit. */
export class ScreenAutoFitView extends BaseUxView {
  private saved = '';

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ScreenAutoFitViewSkin';
  }

  protected override initData(): void {
    super.initData();
    this.saved = this.model.getSetting(SettingKey.AUTOFIT_SCREEN);
    const [top = 0, bottom = 0] = this.saved.split(',').map(Number);
    for (const [slider, value] of [
      [this.sliderTop, top],
      [this.sliderBottom, bottom],
    ] as const) {
      Object.assign(slider, { minimum: 0, maximum: MOST, step: 1, value });
    }
  }

  protected override initUI(): void {
    super.initUI();
    const { sliderTop, sliderBottom } = this;
    for (const slider of [sliderTop, sliderBottom]) this.addEvent(Ev.CHANGE, slider, this.draw);
    this.addTouchEvent(this.btnTopLess, () => this.move(sliderTop, -1));
    this.addTouchEvent(this.btnTopMore, () => this.move(sliderTop, 1));
    this.addTouchEvent(this.btnBottomLess, () => this.move(sliderBottom, -1));
    this.addTouchEvent(this.btnBottomMore, () => this.move(sliderBottom, 1));
    this.addTouchEvent(this.btnOk, this.save);
    this.addTouchEvent(this.btnCancel, this.closeSelf);
  }

  /** The whole screen, to see what is hidden. */
  override open(): void {
    super.open();
    this.model.setSetting(SettingKey.AUTOFIT_SCREEN, '0,0');
    this.draw();
  }

  /** However the window closes: what wasn't saved is as before, also where a feature has saved all settings meanwhile. */
  override close(): void {
    super.close();
    const isStored = !this.model.curChangeState;
    this.model.setSetting(SettingKey.AUTOFIT_SCREEN, this.saved);
    if (isStored) App.getCtrl('SettingCtrl').CSetting();
  }

  private get model() {
    return App.getModel('SettingModel');
  }

  private move(slider: Slider, by: number): void {
    slider.value = Math.max(0, Math.min(slider.value + by, MOST));
    this.draw();
  }

  private draw(): void {
    const [top, bottom] = [this.sliderTop.value, this.sliderBottom.value];
    this.labTop.text = `顶栏适配高度:${top}像素`;
    this.labBottom.text = `底栏适配高度:${bottom}像素`;
    this.grpTopBar.y = top;
    this.grpBottomBar.bottom = bottom;
    fillSlider(this.sliderTop);
    fillSlider(this.sliderBottom);
  }

  private save(): void {
    App.TipsCtrl.popTip(App._T.find('PopTips41'));
    this.saved = `${this.sliderTop.value},${this.sliderBottom.value}`;
    this.model.setSetting(SettingKey.AUTOFIT_SCREEN, this.saved);
    App.getCtrl('SettingCtrl').CSetting();
    this.closeSelf();
  }
}
