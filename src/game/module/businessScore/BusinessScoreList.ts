import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { BusinessScoreConfHelp } from '#config/helpers/BusinessScoreConfHelp';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import { type Parts, type StageTouch, Tween } from '#engine';
import type { Business, Process } from '#proto/gen/business';

/** The shops as the pictures call them. */
const KEYS: Record<number, string> = { 1: 'fzd', 2: 'tpd', 3: 'qb', 4: 'cwd', 5: 'zbd', 6: 'hy', 7: 'mtl' };

export interface BusinessScoreList extends Parts<'BusinessScoreListSkin'> {}

/** A built shop: how far its score has brought it, or when the public will first judge it. */
export class BusinessScoreList extends BaseItemRender<Process> {
  constructor() {
    super();
    this.skinName = 'BusinessScoreListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnReward, this.showRewards);
  }

  get isLocked(): boolean {
    const { businessId, level } = this.shop;
    return level < BusinessConfHelp.getBusinessConf(businessId)!.scoreUnlockLevel;
  }

  /** "时装屋15级后开放" */
  get lockText(): string {
    const { name, scoreUnlockLevel } = BusinessConfHelp.getBusinessConf(this._data!.businessId)!;
    return formatLang(App._T.find('BusinessScoreTips5'), name, scoreUnlockLevel);
  }

  private get shop(): Business {
    return App.getModel('BusinessModel').getBusinessData(this._data!.businessId)!;
  }

  override getCurrentState(): string {
    return this._data && this.isLocked ? 'locked' : 'open';
  }

  protected override dataChanged(): void {
    const { businessId, process } = this._data!;
    const { level, decoration, productList } = this.shop;
    const count = BusinessScoreConfHelp.getBusinessScoreConfCnt(businessId);
    this.invalidateState();
    this.name = `cell_${businessId}`;
    this.btnReward.name = `${this.name}_btn`;
    this.imgOpen.name = `${this.name}_open`;
    this.imgIcon.source = `assets/icon/businessScore/pf_${KEYS[businessId]}_${decoration % 100}.png`;
    this.imgAwning.source = `assets/ui/businessScore/awning_${businessId}.png`;
    this.labName.text = BusinessConfHelp.getBusinessConf(businessId)!.name;
    this.labLock.text = this.lockText;
    this.labProgress.text = formatLang(App._T.find('BusinessScoreTips6'), process, count);
    this.labLevel.text = `${level}`;
    this.labProducts.text = `${productList.length}`;
    this.labProductLevels.text = `${productList.reduce((sum, product) => sum + product.level, 0)}`;
    this.imgDone.visible = process >= count;
    this.btnReward.label = App._T.find('TITLE10');
  }

  /** Turned down as long as its stages show below. */
  set isOpen(isOpen: boolean) {
    this.imgOpen.scaleY = isOpen ? -1 : 1;
    if (isOpen) this.stopGlow();
  }

  /** The public can judge it since a short time ago. */
  playUnlock(): void {
    this.imgGlow.visible = true;
    this.startFlicker(this.imgGlow, 600);
  }

  private stopGlow(): void {
    Tween.removeTweens(this.imgGlow);
    this.imgGlow.visible = false;
  }

  private showRewards(touch: StageTouch): void {
    // The row itself opens its stages.
    touch.stopPropagation();
    App.ViewMgr.open(App.ViewConf.BusinessScoreRewardTipsView, [this._data]);
  }
}
