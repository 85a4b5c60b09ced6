/*
 * Shows an avatar of its own in a room beside a sheet of offered clothes, and lets the player go
 * on once she wears all of them. Each tap on a piece changes the shared tempModel, whose event
 * dresses the avatar, checks for completion and updates the sheet. On completion the view stops
 * listening, slides the sheet out, moves her to its room and fades in the go button. That button
 * hands the worn clothes to the story dialogue and closes the view, which clears tempModel.
 */
import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { standInRoom } from '#common/dressUp/standing';
import { TryOnEvents } from '#common/events/DressUpEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { ViewConf } from '#common/ViewConf';
import { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import { eClosetSlot } from '#config/outfits/closetTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { clock, Ease, Ev, type Group, type Parts, type StageTouch, Tween } from '#engine';
import { wear, wornClothes } from '../Outfit.ts';

const { CLS_CLOTHES, CLS_PANTS, CLS_SHOE } = eClosetSlot;
/** The story in which the role is created, and where it goes on after the dressing. */
const SCRIPT = 99999;
const NEXT_STEP = 4;

export interface ClientDressUpView extends Parts<'ClientDressUpViewSkin'> {}

/** A step of the story in which the player creates her role: she puts on the first clothes that she is offered. */
export class ClientDressUpView extends BaseUxView {
  /**
   * The same object that the dress-up screen edits, which is why close has to clear it.
   */
  private readonly tempModel = App.getModel('DressUpModel').tempModel;
  private avatar!: AvatarDBEffect;
  /**
   * Clock value when the latest loading of clothes began; onDressed subtracts it to report how
   * long that took.
   */
  private loadingSince = 0;
  /** 1 above the clothes; when she is dressed she takes their room, at 0. */
  private readonly pose = { dressing: 1 };

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClientDressUpViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // Its visibility also serves as the sign that dressing is finished: onImage passes no more
    // taps to the sheet once it shows.
    this.btnGo.visible = false;
    this.createAvatar();
    this.place();
    this.addEvent(Ev.TAP, this.grpImage, this.onImage);
    this.addTouchEvent(this.btnGo, this.onGo);
    const sheet = this.viewItemSelector;
    // Starts one full view width beyond the right edge and slides in from there.
    sheet.right = -this.width;
    Tween.get(sheet).to({ right: 0 }, 200);
  }

  private createAvatar(): void {
    const data = new AvatarDBData();
    data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: ActionStateConst.IDLE });
    this.avatar = new AvatarDBEffect(data);
    this.addEvent(AvatarDBEffect.EVENT_LOADING_DRESS_START, this.avatar, () => (this.loadingSince = clock.now));
    this.addEvent(AvatarDBEffect.EVENT_DRESS_COMPLETED, this.avatar, this.onDressed);
    this.grpPosition.addChild(this.avatar);
  }

  private onDressed(): void {
    // Drops negative ids but keeps 0: parts 501, 0 and -1 are reported as 99999_501_0.
    const worn = Object.values(this.avatar.avatarDBData.partDic).filter(id => id >= 0);
    Reporter.log(ClientReportDataType.loadModelCompleted, clock.now - this.loadingSince, [SCRIPT, ...worn].join('_'));
  }

  override open(): void {
    super.open();
    // She keeps what she has on when the player adds the first piece.
    this.tempModel.data = { id: 0, suitName: '', clotheMap: wear(CreateRoleConfHelp.conf().defaultCloths) };
    // Added after the default clothes are assigned, so that an event from that assignment isn't
    // taken for a choice of the player.
    this.tempModel.addEventListen(TryOnEvents.ON_DATA_CHANGED, this.onOutfitChanged, this, true);
    NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.openSys, SystemInfo.CLIENT_DRESS_VIEW);
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.place();
  }

  private place(): void {
    // Reads the pose at each call, so a resize in the middle of the closing tween keeps her where
    // the tween has got to.
    standInRoom(this.grpPosition, this.imgBg, this.content, this.pose.dressing);
  }

  private onImage(touch: StageTouch): void {
    if (!this.btnGo.visible) this.viewItemSelector.onTap(touch);
  }

  private onOutfitChanged(): void {
    const { data } = this.tempModel;
    const outfit = this.avatar.avatarDBData;
    if (data.unSelectedId) outfit.takeOffDress(data.unSelectedId);
    updateAvatarDbData(outfit, wornClothes(data));
    // Needs the avatar dressed first, because it reads partDic and not tempModel.
    this.checkCompleted();
    this.viewItemSelector.updateUI();
  }

  /** She wears all that was offered, and nothing else in its place. */
  private checkCompleted(): void {
    const { partDic } = this.avatar.avatarDBData;
    const worn = [CLS_CLOTHES, CLS_PANTS, CLS_SHOE].map(slot => partDic[slot] ?? 0).filter(id => id > 0);
    const offered = CreateRoleConfHelp.conf().dressUpClothes;
    // With 11, 12 and 13 offered, wearing 11 and 12 fails on the count, and 11, 12 and 14 fails
    // because 13 is missing.
    if (worn.length !== offered.length || !offered.every(id => worn.includes(id))) return;
    // Ends the listening, so that the finish below runs once.
    this.tempModel.removeAll(this);
    this.btnGo.visible = true;
    this.btnGo.alpha = 0;
    Tween.get(this.btnGo).to({ alpha: 1 }, 500);
    const sheet = this.viewItemSelector;
    Tween.get(sheet).to({ right: -this.width }, 500).set({ visible: false });
    // Each change of the pose calls place, so she glides from 1 to 0 instead of jumping.
    Tween.get(this.pose, { onChange: this.place, onChangeObj: this }).to({ dressing: 0 }, 500, Ease.sineOut);
  }

  /** Back to the story, in her new clothes. */
  private onGo(): void {
    // The clothes are read now, because close clears tempModel.
    const line = { id: SCRIPT, step: NEXT_STEP, clothesArr: wornClothes(this.tempModel.data) };
    const story = App.ViewMgr.open(ViewConf.DialogueCommonView, [line]);
    if (story) story.alpha = 0;
    // A second tap during the fade would open the story again.
    this.btnGo.touchEnabled = false;
    // The room fades for 200 and the scrim stands alone for 300; then the story appears while the
    // scrim thins to half, and the view closes.
    Tween.get(this.grpImage)
      .to({ alpha: 0 }, 200)
      .wait(300)
      .call(() => {
        if (story) Tween.get(story).to({ alpha: 1 }, 200);
        Tween.get(this.rect).to({ alpha: 0.5 }, 200).call(this.closeSelf, this);
      });
  }

  override close(): void {
    super.close();
    this.viewItemSelector.destroy();
    this.tempModel.clear();
  }
}
