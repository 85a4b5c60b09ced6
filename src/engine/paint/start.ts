import { frame, setPainter, stage } from '../main.ts';
import { clock } from '../time/Clock.ts';
import { PageKeyboard } from '../ui/PageKeyboard.ts';
import { setKeyboard } from '../ui/TextInput.ts';
import { fitStage } from './fitStage.ts';
import { listenToPointers } from './pointers.ts';
import { StagePainter } from './StagePainter.ts';

export interface StartOptions {
  designWidth: number;
  designHeight: number;
}

/**
 * Shows the stage in an element of the page and lets time pass. The stage follows the element's size; its 'resize' event
 * tells of it.
 */
export async function startEngine(container: HTMLElement, options: StartOptions): Promise<StagePainter> {
  const canvas = document.createElement('canvas');
  canvas.style.display = 'block';
  container.append(canvas);
  const painter = await StagePainter.create(canvas);
  const follow = () => {
    const { width, height, ratio, cssWidth, cssHeight } = fitStage(
      container.clientWidth,
      container.clientHeight,
      window.devicePixelRatio,
      options,
    );
    painter.resize(width, height, ratio);
    canvas.style.width = `${cssWidth}px`;
    canvas.style.height = `${cssHeight}px`;
    stage.resize(Math.round(width), Math.round(height));
  };
  follow();
  new ResizeObserver(follow).observe(container);
  setPainter(painter);
  listenToPointers(canvas, stage);
  setKeyboard(new PageKeyboard(canvas));
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) stage.touchCancel();
    stage.announce(document.hidden ? 'pause' : 'resume');
  });
  keepTime();
  return painter;
}

/** Hidden pages get no frames: the first one after that takes the whole time in one step, so that the clock is right. */
function keepTime(): void {
  let last = performance.now();
  let due = last;
  clock.sinceStep = () => performance.now() - last;
  const next = (now: number) => {
    // First, since an error in a frame must not be the last thing that happens.
    requestAnimationFrame(next);
    if (now + 1 < due) return;
    due = Math.max(due + 1000 / stage.frameRate, now);
    const elapsed = now - last;
    last = now;
    if (elapsed > 0) frame(elapsed);
  };
  requestAnimationFrame(next);
}
