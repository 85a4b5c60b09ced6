import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, Tween } from '#engine';
import { LightMode } from './DayOrNightMgr.ts';
import { DayOrNightSettingItem } from './DayOrNightSettingItem.ts';
import { GameSceneLight, GameSceneState } from './GameSceneLight.ts';

export interface DayOrNightSettingView extends Parts<'DayOrNightSettingSkin'> {}

/** The middle of the clock, how far from it sun and moon go, and where half their size is. */
const RIM = { x: 360, y: 380, radius: 328, half: 75 };
/** On the rim, in degrees from the left; below 0 or above 180 it has set. */
const HIGH = 52;
const LOW = 45;
const SET = -45;

/** The player chooses the light of her city. */
export class DayOrNightSettingView extends BaseUxView {
  private items: DayOrNightSettingItem[] = [];
  private chosen: DayOrNightSettingItem | null = null;
  /** She has chosen another one than the first. However often she taps after that, it is saved. */
  private hasChosen = false;
  private isChanged = false;
  private readonly sky = { sun: LOW, moon: LOW };

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'DayOrNightSettingSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.labTitle.text = '昼夜设置';
    const part = (name: string) => this.part<DisplayObject>(name)!;
    this.items = Object.values(LightMode)
      .filter(mode => typeof mode === 'number')
      .map(i => new DayOrNightSettingItem(i, part(`item_${i}`), [part(`imgSelect_${i}`), part(`imgCheckBox_${i}`)]));
    for (const item of this.items) this.addTouchEvent(item.part, () => this.choose(item));
    this.addTouchEvent(this.btnSave, this.save);
  }

  override open(mode = LightMode.DAY): void {
    super.open();
    this.choose(this.items[mode]!);
  }

  private choose(item: DayOrNightSettingItem): void {
    const before = this.chosen;
    if (before && item !== before) this.hasChosen = true;
    this.isChanged = !before || this.hasChosen;
    if (before) before.select = false;
    item.select = true;
    this.chosen = item;
    if (item !== before) this.showLight(item.index, before ? 1 : 0);
  }

  /** Sun and moon glide, and the street follows. `pace` 0: it is so from the start. */
  private showLight(mode: LightMode, pace: number): void {
    const { imgStreet, imgBefore, sky } = this;
    imgBefore.source = imgStreet.source;
    this.currentState = `state${mode}`;
    const isNight = GameSceneLight.currGameSceneState === GameSceneState.NIGHT;
    if (mode === LightMode.AS_IT_IS) imgStreet.source = `assets/ui/places/light/${isNight ? 'night' : 'day'}.png`;
    imgBefore.alpha = pace;
    Tween.get(imgBefore, { override: true }).to({ alpha: 0 }, 700 * pace);
    const isSunny = mode === LightMode.DAY || (mode === LightMode.AS_IT_IS && !isNight);
    const both = mode === LightMode.CLOCK;
    const places = { sun: both ? LOW : isSunny ? HIGH : SET, moon: both ? LOW : isSunny ? SET : HIGH };
    Tween.get(sky, { override: true, onChange: () => this.placeSky() }).to(places, 500 * pace, Ease.quadInOut);
  }

  private placeSky(): void {
    const { imgSun, imgMoon, sky } = this;
    place(imgSun, sky.sun);
    place(imgMoon, 180 - sky.moon);
  }

  private save(): void {
    const { chosen, isChanged } = this;
    this.closeSelf();
    if (isChanged && App.DayOrNightMgr.setDayOrNightShowState(chosen!.index)) App.TipsCtrl.popTip('昼夜设置保存成功');
  }

  override close(): void {
    super.close();
    Tween.removeTweens(this.sky);
  }
}

function place(light: DisplayObject, degrees: number): void {
  const angle = (degrees * Math.PI) / 180;
  light.x = RIM.x - RIM.radius * Math.cos(angle) - RIM.half;
  light.y = RIM.y - RIM.radius * Math.sin(angle) - RIM.half;
}
