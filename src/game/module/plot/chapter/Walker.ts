import { ActionStateConst } from '#avatar/ActionStateConst';
import { AvatarDBData } from '#avatar/AvatarDBData';
import { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { eDragonType } from '#avatar/DBEffectData';
import { App } from '#core/App';
import { type DisplayObject, Ease, Tween } from '#engine';
import type { PlotList } from './PlotList.ts';

/** Beside the stop, with her feet at its foot. */
const BESIDE = 104;
const FEET = 186;
const SIZE = 0.27;
/** The ribbon unrolls, she walks along it, and the blossom opens. */
const TIMES = { ribbon: 500, walk: 700, blossom: 260 };

/** She stands at the last stop that she has come to, and walks on when there is another one. */
export class Walker {
  private her: AvatarDBEffect | null = null;

  goTo(row: PlotList | null, isNew: boolean): void {
    if (!row) return this.leave();
    this.her ??= createHer();
    const { her } = this;
    if (her.parent === row.grpHer) return;
    const before = her.parent ? her.localToStage(0, 0) : null;
    row.grpHer.addChild(her);
    const x = row.grpInfo.x + 90 + (row.itemIndex % 2 ? -BESIDE : BESIDE);
    Tween.removeTweens(her);
    Object.assign(her, { x, y: FEET });
    if (isNew && before) this.walk(row, row.grpHer.stageToLocal(before.x, before.y), { x, y: FEET });
  }

  private walk({ grpRibbon, imgStop }: PlotList, from: { x: number; y: number }, to: { x: number; y: number }): void {
    const clip = { x: 0, y: 0, width: grpRibbon.width, height: 0 };
    const draw = () => (grpRibbon.clip = { ...clip });
    Tween.get(clip, { onChange: draw, onChangeObj: this })
      .to({ height: 176 }, TIMES.ribbon)
      .call(() => (grpRibbon.clip = null));
    Tween.get(Object.assign(imgStop, { alpha: 0 }), { override: true })
      .wait(TIMES.ribbon + TIMES.walk)
      .to({ alpha: 1 }, TIMES.blossom);
    Tween.get(Object.assign(this.her as DisplayObject, from), { override: true })
      .wait(TIMES.ribbon)
      .to(to, TIMES.walk, Ease.sineInOut);
  }

  leave(): void {
    if (this.her) Tween.removeTweens(this.her);
    this.her?.removeFromParent();
    this.her?.release();
    this.her = null;
  }
}

function createHer(): AvatarDBEffect {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: eDragonType.BODY, autoPlayEffect: ActionStateConst.IDLE });
  const outfits = App.getModel('DressUpModel');
  data.setDressByArr(outfits.getSuitClothes(outfits.data?.suitId ?? 0));
  return Object.assign(new AvatarDBEffect(data), {
    scaleX: SIZE,
    scaleY: SIZE,
    bShowLoadingBar: false,
    bShowAfterDressAll: true,
  });
}
