import { SuitFigure } from '#common/dressUp/SuitFigure';
import { AchieveEvents } from '#common/events/AchieveEvents';
import { BeginnerLoginEvents } from '#common/events/BeginnerLoginEvents';
import { showHomeAvatar } from '#common/homeAvatar';
import { BeginnerLoginConfHelp } from '#config/helpers/BeginnerLoginConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import { VIEW_ACTION_SCALE } from '#core/windows/viewActions';
import { type DisplayObject, Ease, type Group, type Parts, type StageTouch, Tween } from '#engine';
import { size } from '#engine/skin';
import type { MainUIView } from '../mainUI/MainUIView.ts';
import type { BeginnerLoginItem } from './BeginnerLoginItem.ts';

const FIRST_SET = 1;
/** She steps out of the mirror, into the middle of the room. */
const MIRROR = { x: 568, scaleX: 0.57, scaleY: 0.57 };
const ROOM = { x: 360, scaleX: 1.2, scaleY: 1.2 };
const FEET = { mirror: 230, room: 64 };
const STEP = 320;

export interface BeginnerLoginView extends Parts<'BeginnerLoginViewSkin'> {}

/** Seven hat boxes for the first seven mornings, and the suit that comes of them. */
export class BeginnerLoginView extends BaseUxView {
  protected override lowest = size.stage.h;
  private readonly her: SuitFigure;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BeginnerLoginViewSkin';
    this.her = new SuitFigure(this.grpPosition);
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.eBackBtn, this.closeSelf);
    this.addTouchEvent(this, this.tapped);
  }

  override open(): void {
    super.open();
    showHomeAvatar(false);
    const suit = ClosetConfHelp.getSuitConf(BeginnerLoginConfHelp.getSuitId() ?? 0);
    this.labPrize.text = `大奖 · ${suit?.name ?? ''}`;
    this.labPrize.parent!.visible = suit !== undefined;
  }

  protected override addModelEvents(): void {
    App.getModel('AchieveModel').addEventListen(AchieveEvents.NEW_DAY, this.showBoxes, this);
    App.getModel('BeginnerLoginModel').addEventListen(
      BeginnerLoginEvents.BEGINNER_LOGIN_INFO_CHANGE,
      this.showBoxes,
      this,
    );
  }

  override showAction(): void {
    this.alpha = 0;
    Tween.get<DisplayObject>(this, { override: true }).to({ alpha: 1 }, 200);
    super.showAction(VIEW_ACTION_SCALE);
  }

  /** The boxes come when the room stands. */
  override showEnd(): void {
    super.showEnd();
    this.showBoxes();
    for (const part of [this.grpItemContent, this.btnCk]) {
      part.visible = true;
      part.alpha = 0;
      Tween.get<DisplayObject>(part, { override: true }).to({ alpha: 1 }, 160);
    }
  }

  override close(): void {
    super.close();
    showHomeAvatar(true);
    App.ViewMgr.getView<MainUIView>('MainUIView')?.updataLeftList(true);
  }

  private showBoxes(): void {
    const info = App.getModel('BeginnerLoginModel').getInfoData();
    const rows = BeginnerLoginConfHelp.getBeginnerLoginList(info?.awardSetId || FIRST_SET);
    for (const [i, row] of rows.entries()) {
      const box = this.part<BeginnerLoginItem>(`baseItem${i + 1}`);
      if (box) box.data = row;
    }
    const day = Math.min((info?.awardDayCnt ?? 0) + 1, rows.length);
    const [who, line] = App._T.find(`SevenDays${day}`).split('：');
    this.labWho.text = who ?? '';
    this.labLine.text = line ?? '';
  }

  // ---- the suit

  private tapped({ target }: StageTouch): void {
    if (target.isWithin(this.btnCk)) this.tryOn();
    else if (this.her.isShown) this.putBack();
  }

  private tryOn(): void {
    this.her.show(BeginnerLoginConfHelp.getSuitId());
    const { grpInfo, grpPosition } = this;
    const { height } = this.grpShowAction;
    Tween.get<DisplayObject>(grpInfo, { override: true })
      .to({ x: -grpInfo.width, alpha: 0 }, STEP, Ease.quadIn)
      .set({ visible: false });
    grpPosition.removeConstraints();
    Object.assign(grpPosition, MIRROR, { y: height - FEET.mirror, alpha: 0 });
    Tween.get<DisplayObject>(grpPosition, { override: true }).to(
      { ...ROOM, y: height - FEET.room, alpha: 1 },
      STEP,
      Ease.quadOut,
    );
  }

  private putBack(): void {
    this.her.hide();
    this.grpInfo.visible = true;
    Tween.get<DisplayObject>(this.grpInfo, { override: true }).to({ x: 0, alpha: 1 }, STEP, Ease.quadOut);
  }
}
