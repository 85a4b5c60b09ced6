import type { Stage } from '../display/Stage.ts';

/** Hands the player's fingers, mouse and wheel to the stage. */
export function listenToPointers(canvas: HTMLCanvasElement, stage: Stage): void {
  // The page must neither scroll nor zoom under a finger, nor open menus.
  canvas.style.touchAction = 'none';
  canvas.addEventListener('contextmenu', event => event.preventDefault());

  /** Offsets lie in the canvas's own space, even when the page has turned it. */
  const at = (event: MouseEvent): [number, number] => [
    (event.offsetX / canvas.offsetWidth) * stage.width,
    (event.offsetY / canvas.offsetHeight) * stage.height,
  ];
  canvas.addEventListener('pointerdown', event => {
    if (event.pointerType === 'mouse' && event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    stage.touchBegin(...at(event), event.pointerId, Math.max(0, performance.now() - event.timeStamp));
  });
  canvas.addEventListener('pointermove', event => stage.touchMove(...at(event), event.pointerId));
  canvas.addEventListener('pointerup', event => stage.touchEnd(...at(event), event.pointerId));
  canvas.addEventListener('pointercancel', event => stage.touchCancel(event.pointerId));
  window.addEventListener('blur', () => stage.touchCancel());
  canvas.addEventListener(
    'wheel',
    event => {
      event.preventDefault();
      stage.wheel(...at(event), event.deltaX, event.deltaY);
    },
    { passive: false },
  );
}
