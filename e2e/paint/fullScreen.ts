import type {} from './page.ts';

const { painter, put } = kit;
const GRAY = [0.3, 0.8, 0, 0, 0, 0.3, 0.8, 0, 0, 0, 0.3, 0.8, 0, 0, 0, 0, 0, 0, 1, 0];
const sheets = [0, 1, 2, 3].map(() => kit.draw(512, 512, kit.rings('#ff0000', 8, '#0000ff')));
const texture = (i: number) => new kit.Texture(sheets[i % 4]!, { x: (i % 16) * 32, y: 0, width: 32, height: 32 });

/** 300 pictures from four sheets, 100 texts, 8 clipped lists, 8 round heads, 8 greyed buttons. */
function open() {
  const window = put(new kit.Group());
  for (let row = 0; row < 8; row++) {
    const list = put(new kit.Group(), { y: row * 150, width: 720, height: 150 }, window);
    list.clip = { x: 0, y: 0, width: 720, height: 150 };
    for (let i = 0; i < 36; i++) put(new kit.Sprite(texture(i)), { x: (i % 18) * 40, y: i > 17 ? 50 : 0 }, list);
    for (let i = 0; i < 12; i++) put(new kit.Label(`第${row * 12 + i}行`), { x: i * 60, y: 90 }, list);
    const head = put(new kit.Sprite(texture(row)), { x: 600, width: 60, height: 60 }, list);
    head.mask = new kit.Shape().circle(30, 30, 30);
    const button = put(new kit.Group(), { x: 500, y: 110, filters: [GRAY] }, list);
    put(new kit.Sprite(texture(row)), { width: 100, height: 40 }, button);
    put(new kit.Label('领取'), { x: 20 }, button);
  }
  return window;
}

export function measure() {
  let window = open();
  kit.frame(16);
  const drawCalls = kit.drawCalls(() => {
    window.x = 1;
    kit.frame(16);
  });
  const moving = time(50, i => {
    window.x = i;
  });
  const resting = rest();

  window.removeFromParent();
  kit.frame(16);
  const before = held();
  for (let i = 0; i < 20; i++) {
    window = open();
    kit.frame(16);
    window.removeFromParent();
    kit.frame(16);
  }
  return { drawCalls, moving, resting, left: held() - before };
}

function held(): number {
  const textures = painter.renderer.texture.managedTextures.filter(Boolean);
  return kit.countObjects() + textures.length + painter.labels.size;
}

/** Time and garbage of a frame in which nothing changes. */
function rest(): { ms: number; bytes: number } {
  const { memory } = performance as unknown as { memory: { usedJSHeapSize: number } };
  const { gc } = globalThis as unknown as { gc(): void };
  time(2000, () => {});
  gc();
  const before = memory.usedJSHeapSize;
  const ms = time(20_000, () => {});
  return { ms, bytes: (memory.usedJSHeapSize - before) / 20_000 };
}

function time(frames: number, change: (i: number) => void): number {
  const begin = performance.now();
  for (let i = 0; i < frames; i++) {
    change(i);
    kit.frame(16);
  }
  return (performance.now() - begin) / frames;
}
