import { beforeEach, describe, expect, it, vi } from 'vitest';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { App } from '#core/App';
import type { DisplayObject } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import type { Game } from '#server/Game';
import { allGuilds, type Guild, guildOf } from '#server/guilds/guilds';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { EmblemChoice } from './emblem/EmblemChoice.ts';
import type { GuildChangeNamePanel } from './emblem/GuildChangeNamePanel.ts';
import type { GuildFoundTipsView } from './emblem/GuildFoundTipsView.ts';
import type { GuildInfoTipsView } from './emblem/GuildInfoTipsView.ts';
import type { GuildNoticeTipsView } from './emblem/GuildNoticeTipsView.ts';
import type { GuildDonateTipsView } from './funds/GuildDonateTipsView.ts';
import type { GuildList } from './home/GuildList.ts';
import type { GuildView } from './home/GuildView.ts';
import type { GuildApprovalList } from './members/GuildApprovalList.ts';
import type { GuildApprovalTipsView } from './members/GuildApprovalTipsView.ts';
import type { GuildMemerList } from './members/GuildMemerList.ts';
import type { GuildMemerTipsView } from './members/GuildMemerTipsView.ts';
import type { GuildWelfareList } from './welfare/GuildWelfareList.ts';
import type { GuildWelfarePanel } from './welfare/GuildWelfarePanel.ts';
import type { GuildWelfareTipsView } from './welfare/GuildWelfareTipsView.ts';

let game: TestClient;
let club: Guild;
let toasts: string[];

async function start(player: 'played' | 'new' = 'played', server?: Game): Promise<void> {
  game = await startClient({ player, ...(server && { server }) });
  club = guildOf(game.server, game.player.actorId)!;
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
}
const confirm = () => {
  game.pass(500);
  game.tap((game.window('CommonTipsView') as unknown as { eOneBtn: DisplayObject }).eOneBtn);
  game.pass(500);
};
const guild = () => App.getModel('GuildModel');

describe('the members', () => {
  let view: GuildMemerTipsView;
  const names = () => guild().getMemberList().map(({ actorName }) => actorName); // biome-ignore format: short
  const row = (name: string) => view.list.getRow<GuildMemerList>(names().indexOf(name))!;
  beforeEach(async () => {
    await start();
    view = game.openWindow<GuildMemerTipsView>('GuildMemerTipsView');
  });

  it('a dismissal is taken back once, however fast she taps', () => {
    game.tap(view.btnDismiss);
    confirm();
    expect([club.dismissAt > 0, view.btnCancel.visible, view.labTime.text]).toEqual([true, true, expect.stringMatching(/^联盟解散公示中：00:0[45]/)]); // biome-ignore format: one thing
    const { x, y } = view.btnCancel.localToStage(20, 20);
    for (let i = 0; i < 2; i++) App.StageUtils.getStage().tap(x, y);
    game.pass(200);
    expect([club.dismissAt, view.btnDismiss.visible]).toEqual([0, true]);
    game.tap(view.btnDismiss);
    confirm();
    expect(club.dismissAt).toBeGreaterThan(0);
  });

  it('somebody is removed, though the list has changed meanwhile', () => {
    game.tap(view.btnRemove);
    game.tap(row('三分糖去冰').btnRemove);
    guild().onGuildSMemberListChange({ type: 2, members: [guild().getMemberInfo(102)!] });
    confirm();
    expect([names().includes('三分糖去冰'), club.members.some(({ id }) => id === 105)]).toEqual([false, false]);
  });

  it('two deputies at most, chosen anew from those that there are', () => {
    game.tap(view.btnSet);
    expect(row('全勤奖得主').imgTick.visible).toBe(true);
    game.tap(row('月光便利店').btnTick);
    game.tap(row('七号试衣间').btnTick);
    expect([toasts, row('七号试衣间').imgTick.visible]).toEqual([['副会长最多只可设置2位'], false]);
    game.tap(row('全勤奖得主').btnTick);
    game.tap(view.btnOk);
    const vices = () => club.members.flatMap(({ id, pos }) => (pos === 1 ? id : []));
    expect([vices(), toasts.at(-1)]).toEqual([[101], '设置成功']);
  });

  it('applicants are let in one by one; the door opens for all when nobody waits', () => {
    game.tap(view.btnApproval);
    game.pass(600);
    const door = game.window<GuildApprovalTipsView>('GuildApprovalTipsView')!;
    game.tap(door.tbMode);
    expect([toasts, door.tbMode.selected]).toEqual([['请先处理联盟申请'], true]);
    game.tap(door.list.getRow<GuildApprovalList>(0)!.btnAgree);
    game.tap(door.btnRefuse);
    game.tap(door.tbMode);
    expect([club.members.length, club.applicants, club.isClosed]).toEqual([9, [], false]);
  });
});

