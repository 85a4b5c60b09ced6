import type { Page } from 'playwright-core';
import { beforeAll, expect, test } from 'vitest';
import type {} from './media/page.ts';
import { openKit } from './paint/openKit.ts';

let page: Page;
openKit(opened => {
  page = opened;
}, 'media');
beforeAll(async () => {
  await page.evaluate(() => kit.put(new kit.Box({ fill: '#ffffff' }), { percentWidth: 100, percentHeight: 100 }));
});

test('a loaded picture keeps its half transparent colours', async () => {
  const color = await page.evaluate(async () => {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 20;
    const pen = canvas.getContext('2d')!;
    pen.fillStyle = '#ff000080';
    pen.fillRect(0, 0, 20, 20);
    const picture = await new Promise(done => media.resources.load(canvas.toDataURL(), done));
    kit.put(new kit.Sprite(picture as InstanceType<typeof kit.Texture>));
    return kit.colors([10, 10]);
  });
  expect(color).toEqual(['#ff7f7f']);
});

test('a picture that is too long for the graphics card is drawn smaller', async () => {
  const color = await page.evaluate(async () => {
    const canvas = document.createElement('canvas');
    [canvas.width, canvas.height] = [20_000, 40];
    const pen = canvas.getContext('2d')!;
    pen.fillStyle = '#00ff00';
    pen.fillRect(0, 0, 20_000, 40);
    const picture = await new Promise(done => media.resources.load(canvas.toDataURL(), done));
    kit.put(new kit.Sprite(picture as InstanceType<typeof kit.Texture>));
    return kit.colors([10, 10]);
  });
  expect(color).toEqual(['#00ff00']);
});

test('a sound plays as often as asked and can be stopped', async () => {
  await page.touchscreen.tap(10, 10);
  await page.evaluate(async () => {
    const beep = await media.beep();
    media.channels = [beep.play(1, 0.5), beep.play(3), beep.play(0), beep.play(0)];
    media.channels[3]!.stop();
  });
  const stopped = () => media.channels.map(channel => channel.isStopped).join();
  await page.waitForFunction(() => media.channels[1]!.isStopped);
  expect(await page.evaluate(stopped)).toBe('true,true,false,true');
});

test('a video shows its moving picture until it is closed, and tells when there is none', async () => {
  await page.evaluate(async () => {
    const video = kit.put(new media.VideoPlayer(), { x: 100, y: 100, width: 200, height: 200, name: 'video' });
    const film = await media.film('#0000ff');
    await new Promise(done => {
      video.on(kit.Ev.COMPLETE, done);
      video.load(film);
    });
    video.play(0, true);
  });
  const blue = () => Number.parseInt(kit.colors([200, 200])[0]!.slice(1), 16) < 0x300100;
  await page.waitForFunction(blue);
  const closed = await page.evaluate(async () => {
    const video = kit.stage.getChildByName('video') as InstanceType<typeof media.VideoPlayer>;
    video.close();
    const colors = kit.colors([200, 200]);
    const failed = new Promise(done => video.on(media.VideoPlayer.ERROR, done));
    video.load('data:video/webm,none');
    await failed;
    return colors;
  });
  expect(closed).toEqual(['#ffffff']);
});
