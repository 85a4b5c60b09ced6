import type { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { anchorInMiddle } from '#core/utils/middle';
import { type DisplayObject, Ease, Tween } from '#engine';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import type { AidCity } from '#game/module/mainUI/panels/AidCity';

const MS = 400;
/** Where the first one stands. */
const COLUMN = { x: 65, y: 204 };

/** What has ended goes back to where it came from: the system's button at the left of the main screen. */
export function shrinkIntoEntry(body: DisplayObject, sysId: SystemInfo, done: () => void): void {
  const buttons = (App.ViewMgr.getView<MainUIView>('MainUIView')?.eVidList.children ?? []) as AidCity[];
  const entry = buttons.find(({ dataInfo }) => dataInfo?.sysId === sysId);
  const { x, y } = entry?.localToStage(entry.width / 2, entry.height / 2) ?? COLUMN;
  anchorInMiddle(body);
  // Its layout would bring it back.
  body.includeInLayout = false;
  const target = body.parent?.stageToLocal(x, y) ?? { x, y };
  Tween.get(body, { override: true })
    .to({ ...target, scaleX: 0, scaleY: 0 }, MS, Ease.quadIn)
    .call(done);
}