it('what is said in one guild doesn’t count in the next, nor do its gifts', async () => {
  await start();
  const unread = () => App.getModel('ChatModel').getChatMsgRed(3);
  game.pass(100);
  game.pass(95_000);
  expect(unread()).toBeGreaterThan(0);
  // The line breaks, and the same guild is told again.
  game.player.push(ProtoMap.guildMyGuild, { guild: { propValues: [{ id: 1, value: club.id }] } });
  expect([unread() > 0, guild().getWelfare() !== null]).toEqual([true, true]);
  game.player.push(ProtoMap.guildMyGuild, {});
  expect([unread(), guild().getWelfare(), App.getModel('ChatModel').getChatAllRed()]).toEqual([0, null, 2]);
});

it('a player without a guild finds one, or founds her own', async () => {
  await start('new');
  game.player.state('plot').sectionId = 15;
  // Days that pass for testers are no reason to wait.
  App.getCtrl('ChatCtrl').CChat(0, '@newday 2');
  game.pass(100);
  await start('new', game.server);
  const other = new Client(game.server);
  other.enter('other');
  ServerLine.isSlow = true;
  const hall = game.openWindow<GuildView>('GuildView');
  const { search } = hall;
  const early = game.textOf(search);
  ServerLine.isSlow = false;
  game.pass(100);
  expect(early).not.toContain('没有找到');
  const rows = () => search.list.items.map((_, i) => search.list.getRow<GuildList>(i)!);
  expect(rows().map(row => row.labName.text)).toHaveLength(5);
  search.editStr.enter('拖鞋');
  game.tap(search.btnSeek);
  game.pass(200);
  search.editStr.enter('夜猫');
  game.tap(search.btnSeek);
  game.pass(200);
  game.tap(rows()[0]!.btnJoin);
  game.pass(200);
  expect([rows()[0]!.labName.text, rows()[0]!.btnJoin.visible, guild().getMyJoinList().length]).toEqual([
    '夜猫缝纫社',
    false,
    1,
  ]);
  game.player.state('role').diamond = 500;
  game.tap(search.btnFound);
  game.pass(600);
  const jacket = game.window<GuildFoundTipsView>('GuildFoundTipsView')!;
  game.tap(jacket.btnFound);
  jacket.editStr.enter('我们仨');
  game.tap((jacket.choice as EmblemChoice).list.getRow(4)!);
  game.tap(jacket.btnFound);
  game.pass(600);
  expect([toasts, game.window('GuildFoundTipsView'), hall.labName.text, hall.grpHome.visible]).toEqual([
    ['请输入联盟名称'],
    null,
    '我们仨',
    true,
  ]);
  expect(guildOf(game.server, game.player.actorId)).toMatchObject({ head: 5, applicants: [] });
});

it('she reads that there is no guild yet', async () => {
  await start('new');
  (allGuilds(game.server) as Guild[]).length = 0;
  const { search } = game.openWindow<GuildView>('GuildView');
  expect(game.textOf(search)).toContain('没有找到');
});

it('a notice takes three lines at most, and one in the list', async () => {
  await start();
  const hall = game.openWindow<GuildView>('GuildView');
  const write = (notice: string) => {
    App.getCtrl('GuildCtrl').CGuildChangeGuildInfo({ notice });
    game.pass(200);
    return [hall.labNotice.text, hall.labNotice.numLines];
  };
  expect(write('一\n二\n三')).toEqual(['一\n二\n三', 3]);
  expect(write('一\n二\n\n\n三')).toEqual(['一 二 三', 1]);
  expect(write(`一\n二\n${'三'.repeat(56)}`)).toEqual([`一 二 ${'三'.repeat(56)}`, 3]);
  App.ViewMgr.close('GuildView');
  club.members = club.members.filter(({ id }) => id !== game.player.actorId);
  game.player.push(ProtoMap.guildMyGuild, {});
  const { search } = game.openWindow<GuildView>('GuildView');
  const rows = search.list.items.map((_, i) => search.list.getRow<GuildList>(i)!);
  expect(rows.map(row => row.labNotice.text)).toContain(`一 二 ${'三'.repeat(56)}`);
});

