/*
 * Checks the way of a system from its announcement to its notice. The first tests push messages
 * straight into the client and read the model's waiting list; the later ones let a test server
 * decide what has opened and pass the time by hand. The server's sets of built systems and
 * conditions are shared by the tests, so whoever changes them puts them back in a finally block.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SysPreviewEvents } from '#common/events/SysPreviewEvents';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { SystemInfo as S } from '#config/SystemInfo';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { tellSystems } from '#server/game/systems';
import { built, conditions } from '#server/systems';
import { startClient } from '#testing/client';
import { noticeOf } from './notice.ts';

const model = () => App.getModel('SysPreviewModel');
/**
 * Delivers a message as if the server had pushed it, on the event of the entry's id.
 */
const says = (entry: { id: number }, message: object) => App.MessageCenter.dispatch(pushEvent(entry.id), message);
const preview = (sysId: number, unsatisfiedCondIndex = 1) => ({ sysId, unsatisfiedCondIndex });
const waiting = () =>
  model()
    .getSysNewOpenList()
    .map(({ sysId }) => sysId);

describe('announced systems', () => {
  beforeEach(async () => {
    await startClient({ player: null });
  });

  it('change one by one, and wait to be shown once they open, but for those that come quietly', () => {
    says(ProtoMap.actorUpdateSysPreview, preview(S.WISH));
    // The list replaces what the single update before it had added, so the wishes aren't there
    // twice.
    says(ProtoMap.actorSysPreviewList, { list: [preview(S.WISH), preview(S.MAIL), preview(S.CUSTOMER)] });
    says(ProtoMap.actorUpdateSysPreview, preview(S.WISH, 2));
    expect(model().getSysPreview(S.WISH)).toEqual(preview(S.WISH, 2));
    const heard: number[] = [];
    model().addEventListen(
      SysPreviewEvents.DEL_SYSPREVIEW_CHANGE,
      ({ sysId }: { sysId: number }) => heard.push(sysId),
      heard,
    );
    // All three are heard of, but only the wishes wait: mail comes without a notice, and the arena
    // was never announced, so the model has no preview to queue.
    for (const sysId of [S.WISH, S.MAIL, S.ARENA]) says(ProtoMap.actorDelSysPreview, { sysId });
    expect([heard, waiting(), model().getSysList()]).toEqual([
      [S.WISH, S.MAIL, S.ARENA],
      [S.WISH],
      [preview(S.CUSTOMER)],
    ]);
  });

  it.each([
    [[2, 10], [3, 1], [S.CLOTHES_SHOP]],
    [[2, 9], [2, 10], []],
    [[2, 10], [2, 11], [S.CLOTHES_SHOP]],
    [[3, 1], [3, 2], []],
    // A section without a row lies at the end of the story.
    [[1, 1], [0, 0], [S.CLOTHES_SHOP]],
    [[0, 0], [0, 0], []],
  ])('the clothes shop opens with the story: from %j to %j', (before, now, opened) => {
    const story = ['1-1', '2-9', '2-10', '2-11', '3-1', '3-2'];
    const rows = story.map(name => name.split('-').map(Number)).map(([chapterId, section]) => ({ chapterId, section }));
    const PlotSectionConf = Object.fromEntries(rows.map((row, i) => [i + 1, row]));
    // The shop unlocks at 2-10, and only sections after it count as past: 2-9 to 2-10 opens
    // nothing, 2-10 to 2-11 does.
    App._C.setTables({ ...App._C.tables, PlotSectionConf, ClothesShopMiscConf: { unLock: [2, 10] } } as never);
    // Ids are places in the story counted from 1: 2-10 becomes 3. A place that isn't in it gives
    // -1 + 1 = 0, an id without a row.
    const [from, to] = [before, now].map(place => story.indexOf(place.join('-')) + 1);
    model().addClosetShopSysOpen(from!, to!);
    expect(waiting()).toEqual(opened);
  });
});

it('the server opens what the player has come to, and she sees one notice after another', async () => {
  vi.spyOn(App.TipsCtrl, 'popTip').mockReturnValue();
  let chapter = 1;
  const all = [...built];
  built.clear();
  built.add(S.WISH).add(S.CUSTOMER).add(S.GUILD);
  // Reads `chapter` at each call, so raising it below is enough to fulfil the condition.
  conditions.set(3, (_, [section]) => chapter >= section!);
  try {
    const game = await startClient({ player: 'new' });
    expect(
      model()
        .getSysList()!
        .map(({ sysId }) => sysId),
    ).toEqual(expect.arrayContaining([S.WISH, S.CUSTOMER, S.GUILD]));
    chapter = 6;
    tellSystems(game.player);
    game.pass(50);
    expect(waiting()).toEqual([S.WISH, S.CUSTOMER]);
    let ended = 0;
    App.getCtrl('SysPreviewCtrl').sysOpenTips(new CallFunc(() => ended++, {}));
    const shown: unknown[] = [];
    // The second bound ends the loop should the notices never stop.
    while (game.window('SysOpenTipsView') && shown.length < 9) {
      shown.push((App.ViewMgr.getViewParam('SysOpenTipsView') as [{ sysId: number }])[0].sysId);
      const view = game.window('SysOpenTipsView')! as unknown as { touchBg: { touchEnabled: boolean } };
      // 1900 is just short of the 2000 that a notice must stay, and the 200 below lead past it.
      // `ended` is still 0, as the callback waits for the last notice.
      game.pass(1900);
      expect([view.touchBg.touchEnabled, ended]).toEqual([false, 0]);
      game.pass(200);
      expect(view.touchBg.touchEnabled).toBe(true);
      App.ViewMgr.close('SysOpenTipsView');
    }
    expect([shown, ended]).toEqual([[S.WISH, S.CUSTOMER], 1]);
  } finally {
    built.clear();
    for (const id of all) built.add(id);
    conditions.delete(3);
  }
});

it('what opens on her third day is there at five in the morning, while she plays', async () => {
  built.add(S.QUESTIONNAIRE);
  try {
    const game = await startClient({ player: 'new' });
    const isOpenAt = (day: number, hour: number) => {
      // Months count from zero, so 3 is April. The clock is set first, then two seconds pass for
      // the game to notice.
      vi.setSystemTime(new Date(2026, 3, day, hour, 30));
      game.pass(2000);
      return GameWinManager.getIsOpen(S.QUESTIONNAIRE, false);
    };
    expect([isOpenAt(11, 22), isOpenAt(12, 4), isOpenAt(12, 5)]).toEqual([false, false, true]);
  } finally {
    built.delete(S.QUESTIONNAIRE);
  }
});

it('a notice shows the system’s button, its card, or a sign of its own', async () => {
  await startClient({ player: null });
  // One system for each way: the wishes by their button, the tower by its card, the clothes shop
  // by a sign named after its id, 14. Only the fields listed here are compared.
  expect([S.WISH, S.TOWER, S.CLOTHES_SHOP].map(noticeOf)).toMatchObject([
    {
      icon: 'assets/ui/sysBtn/icon_qy.png',
      nameImage: 'assets/ui/sysBtn/wb_icon_qy.png',
      name: '祈愿',
      isLarge: false,
    },
    { icon: 'assets/ui/wanfa/ui_wf_fgjj.png', namePlace: { y: 311, horizontalCenter: 87 }, name: '', isLarge: true },
    { icon: 'assets/ui/sysOpen/sysOpen_icon_14.png', nameImage: '', name: '服装商店' },
  ]);
});
