import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { App } from '#core/App';
import { type DisplayObject, Ease, Group, Tween } from '#engine';
import type { PlotList } from './PlotList.ts';

/** Beside the stop, with her feet at its foot. */
const BESIDE = 104;
const FEET = 186;
const SIZE = 0.27;
const RIBBON = 176;
/** The ribbon unrolls, she walks along it, and the blossom opens. */
const TIMES = { ribbon: 500, walk: 700, blossom: 260 };
/** So often she looks whether anybody can see her. */
const LOOK = 200;

/** She stands at the last stop that she has come to. When there is another one, she walks on as soon as it can be seen. */
export class Walker {
  /** Holds her: the avatar has movements of its own. */
  private readonly place = new Group();
  private her: AvatarDBEffect | null = null;
  /** Where she will go as soon as that can be seen, or is on her way to. */
  private next: PlotList | null = null;
  /** Where she stands. */
  private stop: PlotList | null = null;
  /** How much of the next ribbon lies on the ground. */
  private readonly ribbon = { height: 0 };

  /** `isSeen`: nothing lies over the way. */
  constructor(private readonly isSeen: () => boolean) {}

  goTo(row: PlotList | null, isNew: boolean): void {
    if (!row) return this.leave();
    if (row === this.next || row === this.stop) return;
    this.arrive();
    if (isNew && this.place.parent) {
      this.next = row;
      row.isAhead = true;
      App.TimerMgr.doTimer(LOOK, 0, this.setOut, this);
    } else this.standAt(row);
  }

  private standAt(row: PlotList): void {
    this.stop = row;
    this.her ??= this.place.addChild(createHer());
    Object.assign(row.grpHer.addChild(this.place), beside(row));
  }

  private setOut(): void {
    const row = this.next;
    if (!row || !this.isSeen()) return;
    App.TimerMgr.remove(this.setOut, this);
    const { ribbon, place } = this;
    const { grpRibbon, grpInfo } = row;
    const unroll = () => {
      grpRibbon.clip = { x: 0, y: 0, width: grpRibbon.width, height: ribbon.height };
    };
    Tween.get(ribbon, { onChange: unroll, onChangeObj: this }).set({ height: 0 }).to({ height: RIBBON }, TIMES.ribbon);
    // On her way she belongs to the stop that she leaves: its ribbon lies over the next one.
    const { x, y } = beside(row);
    const there = row.grpHer.localToStage(x, y);
    Tween.get<DisplayObject>(place, { override: true })
      .wait(TIMES.ribbon)
      .to(place.parent!.stageToLocal(there.x, there.y), TIMES.walk, Ease.sineInOut)
      .call(() => this.standAt(row));
    Tween.get<DisplayObject>(grpInfo, { override: true })
      .wait(TIMES.ribbon + TIMES.walk)
      .to({ alpha: 1 }, TIMES.blossom)
      .call(() => this.arrive());
  }

  /** She is where she was going, also when something else comes meanwhile. */
  private arrive(): void {
    App.TimerMgr.remove(this.setOut, this);
    const { next, ribbon, place } = this;
    if (!next) return;
    this.next = null;
    for (const moving of [ribbon, place, next.grpInfo]) Tween.removeTweens(moving);
    next.isAhead = false;
    this.standAt(next);
  }

  leave(): void {
    this.arrive();
    this.place.removeFromParent();
    this.stop = null;
    this.her?.removeFromParent();
    this.her?.release();
    this.her = null;
  }
}

function beside({ grpInfo, itemIndex }: PlotList): { x: number; y: number } {
  return { x: grpInfo.x + 90 + (itemIndex % 2 ? -BESIDE : BESIDE), y: FEET };
}

function createHer(): AvatarDBEffect {
  const her = Object.assign(newAvatar({ scaleX: SIZE, scaleY: SIZE }), { bShowLoadingBar: false });
  const outfits = App.getModel('DressUpModel');
  her.avatarDBData.setDressByArr(outfits.getSuitClothes(outfits.data?.suitId ?? 0));
  return her;
}
