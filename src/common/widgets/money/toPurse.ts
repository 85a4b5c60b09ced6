import { App } from '#core/App';
import type { AttrEnum } from '#core/AttrEnum';
import { anchorInMiddle, restoreAnchor } from '#core/utils/middle';
import { type DisplayObject, Ease, Image, stage, Tween } from '#engine';
import { Shade } from '../covers/Shade.ts';
import { MoneyTopBar } from './MoneyTopBar.ts';

/** A currency that the player has just got, and where she sees it. */
export interface Gain {
  attribute: AttrEnum;
  from: DisplayObject;
}

const SOUND = 'coins';
const FLIGHT = 420;
const AFTER = 45;
/** Where the coins of a handful begin. */
const HANDFUL = [
  [0, 0],
  [-26, -16],
  [24, -22],
  [-16, 22],
  [22, 16],
] as const;

/** On a slow line it would come when the coins have arrived. */
export function prepareCoins(): void {
  App.SoundMgr.prepareUIEffect(SOUND);
}

/** Closes what shows the gains, if it is to close. They fly to the player's purse, unless something else hides that. */
export function flyToPurse(gains: readonly Gain[], close = () => {}): void {
  const layer = App.LayerManager.UI_TIPS;
  const place = (object: DisplayObject) => {
    const { x, y } = object.localToStage(object.width / 2, object.height / 2);
    return layer.stageToLocal(x, y);
  };
  const flights = gains.map(({ attribute, from }) => ({ attribute, start: place(from) }));
  close();
  for (const { attribute, start } of flights) {
    const icon = purseOf(attribute);
    if (!icon) continue;
    const end = place(icon);
    const { width, height } = icon;
    for (const [i, [x, y]] of HANDFUL.entries()) {
      const coin = Object.assign(new Image(icon.source), { width, height, anchorX: width / 2, anchorY: height / 2 });
      Object.assign(coin, { x: start.x + x, y: start.y + y, scaleX: 1.5, scaleY: 1.5, touchEnabled: false });
      coin.visible = !i;
      layer.addChild(coin);
      Tween.get(coin)
        .wait(AFTER * i)
        .set({ visible: true })
        .to({ ...end, scaleX: 1, scaleY: 1 }, FLIGHT, Ease.quadIn)
        .call(() => {
          coin.removeFromParent();
          if (!i) App.SoundMgr.playUIEffect(SOUND);
          swell(icon);
        });
    }
  }
}

/** Its icon in the bar that the player sees. */
function purseOf(attribute: AttrEnum): Image | null {
  for (const bar of MoneyTopBar.onStage) {
    const icon = bar.getMoneyIcon(attribute);
    if (!icon) continue;
    const { x, y } = icon.localToStage(icon.width / 2, icon.height / 2);
    if (seenAt(x, y).isWithin(bar)) return icon;
  }
  return null;
}

/** The uppermost object there. Beside its card, a popup only darkens what lies beneath it. */
function seenAt(x: number, y: number): DisplayObject {
  const object = stage.objectAt(x, y);
  if (!(object instanceof Shade)) return object;
  const popup = object.parent!;
  popup.visible = false;
  const below = seenAt(x, y);
  popup.visible = true;
  return below;
}

function swell(icon: Image): void {
  anchorInMiddle(icon);
  Tween.get(icon, { override: true })
    .set({ scaleX: 1.35, scaleY: 1.35 })
    .to({ scaleX: 1, scaleY: 1 }, 160, Ease.quadOut)
    .call(() => restoreAnchor(icon));
}
