import { beforeEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { plainText } from '#core/texts/StringUtils';
import { type DisplayObject, type Group, pass, stage, TextInput } from '#engine';
import { startClient } from '#testing/client';
import type { popTipsCom } from './popTipsCom.ts';

beforeEach(async () => {
  await startClient({ player: null });
  App.TipsCtrl.clear();
  pass(20);
});

const toasts = () => (stage.children.at(-1) as Group).children as DisplayObject[] as popTipsCom[];
const shown = () => toasts().map(t => `${t.txt.text} ${Math.round(t.y)} ${t.alpha.toFixed(1)}`);

it('rises, rests and fades, above everything and in the way of nothing', () => {
  App.TipsCtrl.popTip('');
  App.TipsCtrl.popTip('保存成功');
  expect(shown()).toEqual(['保存成功 640 1.0']);
  expect(stage.objectAt(360, 660).isWithin(toasts()[0]!)).toBe(false);
  pass(1200);
  expect(shown()).toEqual(['保存成功 590 1.0']);
  pass(700);
  expect(shown()[0]).toMatch(/590 0\.[1-5]/);
  pass(110);
  expect(toasts()).toHaveLength(0);
});

it('shows a burst one after another, each pushing the one before it away', () => {
  for (const text of ['一', '二', '三']) App.TipsCtrl.popTip(text);
  expect(toasts().map(t => t.txt.text)).toEqual(['一']);
  pass(16);
  expect(toasts().map(t => t.txt.text)).toEqual(['一', '二']);
  pass(16);
  expect(toasts().map(t => t.txt.text)).toEqual(['一', '二', '三']);
  pass(1190);
  expect(shown()).toEqual(['三 590 1.0']);
});

it('makes a fading toast give way at once', () => {
  App.TipsCtrl.popTip('旧');
  pass(1500);
  App.TipsCtrl.popTip('新');
  expect(shown()).toEqual(['新 640 1.0']);
});

it('leaves the field in use free', () => {
  const where = () => {
    App.TipsCtrl.clear();
    pass(20);
    App.TipsCtrl.popTip('名字不能为空');
    const [toast] = toasts();
    const { y } = toast!.grpTip.localToStage(0, 0);
    return [y - 50, y - 50 + toast!.grpTip.height];
  };
  const [top] = where();
  expect(top).toBe(590);
  const input = stage.addChild(Object.assign(new TextInput(), { x: 100, y: 560, width: 300, height: 80 }));
  const [above, below] = where();
  expect(above! >= 640 || below! <= 560).toBe(true);
  input.removeFromParent();
});

it('colours marked text, and leaves a player’s name as she wrote it', () => {
  App.TipsCtrl.popTip(`<font color=#1bae2d>${plainText('<font size=99>&lt;小满')}</font>上线了`);
  expect(toasts()[0]!.txt.textFlow).toEqual([
    { text: '<font size=99>&lt;小满', style: { textColor: 0x1bae2d } },
    { text: '上线了', style: {} },
  ]);
});
