import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import type { Page } from 'playwright-core';
import { beforeEach, describe, expect, test } from 'vitest';
import { CanvasMeter, Label, setTextMeter } from '#engine';
import { openKit } from './paint/openKit.ts';

let page: Page;
openKit(opened => {
  page = opened;
});
beforeEach(() =>
  page.evaluate(() => {
    kit.stage.removeChildren();
    kit.put(new kit.Box({ fill: '#ffffff' }), { percentWidth: 100, percentHeight: 100 });
  }),
);

const WHITE = '#ffffff';
const RED = '#ff0000';
const GREEN = '#00ff00';
const BLUE = '#0000ff';

/** Each scene gives the colours that the screen shows at its points. */
describe('what stands on the stage is drawn as it lies there', () => {
  const scenes: [string, () => string[], string[]][] = [
    [
      'edges keep their size when a picture is stretched, and so do shadows beyond them',
      () => {
        const source = kit.draw(48, 48, kit.rings('#00ff00', 4, '#ff0000', 8, '#0000ff'));
        const button = new kit.Texture(source, { trim: { x: -4, y: -4, width: 40, height: 40 }, scale9: [8, 8, 8, 8] });
        kit.put(new kit.Sprite(button), { x: 100, y: 100, width: 200, height: 80 });
        return kit.colors([98, 98], [302, 182], [306, 100], [103, 103], [297, 140], [112, 112], [200, 140]);
      },
      [GREEN, GREEN, WHITE, RED, RED, BLUE, BLUE],
    ],
    [
      'a picture is repeated at its own size',
      () => {
        const tile = new kit.Texture(kit.draw(40, 40, kit.rings('#ff0000', 8, '#0000ff')));
        kit.put(new kit.Sprite(tile), { x: 400, y: 100, width: 100, height: 60, fillMode: 'repeat' });
        return kit.colors([402, 102], [420, 120], [442, 120], [460, 120], [498, 158], [502, 120]);
      },
      [RED, BLUE, RED, BLUE, BLUE, WHITE],
    ],
    [
      'anchor, scale, rotation and a bone that shears',
      () => {
        kit.put(kit.box('#ff0000', 100, 20), { x: 200, y: 200, anchorX: 100, rotation: 90, scaleX: -1 });
        kit.put(kit.box('#0000ff', 100, 100), { matrix: new kit.Matrix(1, 0, 1, 1, 300, 300) });
        return kit.colors([190, 290], [190, 190], [310, 390], [395, 390], [485, 390]);
      },
      [RED, WHITE, WHITE, BLUE, BLUE],
    ],
    [
      'order follows the children, and what is hidden or gone does not show',
      () => {
        const below = kit.put(kit.box('#ff0000', 100, 100));
        const above = kit.put(kit.box('#0000ff', 100, 100), { x: 50 });
        const first = kit.colors([75, 50]);
        kit.stage.setChildIndex(below, 9);
        const second = kit.colors([75, 50]);
        below.visible = false;
        const third = kit.colors([75, 50]);
        above.removeFromParent();
        return [...first, ...second, ...third, ...kit.colors([75, 50])];
      },
      [BLUE, RED, BLUE, WHITE],
    ],
    [
      'what moves into a group that was never seen goes with it, and shows in its pictures and when it does',
      () => {
        const box = kit.put(kit.box('#ff0000', 100, 100));
        const before = kit.colors([50, 50]);
        const room = kit.put(new kit.Group(), { x: 200, visible: false });
        kit.put(new kit.Group(), {}, room).addChild(box);
        const hidden = kit.colors([50, 50], [250, 50]);
        kit.put(new kit.Sprite(kit.capture(room)), { x: 400 });
        const pictured = kit.colors([250, 50], [450, 50]);
        room.visible = true;
        return [...before, ...hidden, ...pictured, ...kit.colors([250, 50])];
      },
      [RED, WHITE, WHITE, WHITE, RED, RED],
    ],
    [
      'a clip stays where it is while its group scrolls, and cuts the clips inside',
      () => {
        const list = kit.put(new kit.Group(), { x: 100, y: 100, width: 200, height: 200, scrollY: 50 });
        list.clip = { x: 0, y: 0, width: 200, height: 200 };
        const row = kit.put(new kit.Group(), { y: 200, width: 100, height: 100 }, list);
        row.clip = { x: 0, y: 0, width: 50, height: 100 };
        kit.put(kit.box('#ff0000', 200, 200), {}, list);
        list.setChildIndex(row, 1);
        kit.put(kit.box('#0000ff', 100, 100), {}, row);
        return kit.colors([150, 95], [150, 105], [150, 245], [140, 255], [160, 255], [140, 305]);
      },
      [WHITE, RED, RED, BLUE, WHITE, WHITE],
    ],
    [
      'a clip turns with its object, also when it begins to turn later',
      () => {
        const group = kit.put(new kit.Group(), { x: 300, y: 300 });
        group.clip = { x: 0, y: 0, width: 100, height: 100 };
        kit.put(kit.box('#ff0000', 500, 500), { x: -200, y: -200 }, group);
        const upright = kit.colors([305, 305], [300, 420]);
        group.rotation = 45;
        const turned = kit.colors([300, 420], [305, 302], [395, 305]);
        const bar = kit.put(kit.box('#0000ff', 300, 300), { x: 400, y: 800 });
        bar.mask = kit.put(kit.box('#000000', 100, 100), { x: 550, y: 850, rotation: 45 });
        return [...upright, ...turned, ...kit.colors([550, 960], [600, 855])];
      },
      [RED, WHITE, RED, WHITE, WHITE, BLUE, WHITE],
    ],
    [
      'a mask is followed with its rotation and mirroring, and shows itself only when it masks nothing',
      () => {
        const picture = kit.put(kit.box('#ff0000', 200, 200), { x: 100, y: 100 });
        const pie = kit.put(new kit.Shape(), { x: 200, y: 200, rotation: -90 });
        pie.sector(0, 0, 150, 0, 90);
        picture.mask = pie;
        const right = kit.colors([250, 150], [150, 150], [250, 250]);
        pie.scaleY = -1;
        const left = kit.colors([250, 150], [150, 150]);
        pie.clear().sector(0, 0, 150, 0, 180);
        const more = kit.colors([150, 150], [150, 250]);
        picture.removeFromParent();
        const alone = kit.colors([150, 150]);
        picture.mask = null;
        return [...right, ...left, ...more, ...alone, ...kit.colors([150, 150])];
      },
      [RED, WHITE, WHITE, WHITE, RED, RED, RED, WHITE, '#000000'],
    ],
    [
      'a progress bar under a growing rectangle; a mask without a place lies in its object',
      () => {
        const bar = kit.put(kit.box('#ff0000', 200, 20), { x: 100, y: 100 });
        const part = kit.put(new kit.Shape().rect(0, 0, 50, 20), { x: 100, y: 100 });
        bar.mask = part;
        const little = kit.colors([140, 110], [160, 110]);
        part.clear().rect(0, 0, 100, 20);
        const head = kit.put(kit.box('#0000ff', 100, 100), { x: 400, y: 400 });
        head.mask = new kit.Shape().circle(50, 50, 50);
        return [...little, ...kit.colors([160, 110], [450, 450], [403, 403])];
      },
      [RED, WHITE, RED, BLUE, WHITE],
    ],
    [
      'a picture masks with its own transparency, inside a clip too',
      () => {
        const ring = new kit.Texture(kit.draw(100, 100, kit.rings('#000000', 20)));
        const group = kit.put(new kit.Group(), { x: 100, y: 100 });
        group.clip = { x: 0, y: 0, width: 90, height: 100 };
        const masked = kit.put(kit.box('#ff0000', 200, 200), { x: -50, y: -50 }, group);
        masked.mask = kit.put(new kit.Sprite(ring), {}, group);
        const after = kit.put(kit.box('#0000ff', 10, 10), { x: 85, y: 50 }, group);
        after.name = 'drawn after the detour, still clipped';
        return kit.colors([110, 150], [150, 150], [95, 150], [187, 155], [193, 155]);
      },
      [RED, WHITE, WHITE, BLUE, WHITE],
    ],
  ];

  test.each(scenes)('%s', async (_, scene, expected) => {
    expect(await page.evaluate(scene)).toEqual(expected);
  });
});

