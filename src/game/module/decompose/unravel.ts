import { type DisplayObject, Ease, type List, Tween } from '#engine';

interface Corner {
  imgSweater: DisplayObject;
  imgCat: DisplayObject;
  listGoods: List;
}

const UNRAVELS = 700;
const PULLS = 5;
const FALL = { from: -70, ms: 300 };

/** The cat pulls at the thread, the sweater goes from below, and its wool drops into the basket. Then the next one hangs there. */
export function unravel({ imgSweater, imgCat, listGoods }: Corner, done: () => void): void {
  const { width, height } = imgSweater;
  const left = { part: 1 };
  const cut = () => (imgSweater.clip = { x: 0, y: 0, width, height: height * left.part });
  Tween.get(left, { onChange: cut }).to({ part: 0 }, UNRAVELS, Ease.quadIn);

  const pulling = Tween.get(imgCat, { override: true });
  for (let i = 0; i < PULLS; i++) {
    pulling.to({ rotation: 4 }, UNRAVELS / PULLS / 2, Ease.quadOut).to({ rotation: 0 }, UNRAVELS / PULLS / 2);
  }
  const top = listGoods.y;
  pulling.call(() => {
    Tween.get(listGoods, { override: true })
      .set({ y: top + FALL.from })
      .to({ y: top }, FALL.ms, Ease.quadIn)
      .call(() => {
        imgSweater.clip = null;
        Tween.get(imgSweater, { override: true }).set({ alpha: 0 }).to({ alpha: 1 }, FALL.ms);
        done();
      });
  });
}
