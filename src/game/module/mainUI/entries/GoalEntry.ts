import { GameWinManager } from '#common/unlock/GameWinManager';
import type { MovieClipSetter } from '#common/widgets/MovieClipSetter';
import { QuestConfHelp } from '#config/helpers/QuestConfHelp';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { ShaderUtil } from '#core/effects/ShaderUtil';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { type DisplayObject, type Group, type Label, Tween } from '#engine';
import type { SQuest } from '#proto/gen/quest';

/** What the main screen has for it. */
interface Parts {
  grpGrmb: Group;
  imgGrmbLock: DisplayObject;
  labGrmbTitle: Label;
  labGrmbDes: Label;
  clipGrmb: MovieClipSetter;
  btnChangeScene: DisplayObject;
}

const LEAVE = 600;

/** The player's personal goal, and the way to it. When all are reached, it slides away. */
export class GoalEntry {
  grmbAnim = false;

  constructor(private readonly parts: Parts) {}

  /** `finished` is a goal that has just been reached: the next one takes its place at once. */
  update(finished?: { id: number } | null, hide = false): void {
    const { grpGrmb, btnChangeScene } = this.parts;
    const goal = App.getModel('QuestModel').getQuestData();
    if (hide || !GameWinManager.getIsShow(SystemInfo.GRMB)) {
      grpGrmb.visible = false;
      return;
    }
    if (grpGrmb.visible && !goal && !finished?.id) return this.slideOut();
    // What has come meanwhile shows when it has left.
    if (this.grmbAnim) return;
    Tween.removeTweens(grpGrmb);
    Object.assign(grpGrmb, { x: 0, alpha: 1, visible: Boolean(goal) && btnChangeScene.visible });
    this.show(goal);
  }

  private slideOut(): void {
    if (this.grmbAnim) return;
    this.grmbAnim = true;
    const { grpGrmb } = this.parts;
    this.rouse(false);
    Tween.get(grpGrmb, { override: true })
      .to({ x: -grpGrmb.width, alpha: 0 }, LEAVE)
      .call(() => {
        this.grmbAnim = false;
        grpGrmb.visible = false;
        this.update();
      });
  }

  private show(goal: SQuest | undefined): void {
    const row = goal && QuestConfHelp.getQuestConf(goal.id);
    if (!row) return this.rouse(false);
    const isOpen = GameWinManager.getIsOpen(SystemInfo.GRMB, false);
    // Paler, not darker: the card is glass.
    ShaderUtil.setGray(this.parts.grpGrmb, !isOpen, ShaderUtil.GRAY_BTN_FILTERS);
    this.parts.imgGrmbLock.visible = !isOpen;
    this.parts.labGrmbTitle.text = `目标${String(goal.id).padStart(3, '0')}`;
    this.parts.labGrmbDes.text = row.questTitle;
    const reached = (goal.progressList[0]?.value ?? 0) >= (row.targets[0]?.[2] ?? Number.POSITIVE_INFINITY);
    this.rouse((isOpen && !row.view?.[0]) || reached);
  }

  /** There is something to be had. */
  private rouse(on: boolean): void {
    const { grpGrmb, clipGrmb } = this.parts;
    RedPointUtils.showRedPoint2(grpGrmb, on);
    if (!on) clipGrmb.stop();
    else if (!clipGrmb.effect?.visible) clipGrmb.play();
  }
}
