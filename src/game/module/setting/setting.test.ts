import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { SettingKey as Key } from '#core/SettingKey';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';
import type { ScreenAutoFitView } from './ScreenAutoFitView.ts';
import { SettingModel } from './SettingModel.ts';
import type { SettingView } from './SettingView.ts';

afterEach(() => vi.restoreAllMocks());
const model = () => App.getModel('SettingModel');
const ctrl = () => App.getCtrl('SettingCtrl');
const stores = (settings: Record<string, string>) =>
  App.MessageCenter.dispatch(pushEvent(ProtoMap.actorSSettings.id), {
    settings: Object.entries(settings).map(([key, value]) => ({ key, value })),
  });

describe('before and when the stored settings come', () => {
  let request: ReturnType<typeof vi.spyOn>;
  beforeEach(async () => {
    await startClient({ player: null });
    request = vi.spyOn(App.Session, 'request').mockReset().mockReturnValue();
  });

  it('everything has its default, and nothing is sent that would replace them', () => {
    expect(
      [Key.MUSIC, Key.ARENA_FAST_CHALLENGE, Key.PLOT_CHAPTER, 'other'].map(key => model().getSetting(key)),
    ).toEqual(['1', '-1', '0', '0']);
    model().setPlotNextAnim(5);
    expect(request).not.toHaveBeenCalled();
    stores({ plot_next_anim: '{"1":1}', 'new key': 'x' });
    expect([model().setPlotNextAnim(1), model().setPlotNextAnim(6)]).toEqual([1, undefined]);
    const { settings } = request.mock.lastCall![1] as { settings: { key: string; value: string }[] };
    expect(settings).toHaveLength(23);
    expect(settings.find(({ key }) => key === 'plot_next_anim')!.value).toBe('{"1":1,"6":1}');
  });

  it('only what differs is told', () => {
    const heard: string[] = [];
    model().addEventListen(SettingModel.createEventName(Key.MUSIC), (value: string) => heard.push(value), heard);
    model().addEventListen(SettingModel.CLIENT_SETTING_CHANGE, () => heard.push('any'), heard);
    stores({ music: '0', sound_effect: '1' });
    stores({ music: '1' });
    expect([heard, model().getSetting(Key.MUSIC), model().curChangeState]).toEqual([['0', 'any'], '0', true]);
  });
});

describe('saving', () => {
  let game: TestClient;
  let toasts: string[];
  beforeEach(async () => {
    game = await startClient();
    toasts = [];
    vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  });
  const saved = (key: string) => game.player.state('role').settings.find(setting => setting.key === key)?.value;

  it('the window saves what was switched, and says so; untouched it does nothing', () => {
    const close = () => {
      App.ViewMgr.close('SettingView');
      game.pass(300);
    };
    const open = () => game.openWindow<SettingView>('SettingView');
    model().setSetting(Key.PLOT_CHAPTER, '3');
    open();
    close();
    expect([toasts, saved(Key.MUSIC)]).toEqual([[], undefined]);
    game.tap(open().music.btnSwitch);
    close();
    expect([toasts, saved(Key.MUSIC)]).toEqual([['游戏设置保存成功'], '0']);
    // Neither what a feature saves nor a reconnect says so again.
    model().setMatchTrialTime(5);
    game.pass(100);
    model().setSetting(Key.IS_TIPS, '1', false);
    ctrl().onEnterGame();
    stores({ music: '1' });
    expect([toasts.length, saved(Key.MATCH_TRIAL_TIME), model().getSetting(Key.MUSIC)]).toEqual([1, '5', '0']);
  });

  it('the screen is fitted within bounds, and a change of mind leaves it as it was', () => {
    const open = () => game.openWindow<ScreenAutoFitView>('ScreenAutoFitView');
    const view = open();
    for (let i = 0; i < 57; i++) game.tap(view.btnTopMore);
    for (let i = 0; i < 3; i++) game.tap(view.btnBottomMore);
    game.tap(view.btnBottomLess);
    expect(game.textOf(view)).toContain('顶栏适配高度:55像素');
    expect(model().getSetting(Key.AUTOFIT_SCREEN)).toBe('0,0');
    game.tap(view.btnOk);
    expect([toasts, saved(Key.AUTOFIT_SCREEN)]).toEqual([['屏幕设置保存成功'], '55,2']);
    const again = open();
    expect(again.sliderTop.value).toBe(55);
    for (let i = 0; i < 2; i++) game.tap(again.btnTopLess);
    game.tap(again.btnCancel);
    expect([model().getSetting(Key.AUTOFIT_SCREEN), saved(Key.AUTOFIT_SCREEN)]).toEqual(['55,2', '55,2']);
    open();
    // All settings are saved together, and this one is "0,0" for the moment.
    model().setMatchTrialTime(5);
    App.ViewMgr.closeAllView();
    game.pass(600);
    expect([model().getSetting(Key.AUTOFIT_SCREEN), saved(Key.AUTOFIT_SCREEN)]).toEqual(['55,2', '55,2']);
  });

  it.each([
    ['a new day has begun', 9, 6, false, true],
    ['the day has not begun yet', 9, 4, false, false],
    ['it was decided today', 10, 6, false, false],
    ['nothing is wished', 10, 6, undefined, false],
  ])('recommendations: %s', (_, day, hour, wish, isOpen) => {
    const at = (date: number, hours: number) => new Date(2026, 3, date, hours, 30).getTime();
    const last = { time: at(day, day === 10 ? 5 : 23), isOpen: false };
    model().setSetting(Key.OPEN_RECOMMEND, JSON.stringify(last));
    App.GameLogic.updateServerTime((at(10, hour) - new Date(2010, 0, 1).getTime()) / 1000);
    expect(model().setOpenRecommend(wish).isOpen).toBe(isOpen);
  });
});
