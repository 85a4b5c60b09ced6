import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ClosetEvents } from '#common/events/ClosetEvents';
import { ViewConf } from '#common/ViewConf';
import { byId, garment } from '#config/outfits/testing/closet';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { pushEvent } from '#core/ctrl/busEvents';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { SClothe } from '#proto/gen/closet';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient, type TestClient } from '#testing/client';

/** Stand-ins for popups: they show nothing, but open and close like any other. */
class Popup extends BaseUxView {}
registerClasses({
  ClothesGetNewTipsView: class extends Popup {},
  ClothesAddSuitItemTipsView: class extends Popup {},
  PlotView: class extends Popup {},
  ShopClothesView: class extends Popup {},
});

const [COAT, DRESS, HAT, RING, FIRST, ASSET] = [301, 201, 901, 1201, 101, 701];
const rows = [
  garment(COAT, 3, { suitId: 901 }),
  garment(DRESS, 2, { suitId: 901 }),
  garment(HAT, 9, { suitId: 902 }),
  garment(RING, 12),
  garment(FIRST, 1, { suitId: 903 }),
  garment(ASSET, 7),
];
const tables = {
  ClosetConf: byId(rows),
  ClosetMiscConf: { defaultSuit: [FIRST] },
  CreateRoleConf: { dressUpClothes: [] },
  BusinessCommConf: { initAsset: [{ type: 6, id: ASSET, count: 1 }] },
};

let game: TestClient;
let chain: ReturnType<typeof vi.fn>;
beforeEach(async () => {
  game = await startClient({ player: null, tables });
  chain = vi
    .spyOn(App.RewardPopupViewCtrl, 'popupView')
    .mockReset()
    .mockImplementation(() => {});
});
const model = () => App.getModel('ClosetModel');
const ctrl = () => App.getCtrl('ClosetCtrl');
const record = (id: number, count = 1): SClothe => ({ id, count, dressUpStatus: 0, addTime: 0, illuStatus: 0 });
const says = (entry: { id: number }, message: object) => App.MessageCenter.dispatch(pushEvent(entry.id), message);
const has = (...ids: number[]) => says(ProtoMap.closetInitList, { list: ids.map(id => record(id)) });
const gets = (id: number, source = 0, count = 1) => {
  says(ProtoMap.closetNew, { clothe: record(id, count), source });
  game.pass(100);
};
function listen(): string[] {
  const heard: string[] = [];
  for (const name of ['ADD_CLOTHE', 'UPDATE_CLOTHE', 'INIT_CLOTHE_LIST', 'ILLUSTRATED_UPDATE_CLOTHE'] as const)
    model().addEventListen(ClosetEvents[name], () => heard.push(name), heard);
  return heard;
}
const ids = (list: readonly { id: number }[] | undefined) => list?.map(({ id }) => id);

describe('what she owns', () => {
  it('comes at once, is told once, and replaces what was known', () => {
    const heard = listen();
    vi.spyOn(console, 'error').mockReturnValue();
    has(COAT, DRESS, 777777);
    has(DRESS, HAT);
    const each = 'ILLUSTRATED_UPDATE_CLOTHE';
    expect(heard).toEqual([each, each, 'INIT_CLOTHE_LIST', each, each, 'INIT_CLOTHE_LIST']);
    expect([901, 902, 903].map(suit => model().getSuitNum(suit))).toEqual([1, 1, 0]);
    expect([model().getNewGetClothes(), model().getNewGetSuit()]).toEqual([[], []]);
    expect(model().getClotheCollectProgress()).toEqual([2, rows.length]);
    expect([
      model().getClothesData(HAT, 9)?.id,
      model().getClothesData(HAT, 3),
      model().getClothesData(COAT, 3),
    ]).toEqual([HAT, null, null]);
  });

  it('is listed by tabs, of which accessories have one, or by their slots', () => {
    has(HAT, COAT, RING);
    expect([12, 777, 9, 3, 2].map(slot => ids(model().getClothesDatasByType(slot)))).toEqual([
      [HAT, RING],
      [HAT, RING],
      [HAT, RING],
      [COAT],
      undefined,
    ]);
    expect([12, 777, 13].map(slot => ids(model().getClothesDatasBySubType(slot)))).toEqual([[RING], [HAT, RING], []]);
    expect([0, 1, 2].map(filter => ids(model().getClotheByType(9, filter)))).toEqual([[HAT, RING], [HAT, RING], []]);
    expect([1, 2].map(filter => ids(model().getClotheAllList(filter)))).toEqual([
      [COAT, HAT, RING],
      [FIRST, DRESS, ASSET],
    ]);
  });
});

