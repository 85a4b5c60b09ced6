import { DressUpListItem } from '#common/dressUp/DressUpListItem';
import { App } from '#core/App';
import { type DisplayObject, frame, type Scroller, stage } from '#engine';
import { filesIn } from '#engine/assets/node';
import { resources } from '#engine/assets/ResourceLoader';
import { initPlatform } from '#platform/platform';
import { tables } from '#server/tables';
import { composeForTests } from '#testing/compose';
import { worldTexts } from '#testing/texts';
import type { ClothesWallSceneView } from '../ClothesWallSceneView.ts';
import type { DressUpView } from '../DressUpView.ts';

const DRESSES = 1000;
const TAB = 1;
const FRAME = 1000 / 60;

type Rows = Record<number, { id: number; slot: number }>;

/** The dress-up screen of somebody who owns a thousand dresses, with her avatar and all its files at hand. */
export async function openFullCloset(world: string) {
  globalThis.AppVars = { res: '' };
  resources.readFile = filesIn(world);
  await composeForTests();
  initPlatform();
  const { ClosetConf, ...others } = structuredClone(tables()) as { ClosetConf: Rows };
  const own = Object.values(ClosetConf).filter(({ slot }) => slot === 2);
  for (let i = 0; i < DRESSES - own.length; i++) ClosetConf[21_000 + i] = { ...own[i % own.length]!, id: 21_000 + i };
  App._C.setTables({ ...others, ClosetConf } as object);
  App._T.setTexts(worldTexts());
  App.CtrlMgr.initControl();
  const record = ({ id }: { id: number }) => ({ id, count: 1, dressUpStatus: 0, addTime: id, illuStatus: 0 });
  App.getModel('ClosetModel').initClotheList(Object.values(ClosetConf).map(record));
  const plan = { id: 1, suitName: '', clotheIds: [10052, 40052, 50052, 70052] };
  App.getModel('DressUpModel').onDressUpDataChanged({ suitId: 1, suitList: [plan] });
  const { GAME_SCENE, UI_SCENE } = App.LayerManager;
  for (const layer of [GAME_SCENE, UI_SCENE]) App.StageUtils.getUIStage().addChild(layer);

  const { ViewMgr, ViewConf } = App;
  const home = ViewMgr.open<ClothesWallSceneView>(ViewConf.ClothesWallSceneView)!;
  const view = ViewMgr.open<DressUpView>(ViewConf.DressUpView)!;
  const sheet = view.viewItemSelector;
  const pass = async (frames: number) => {
    for (let i = 0; i < frames; i++) {
      await new Promise(setImmediate);
      frame(FRAME);
    }
  };
  const dressed = async () => {
    await pass(2);
    while (!home.avatarDBEffect.bDressCompleted || home.avatarDBEffect.avatarDBData.bChange) await pass(1);
  };
  const tap = (object: DisplayObject) => {
    const { x, y } = object.localToStage(object.width / 2, object.height / 2);
    stage.tap(x, y);
  };
  await pass(40);
  await dressed();
  tap(sheet.listType.madeRows[TAB]!);
  await pass(2);

  return {
    owned: sheet.listItem.rowCount,
    tiles: () => sheet.listItem.children.filter(row => row instanceof DressUpListItem).length,

    /**
     * The milliseconds of script from each tap on a dress to the end of the next frame, and how often that didn't show
     * her in the dress yet.
     */
    async change(times: number): Promise<{ spent: number[]; late: number }> {
      const [first = 0] = sheet.listItem.madeRows.map(row => row.itemIndex);
      const spent: number[] = [];
      let late = 0;
      for (let i = 0; i < times; i++) {
        const tile = sheet.listItem.getRow(first + (i % 8))!;
        const began = performance.now();
        tap(tile);
        frame(FRAME);
        spent.push(performance.now() - began);
        if (!home.avatarDBEffect.bDressCompleted) late++;
        await dressed();
      }
      return { spent, late };
    },

    /** Scrolls through everything. Gives the milliseconds of each frame. */
    scroll(): number[] {
      const scroller = sheet.listItem.parent as Scroller;
      const spent: number[] = [];
      for (let y = 0; y < scroller.maxScrollY; y += 40) {
        sheet.listItem.scrollY = y;
        const began = performance.now();
        frame(FRAME);
        spent.push(performance.now() - began);
      }
      return spent;
    },
  };
}
