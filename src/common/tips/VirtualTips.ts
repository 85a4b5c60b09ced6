import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import type { ItemData } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { registerClasses } from '#core/classes';
import { TimerMgr } from '#core/time/TimerMgr';
import { anchorInMiddle, restoreAnchor } from '#core/utils/middle';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type Group, type Parts, Tween } from '#engine';
import { describeItem } from '../describeItem.ts';

type Point = { x: number; y: number };

const OFFSET = 50;
const PREFIX: Partial<Record<eItemType, string>> = {
  [eItemType.FETTER_STORY]: '故事',
  [eItemType.FETTER_CHAT]: '闲叙',
};

export interface VirtualTips extends Parts<'VirtualTipsSkin'> {}

/** The bubble that tells what a tapped item is. A tap anywhere closes it. */
export class VirtualTips extends BaseUxView {
  constructor(layer: Group) {
    super(layer);
    this.skinName = 'VirtualTipsSkin';
  }

  /** The bubble points at a place on the stage: from above, or with a `direction` of -1 from below. */
  override open(item: ItemData, point: Point, direction = 1, offset = OFFSET): void {
    super.open();
    restoreAnchor(this.labName);
    this.grpName.height = Number.NaN;
    this.labName.text = nameOf(item);
    this.labDes.text = describeItem(item);
    this.grpTips.visible = this.labDes.visible = false;
    const at = this.stageToLocal(point.x, point.y);
    // The texts have given the bubble its size by then.
    const place = () => this.place(at, direction, offset || OFFSET);
    TimerMgr.getInstance().delayFrame(1, place, this);
  }

  /** Within the screen, while the arrow keeps pointing. */
  private place({ x, y }: Point, direction: number, offset: number): void {
    const { grpTips, grpDi, imgJt } = this;
    const half = grpTips.width / 2;
    const shift = Math.min(0, x - half) + Math.max(0, x - this.width + half);
    grpDi.scaleY = direction;
    imgJt.x = half + shift - imgJt.width / 2;
    grpTips.anchorX = half + shift;
    grpTips.anchorY = direction > 0 ? grpTips.height : 0;
    grpTips.x = x;
    grpTips.y = y - direction * offset;
    this.popIn();
  }

  private popIn(): void {
    const { grpTips, grpName, labName, labDes } = this;
    // The room for the name stays while that grows.
    grpName.height = labName.height;
    anchorInMiddle(labName);
    Object.assign(grpTips, { visible: true, alpha: 0, scaleX: 1.1, scaleY: 0.2 });
    Object.assign(labName, { scaleX: 0.5, scaleY: 0.5 });
    Tween.get(grpTips, { override: true })
      .to({ scaleX: 0.9, scaleY: 1.1, alpha: 1 }, 150)
      .call(() => {
        Tween.get(labName, { override: true })
          .to({ scaleX: 1.1, scaleY: 1.1 }, 100)
          .to({ scaleX: 1, scaleY: 1 }, 50)
          .call(() => {
            restoreAnchor(labName);
            labDes.visible = true;
          });
      })
      .to({ scaleX: 1, scaleY: 1 }, 75);
  }
}

/** Stories and chats begin with the character whose they are. */
function nameOf({ type, itemConfig }: ItemData): string {
  const name = itemConfig?.name ?? '';
  const kind = PREFIX[type ?? eItemType.ITEM];
  if (!kind) return name;
  const man = FetterConfHelp.getManConf(itemConfig?.manId ?? 0)?.name ?? '';
  return `${man}\n${kind}:${name}`;
}

registerClasses({ VirtualTips });