describe('a new copy', () => {
  it.each([
    // what, from where, owned before: what is told, shown as new, and shown of its suit; whether the popups start
    ['a piece', COAT, 0, false, ['ADD_CLOTHE', [COAT], [901], 1]],
    ['a second copy', COAT, 0, true, ['UPDATE_CLOTHE', [], [], 1]],
    ['a piece without a suit', RING, 0, false, ['ADD_CLOTHE', [RING], [], 1]],
    ['a piece that its giver shows', COAT, 11, false, ['ADD_CLOTHE', [], [901], 1]],
    ['a piece that is shown later', COAT, 15, false, ['ADD_CLOTHE', [COAT], [901], 0]],
    ['a piece of the first outfit', FIRST, 0, false, ['ADD_CLOTHE', [], [903], 0]],
    ['a first asset', ASSET, 0, false, ['ADD_CLOTHE', [], [], 0]],
    ['a second copy of an asset', ASSET, 0, true, ['UPDATE_CLOTHE', [], [], 1]],
  ] as [string, number, number, boolean, unknown[]][])('%s', (_, id, source, isOwned, expected) => {
    has(...(isOwned ? [id] : []));
    const heard = listen();
    gets(id, source, isOwned ? 2 : 1);
    const queues = [ids(model().getNewGetClothes()), ids(model().getNewGetSuit())];
    expect([heard[0], ...queues, chain.mock.calls.length]).toEqual(expected);
    expect(model().getClothesDatasByType(rows.find(row => row.id === id)!.type)).toHaveLength(1);
  });

  it('waits while the story shows, unless its shop is open', () => {
    App.ViewMgr.open(ViewConf.PlotView);
    gets(COAT);
    expect(chain).not.toHaveBeenCalled();
    App.ViewMgr.open(ViewConf.ShopClothesView);
    gets(DRESS);
    expect(chain).toHaveBeenCalledOnce();
  });

  it('is told, once, though the whole closet has come with it before, and again', () => {
    for (const closet of [[HAT], [HAT, COAT], [HAT, COAT]]) has(...closet);
    const heard = listen();
    for (const count of [1, 2]) gets(COAT, 0, count);
    expect(heard.filter(name => !name.startsWith('ILLUSTRATED'))).toEqual(['ADD_CLOTHE', 'UPDATE_CLOTHE']);
    expect(ids(model().getNewGetClothes())).toEqual([COAT]);
  });

  it('that is only pushed as a change starts no popups', () => {
    says(ProtoMap.closetUpdate, record(COAT));
    game.pass(100);
    expect(ids(model().getNewGetClothes())).toEqual([COAT]);
    expect(chain).not.toHaveBeenCalled();
  });
});

describe('the popups of new clothes', () => {
  const shown = () => App.ViewMgr.isShow('ClothesGetNewTipsView') && param('ClothesGetNewTipsView');
  const param = (key: string) => (App.ViewMgr.getViewParam(key) as [{ id: number }])[0].id;
  const close = (key = 'ClothesGetNewTipsView') => {
    App.ViewMgr.close(key);
    game.pass(50);
  };
  let ended: number;
  const start = () => ctrl().openGetNewTips(new CallFunc(() => ended++, {}));
  beforeEach(() => {
    ended = 0;
  });

  it('come one after another, then the next step of the chain follows', () => {
    start();
    expect(ended).toBe(1);
    for (const id of [COAT, HAT]) gets(id);
    start();
    expect(shown()).toBe(COAT);
    close();
    expect([shown(), ended]).toEqual([HAT, 1]);
    close();
    expect([shown(), ended, model().getNewGetClothes()]).toEqual([false, 2, []]);
  });

  it('follow one that somebody else has opened, and the chain goes on once', () => {
    gets(COAT);
    let theirs = 0;
    App.ViewMgr.open(ViewConf.ClothesGetNewTipsView, [{ id: 5 }], new CallFunc(() => theirs++, {}));
    start();
    start();
    close();
    expect([shown(), theirs, ended]).toEqual([COAT, 1, 0]);
    close();
    expect([shown(), theirs, ended]).toEqual([false, 1, 1]);
  });

  it('wait for the awards', () => {
    gets(COAT);
    App.RewardPopupViewCtrl.tipsType = 1;
    start();
    expect([shown(), ended]).toEqual([false, 0]);
  });

  it('tell of each suit that has grown once', () => {
    for (const id of [COAT, DRESS, HAT, FIRST]) gets(id);
    const toast = 'ClothesAddSuitItemTipsView';
    ctrl().openAddSuitTips(FIRST);
    expect(App.ViewMgr.isShow(toast)).toBe(false);
    ctrl().openAddSuitTips(DRESS);
    expect(App.ViewMgr.getViewParam(toast)![0]).toEqual({ id: 901, count: 2 });
    ctrl().openAddSuitTips(COAT);
    const seen = [param(toast)];
    while (seen.length < 9) {
      close(toast);
      if (!App.ViewMgr.isShow(toast)) break;
      seen.push(param(toast));
    }
    expect(seen).toEqual([901, 902, 903]);
  });
});