test('colour matrices reach pictures, shapes and texts of a group, and combine', async () => {
  const seen = await page.evaluate(() => {
    const half = [0.5, 0, 0, 0, 0, 0, 0.5, 0, 0, 0, 0, 0, 0.5, 0, 0, 0, 0, 0, 1, 0];
    const gray = [0.4, 0.8, 0, 0, 0, 0.4, 0.8, 0, 0, 0, 0.4, 0.8, 0, 0, 0, 0, 0, 0, 1, 0];
    const bright = [1, 0, 0, 0, 0.4, 0, 1, 0, 0, 0.4, 0, 0, 1, 0, 0.4, 0, 0, 0, 1, 0];
    const shadow = [0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0.5, 0];
    const picture = new kit.Texture(kit.draw(50, 50, kit.rings('#ff0000')));
    const rows = [[half], [gray], [bright], [gray, half], [shadow], null].map((filters, i) => {
      const row = kit.put(new kit.Group(), { y: i * 100, filters });
      const inner = kit.put(new kit.Group(), {}, row);
      kit.put(new kit.Sprite(picture), {}, inner);
      // They overlap: a shadow must not show that.
      kit.put(kit.box('#ff0000', 50, 50), { x: 40 }, inner);
      return row;
    });
    const seen = rows.map((_, i) => kit.colors([20, i * 100 + 20], [45, i * 100 + 20], [80, i * 100 + 20]));
    rows[0]!.filters = null;
    return [...seen, kit.colors([20, 20], [80, 20])];
  });
  const three = (color: string) => [color, color, color];
  expect(seen).toEqual([
    three('#800000'),
    three('#666666'),
    three('#ff6666'),
    three('#333333'),
    three('#808080'),
    three(RED),
    [RED, RED],
  ]);
});

