import { afterAll, afterEach, beforeAll, expect, test } from 'vitest';
import type { ViewConf } from '#common/ViewConf';
import type { FriendChatView } from '#game/module/chat/FriendChatView';
import type { FriendList } from '#game/module/friend/FriendList';
import type { FriendView } from '#game/module/friend/FriendView';
import { GameInBrowser, type Tab } from './game/openGame.ts';

/** The client's registry, which test builds put on the page. */
declare const App: typeof import('#core/App').App;

let game: GameInBrowser;
beforeAll(async () => {
  game = await GameInBrowser.start();
});
afterEach(context => game.closeTabs(context));
afterAll(() => game?.close());

async function come(account: string): Promise<Tab> {
  const phone = await game.open();
  await phone.type('LoginView', 'inputAccount', account);
  await phone.tap('LoginView', 'btnStart');
  await phone.tap('UserAgreementView', 'btnOk');
  await phone.comesHome();
  return phone;
}

const open = ({ page }: Tab, key: keyof typeof ViewConf) =>
  page.evaluate(wanted => void App.ViewMgr.open(App.ViewConf[wanted]), key);

/** What stands in somebody's lit window. */
const friends = ({ page }: Tab) =>
  page.evaluate(() => {
    const { list } = App.ViewMgr.getView<FriendView>('FriendView')!;
    return list.madeRows.map(row => `${(row as FriendList).labName.text} ${(row as FriendList).labTime.text}`);
  });

const lines = ({ page }: Tab) =>
  page.evaluate(() => {
    const { list } = App.ViewMgr.getView<FriendChatView>('FriendChatView')!.comChat;
    return list.items.map(item => (item as { data: { msg: string } }).data.msg);
  });

test('two players in two windows ring, open, write, and part', async () => {
  const [ann, bob] = [await come('played'), await come('played2')];
  const [annName, bobName] = ['played', 'played2'].map(account => game.server.game.store.ofAccount(account)[0]!.name);

  await open(bob, 'FriendAddNewTipsView');
  await bob.type('FriendAddNewTipsView', 'editStr', annName!);
  await bob.tap('FriendAddNewTipsView', 'btnSeek');
  await bob.page.waitForFunction(() => App.getModel('FriendModel').getFriendSearchList().length > 0);
  await bob.tap('FriendAddNewTipsView', 'imgAdd');

  await open(ann, 'FriendView');
  await ann.page.waitForFunction(() => App.getModel('FriendModel').getFriendQueryList().length === 3);
  await ann.page.evaluate(() => {
    const asking = App.getModel('FriendModel').getFriendQueryList();
    App.getCtrl('FriendCtrl').CFriendAddResp(true, asking.at(-1)!.actorId);
  });
  await open(bob, 'FriendView');
  for (const [phone, name] of [
    [ann, bobName],
    [bob, annName],
  ] as const) {
    await expect.poll(() => friends(phone), { timeout: 20_000 }).toContain(`${name} 在线`);
  }

  const openChat = ({ page }: Tab, name: string) =>
    page.evaluate(wanted => {
      const friend = App.getModel('FriendModel')
        .getFriendList()
        .find(one => one.name === wanted);
      App.ViewMgr.open(App.ViewConf.FriendChatView, [friend!.actorId]);
    }, name);
  await openChat(bob, annName!);
  await openChat(ann, bobName!);
  await bob.type('FriendChatView', 'editStr', '<font size=90>hi');
  await bob.tap('FriendChatView', 'btnSend');
  await expect.poll(() => lines(ann), { timeout: 20_000 }).toEqual(['<font size=90>hi']);
  await ann.type('FriendChatView', 'editStr', 'hello');
  await ann.tap('FriendChatView', 'btnSend');
  await expect.poll(() => lines(bob), { timeout: 20_000 }).toEqual(['<font size=90>hi', 'hello']);

  await ann.page.evaluate(wanted => {
    const friend = App.getModel('FriendModel')
      .getFriendList()
      .find(one => one.name === wanted);
    App.getCtrl('FriendCtrl').CFriendDelFriend(friend!.actorId);
  }, bobName!);
  await bob.page.waitForFunction(() => !App.ViewMgr.isShow('FriendChatView'));
  for (const phone of [ann, bob]) phone.check();
});
