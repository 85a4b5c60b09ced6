import { Ease, type Group, Image, Tween } from '#engine';

const FLIGHT = 300;

/** What hangs on the rail flies to the dummy, which wears it from then on. */
export function putOn(hung: Image, worn: Image, room: Group): void {
  const middle = (image: Image) => {
    const { x, y } = image.localToStage(image.width / 2, image.height / 2);
    return room.stageToLocal(x, y);
  };
  const { width, height } = hung;
  const flying = Object.assign(new Image(hung.source), {
    width,
    height,
    anchorX: width / 2,
    anchorY: height / 2,
    touchEnabled: false,
    includeInLayout: false,
    ...middle(hung),
  });
  const scale = (worn.width * worn.scaleX) / width;
  worn.alpha = 0;
  room.addChild(flying);
  Tween.get(flying)
    .to({ ...middle(worn), scaleX: scale, scaleY: scale }, FLIGHT, Ease.quadOut)
    .call(() => flying.removeFromParent());
  // The next piece may be on its way before this one has come.
  Tween.get(worn, { override: true }).wait(FLIGHT).set({ alpha: 1 });
}
