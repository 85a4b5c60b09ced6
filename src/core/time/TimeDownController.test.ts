import { beforeEach, expect, it } from 'vitest';
import { clock, Label, Stage } from '#engine';
import { TimeDownController } from './TimeDownController.ts';

const stage = new Stage();
let label: Label;
let countdown: TimeDownController;
let log: unknown[] = [];

beforeEach(() => {
  stage.removeChildren();
  label = stage.addChild(new Label());
  countdown = new TimeDownController(label);
  log = [];
});

function seconds(count: number): void {
  for (let i = 0; i < count; i++) clock.step(1000);
}

it('counts down by the second and ends once', () => {
  countdown.start(
    65500,
    (_, left) => log.push(left),
    target => log.push(target),
    log,
  );
  expect(label.text).toBe('00:01:06');
  seconds(1);
  expect(label.text).toBe('00:01:05');
  seconds(64);
  expect(countdown.isRuning).toBe(true);
  seconds(10);
  expect(label.text).toBe('00:00:00');
  expect(log.length).toBe(68);
  expect(log.slice(-2)).toEqual([0, label]);
  expect(countdown.isRuning).toBe(false);
});

it.each([0, -1000, -5000])('a span of %i ms ends at once', span => {
  countdown.start(span, null, () => log.push(label.text), log);
  expect(log).toEqual(['00:00:00']);
});

it('shows the time that is really left after a late step, and after a stay off the stage', () => {
  countdown.start(60000);
  clock.step(4000);
  expect(label.text).toBe('00:00:56');
  stage.removeChild(label);
  seconds(10);
  stage.addChild(label);
  expect(label.text).toBe('00:00:46');
  seconds(1);
  expect(label.text).toBe('00:00:45');
});

it('reports its end again when its label comes back later, unless nobody ever started it', () => {
  countdown.start(3000, null, () => log.push('end'), log);
  new TimeDownController(label);
  seconds(3);
  stage.removeChild(label);
  stage.addChild(label);
  expect(log).toEqual(['end', 'end']);
});

it('goes on with a count that its last step starts anew', () => {
  const again = (_: unknown, left: number) => {
    if (left === 0 && log.push('again') === 1) countdown.start(5000, again, () => log.push('end'), log);
  };
  countdown.start(1000, again, () => log.push('end'), log);
  seconds(2);
  expect([label.text, countdown.isRuning]).toEqual(['00:00:04', true]);
  seconds(4);
  expect(log).toEqual(['again', 'again', 'end']);
});

it('writes as its owner wants it', () => {
  countdown.needFill = false;
  countdown.start(65000);
  expect(label.text).toBe('0:1:5');
  countdown.setFormatFunc(left => (left > 64000 ? '' : `<font color=#ff0000>${left}</font> ms`));
  countdown.isHtml = true;
  countdown.start(65000);
  expect(label.text).toBe('0:1:5');
  seconds(1);
  expect(label.textFlow?.[0]).toEqual({ text: '64000', style: { textColor: 0xff0000 } });
});
