import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { isOnHead } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import { RES_DIR_MC, RES_DIR_SHOW_ICON } from '#core/res/directories';
import { anchorInMiddle, restoreAnchor } from '#core/utils/middle';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';
import { showGarment } from './showGarment.ts';

/** How the present comes and goes, and how many milliseconds that takes. */
const MOTIONS = {
  move: { from: { alpha: 0, verticalCenter: 80 }, to: { alpha: 1, verticalCenter: 0 }, ms: 1000, leaveMs: 1000 },
  alpha: { from: { alpha: 0 }, to: { alpha: 1 }, ms: 150, leaveMs: 600 },
  scale: { from: { scaleX: 0.1, scaleY: 0.1 }, to: { scaleX: 1, scaleY: 1 }, ms: 150, leaveMs: 0 },
};
export type Entry = keyof typeof MOTIONS;

export interface ClothesGetNewTipsView extends Parts<'ClothesGetNewTipsViewSkin'> {}

/** A piece that the player has just got, as a present. A tap anywhere takes it. */
export class ClothesGetNewTipsView extends BaseUxView {
  private entry: Entry = 'move';
  private duration = 0;
  /** It has come, and nobody has tapped it yet. */
  private isReady = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ClothesGetNewTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this, this.leave);
  }

  override open({ id }: { id: number }, entry: Entry = 'move', duration = 0): void {
    super.open();
    this.entry = entry;
    this.duration = duration;
    this.mcEff.playFile(`${RES_DIR_MC}eff_reward`, 1, null, false);
    App.SoundMgr.playUIGetAward();
    App.getCtrl('ClosetCtrl').openAddSuitTips(id);
    const row = ClosetConfHelp.getClosetConf(id);
    this.imgShow.source = `${RES_DIR_SHOW_ICON}${row.icon}.png`;
    // No head rises from a box.
    this.imgBox.visible = !isOnHead(row.type);
    this.imgBack.source = `assets/ui/clothes/gift/${this.imgBox.visible ? 'back' : 'mirror'}.png`;
    showGarment(this, row);
    this.enter();
  }

  private enter(): void {
    const { grpImage, grpTouchClose, entry, duration } = this;
    const { from, to, ms } = MOTIONS[entry];
    this.isReady = false;
    if (entry === 'scale') {
      grpTouchClose.visible = false;
      anchorInMiddle(grpImage);
    }
    Object.assign(grpImage, from);
    Tween.get(grpImage, { override: true })
      .to(to, duration || ms)
      .call(() => {
        restoreAnchor(grpImage);
        grpTouchClose.visible = true;
        this.isReady = true;
      });
  }

  private leave(): void {
    if (!this.isReady) return;
    this.isReady = false;
    const { from, leaveMs } = MOTIONS[this.entry];
    if (!leaveMs) return this.closeSelf();
    Tween.get(this.grpImage, { override: true })
      .to(from, this.duration || leaveMs)
      .call(this.closeSelf, this);
  }
}
