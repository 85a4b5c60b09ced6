import { registerClasses } from '#core/classes';
import { AnchorUtil } from '#core/utils/AnchorUtil';
import { addButtonClickSound } from '#core/utils/touch';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import { type Parts, Tween } from '#engine';

export interface RewardLiheCom extends Parts<'RewardLiheComSkin'> {}

const CLAIMABLE = 1;
const CLAIMED = 2;

/** A gift box: closed (0), shaking in a turning light because it can be opened (1), open (2). */
export class RewardLiheCom extends BaseUxComponent {
  iconLihe = 'commom_json.ui_lihe_nor';
  iconOpenLihe = 'commom_json.ui_lihe_open';
  showLight = true;
  isNoShakeAnim = false;
  /** How far the open box stands below the middle. */
  vCenter = 0;

  private _iconDisp = 'commom_json.sheet_lwd_normat';
  private _bShowBg = true;
  private state: number | undefined;

  constructor() {
    super();
    this.skinName = 'RewardLiheComSkin';
    this.touchChildren = false;
    addButtonClickSound(this);
  }

  protected override initUI(): void {
    super.initUI();
    for (const part of [this.imgReward, this.imgLight]) AnchorUtil.setAnchor(part, 0.5);
    this.imgBg.source = this._iconDisp;
    this.imgBg.visible = this._bShowBg;
    // The pictures that a skin or a window has chosen are known by now.
    const state = this.state ?? 0;
    this.state = undefined;
    this.rewardState = state;
  }

  /** The stand behind the box. */
  get iconDisp(): string {
    return this._iconDisp;
  }
  set iconDisp(value: string) {
    this._iconDisp = value;
    this.imgBg.source = value;
  }

  get rewardState(): number {
    return this.state ?? 0;
  }
  set rewardState(state: number) {
    if (this.state === state) return;
    this.state = state;
    const { imgLight, imgReward } = this;
    imgLight.visible = this.showLight && state === CLAIMABLE;
    if (this.showLight) Tween.removeTweens(imgLight);
    Tween.removeTweens(imgReward);
    imgReward.source = state === CLAIMED ? this.iconOpenLihe : this.iconLihe;
    imgReward.verticalCenter = state === CLAIMED ? this.vCenter || 0 : 0;
    imgReward.rotation = 0;
    if (state !== CLAIMABLE) return;
    if (this.showLight) Tween.get(imgLight, { loop: true }).set({ rotation: 0 }).to({ rotation: 360 }, 3600);
    if (this.isNoShakeAnim) return;
    Tween.get(imgReward, { loop: true })
      .to({ rotation: -10 }, 100)
      .to({ rotation: 10 }, 200)
      .to({ rotation: 0 }, 100)
      .wait(300);
  }

  showBg(show: boolean): void {
    this._bShowBg = show;
    this.imgBg.visible = show;
  }
}

registerClasses({ RewardLiheCom });
