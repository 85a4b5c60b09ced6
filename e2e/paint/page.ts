import fontFile from '@fontsource/noto-sans-sc/files/noto-sans-sc-chinese-simplified-400-normal.woff2?url';
import * as engine from '#engine';
import { startEngine } from '#engine/paint/start';

/** An empty stage for tests, which put things on it and look at the picture. */
const { frame, ImageSource, stage } = engine;

document.fonts.add(await new FontFace('test', `url(${fontFile})`).load());
engine.textSettings.defaultFont = 'test';
const painter = await startEngine(document.getElementById('game')!, { designWidth: 720, designHeight: 1280 });
const { renderer } = painter;

const tools = {
  ...engine,
  painter,

  /** Puts an object with these properties on the stage, or into a group. */
  put<T extends engine.DisplayObject>(object: T, props: Partial<T> = {}, parent: engine.Group = stage): T {
    return parent.addChild(Object.assign(object, props));
  },

  /** A picture drawn with a canvas's pen. */
  draw(width: number, height: number, draw: (pen: OffscreenCanvasRenderingContext2D) => void): engine.ImageSource {
    const canvas = new OffscreenCanvas(width, height);
    draw(canvas.getContext('2d')!);
    return new ImageSource(width, height, canvas.transferToImageBitmap());
  },

  /** A pen's work: one colour in the other, each ring of the given width; the middle stays empty after a width. */
  rings(...colorsAndWidths: (string | number)[]): (pen: OffscreenCanvasRenderingContext2D) => void {
    return pen => {
      const { width, height } = pen.canvas;
      let edge = 0;
      for (const next of colorsAndWidths) {
        if (typeof next === 'number') edge += next;
        else pen.fillStyle = next;
        pen.clearRect(edge, edge, width - 2 * edge, height - 2 * edge);
        if (typeof next === 'string') pen.fillRect(edge, edge, width - 2 * edge, height - 2 * edge);
      }
    };
  },

  box(color: string, width: number, height: number): engine.Box {
    return Object.assign(new engine.Box({ fill: color }), { width, height });
  },

  /** Lets a frame pass and gives what the screen then shows at points of the stage, as #rrggbb. */
  colors(...points: [x: number, y: number][]): string[] {
    const pixels = tools.picture();
    return points.map(([x, y]) => {
      const at = (Math.floor(y * painter.ratio) * pixels.width + Math.floor(x * painter.ratio)) * 4;
      return `#${[...pixels.data.subarray(at, at + 3)].map(c => c.toString(16).padStart(2, '0')).join('')}`;
    });
  },

  picture(): ImageData {
    painter.refresh();
    frame(16);
    // Before the browser takes the picture away, it can be read.
    const { width, height } = renderer.canvas;
    const pen = new OffscreenCanvas(width, height).getContext('2d')!;
    pen.drawImage(renderer.canvas, 0, 0);
    return pen.getImageData(0, 0, width, height);
  },

  /** How often the graphics card is asked to draw while something happens. */
  drawCalls(happens: () => void): number {
    const { gl } = renderer;
    const before = gl.drawElements;
    let calls = 0;
    gl.drawElements = (...args) => {
      calls++;
      before.apply(gl, args);
    };
    happens();
    gl.drawElements = before;
    return calls;
  },
};

declare global {
  var kit: typeof tools;
}
globalThis.kit = tools;