it('a tap beside the notice that she writes doesn’t take it away', async () => {
  await start();
  const { editStr } = game.openWindow<GuildNoticeTipsView>('GuildNoticeTipsView');
  editStr.enter('周五缝裙子');
  App.StageUtils.getStage().tap(20, 60);
  game.pass(600);
  expect([game.window('GuildNoticeTipsView') !== null, editStr.text]).toEqual([true, '周五缝裙子']);
});

it('a new name is paid by the guild, and a change that fails leaves the window open', async () => {
  await start();
  const jacket = game.openWindow<GuildInfoTipsView>('GuildInfoTipsView');
  const page = jacket.viewStack.selectedChild as GuildChangeNamePanel;
  const rename = (name: string) => {
    page.editStr.text = '';
    page.editStr.enter(name);
    game.tap(page.btnChange);
    game.pass(300);
  };
  rename('第二颗扣子');
  expect(game.window('GuildInfoTipsView')).not.toBeNull();
  const { funds } = club;
  rename('第三颗扣子');
  expect([club.name, club.funds, game.window('GuildInfoTipsView')]).toEqual(['第三颗扣子', funds - 300, null]);
});

it('she donates, and collects what lies in the drawers', async () => {
  await start();
  const counter = game.openWindow<GuildDonateTipsView>('GuildDonateTipsView');
  expect([counter.btn2.label, GuildConfHelp.getDonateRed()]).toEqual(['首次免费', true]);
  game.tap(counter.btn2);
  game.pass(200);
  expect([counter.btn2.label, GuildConfHelp.getDonateRed(), toasts]).toEqual(['500', false, ['联盟活跃度+8']]);
  const diamonds = () => game.player.state('role').diamond;
  const before = diamonds();
  for (let tap = 0; tap < 2; tap++) {
    game.tap(counter.btn3);
    game.pass(300);
  }
  expect(before - diamonds()).toBe(GuildConfHelp.getGuildDonateConf(3).cost!.count);
  App.ViewMgr.close('GuildDonateTipsView');
  const cabinet = game.openWindow<GuildWelfareTipsView>('GuildWelfareTipsView');
  const page = cabinet.viewStack.selectedChild as GuildWelfarePanel;
  const text = () => page.list.getRow<GuildWelfareList>(0)!.labText.text;
  expect([text(), page.btnAll.visible]).toEqual(['可领取', true]);
  game.tap(page.btnAll);
  game.pass(200);
  expect([text(), page.btnAll.visible, GuildConfHelp.getWelfareRed()]).toEqual(['后可再次领取', false, false]);
});

describe('rules', () => {
  const HOUR = 3600;
  const now = () => (Date.now() - new Date(2010, 0, 1).getTime()) / 1000;
  const set = (props: Record<number, number>) =>
    guild().onGuildSGuildUpdateChange({
      guild: {
        propValues: Object.entries(props).map(([id, value]) => ({
          id: Number(id),
          value,
          valueDouble: 0,
          valueStr: '',
        })),
        members: [],
        joinList: [],
      },
    });
  beforeEach(() => start());

  it.each([
    ['no day without upkeep', 0, true],
    ['one, below the warning', 1, true],
    ['so many that the upkeep ends it first', 5, false],
  ])('a dismissal is announced with %s', (_, days, isShown) => {
    set({ 13: now(), 16: days });
    expect(GuildConfHelp.getIsShowPublicity()).toBe(isShown);
  });

  it.each([
    ['this morning', 1, true],
    ['before five', 6, false],
    ['yesterday', 30, false],
  ])('who joined %s is new until the next morning', (_, hoursAgo, isNew) => {
    const me = guild().getMemberInfo(game.player.actorId)!;
    guild().onGuildSMemberListChange({ type: 0, members: [{ ...me, joinTime: now() - hoursAgo * HOUR }] });
    expect([GuildConfHelp.getIsJoinOneDay(), GuildConfHelp.getWelfareRed()]).toEqual([isNew, !isNew]);
  });
});
