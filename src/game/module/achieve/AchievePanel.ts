/*
 * Shows the achievements below the dress and sends a star up to it when the last reward of one is
 * claimed. open leads, a frame later, to begin, which listens to AchieveModel, switches the gold
 * news on and fills the list. From then on the model's events call update or addStar. Both rely on
 * entries, which keeps the order of the rows; close and destroy switch the gold news off.
 */
import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { AchieveEvents } from '#common/events/AchieveEvents';
import { eRunActionType } from '#common/widgets/rowMotions';
import { AchieveConfHelp } from '#config/helpers/AchieveConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { updateAvatarDbData } from '#core/utils/dressing';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, Tween } from '#engine';
import type { AchieveItemRender } from './AchieveItemRender.ts';
import { type Achievement, achievement, achievements } from './achievements.ts';

const FLIGHT = 700;

export interface AchievePanel extends Parts<'AchievePanelSkin'> {}

/** At night, from the airship's rail: whatever the player completes becomes a star in the dress above. */
export class AchievePanel extends BaseUxView {
  private entries: Achievement[] = [];

  constructor(layer: Group | null = null) {
    super(layer);
    this.skinName = 'AchievePanelSkin';
  }

  protected override initUI(): void {
    super.initUI();
    // Keeps a second figure from being put over the first if this runs again.
    if (!this.grpHer.children.length) this.standHer();
  }

  /** In what she wears at home. */
  private standHer(): void {
    const data = new AvatarDBData();
    data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: ActionStateConst.HAPPY });
    const model = App.getModel('DressUpModel');
    if (model.data) updateAvatarDbData(data, model.getSuitClothes(model.data.suitId));
    this.grpHer.addChild(Object.assign(new AvatarDBEffect(data), { bShowAfterDressAll: true, bShowLoadingBar: false }));
  }

  override open(): void {
    super.open();
    this.begin();
  }

  @delayFrame(1)
  private begin(): void {
    const model = App.getModel('AchieveModel');
    model.addEventListen(AchieveEvents.UPDATE_ACHIEVE_LIST, this.update, this);
    model.addEventListen(AchieveEvents.PLAY_ADD_STAR, this.addStar, this);
    this.watch(true);
    this.fill();
  }

  override close(): void {
    super.close();
    this.watch(false);
  }

  override destroy(removeChildren?: boolean): void {
    this.watch(false);
    super.destroy(removeChildren);
  }

  /** Only who looks at her gold hears of each coin. */
  private watch(on: boolean): void {
    App.getCtrl('AchieveCtrl').GoldProcessSwitch(on);
  }

  private fill(): void {
    this.entries = achievements();
    // The entrance motion holds only for this filling and is taken off three frames later, so that
    // a later update doesn't make the rows enter anew.
    Object.assign(this.list, { runActionType: eRunActionType.EnterEff1 });
    UxUtils.setList(this.list, this.entries);
    App.TimerMgr.delayFrame(3, () => Object.assign(this.list, { runActionType: eRunActionType.Null }), this);
  }

  /** Each stays in its place until she comes back. */
  private update(): void {
    // No entries means that no list had come when the panel was filled, so the first one gets the
    // full, sorted filling.
    if (!this.entries.length) return this.fill();
    const rows = AchieveConfHelp.getAchieveConfs();
    // Built anew by id but not sorted: a claimed row now has a score for the end, yet moves there
    // only with the next fill.
    this.entries = this.entries.map(({ id }) => achievement(rows[id]!));
    UxUtils.setList(this.list, this.entries);
  }

  private addStar(id: number): void {
    // The model sends the star's event instead of the list's, so the rows must be brought up to
    // date here too.
    this.update();
    const row = (this.list.madeRows as unknown as AchieveItemRender[]).find(({ data }) => data?.id === id);
    if (!row) return;
    const { imgStar, imgDress } = this;
    const from = this.stageToLocal(...pointOf(row.slot));
    const to = this.stageToLocal(...pointOf(imgDress));
    // 28 is half of the star's 56, so its middle starts at the middle of the slot.
    Object.assign(imgStar, { x: from.x - 28, y: from.y - 28, alpha: 1, visible: true });
    Tween.get<DisplayObject>(imgStar, { override: true })
      .to({ x: to.x - 28, y: to.y - 28 }, FLIGHT, Ease.quadInOut)
      .to({ alpha: 0 }, 200)
      .set({ visible: false });
    // Waits out the flight, so the dress blinks as the star arrives. Alpha is set to 1 first,
    // because a blink cut short by the next star would leave the dress dim.
    Tween.get<DisplayObject>(imgDress, { override: true })
      .set({ alpha: 1 })
      .wait(FLIGHT)
      .to({ alpha: 0.4 }, 120)
      .to({ alpha: 1 }, 400);
  }
}

function pointOf(object: DisplayObject): [number, number] {
  const { x, y } = object.localToStage(object.width / 2, object.height / 2);
  return [x, y];
}
