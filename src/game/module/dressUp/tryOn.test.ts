import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ConfigUtil } from '#config/ConfigUtil';
import { byId, garment } from '#config/outfits/testing/closet';
import { App } from '#core/App';
import { DressUpTempModel } from './DressUpTempModel.ts';

const [HAIR, HAIR2, DRESS, COAT, TOP, BOTTOM, SOCKS] = [101, 102, 201, 301, 401, 501, 601];
const [BRACELET, GLOVE, THIN_GLOVE, FAN, EFFECT] = [1201, 2101, 2102, 1301, 9901];
const slotOf = (id: number) => Math.floor(id / 100);
const piece = (id: number, fields: object = {}) => garment(id, slotOf(id), { name: `<${id}>`, suitId: 0, ...fields });
const rows = [
  ...[HAIR2, DRESS, COAT, EFFECT, GLOVE, BRACELET].map(id => piece(id)),
  // A suit of four.
  ...[HAIR, TOP, BOTTOM, SOCKS].map(id => piece(id, { suitId: 901 })),
  piece(THIN_GLOVE, { specialArmatureName: 'closed' }),
  piece(FAN, { bChangeHand: 1 }),
];

let model: DressUpTempModel;
let told: unknown[][];
let toasts: string[];
beforeEach(() => {
  // Some ids have no row.
  vi.spyOn(console, 'error').mockReturnValue();
  ConfigUtil.getInstance().setTables({ ClosetConf: byId(rows), SuitConf: {} } as never);
  toasts = [];
  App.provide({
    TipsCtrl: () => ({ popTip: (text: string) => toasts.push(text) }) as never,
    _T: () => ({ find: () => '{0} for {1}' }) as never,
  });
  model = new DressUpTempModel();
  told = [];
  model.addEventListen(DressUpTempModel.ON_DATA_CHANGED, (...args: unknown[]) => told.push(args), told);
});
const on = (...ids: number[]) => {
  for (const id of ids) model.selectCloset(id);
};
const map = () => model.data.clotheMap;
const plan = (...ids: number[]) => ({
  id: 2,
  suitName: '春',
  clotheMap: Object.fromEntries(ids.map(id => [slotOf(id), id])),
});

describe('what cannot be worn together', () => {
  it.each([
    ['a dress takes the place of both', [TOP, BOTTOM, DRESS], { 2: DRESS, 4: 0, 5: 0 }, []],
    ['a dress empties slots that were never filled', [DRESS], { 2: DRESS, 4: 0, 5: 0 }, []],
    ['a top takes the place of a dress alone', [BOTTOM, DRESS, TOP], { 2: 0, 4: TOP, 5: 0 }, []],
    ['others mind nothing', [HAIR, COAT, SOCKS, FAN, EFFECT], { 1: HAIR, 3: COAT, 6: SOCKS, 13: FAN, 99: EFFECT }, []],
    ['a closed hand gives back what is on it', [GLOVE, BRACELET, FAN], { 12: 0, 13: FAN, 21: 0 }, [BRACELET, GLOVE]],
    ['but for what closes with it', [THIN_GLOVE, FAN], { 13: FAN, 21: THIN_GLOVE }, []],
    ['a glove opens the hand', [FAN, GLOVE], { 13: 0, 21: GLOVE }, [FAN]],
    ['but not one that closes with it', [FAN, THIN_GLOVE], { 13: FAN, 21: THIN_GLOVE }, []],
  ])('%s', (_, pieces, worn, off) => {
    on(...pieces);
    expect(map()).toEqual(worn);
    expect(model.data.unSelectedId ?? []).toEqual(off);
    expect(toasts).toEqual(off.map(id => `<${pieces.at(-1)}> for <${id}>`));
  });
});

