import { beforeEach, describe, expect, test } from 'vitest';
import {
  Button,
  Component,
  Ev,
  Group,
  Image,
  ImageSource,
  pass,
  Stage,
  setAssetAdapter,
  TextInput,
  Texture,
  ToggleButton,
} from '#engine';
import { skin } from '#engine/skin';

let stage: Stage;
beforeEach(() => {
  stage = new Stage();
});

describe('an image', () => {
  const asked: string[] = [];
  let arrive: (name: string, texture?: Texture) => void;
  const picture = (width = 10) => new Texture(new ImageSource(width, 10));

  beforeEach(() => {
    asked.length = 0;
    const waiting: [string, () => void][] = [];
    let content: unknown;
    setAssetAdapter({
      getAsset(source, callback, receiver) {
        asked.push(source);
        waiting.push([source, () => callback.call(receiver, content, source)]);
      },
    });
    arrive = (name, texture) => {
      content = texture;
      for (const [source, call] of waiting.splice(0)) source === name ? call() : waiting.push([source, call]);
    };
  });

  test('is loaded when it comes to the stage, and a late load for another source is dropped', () => {
    const image = new Image('a_png');
    expect([asked, image.source]).toEqual([[], 'a_png']);
    stage.addChild(image);
    image.source = 'b_png';
    arrive('b_png', picture(20));
    arrive('a_png', picture(30));
    expect([asked, image.source, image.width]).toEqual([['a_png', 'b_png'], 'b_png', 20]);
  });

  test('shows the old picture until the new one arrives, nothing for an empty name or a failed load', () => {
    const image = stage.addChild(new Image(picture(20)));
    image.source = 'a_png';
    expect(image.width).toBe(20);
    arrive('a_png');
    expect(image.width).toBe(0);
    image.source = picture(30);
    image.source = '';
    expect([image.width, image.texture]).toEqual([0, null]);
  });

  test('asks again for a picture that was released while nobody showed it', () => {
    const image = stage.addChild(new Image('a_png'));
    const texture = picture();
    arrive('a_png', texture);
    image.removeFromParent();
    stage.addChild(image);
    expect(asked).toEqual(['a_png']);
    image.removeFromParent();
    texture.source.release();
    stage.addChild(image);
    expect(asked).toEqual(['a_png', 'a_png']);
  });

  test('asks again for a picture that could not be had: when it is named anew, and when it comes back to the stage', () => {
    const image = stage.addChild(new Image('a_png'));
    arrive('a_png');
    image.source = 'a_png';
    image.source = 'a_png';
    expect(asked).toEqual(['a_png', 'a_png']);
    arrive('a_png');
    image.removeFromParent();
    stage.addChild(image);
    arrive('a_png', picture(20));
    image.source = 'a_png';
    expect([asked.length, image.width]).toEqual([3, 20]);
  });
});

skin('ToggleTestSkin', <skin width={100} height={50} states={['up', 'down', 'disabled', 'disabledAndSelected']} />);

describe('a button', () => {
  test('goes down under the finger, shrinks about its middle, and its very edge still takes the tap', () => {
    const button = stage.addChild(Object.assign(new Button(), { skinName: 'ToggleTestSkin', x: 100 }));
    let taps = 0;
    button.on(Ev.TAP, () => taps++);
    stage.touchBegin(100, 0);
    pass(100);
    const corner = button.localToStage(0, 0);
    expect([button.currentState, corner.x, corner.y]).toEqual(['down', expect.closeTo(102.5), expect.closeTo(1.25)]);
    expect(button.localToStage(50, 25)).toEqual({ x: 150, y: 25 });
    stage.touchEnd(100, 0);
    expect([button.currentState, taps]).toEqual(['up', 1]);
    pass(200);
    expect(button.localToStage(0, 0)).toEqual({ x: 100, y: 0 });
  });

  test.each(['elsewhere', 'cancelled', 'removed'])('comes up again without a tap: %s', how => {
    const button = stage.addChild(Object.assign(new Button(), { skinName: 'ToggleTestSkin' }));
    button.on(Ev.TAP, () => expect.unreachable());
    stage.touchBegin(10, 10);
    if (how === 'removed') button.removeFromParent();
    if (how === 'cancelled') stage.touchCancel();
    stage.touchEnd(500, 500);
    expect(button.currentState).toBe('up');
  });

  test('a toggle tells of taps, not of settings, and shows what its skin has for a chosen one', () => {
    const toggle = stage.addChild(Object.assign(new ToggleButton(), { skinName: 'ToggleTestSkin' }));
    const heard: boolean[] = [];
    toggle.on(Ev.CHANGE, () => heard.push(toggle.selected));
    stage.tap(10, 10);
    stage.tap(10, 10);
    toggle.selected = true;
    const states = [toggle.currentState];
    toggle.enabled = false;
    stage.tap(10, 10);
    states.push(toggle.currentState);
    expect([heard, states]).toEqual([
      [true, false],
      ['down', 'disabledAndSelected'],
    ]);
  });
});

describe('a text input', () => {
  test('shows no more lines than it has room for', () => {
    const input = stage.addChild(Object.assign(new TextInput(), { width: 240, height: 80, size: 24, lineSpacing: 4 }));
    input.multiline = true;
    input.text = '很长的意见'.repeat(20);
    expect([input.lines.length, input.text.length]).toEqual([3, 100]);
  });

  test('opens with a tap, closes with a touch elsewhere, and takes only what it may hold', () => {
    const input = stage.addChild(Object.assign(new TextInput(), { width: 200, height: 40, prompt: '数量' }));
    const heard: string[] = [];
    for (const type of [Ev.FOCUS_IN, Ev.CHANGE, Ev.FOCUS_OUT])
      input.on(type, () => heard.push(`${type} ${input.text}`));
    Object.assign(input, { restrict: '0-9', maxChars: 3 });
    stage.tap(10, 10);
    input.enter('a12b345');
    input.enter('123c');
    stage.tap(10, 500);
    expect(heard).toEqual(['focusIn ', 'change 123', 'focusOut 123']);
    expect([input.focused, stage.listenerCount]).toEqual([false, 0]);
  });

  test('shows its prompt, its text or dots', () => {
    const input = stage.addChild(Object.assign(new TextInput(), { width: 200, prompt: '密码', password: true }));
    const shown = () => input.styledRuns.map(run => run.text).join('');
    const seen = [shown()];
    input.text = 'abc';
    seen.push(shown());
    input.password = false;
    seen.push(shown());
    expect([seen, input.text]).toEqual([['密码', '●●●', 'abc'], 'abc']);
  });
});

test('a component takes touches in its whole box, a plain group does not', () => {
  const size = { width: 100, height: 100 };
  stage.addChild(Object.assign(new Group(), size));
  expect(stage.objectAt(5, 5)).toBe(stage);
  const component = stage.addChild(Object.assign(new Component(), size));
  expect(stage.objectAt(5, 5)).toBe(component);
});
