import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import type { DressUpView } from '#game/module/dressUp/DressUpView';
import { GameInBrowser, type Tab } from './game/openGame.ts';

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

/** What a new player wears, and what else she has. */
const BLOUSE = 40052;
const SWEATER = 49007;
const SKIRT = 59007;
const CHARM = 1;
const ENOUGH = 20_000;

let game: GameInBrowser;
beforeAll(async () => {
  game = await GameInBrowser.start();
});
afterEach(context => game.closeTabs(context));
afterAll(() => game?.close());

/** The pieces on the sheet of clothes, from the first. */
function pieces({ page }: Tab): Promise<number[]> {
  return page.evaluate(() => {
    const { viewItemSelector } = App.ViewMgr.getView<DressUpView>('DressUpView')!;
    return (viewItemSelector.listItem.items as { id: number }[]).map(({ id }) => id);
  });
}

/** As an editor does that dresses her for a contest. */
function setTheme({ page }: Tab, theme: number): Promise<void> {
  return page.evaluate(wanted => {
    App.getModel('DressUpModel').theme = wanted;
    App.ViewMgr.getView<DressUpView>('DressUpView')!.viewItemSelector.showListType();
  }, theme);
}

test.each([
  ['a narrow phone', 360, 800, '0,0'],
  ['a phone that lies on its side', 800, 360, '0,0'],
  ['a computer', 1440, 900, '0,0'],
  ['a phone with a notch and a bar', 360, 640, '55,55'],
])('a first evening on %s, and everything is there on the next', async (_, width, height, margins) => {
  const account = `evening-${width}-${height}`;
  const phone = await game.open({ width, height });

  await phone.type('LoginView', 'inputAccount', account);
  await phone.tap('LoginView', 'btnStart');
  await phone.tap('UserAgreementView', 'btnOk');
  await phone.skipsStory({ knowsTown: false });
  const [player] = game.server.game.store.ofAccount(account);
  const { plans, pieces: owned } = player!.state.closet!;

  await phone.keepMargins(margins);
  expect(await phone.followsGuide()).toHaveLength(6);
  // The box of the first morning.
  await phone.tap('BeginnerLoginView', 'baseItem1');
  await phone.tap('PopupView', 'viewBg');
  await phone.tap('BeginnerLoginView', 'eBackBtn');
  await phone.walksPastShops();
  await phone.tap('MainUIView', 'btnChangeScene');
  await phone.seesHerIn(BLOUSE);

  await phone.tap('MainUIView', 'aidCity_101');
  await phone.tap('DressUpView', 'eClotheType_4');
  await phone.tap('DressUpView', `clothesId_${SWEATER}`);
  await phone.seesHerIn(SWEATER);
  await phone.tap('DressUpView', 'btnPrev');
  await phone.seesHerIn(BLOUSE);

  await phone.tap('DressUpView', 'btnSort');
  await phone.tap('DressUpView', 'labSort1');
  await expect.poll(() => pieces(phone), { timeout: ENOUGH }).toEqual([SWEATER, BLOUSE]);
  await phone.tap('DressUpView', 'btnSort');
  await phone.tap('DressUpView', 'labSort2');
  await expect.poll(() => pieces(phone), { timeout: ENOUGH }).toEqual([BLOUSE, SWEATER]);
  await phone.tap('DressUpView', 'btnSearch');
  await phone.tap('DressUpSearchTips', 'grpQuality3');
  await phone.tap('DressUpSearchTips', 'btnOk');
  await expect.poll(() => pieces(phone), { timeout: ENOUGH }).toEqual([SWEATER]);
  await phone.hold('DressUpView', `clothesId_${SWEATER}`, 'ClotheTipsView');
  await phone.tap('ClotheTipsView', 'btnClose');

  await setTheme(phone, CHARM);
  await phone.tap('DressUpView', 'btnSelectorMode');
  await phone.seesHerIn(SWEATER, SKIRT);
  await phone.tap('DressUpView', 'btnSaveSuit');
  await expect.poll(() => plans[0]!.clotheIds, { timeout: ENOUGH }).toEqual(expect.arrayContaining([SWEATER, SKIRT]));
  await phone.tap('DressUpView', 'btnBack');
  await phone.seesHerIn(SWEATER, SKIRT);

  await phone.tap('MainUIView', 'roleHeadCom');
  await phone.tap('RoleInfoPanel', 'btnSetting');
  await phone.tap('SettingView', 'btnSwitch');
  await phone.tap('SettingView', 'btnClose');
  await phone.tap('RoleInfoPanel', 'btnBag');
  await phone.tap('GiftView', 'eBackBtn');
  await phone.tap('RoleInfoPanel', 'btnLogout');

  // The town's news hang before the way in.
  await phone.tap('NoticeTipsView', 'btnClose');
  await phone.tap('LoginView', 'btnStart');
  await phone.comesHome();
  await phone.tap('MainUIView', 'btnChangeScene');
  await phone.seesHerIn(SWEATER, SKIRT);
  expect(await phone.page.evaluate(() => App.getModel('SettingModel').getSetting('music'))).toBe('0');
  expect(owned.find(({ id }) => id === SKIRT)?.dressUpStatus).toBe(0);
  phone.check();
});
