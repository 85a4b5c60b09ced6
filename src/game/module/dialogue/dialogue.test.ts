import { beforeEach, describe, expect, it, type Mock, vi } from 'vitest';
import type { StoryLine } from '#common/dialogue/StoryLine';
import type { CommonTipsView } from '#common/tips/CommonTipsView';
import type { DialogueAction, DialogueConf } from '#config/rows/dialogue';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { Group, stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { DialogueCommonView } from './DialogueCommonView.ts';
import type { DialogueDetailsTipsView } from './DialogueDetailsTipsView.ts';
import type { DialogueTipsView } from './DialogueTipsView.ts';
import { playActions } from './playActions.ts';

const ID = 7;
const line = (step: number, str: string, more: Partial<DialogueConf> = {}): DialogueConf => ({
  id: ID,
  step,
  pic: ['$$', 'dragon_shopGirl'],
  face: ['', ''],
  picType: 2,
  picFilters: 0,
  name: '小桃',
  nameType: 2,
  str,
  strType: 1,
  icon: '',
  illustration: '',
  effectPic: '',
  next: [],
  ...more,
});
const script = (...lines: DialogueConf[]) => ({ [ID]: Object.fromEntries(lines.map(row => [row.step, row])) });

let game: TestClient;
let view: DialogueCommonView;
let closed: Mock<() => void>;
async function play(lines: DialogueConf[], more: Partial<StoryLine> = {}, ...rest: unknown[]): Promise<void> {
  game = await startClient({ tables: { DialogueConf: script(...lines) } });
  closed = vi.fn<() => void>();
  const story = { id: ID, step: 1, ...more };
  view = game.openWindow('DialogueCommonView', [story, ...rest], new CallFunc(closed, game));
}
/** Lets the line be written, and taps for the next. */
function readOn(): void {
  game.pass(3000);
  game.tap(view);
  game.pass(1000);
}
beforeEach(() => {
  // Skeletons of tests can't do much.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

it('a line is typed; a tap hurries it, the next one goes on, and the last one ends', async () => {
  await play([line(1, '橱窗是空的，货架是空的，招牌也是空的。多统一！'), line(2, '{0}，早！')]);
  const { eStrLabel } = view;
  expect(eStrLabel.shown).toBe(12);
  game.tap(view);
  game.pass(400);
  expect([eStrLabel.shown, view.eArrowImage.visible]).toEqual([Number.POSITIVE_INFINITY, true]);
  readOn();
  expect(game.textOf(view.eStrGroup)).toBe('林小满，早！ 小桃');
  readOn();
  expect([game.window('DialogueCommonView'), closed.mock.calls.length]).toEqual([null, 1]);
});

it('a picture that can’t be had holds nobody up', async () => {
  await play([line(1, '早！', { pic: ['nobody', ''], icon: 'nowhere', illustration: 'nothing' })]);
  expect(view.eStrLabel.text).toBe('');
  await game.webAnswers();
  expect(view.eStrLabel.text).toBe('早！');
});

it('a branch takes the place of one step; somebody may stand alone in the middle', async () => {
  await play([line(1, '一。'), line(2, '二。'), line(3, '三。')]);
  const branch = line(2, '另一个二。', { picType: 3, pic: ['dragon_rival', ''], nameType: 1, effectPic: 'spark' });
  App._C.setTables({ ...App._C.tables, BranchDialogueConf: script(branch) });
  readOn();
  const { grpL, grpC, grpR, imgEffectPic } = view;
  expect(view.eStrLabel.text).toBe('另一个二。');
  expect([grpL, grpC, grpR].map(group => group.children.length)).toEqual([0, 1, 0]);
  expect(imgEffectPic.source).toBe('assets/ui/dialogue/effect/spark.png');
  readOn();
  expect([view.eStrLabel.text, imgEffectPic.source]).toEqual(['三。', '']);
});

it('a place that only shakes as a line ends is there for the next one too', async () => {
  await play([line(1, '一。', { icon: 'street', sceneOutEff: { eff: 'shakeEff' } }), line(2, '二。')]);
  await game.webAnswers();
  readOn();
  expect([view.eStrLabel.text, view.eBgImage.source]).toEqual(['二。', expect.stringContaining('street.jpg')]);
});

it('a place that fades leaves the dark behind, not the place before it', async () => {
  const fades = { icon: 'park', sceneOutEff: { eff: 'fadeOut' } };
  await play([line(1, '一。', { icon: 'street' }), line(2, '二。', fades), line(3, '三。')]);
  for (let i = 0; i < 2; i++) {
    await game.webAnswers();
    readOn();
  }
  const seen = [view.imgBgBefore, view.eBgImage].filter(({ source, alpha }) => source && alpha);
  expect([view.eStrLabel.text, seen.length]).toEqual(['三。', 0]);
});

it('an effect’s picture shows also when the one before has faded', async () => {
  const fades = { effectPicOut: { eff: 'fadeOut' }, dailogOutEff: { eff: 'fadeOut' } };
  await play([line(1, '一。', { effectPic: 'spark', ...fades }), line(2, '二。', { effectPic: 'smoke' })]);
  readOn();
  expect([view.eStrLabel.text, view.imgEffectPic.alpha]).toEqual(['二。', 1]);
});

it('a name stays what it is, whatever signs it holds', async () => {
  await play([line(1, '我叫{0}。|C=0xff0000&T=真的')]);
  App.getModel('RoleModel').setAttrValue(AttrEnum.name, 'A&B|$&');
  view.setStep(ID, 1);
  game.pass(100);
  expect(view.eStrLabel.text).toBe('我叫A&B|$&。真的');
});

it('a choice waits for its button, and leads where it says', async () => {
  const over = vi.fn();
  const ways = [[ID, 2, '好'] as const, [ID, 3, '不'] as const];
  await play([line(1, '茶？', { next: ways }), line(2, '给。'), line(3, '哦。')], {}, over, game);
  readOn();
  const choice = game.window<DialogueTipsView>('DialogueTipsView')!;
  game.tap(choice);
  expect([choice.eTwoBtn.label, choice.eThreeBtn.visible, view.row!.step]).toEqual(['不', false, 1]);
  game.tap(choice.eTwoBtn);
  game.pass(2000);
  expect([game.window('DialogueTipsView'), view.eStrLabel.text]).toEqual([null, '哦。']);
  // Somebody waits for the end: the window is hers to close.
  readOn();
  readOn();
  expect([over.mock.calls.length, closed.mock.calls.length]).toEqual([1, 0]);
});

describe('by itself', () => {
  const lines = [line(1, '一。'), line(2, '二。'), line(3, '三。')];
  const tips = () => game.window<CommonTipsView>('CommonTipsView')!;

  it('it goes on a second after each line, and stops at the last', async () => {
    await play(lines);
    game.pass(1000);
    game.tap(view.eAutoPlayBtn);
    expect([view.row!.step, view.eAutoPlayBtn.label]).toEqual([2, '停止自动']);
    game.pass(2000);
    expect([view.row!.step, view.eAutoPlayBtn.label]).toEqual([3, '自动播放']);
  });

  it('nothing passes unseen behind a question or the log', async () => {
    const long = '一'.repeat(40);
    await play([line(1, long), ...lines.slice(1)]);
    game.tap(view.eAutoPlayBtn);
    game.tap(view.eBackBtn);
    game.pass(5000);
    expect([view.row!.step, tips().eTips.text]).toEqual([1, '确认退出剧情？退出将不保留当前进度。']);
    game.tap(tips().eTwoBtn);
    game.pass(1500);
    game.tap(view.eReviewBtn);
    game.pass(5000);
    const log = game.window<DialogueDetailsTipsView>('DialogueDetailsTipsView')!;
    expect([view.row!.step, game.textOf(log.list)]).toEqual([1, `${long} 小桃`]);
    game.tap(log.btnClose);
    game.pass(300);
    expect(view.row!.step).toBe(2);
  });

  it('it ends with its window, also behind the log', async () => {
    await play(lines);
    game.tap(view.eAutoPlayBtn);
    game.tap(view.eReviewBtn);
    game.pass(1000);
    const read = view.record.length;
    App.ViewMgr.closeAllView();
    game.pass(5000);
    expect(view.record).toHaveLength(read);
  });

  it.each([
    ['leaving', 'eBackBtn', 0],
    ['skipping', 'btnJump', 1],
  ] as const)('%s ends it, and whoever has opened it hears of %s', async (_, button, calls) => {
    await play(lines, { isNew: false });
    game.tap(view[button]);
    game.tap(tips().eOneBtn);
    expect([game.window('DialogueCommonView'), closed.mock.calls.length]).toEqual([null, calls]);
  });
});

it('a new player whose dressing room doesn’t come is told the rest all the same', async () => {
  game = await startClient({ player: null });
  App.getModel('LoginModel').bCreateStep = true;
  const { script: id, dressUpStep } = App._C.find('CreateRoleConf');
  view = game.openWindow('DialogueCommonView', [{ id, step: dressUpStep }]);
  readOn();
  game.pass(500);
  App.ViewMgr.close('ClientDressUpView');
  expect([view.row!.step, view.alpha, stage.touchChildren]).toEqual([dressUpStep + 1, 1, true]);
});

it('the log has everybody on the side where he stood, and what was told in the middle', async () => {
  const told = line(2, '门开着。', { name: '', nameType: 0, strType: 2, picType: 1 });
  await play([line(1, '早！'), told, line(3, '早。', { name: '$$', nameType: 1, picType: 1 })]);
  readOn();
  readOn();
  game.tap(view.eReviewBtn);
  const { list } = game.window<DialogueDetailsTipsView>('DialogueDetailsTipsView')!;
  const rows = list.madeRows as unknown as { currentState: string; grpImg: Group; imgHead: { source: string } }[];
  expect(rows.map(row => [row.currentState, row.grpImg.visible && row.imgHead.source.split('/').at(-1)])).toEqual([
    ['right', 'head_shopGirl.png'],
    ['aside', false],
    ['left', 'head_player.png'],
  ]);
});

it('an effect begins as its last settings say, and measures from where the thing stood', () => {
  const thing = Object.assign(new Group(), { x: 50, y: 10 });
  const actions: DialogueAction[] = [
    { preSet: { offsetX: 30, alpha: 0 }, action: { offsetX: 100 }, time: 200, wait: 50 },
    { preSet: { alpha: 0.5 }, action: { alpha: 1 }, time: 100 },
  ];
  expect(playActions(thing, actions).duration).toBe(350);
  expect([thing.x, thing.alpha]).toEqual([80, 0.5]);
  game.pass(200);
  expect(thing.x).toBe(150);
  game.pass(150);
  expect(thing.alpha).toBe(1);
});
