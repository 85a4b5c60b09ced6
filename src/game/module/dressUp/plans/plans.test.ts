import { beforeEach, describe, expect, it, vi } from 'vitest';
import { DressUpEvents } from '#common/events/DressUpEvents';
import { byId, garment } from '#config/outfits/testing/closet';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient } from '#testing/client';

const [HAIR, HAIR2, DRESS, TOP, BOTTOM, HAT] = [101, 102, 201, 401, 501, 901];
const suits: Record<number, number> = { [HAIR]: 901, [DRESS]: 901, [HAT]: 902 };
const rows = [HAIR, HAIR2, DRESS, TOP, BOTTOM, HAT].map(id =>
  garment(id, Math.floor(id / 100), { suitId: suits[id] ?? 0 }),
);
const tables = {
  ClosetConf: byId(rows),
  SuitConf: { 901: { id: 901 }, 902: { id: 902 }, 903: { id: 903 } },
  CreateRoleConf: { dressUpClothes: [] },
};

const model = () => App.getModel('DressUpModel');
const ctrl = () => App.getCtrl('DressUpCtrl');
const suit = (id: number, clotheIds: number[], suitName = '') => ({ id, suitName, clotheIds });
const says = (suitId: number, ...suitList: object[]) =>
  App.MessageCenter.dispatch(pushEvent(ProtoMap.closetDressUpInfo.id), { suitId, suitList });
const names = () => Object.fromEntries(Object.values(model().data!.suitMap).map(plan => [plan.id, plan.suitName]));
const { SUIT_ID_CHANGED, SUIT_DATA_CHANGED, SUIT_NAME_CHANGED } = DressUpEvents;
let heard: [string, unknown][];

beforeEach(async () => {
  await startClient({ player: null, tables });
  heard = [];
  for (const name of [SUIT_ID_CHANGED, SUIT_DATA_CHANGED, SUIT_NAME_CHANGED]) {
    model().addEventListen(name, (told: unknown) => heard.push([name, told]), heard);
  }
  says(2, suit(1, [DRESS, HAIR]), suit(2, [BOTTOM, TOP], '春'), suit(3, []));
});

describe('saved outfits', () => {
  it('come all at once, and nothing is told', () => {
    expect([heard, model().data!.suitId, names()]).toEqual([[], 2, { 0: '临时', 1: '', 2: '春', 3: '' }]);
    expect([1, 2, 3, 4].map(id => model().getSuitClothes(id))).toEqual([[HAIR, DRESS], [TOP, BOTTOM], [], []]);
  });

  it('later change one at a time: what is worn, the clothes of a plan, or its name', () => {
    says(3, suit(1, [HAIR2]));
    says(0, suit(2, [DRESS], '春'));
    const renamed = [suit(1, [HAT], '夏'), suit(2, [HAT], '春')];
    says(0, ...renamed);
    says(0);
    expect(heard).toEqual([
      [SUIT_ID_CHANGED, 3],
      [SUIT_DATA_CHANGED, [suit(2, [DRESS], '春')]],
      [SUIT_NAME_CHANGED, renamed],
    ]);
    expect([1, 2].map(id => model().getSuitClothes(id))).toEqual([[HAIR, DRESS], [DRESS]]);
    expect(names()).toMatchObject({ 1: '夏', 2: '春' });
  });

  it('are read in full after a reconnect, and only what is new is told', () => {
    const stored = [suit(1, [DRESS, HAIR]), suit(2, [HAIR2], '秋'), suit(3, [])];
    for (let i = 0; i < 2; i++) {
      ctrl().onEnterGame();
      says(2, ...stored);
    }
    expect(heard.map(([name]) => name)).toEqual([SUIT_NAME_CHANGED, SUIT_DATA_CHANGED]);
    expect([model().getSuitClothes(2), names()[2]]).toEqual([[HAIR2], '秋']);
  });

  it('of the privilege cards are open as long as these run', () => {
    const open = [];
    for (const cards of [undefined, { weekCardDays: 0, monthCardDays: 3 }, { weekCardDays: 1, monthCardDays: 1 }]) {
      App.models.WeifareModel = { getPrivilegeCardInfo: () => cards } as never;
      open.push(model().updataMaxUnlockSuitIds().slice(4));
      expect(model().data!.maxUnlockSuitIds).toHaveLength(4 + open.at(-1)!.length);
    }
    expect(open).toEqual([[], [102], [101, 102]]);
  });

  it('are offered besides the suits that she owns whole', () => {
    const list = [HAT, HAIR].map(id => ({ id }));
    App.MessageCenter.dispatch(pushEvent(ProtoMap.closetInitList.id), { list });
    expect(model().getHasSuitClothesList()).toEqual([902]);
  });
});

it.each([
  [
    'that is being changed is saved first',
    2,
    [HAIR],
    [
      ['closet.Suit', 2],
      ['closet.CUseSuit', 2],
    ],
  ],
  ['that is not being changed', 2, [], [['closet.CUseSuit', 2]]],
  ['while another is being changed', 1, [HAIR], [['closet.CUseSuit', 1]]],
])('wearing a plan %s', (_, id, putOn, expected) => {
  const { tempModel } = model();
  tempModel.data = model().getSuitData(2);
  for (const piece of putOn) tempModel.selectCloset(piece);
  const request = vi.spyOn(App.Session, 'request').mockReset().mockReturnValue();
  ctrl().CDressUpUseSuit(id);
  const sent = request.mock.calls.map(([entry, body]) => [entry.request.typeName, (body as { id: number }).id]);
  expect(sent).toEqual(expected);
});
