import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { clock, type DisplayObject } from '#engine';
import { SActorInfo } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { Client } from '#server/testing/Client';
import { startClient, type TestClient } from '#testing/client';
import type { FriendAddNewList } from './FriendAddNewList.ts';
import type { FriendAddNewSeekPanel } from './FriendAddNewSeekPanel.ts';
import type { FriendAddNewTipsView } from './FriendAddNewTipsView.ts';
import type { FriendList } from './FriendList.ts';
import type { FriendView } from './FriendView.ts';

let game: TestClient;
let other: Client;
let otherId: number;
let toasts: string[];
beforeEach(async () => {
  game = await startClient();
  toasts = [];
  vi.spyOn(App.TipsCtrl, 'popTip').mockImplementation(text => void toasts.push(text));
  other = new Client(game.server);
  other.enter('other');
  otherId = game.server.store.ofAccount('other')[0]!.actorId;
});

/** Until neighbours have answered. */
function wait(): void {
  game.pass(100);
  game.pass(4000);
}
const confirm = () => {
  game.pass(500);
  game.tap((game.window('CommonTipsView') as unknown as { eOneBtn: DisplayObject }).eOneBtn);
  game.pass(500);
};

it('two who are there get to know each other, and part', () => {
  const bells = game.openWindow<FriendAddNewTipsView>('FriendAddNewTipsView');
  const page = bells.viewStack.selectedChild as FriendAddNewSeekPanel;
  const bell = () => {
    const place = page.list.items.findIndex(item => (item as { actorId: number }).actorId === otherId);
    return page.list.getRow<FriendAddNewList>(place)!;
  };
  App.getCtrl('FriendCtrl').CFriendSearch('other');
  game.pass(100);
  game.tap(bell().imgAdd);
  expect([bell().imgAdd.visible, other.last(ProtoMap.friendQueryList)!.list[0]!.name]).toEqual([false, '林小满']);
  other.ask(ProtoMap.friendAddResp, { isAccepted: true, actorId: 0 });
  App.ViewMgr.close('FriendAddNewTipsView');

  const house = game.openWindow<FriendView>('FriendView');
  const names = () => house.list.items.map(item => (item as { name: string }).name);
  const row = (name: string) => house.list.getRow<FriendList>(names().indexOf(name))!;
  expect([house.labFriendNum.text, row('other号').labTime.text]).toEqual(['好友数：6/10', '在线']);
  game.tap(row('other号'));
  game.tap(house.btnDelete);
  // She logs out meanwhile, and the list has another order.
  other.close();
  expect(row('other号').labTime.text).toBe('刚刚');
  confirm();
  expect([names().includes('other号'), names().length]).toEqual([false, 5]);
});

it('nobody is asked or let in beyond the tenth, and a refusal brings the bell back', () => {
  const friends = App.getModel('FriendModel');
  const closed = 114;
  App.getCtrl('FriendCtrl').CFriendAddReq(closed);
  expect(friends.getAddIds()).toContain(closed);
  wait();
  expect(friends.getAddIds()).not.toContain(closed);
  for (const id of [102, 104, 106, 107, 115]) App.getCtrl('FriendCtrl').CFriendAddReq(id);
  wait();
  expect(friends.getFriendList()).toHaveLength(10);
  const bells = game.openWindow<FriendAddNewTipsView>('FriendAddNewTipsView');
  game.tap(bells.tabBar.getRow(1)!);
  game.pass(300);
  const { list } = bells.viewStack.selectedChild as unknown as FriendAddNewSeekPanel;
  game.tap(list.getRow<FriendAddNewList>(0)!.imgGx);
  expect([toasts.slice(-1), friends.getFriendList().length, list.rowCount]).toEqual([['您的好友列表已满'], 10, 2]);
});

it('whoever was there last comes first; requests of a week ago are forgotten', () => {
  const friends = App.getModel('FriendModel');
  expect(friends.getFriendList().map(({ name }) => name)).toEqual([
    '月光便利店',
    '七号试衣间',
    '三分糖去冰',
    '柚子',
    '在逃裙摆',
  ]);
  expect(friends.getFriendQueryList().map(({ name }) => name)).toEqual(['一米五九点五', '奶奶让我早睡']);
});

it('a tap shows somebody in the door, and the clothes that she wears', () => {
  const house = game.openWindow<FriendView>('FriendView');
  game.tap(house.list.getRow(2)!);
  game.pass(300);
  game.tap(house.btnSee);
  // Its neighbour is still on its way out.
  game.tap(house.btnBrowse);
  game.pass(700);
  expect(house.grpClothes.visible).toBe(true);
  expect(house.labRoleName.text).toBe('三分糖去冰');
  const worn = game.server.store.byId(105)!.state.closet!.plans[0]!.clotheIds;
  // The answer about somebody who was chosen before comes late.
  App.getModel('RoleModel').updateActorInfo(SActorInfo.create({ actorId: 101, clotheIds: [10052] }));
  expect(house.listSubdivType.items).toEqual([...worn].sort((a, b) => a - b).map(id => ({ id })));
  expect([house.grpRight.visible, house.btnBack.parent!.visible]).toEqual([false, false]);
  game.tap(house.grpPosition);
  game.pass(700);
  expect([house.grpRight.visible, house.btnBack.parent!.visible]).toEqual([true, true]);
});

it('behind somebody without friends nobody goes on standing in the door', async () => {
  game = await startClient({ player: 'new' });
  const before = clock.listenerCount;
  game.openWindow('FriendView');
  App.ViewMgr.close('FriendView');
  game.pass(600);
  expect(clock.listenerCount).toBe(before);
});
