import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { type DisplayObject, Ease, type HorizontalLayout, type List, type Scroller, Tween } from '#engine';

/** Three opponents side by side. */
const CARD = { width: 227, height: 398 };
const MS = 200;

/** The opponents below the rail. Those who go sink behind it, and the new ones come from there. */
export class OpponentShutter {
  constructor(private readonly parts: { scrChallenge: Scroller; eList: List }) {}

  show(isAnimated: boolean): void {
    const { scrChallenge: scroller, eList: list } = this.parts;
    const fill = () => UxUtils.setList(list, App.getModel('ArenaModel').getEnemyList());
    const follow = () => {
      list.scrollY = CARD.height - scroller.height;
    };
    if (!isAnimated) {
      this.stop();
      scroller.height = CARD.height;
      follow();
      return fill();
    }
    Tween.get<DisplayObject>(scroller, { override: true, onChange: follow })
      .to({ height: 0 }, MS, Ease.quadIn)
      .call(fill)
      .to({ height: CARD.height }, MS, Ease.quadOut);
  }

  /** On wider screens they stand further apart. */
  fit(width: number): void {
    const column = Math.floor((Math.min(width, 960) - 27) / 3);
    const gap = Math.max(6, Math.trunc((2 * (column - CARD.width)) / 3));
    const paddingLeft = (width - 3 * CARD.width - 2 * gap) / 2;
    Object.assign(this.parts.eList.layout as HorizontalLayout, { gap, paddingLeft });
  }

  stop(): void {
    Tween.removeTweens(this.parts.scrChallenge);
  }
}
