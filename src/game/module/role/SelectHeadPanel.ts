import { RoleEvents } from '#common/events/RoleEvents';
import { ownHead } from '#common/widgets/heads/ownHead';
import { HeadFrameConfHelp } from '#config/helpers/HeadFrameConfHelp';
import type { HeadFrameConf } from '#config/rows/role';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { UxUtils } from '#core/stage/UxUtils';
import { DateUtils } from '#core/time/DateUtils';
import { TimeFormat } from '#core/time/dateTexts';
import { TimeDownController } from '#core/time/TimeDownController';
import { BaseUxView } from '#core/windows/BaseUxView';
import { Ev, type Group, type Parts } from '#engine';

const OVER = '已过期';

export interface SelectHeadPanel extends Parts<'SelectHeadPanelSkin'> {}

/** All head frames: how each is got, and which she wears. */
export class SelectHeadPanel extends BaseUxView {
  private readonly countdown: TimeDownController;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'SelectHeadPanelSkin';
    this.countdown = new TimeDownController(this.labTime);
    this.countdown.targetText = '剩余时间:{3}:{2}:{1}';
  }

  protected override initUI(): void {
    super.initUI();
    this.head.touchEnabled = false;
    this.addEvent(Ev.ITEM_TAP, this.listFrame, this.showFrame);
    this.addTouchEvent(this.btnOk, this.wear);
  }

  override open(): void {
    super.open();
    this.title = App._T.find('TITLE28');
    const frames = HeadFrameConfHelp.getDataList();
    this.head.data = ownHead();
    UxUtils.setList(this.listFrame, frames);
    this.listFrame.selectedIndex = Math.max(
      0,
      frames.findIndex(frame => frame.id === this.current),
    );
    this.showFrame();
  }

  protected override addModelEvents(): void {
    this.role.addEventListen(RoleEvents.UPDATE_HEAD_FRAME_LIST, this.refresh, this);
  }

  override close(): void {
    super.close();
    this.countdown.stop();
  }

  private get role() {
    return App.getModel('RoleModel');
  }

  private get current(): number {
    return this.role.attrValue(AttrEnum.headFrame) ?? 1;
  }

  private get chosen(): HeadFrameConf {
    return this.listFrame.selectedItem as HeadFrameConf;
  }

  private refresh(): void {
    UxUtils.setList(this.listFrame, HeadFrameConfHelp.getDataList());
    this.showFrame();
  }

  private showFrame(): void {
    const { id, name, getWayDes } = this.chosen;
    this.labName.text = name;
    this.labDes.text = getWayDes;
    this.head.updateHeadFrame(id);
    this.showTime(this.chosen);
  }

  private showTime({ id, time }: HeadFrameConf): void {
    const owned = this.role.getHeadFrame(id);
    this.countdown.stop();
    if (!owned)
      this.labTime.text = time ? `有效期:${App.DateUtils.getFormatBySecond(time, TimeFormat.DAYS_OR_UNITS)}` : '';
    else if (!owned.endTime) this.labTime.text = '';
    else {
      const left = DateUtils.getLeftTime(DateUtils.formatClientTime(owned.endTime));
      const end = () => {
        this.labTime.text = OVER;
      };
      if (left > 0) this.countdown.start(left, null, end, this);
      else end();
    }
  }

  private wear(): void {
    const { id } = this.chosen;
    if (!this.role.getHeadFrame(id)) return App.TipsCtrl.popTip(App._T.find('PopTips36'));
    if (id === this.current) return;
    App.getCtrl('RoleCtrl').CUpdateHeadFrame(id);
    App.TipsCtrl.popTip(App._T.find('PopTips37'));
  }
}
