import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { type DisplayObject, Ease, Tween } from '#engine';

/** How far the panel reaches up from the lower edge. */
const HEIGHT = 675;
const SLIDE = 500;
/** The interface doesn't follow taller stages. */
const TALLEST = 1560;

const edge = () => Math.min(App.StageUtils.getHeight(), TALLEST);

/** Above the bar that some phones have below. */
function restingPlace(): number {
  const [, bottom = 0] = App.getModel('SettingModel').getSetting(SettingKey.AUTOFIT_SCREEN).split(',').map(Number);
  return edge() - HEIGHT - bottom;
}

export function slideIn(panel: DisplayObject): void {
  panel.y = edge();
  Tween.get(panel, { override: true }).to({ y: restingPlace() }, SLIDE, Ease.quadOut);
}

export function slideOut(panel: DisplayObject, done: () => void, beyond = 0): void {
  Tween.get(panel, { override: true })
    .to({ y: edge() + beyond }, SLIDE, Ease.quadIn)
    .call(done);
}

/** The screen has another size. */
export function putDown(panel: DisplayObject): void {
  Tween.removeTweens(panel);
  panel.y = restingPlace();
}