test('text is as sharp as the screen, shared when it reads alike, and leaves nothing behind', async () => {
  const seen = await page.evaluate(() => {
    const { texts, renderer } = kit.painter;
    const before = texts.count;
    const black = { textColor: 0, size: 40 };
    const labels = [0, 1, 2].map(i => kit.put(new kit.Label('十'), { ...black, x: 0.4 + i * 50, y: 100.3 }));
    // A character of one upright and one level stroke: its middle row is black or white, with little between.
    const sharp = kit.colors(...Array.from({ length: 40 }, (_, x): [number, number] => [x, 110]));
    const made = texts.count - before;
    labels[0]!.text = '大';
    kit.frame(16);
    const changed = texts.count - before;
    for (const label of labels) label.removeFromParent();
    // What was used last is kept for a while: enough text pushes it out.
    for (let i = 0; i < 40; i++) {
      const passing = kit.put(new kit.Label(`${i}`), { size: 200, textColor: i });
      kit.frame(16);
      passing.removeFromParent();
    }
    kit.frame(16);
    const pixels = renderer.texture.managedTextures.reduce((sum, t) => sum + (t ? t.pixelWidth * t.pixelHeight : 0), 0);
    return { grays: sharp.filter(c => c !== '#000000' && c !== '#ffffff').length, made, changed, pixels };
  });
  expect(seen).toMatchObject({ made: 1, changed: 2 });
  expect(seen.grays).toBeLessThanOrEqual(2);
  expect(seen.pixels).toBeLessThan(2_500_000);
});

test('Node breaks a text where the player sees it broken', async () => {
  const text = '城市的夜晚灯火通明，她走过商店街，“这件裙子真好看！”她说。VIP 12,345 Latin words（括号）…都在。';
  const inPage = await page.evaluate(text => {
    const label = Object.assign(new kit.Label(text), { size: 23, width: 311 });
    return { text: label.lines.map(line => line.pieces[0]!.text), width: label.textWidth };
  }, text);
  const fonts = dirname(fileURLToPath(import.meta.resolve('@fontsource/noto-sans-sc/package.json')));
  GlobalFonts.registerFromPath(join(fonts, 'files/noto-sans-sc-chinese-simplified-400-normal.woff2'), 'test');
  setTextMeter(new CanvasMeter(createCanvas(1, 1).getContext('2d')));
  const label = Object.assign(new Label(text), { size: 23, width: 311, fontFamily: 'test' });
  expect({ text: label.lines.map(line => line.pieces[0]!.text), width: label.textWidth }).toEqual(inPage);
  setTextMeter(null);
});

test('a group that fades as a whole never shows what it hides', async () => {
  const seen = await page.evaluate(() => {
    const person = kit.put(new kit.Group(), { fadesAsWhole: true });
    kit.put(kit.box('#ff0000', 100, 100), {}, person);
    kit.put(kit.box('#0000ff', 100, 100), {}, person);
    const at = (alpha: number) => {
      person.alpha = alpha;
      return kit.colors([50, 50])[0];
    };
    return [at(1), at(0.6), at(0.2), at(0), at(1)];
  });
  expect(seen).toEqual([BLUE, '#6666ff', '#ccccff', WHITE, BLUE]);
});

