import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { eDragonType } from '#avatar/entities/DBEffectData';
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
  private next: PlotList | null = null;
  /** Where she stands, or walks to. */
  private stop: PlotList | null = null;

  /** `isSeen`: nothing lies over the way. */
  constructor(private readonly isSeen: () => boolean) {}

  goTo(row: PlotList | null, isNew: boolean): void {
    if (!row) return this.leave();
    if (row === this.next || row === this.stop) return;
    this.arrive();
    if (isNew && this.place.parent) {
      this.next = row;
      showNew(row, false);
      App.TimerMgr.doTimer(LOOK, 0, this.setOut, this);
    } else this.standAt(row);
  }

  private standAt(row: PlotList): void {
    this.stop = row;
    this.her ??= this.place.addChild(createHer());
    Tween.removeTweens(this.place);
    Object.assign(row.grpHer.addChild(this.place), beside(row));
  }

  private setOut(): void {
    const row = this.next;
    if (!row || !this.isSeen()) return;
    App.TimerMgr.remove(this.setOut, this);
    this.next = null;
    this.stop = row;
    const { grpRibbon, grpInfo } = row;
    const clip = { height: 0 };
    const unroll = () => {
      grpRibbon.clip = { x: 0, y: 0, width: grpRibbon.width, height: clip.height };
    };
    Tween.get(clip, { onChange: unroll, onChangeObj: this })
      .to({ height: RIBBON }, TIMES.ribbon)
      .call(() => showNew(row, true));
    // On her way she belongs to the stop that she leaves: its ribbon lies over the next one.
    const { x, y } = beside(row);
    const there = row.grpHer.localToStage(x, y);
    Tween.get<DisplayObject>(this.place, { override: true })
      .wait(TIMES.ribbon)
      .to(this.place.parent!.stageToLocal(there.x, there.y), TIMES.walk, Ease.sineInOut)
      .call(() => this.standAt(row));
    Tween.get<DisplayObject>(grpInfo, { override: true })
      .set({ alpha: 0 })
      .wait(TIMES.ribbon + TIMES.walk)
      .to({ alpha: 1 }, TIMES.blossom);
  }

  /** Something else comes: she is where she was going. */
  private arrive(): void {
    App.TimerMgr.remove(this.setOut, this);
    if (this.next) showNew(this.next, true);
    this.next = null;
  }

  leave(): void {
    this.arrive();
    Tween.removeTweens(this.place);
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

function showNew({ grpRibbon, grpInfo }: PlotList, on: boolean): void {
  grpRibbon.clip = on ? null : { x: 0, y: 0, width: 0, height: 0 };
  grpInfo.alpha = on ? 1 : 0;
}

function createHer(): AvatarDBEffect {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: eDragonType.BODY, autoPlayEffect: ActionStateConst.IDLE });
  const outfits = App.getModel('DressUpModel');
  data.setDressByArr(outfits.getSuitClothes(outfits.data?.suitId ?? 0));
  const look = { scaleX: SIZE, scaleY: SIZE, bShowLoadingBar: false, bShowAfterDressAll: true };
  return Object.assign(new AvatarDBEffect(data), look);
}