describe('steps', () => {
  it('go back and forth until a new one ends those that were taken back', () => {
    on(TOP, BOTTOM, DRESS);
    model.undoData();
    expect([map(), model.canUndo(), model.canRedo()]).toEqual([{ 2: 0, 4: TOP, 5: BOTTOM }, true, true]);
    on(HAIR);
    model.redoData();
    expect([map(), model.canRedo()]).toEqual([{ 1: HAIR, 2: 0, 4: TOP, 5: BOTTOM }, false]);
    for (let i = 0; i < 9; i++) model.undoData();
    expect([map(), model.canUndo()]).toEqual([{}, false]);
    // Three pieces, one taken back, another, and three taken back.
    expect(told).toEqual(Array(8).fill([]));
  });

  it('need a change', () => {
    model.clearData();
    model.data = plan(HAIR);
    told = [];
    on(HAIR, 12345);
    model.unselectCloset(HAIR2);
    model.selectMaxClosets([rows.find(row => row.id === HAIR)!], true);
    model.selectSuit(555);
    expect([told, model.canUndo()]).toEqual([[], false]);
  });

  it('remember what they took off, and forget it with the next', () => {
    model.data = plan(HAIR, COAT);
    model.unselectCloset(COAT);
    expect(model.data).toEqual({ id: 2, suitName: '春', clotheMap: { 1: HAIR, 3: 0 }, unSelectedId: [COAT] });
    expect(model.dataToInfo()).toEqual({ id: 2, clotheIds: [HAIR] });
    model.clearData();
    expect(model.data).toEqual({ id: 2, suitName: '春', clotheMap: {} });
  });
});

describe('whole outfits', () => {
  it.each([
    ['two changes are drawn one by one', [HAIR, TOP], undefined],
    ['more after undressing', [HAIR], true],
  ])('a suit: %s', (_, before, undress) => {
    model.data = plan(...before);
    told = [];
    model.selectSuit(901);
    model.selectSuit(901);
    expect(map()).toEqual({ 1: HAIR, 4: TOP, 5: BOTTOM, 6: SOCKS });
    expect([told, model.data.bTakeOffAllPreParts]).toEqual([[[true]], undress]);
    // An emptied slot makes it another outfit.
    on(COAT);
    model.unselectCloset(COAT);
    model.selectSuit(901);
    expect(map()).not.toHaveProperty('3');
  });

  it('the best pieces replace everything, and whoever asked says whether that counts as a whole', () => {
    const best = rows.filter(row => [HAIR2, DRESS].includes(row.id));
    model.data = plan(COAT);
    model.selectMaxClosets(best);
    model.undoData();
    model.selectMaxClosets(best, true);
    expect(model.data).toMatchObject({ clotheMap: { 1: HAIR2, 2: DRESS }, bTakeOffAllPreParts: true });
    expect(told).toEqual([[], [], [], [true]]);
  });
});

it('knows whether anything is to be saved', () => {
  const saved = plan(HAIR, TOP, BOTTOM);
  model.data = saved;
  const changed = () => model.isDataChanged();
  const seen = [changed()];
  on(HAIR2);
  seen.push(changed());
  model.undoData();
  seen.push(changed());
  on(HAIR2, HAIR);
  seen.push(changed());
  on(HAIR2);
  // The server has saved it: the plan holds what is worn.
  saved.clotheMap = { ...map() };
  seen.push(changed());
  on(DRESS, TOP, BOTTOM);
  seen.push(changed());
  expect(seen).toEqual([false, true, false, false, false, true]);
});

it('is empty at its end, and nobody hears of it any more', () => {
  model.data = plan(HAIR);
  on(COAT);
  told = [];
  model.clear();
  expect([model.data, model.canUndo(), model.canRedo(), model.canClear()]).toEqual([
    { id: 0, suitName: '', clotheMap: {} },
    ...[false, false, false],
  ]);
  on(HAIR);
  expect([told, model.isDataChanged(), model.isWear(HAIR), model.isWear(12345)]).toEqual([[], true, true, false]);
});