test('a text that is written character by character is drawn once', async () => {
  const seen = await page.evaluate(() => {
    // Each machine has its own font for them: two stand in a line, however wide they are.
    const wide = Object.assign(new kit.Label('█'), { size: 40 }).width;
    const size = { size: 40, width: 2.2 * wide, lineSpacing: 20 };
    const typed = kit.put(new kit.Label('████'), { ...size, textColor: 0, shown: 0 });
    const [first, second] = [wide / 2, 1.5 * wide];
    const shown = (count: number) => {
      typed.shown = count;
      return kit
        .colors([first, 20], [second, 20], [first, 80], [second, 80])
        .map(color => (color === '#000000' ? 1 : 0))
        .join('');
    };
    const before = shown(0);
    const { count } = kit.painter.texts;
    return [before, shown(1), shown(3), shown(Number.POSITIVE_INFINITY), kit.painter.texts.count - count];
  });
  expect(seen).toEqual(['0000', '1000', '1110', '1111', 0]);
});

test('of a long text only the part near the screen is in memory', async () => {
  const seen = await page.evaluate(() => {
    const group = kit.put(new kit.Group());
    const text = Array.from({ length: 500 }, (_, i) => (i === 400 ? '█' : '一')).join('\n');
    kit.put(new kit.Label(text), { size: 40, textColor: 0 }, group);
    const top = kit.colors([20, 10]);
    const { count } = kit.painter.texts;
    group.scrollY = 400 * 40;
    return [...kit.colors([20, 10]), top[0] !== '#000000', kit.painter.texts.count - count < 4];
  });
  expect(seen).toEqual(['#000000', true, true]);
});

