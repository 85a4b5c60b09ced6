import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import type { DisplayObject, List, TextInput } from '#engine';
import { lendFrame } from '#server/game/profile';
import { seconds } from '#server/time';
import { startClient, type TestClient } from '#testing/client';
import type { RoleInfoPanel } from './card/RoleInfoPanel.ts';
import type { NameEditPanel } from './NameEditPanel.ts';
import type { FeedbackPanel } from './operator/FeedbackPanel.ts';
import type { SelectHeadPanel } from './SelectHeadPanel.ts';

let game: TestClient;
let toasts: string[];
beforeEach(async () => {
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
});
/** Types, confirms, and gives what the player is told. */
function submit(input: TextInput, text: string, button: DisplayObject): string | undefined {
  toasts = [];
  input.text = '';
  input.enter(text);
  game.tap(button);
  return toasts[0];
}

describe('the profile', () => {
  let profile: RoleInfoPanel;
  beforeEach(() => {
    profile = game.openWindow<RoleInfoPanel>('RoleInfoPanel');
  });

  it('takes another signature of up to thirty characters', () => {
    game.tap(profile.grpSign);
    const panel = profile.children.at(-1) as unknown as { txtSign: TextInput; btnOk: DisplayObject };
    const before = panel.txtSign.text;
    expect(
      [before, '', '一'.repeat(31), '一'.repeat(30)].map(text => submit(panel.txtSign, text, panel.btnOk)),
    ).toEqual(['请输入新的签名', '请输入新的签名', '请输入不超过30字的内容', '签名修改成功']);
    expect(profile.labSign.text).toBe('一'.repeat(30));
  });

  it('exchanges gift codes', async () => {
    AppVars.kamaUrl = 'http://web.test/k2pilot/cdk/exchange';
    game.tap(profile.btnCode);
    game.pass(600);
    const panel = profile.children.at(-1) as unknown as DisplayObject & { txtCode: TextInput; btnOk: DisplayObject };
    expect(submit(panel.txtCode, '', panel.btnOk)).toBe('请输入兑换码');
    for (const [code, answer, isOpen] of [
      ['nothing', '兑换码不存在', true],
      ['spring', '兑换成功，请查收邮件', false],
    ] as const) {
      submit(panel.txtCode, code, panel.btnOk);
      // An impatient second tap changes nothing.
      if (!isOpen) game.tap(panel.btnOk);
      await game.webAnswers();
      expect([toasts, panel.stage !== null]).toEqual([[answer], isOpen]);
    }
  });

  it('leads to the bag, the frames, the settings, the fit and the feedback', () => {
    const { btnBag, btnFrame, btnSetting, btnFit, btnFeedback } = profile;
    const windows = ['GiftView', 'SelectHeadPanel', 'SettingView', 'ScreenAutoFitView', 'FeedbackPanel'] as const;
    [btnBag, btnFrame, btnSetting, btnFit, btnFeedback].forEach((button, i) => {
      game.tap(button);
      expect([windows[i], game.window(windows[i]!) !== null]).toEqual([windows[i], true]);
      App.ViewMgr.close(windows[i]!);
      game.pass(300);
    });
  });
});

it('a name is bought with a card, which can be bought on the spot', () => {
  const panel = game.openWindow<NameEditPanel>('NameEditPanel', ['林小满']);
  expect(['', '林小满'].map(text => submit(panel.txtName, text, panel.btnOk))).toEqual([
    '名字不能为空',
    '角色名字重复',
  ]);
  game.tap(panel.btnRandom);
  game.pass(300);
  expect(panel.txtName.text).toMatch(/^\p{L}{2,7}$/u);
  expect([panel.labCount.text, submit(panel.txtName, '晴天', panel.btnOk)]).toEqual(['1/1', '改名成功']);
  expect(game.window('NameEditPanel')).toBeNull();
  const again = game.openWindow<NameEditPanel>('NameEditPanel', ['晴天']);
  expect([again.labCount.text, submit(again.txtName, '雨天', again.btnOk)]).toEqual(['0/1', undefined]);
  expect(game.window('QuickBuyPanelEx')).not.toBeNull();
});

it('feedback has ten characters at least, and its counter goes below zero', async () => {
  const panel = game.openWindow<FeedbackPanel>('FeedbackPanel');
  const { txtContent, labCount, btnOk } = panel;
  const count = (length: number) => {
    txtContent.enter('字'.repeat(length));
    return [labCount.text, labCount.textColor];
  };
  const [plain, red] = [labCount.textColor, 0xe44444];
  expect([139, 140, 141].map(count)).toEqual([
    ['1/140', plain],
    ['0/140', red],
    ['-1/140', red],
  ]);
  expect(submit(txtContent, '字'.repeat(9), btnOk)).toBe('内容不能低于10个字哦!');
  const sent = vi.spyOn(globalThis, 'fetch');
  AppVars.loadurl = 'http://reports.test/?a=1';
  sent.mockResolvedValueOnce(new Response('full'));
  submit(txtContent, '字'.repeat(10), btnOk);
  await game.webAnswers();
  expect([toasts, game.window('FeedbackPanel')]).toEqual([['提交失败，请重新提交'], panel]);
  sent.mockResolvedValueOnce(new Response('true'));
  game.tap(panel.option2);
  submit(txtContent, '字'.repeat(10), btnOk);
  await game.webAnswers();
  expect([toasts, game.window('FeedbackPanel')]).toEqual([['提交成功'], null]);
  expect(decodeURIComponent(String(sent.mock.lastCall![0]))).toMatch(/\|2\|0?$/);
});

describe('head frames', () => {
  const choose = (panel: SelectHeadPanel, id: number) => {
    const rows = (panel.listFrame as List).collection!;
    for (let i = 0; i < rows.length; i++)
      if ((rows.getItemAt(i) as { id: number }).id === id) panel.listFrame.selectedIndex = i;
    panel.listFrame.emit('itemTap');
  };

  it('say how long they last, and only owned ones are worn', () => {
    lendFrame(game.player, 9, seconds() - 1);
    game.pass(50);
    const panel = game.openWindow<SelectHeadPanel>('SelectHeadPanel');
    const seen = [1, 7, 9, 5].map(id => {
      choose(panel, id);
      return panel.labTime.text;
    });
    expect(seen).toEqual(['', expect.stringMatching(/^剩余时间:28[78]:\d\d:\d\d$/), '已过期', '']);
    game.tap(panel.btnOk);
    choose(panel, 1);
    game.tap(panel.btnOk);
    game.tap(panel.btnOk);
    expect([toasts, game.player.state('role').headFrame]).toEqual([['未获得该头像框', '头像框保存成功'], 1]);
  });
});
