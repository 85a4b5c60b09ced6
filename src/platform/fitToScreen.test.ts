import { afterEach, expect, it } from 'vitest';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, stage } from '#engine';
import { startClient } from '#testing/client';
import { fitToScreen } from './fitToScreen.ts';

afterEach(() => stage.resize(720, 1280));

/** On the stage: x, y, width, height. */
function placeOf(object: DisplayObject): number[] {
  const { x, y } = object.localToStage(0, 0);
  return [x, y, object.width, object.height];
}

it.each([
  ['a phone', [720, 1280], '0,0', [0, 0, 720, 1280], [0, 0, 720, 1280]],
  ['a phone with a notch and a bar', [720, 1280], '55,40', [0, 0, 720, 1280], [0, 55, 720, 1185]],
  ['a very narrow one', [720, 1600], '55,0', [0, 20, 720, 1560], [0, 75, 720, 1505]],
  ['a computer', [2048, 1280], '0,0', [544, 0, 960, 1280], [544, 0, 960, 1280]],
  ['a tablet with a bar', [960, 1280], '0,55', [0, 0, 960, 1280], [0, 0, 960, 1225]],
])(
  'windows fill the screen of %s, and leave what they are used with in reach',
  async (_, size, margins, full, usable) => {
    const game = await startClient();
    const page = game.openWindow<BaseUxView>('ClothesView');
    stage.resize(size[0]!, size[1]!);
    App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, margins);
    fitToScreen();
    const popup = game.openWindow<BaseUxView>('SettingView');
    expect([placeOf(page.part('backdrop')!), placeOf(page.part('content')!)]).toEqual([full, usable]);
    expect(placeOf(popup)).toEqual(usable);
    App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, '0,0');
    fitToScreen();
    expect([placeOf(page.part('content')!), placeOf(popup)]).toEqual([full, full]);
  },
);

it.each(['NewBusinessUpgradeView', 'BeginnerLoginView'] as const)(
  'a low screen shows %s smaller, with room for everything',
  async key => {
    const game = await startClient();
    const content = () => game.window<BaseUxView>(key)!.part('content')!;
    game.openWindow(key);
    App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, '55,55');
    fitToScreen();
    expect([content().localToStage(0, 0), content().height]).toEqual([{ x: 0, y: 55 }, 1280]);
    expect(content().localToStage(content().width, content().height)).toEqual({ x: 720, y: 1225 });
    App.getModel('SettingModel').setSetting(SettingKey.AUTOFIT_SCREEN, '0,0');
    fitToScreen();
    expect(placeOf(content())).toEqual([0, 0, 720, 1280]);
  },
);