describe('captured textures', () => {
  test('show an object off the stage, from negative places on, as it is in that step', async () => {
    const seen = await page.evaluate(() => {
      const doll = new kit.Group();
      const head = kit.put(kit.box('#ff0000', 40, 40), { x: -20, y: -200 }, doll);
      kit.put(kit.box('#0000ff', 40, 160), { x: -20, y: -160 }, doll);
      const first = kit.capture(doll, { x: -30, y: -200, width: 60, height: 60 });
      head.x = 0;
      const second = kit.capture(doll, { x: -30, y: -200, width: 60, height: 60 });
      kit.put(new kit.Sprite(first), { x: 100, y: 100 });
      kit.put(new kit.Sprite(second), { x: 200, y: 100 });
      const colors = kit.colors([105, 110], [115, 110], [155, 110], [130, 150], [215, 110], [255, 110]);
      first.release();
      return [...colors, ...kit.colors([115, 110]), doll.painted === null];
    });
    expect(seen).toEqual([WHITE, RED, WHITE, BLUE, WHITE, RED, WHITE, true]);
  });

  test('of an object on the stage leave it where it was; a released one gives its memory to the next', async () => {
    const seen = await page.evaluate(() => {
      const group = kit.put(new kit.Group(), { x: 300, y: 300, rotation: 90, alpha: 0.5 });
      kit.put(kit.box('#ff0000', 100, 50), {}, group);
      const before = kit.colors([290, 310]);
      const shot = kit.capture(group);
      kit.put(new kit.Sprite(shot), { x: 100, y: 100 });
      const after = kit.colors([290, 310], [190, 140], [140, 190]);
      const memory = shot.source.painted;
      shot.release();
      const next = kit.capture(group);
      const same = kit.capture(group).source.painted !== memory && next.source.painted === memory;
      return { same: before[0] === after[0], after: after.slice(1), reused: same };
    });
    expect(seen).toEqual({ same: true, after: [RED, WHITE], reused: true });
  });

  test('that go at once leave no copy of the screen on the graphics card', async () => {
    const seen = await page.evaluate(() => {
      const shot = kit.capture(kit.stage);
      const { gl } = kit.painter.renderer;
      const { createBuffer } = gl;
      const buffers: WebGLBuffer[] = [];
      gl.createBuffer = () => buffers[buffers.push(createBuffer.call(gl)) - 1]!;
      shot.draw(kit.stage).draw(kit.stage).release();
      gl.createBuffer = createBuffer;
      return buffers.map(buffer => gl.isBuffer(buffer));
    });
    expect(seen).toEqual([false, false]);
  });

  test('become PNG files and pictures again, half transparent colours too', async () => {
    const seen = await page.evaluate(async () => {
      const half = kit.box('#ff0000', 20, 10);
      half.style = { fill: '#ff0000', fillAlpha: 0.5 };
      const url = kit.toDataUrl(kit.capture(half, undefined, 1));
      const back = await kit.fromDataUrl(url);
      kit.put(new kit.Sprite(back), { x: 100, y: 100 });
      return [url.slice(0, 22), back.width, back.height, ...kit.colors([110, 105])];
    });
    expect(seen).toEqual(['data:image/png;base64,', 20, 10, expect.stringMatching(/^#ff(7f|80)(7f|80)$/)]);
  });
});

test('a lost graphics card comes back with everything drawn, captured textures too', async () => {
  const seen = await page.evaluate(async () => {
    const { renderer } = kit.painter;
    const picture = new kit.Texture(kit.draw(40, 40, kit.rings('#00ff00', 8, '#0000ff')));
    kit.put(new kit.Sprite(picture), { x: 20, y: 20, width: 200, height: 50 });
    kit.put(new kit.Label('灯火通明'), { x: 20, y: 100, textColor: 0, size: 40 });
    const masked = kit.put(kit.box('#ff0000', 100, 100), { x: 300, y: 20 });
    masked.mask = new kit.Shape().circle(50, 50, 50);
    // Some cards take more than sixteen pictures at once.
    for (let i = 0; i < 20; i++) {
      kit.put(new kit.Sprite(new kit.Texture(kit.draw(10, 10, kit.rings('#00ff00')))), { x: 20 + 12 * i, y: 200 });
    }
    const shot = kit.capture(kit.stage, { x: 0, y: 0, width: 420, height: 160 });
    kit.put(new kit.Sprite(shot), { y: 400 });
    kit.picture();
    // The copy of the captured texture arrives some frames after the card has done its work.
    renderer.gl.finish();
    for (let i = 0; i < 10; i++) await new Promise(resolve => requestAnimationFrame(resolve));
    const before = kit.picture().data;

    const restored = new Promise(resolve => renderer.canvas.addEventListener('webglcontextrestored', resolve));
    renderer.context.forceContextLoss();
    kit.put(kit.box('#0000ff', 50, 50), { x: 600 });
    kit.frame(16);
    await restored;
    const whileLost = kit.colors([610, 10]);
    kit.stage.children.at(-1)!.removeFromParent();
    const after = kit.picture().data;
    const different = after.reduce((sum, value, i) => sum + (Math.abs(value - before[i]!) > 2 ? 1 : 0), 0);
    return { different, whileLost, captured: kit.colors([120, 445], [350, 470]) };
  });
  expect(seen).toEqual({ different: 0, whileLost: [BLUE], captured: [BLUE, RED] });
});

test('the finger touches what lies beneath it', async () => {
  await page.evaluate(() => {
    const heard: string[] = [];
    Object.assign(globalThis, { heard });
    const button = kit.put(kit.box('#ff0000', 100, 50), { x: 300, y: 800 });
    for (const type of [kit.Ev.TOUCH_BEGIN, kit.Ev.TAP, kit.Ev.TOUCH_CANCEL]) button.on(type, () => heard.push(type));
    kit.frame(16);
  });
  // The page is half as wide as the stage.
  await page.touchscreen.tap(152, 402);
  await page.touchscreen.tap(152, 430);
  await page.mouse.move(152, 402);
  await page.mouse.down();
  await page.evaluate(() => window.dispatchEvent(new Event('blur')));
  await page.mouse.up();
  expect(await page.evaluate('heard')).toEqual(['touchBegin', 'tap', 'touchBegin', 'touchCancel']);
});

test('nothing is drawn while nothing changes', async () => {
  const calls = await page.evaluate(() => {
    const box = kit.put(kit.box('#ff0000', 100, 50));
    kit.frame(16);
    const resting = kit.drawCalls(() => kit.frame(16));
    return [resting, kit.drawCalls(() => Object.assign(box, { x: 5 }) && kit.frame(16))];
  });
  expect(calls).toEqual([0, 1]);
});

test('the stage follows the window; the clock is right after a page has slept', async () => {
  await page.setViewportSize({ width: 390, height: 844 });
  await page.waitForFunction(() => kit.stage.height === 1558);
  await page.setViewportSize({ width: 360, height: 640 });
  await page.waitForFunction(() => kit.stage.height === 1280);
  const seen = await page.evaluate(async () => {
    const heard: string[] = [];
    for (const type of ['pause', 'resume']) kit.stage.on(type, () => heard.push(type));
    const sleep = (hidden: boolean) => {
      Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    const before = kit.clock.now;
    sleep(true);
    for (const end = performance.now() + 500; performance.now() < end; );
    sleep(false);
    for (let i = 0; i < 3; i++) await new Promise(resolve => requestAnimationFrame(resolve));
    return { heard, passed: kit.clock.now - before };
  });
  expect(seen.heard).toEqual(['pause', 'resume']);
  expect(seen.passed).toBeGreaterThan(490);
});
