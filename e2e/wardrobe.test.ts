import { afterAll, beforeAll, expect, test } from 'vitest';
import type { ClothesWallSceneView } from '#game/module/dressUp/ClothesWallSceneView';
import type { DressUpView } from '#game/module/dressUp/DressUpView';
import type { MainUIView } from '#game/module/mainUI/MainUIView';
import { GameInBrowser, type Tab } from './game/openGame.ts';

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

let game: GameInBrowser;
beforeAll(async () => {
  game = await GameInBrowser.start();
});
afterAll(() => game?.close());

async function logIn(account: string, width: number, height: number): Promise<Tab> {
  const phone = await game.open({ width, height });
  await phone.type('LoginView', 'inputAccount', account);
  await phone.tap('LoginView', 'btnGou');
  await phone.tap('LoginView', 'btnStart');
  await phone.comesHome();
  return phone;
}

/** Taps a tile on the sheet of clothes as soon as it lies still, and gives the id of what is on it. */
async function tapTile(phone: Tab, list: 'listType' | 'listItem', index: number): Promise<number> {
  const found = await phone.page.waitForFunction(
    ([key, i]) => {
      const sheet = App.ViewMgr.getView<DressUpView>('DressUpView')?.viewItemSelector;
      // What has just been opened gets its place with the next frame.
      sheet?.validateNow();
      const tile = sheet?.[key as typeof list].madeRows[i as number];
      if (!tile?.stage || sheet!.alpha < 1) return null;
      const { x, y } = tile.localToStage(tile.width / 2, tile.height / 2);
      const scale = innerWidth / App.StageUtils.getWidth();
      return { x: x * scale, y: y * scale, id: (tile.data as { id: number }).id };
    },
    [list, index],
    { polling: 100 },
  );
  const { x, y, id } = (await found.jsonValue()) as { x: number; y: number; id: number };
  await phone.page.mouse.click(x, y);
  return id;
}

/** Waits until she stands at home in this garment. */
async function wears(phone: Tab, id: number): Promise<void> {
  await phone.page.waitForFunction(garment => {
    const avatar = App.ViewMgr.getView<ClothesWallSceneView>('ClothesWallSceneView')?.avatarDBEffect;
    return avatar?.bDressCompleted && Object.values(avatar.avatarDBData.partDic).includes(garment);
  }, id);
}

/** Dresses her, saves the outfit, and gives the dress. */
async function changeDress(phone: Tab, account: string): Promise<number> {
  await phone.page.evaluate(() => App.ViewMgr.getView<MainUIView>('MainUIView')!.gotoDress());
  await phone.sees('DressUpView');
  await tapTile(phone, 'listType', 1);
  const dress = await tapTile(phone, 'listItem', 0);
  await wears(phone, dress);
  await phone.tap('DressUpView', 'btnSaveSuit');
  const [player] = game.server.game.store.ofAccount(account);
  await expect.poll(() => player!.state.closet!.plans[0]!.clotheIds, { timeout: 20_000 }).toContain(dress);
  return dress;
}

test('she wears what was saved when the player comes back', async () => {
  const phone = await logIn('played', 360, 640);
  const dress = await changeDress(phone, 'played');
  phone.check();
  await phone.page.close();
  const again = await logIn('played', 360, 640);
  await again.page.evaluate(() => App.ViewMgr.getView<MainUIView>('MainUIView')!.goHome());
  await wears(again, dress);
  again.check();
});

test.each([
  [360, 780],
  [480, 640],
])('she can be dressed on a screen of %i x %i', async (width, height) => {
  const account = `played-${width}`;
  const phone = await logIn(account, width, height);
  await changeDress(phone, account);
  phone.check();
});
