import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import {
  ClothesMakeConfHelp,
  ClothesMakeItemState,
  eSuitMakeState,
  type MakeDetailData,
} from '#config/helpers/ClothesMakeConfHelp';
import { App } from '#core/App';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { Parts, StageTouch } from '#engine';

const STATES = {
  [ClothesMakeItemState.COMPLETE]: 'complete',
  [ClothesMakeItemState.NOT_OPEN]: 'not_open',
  [ClothesMakeItemState.NORMAL]: 'normal',
};
const SHEETS = 'assets/ui/craft/';

export interface ClothesMakeItem extends Parts<'ClothesMakeItemSkin'> {}

/** The drawing of a suit on the sewing room's wall: rolled up as long as the player hasn't got it. */
export class ClothesMakeItem extends BaseItemRender<MakeDetailData> {
  constructor() {
    super();
    this.skinName = 'ClothesMakeItemSkin';
    this.gift.showBg(false);
  }

  override getCurrentState(): string {
    return STATES[this.state];
  }

  /** Whoever has all its pieces needs no drawing any more. */
  private get state(): ClothesMakeItemState {
    const { cfg, state = ClothesMakeItemState.NOT_OPEN } = this._data ?? {};
    const isDone = cfg && ClothesMakeConfHelp.getSuitMakeState(cfg.suitId) !== eSuitMakeState.UNFINISHED;
    return isDone ? ClothesMakeItemState.COMPLETE : state;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { state } = this;
    const { cfg } = this._data;
    const { id, name, mainAttr, quality } = ClosetConfHelp.getSuitConf(cfg.suitId)!;
    this.name = `ClothesMakeItem_${this.itemIndex + 1}`;
    this.guidArea.name = `${this.name}_guidArea`;
    this.invalidateState();
    this.labName.text = name;
    this.labUnlock.text = cfg.unlock;
    if (state === ClothesMakeItemState.NOT_OPEN) this.imgSheet.source = `${SHEETS}rolled.png`;
    else this.imgSheet.source = `${SHEETS}${state === ClothesMakeItemState.COMPLETE ? 'done' : 'print'}_${id}.png`;
    this.imgAttr.source = getClotheAttrIcon(mainAttr);
    this.starCom.show(quality);
    const made = ClosetConfHelp.getMakeSuitNum(id);
    const all = ClothesMakeConfHelp.getMakeList(id).length;
    this.labCount.text = `${made}/${all}`;
    this.tape.slideDuration = 0;
    this.tape.maximum = all;
    this.tape.value = made;
    this.gift.rewardState = ClothesMakeConfHelp.getSuitMakeState(id);
    RedPointUtils.showRedPoint2(this.gift, ClothesMakeConfHelp.getSuitMakeRed(id), 0, 1, 10, 6);
  }

  protected override onClick({ target }: StageTouch): void {
    const { state } = this;
    const { cfg } = this._data!;
    if (state !== ClothesMakeItemState.NOT_OPEN && target.isWithin(this.gift)) return this.openGift();
    App.SoundMgr.playUIClick();
    if (state === ClothesMakeItemState.NOT_OPEN) App.TipsCtrl.popTip(cfg.unlock);
    else App.ViewMgr.open(App.ViewConf.ClothesMakeDetail, [this._data]);
  }

  private openGift(): void {
    const { suitId, awards } = this._data!.cfg;
    if (this.gift.rewardState === eSuitMakeState.REWARD_READY) {
      App.SoundMgr.playUIGetAward();
      App.getCtrl('ClothesMakeCtrl').CMakeClosetDrawingAward(suitId);
    } else {
      App.SoundMgr.playUIClick();
      App.ViewMgr.open(App.ViewConf.CommRewardTips, [awards]);
    }
  }
}
