import { beforeEach, expect, it } from 'vitest';
import type { SlotItem } from '#common/widgets/slots/SlotItem';
import { eItemType } from '#config/itemTypes';
import { eMailGetType } from '#config/mailTypes';
import { App } from '#core/App';
import type { DisplayObject } from '#engine';
import { ProtoMap } from '#proto/ProtoMap';
import { sendMail } from '#server/game/mail';
import { startClient, type TestClient } from '#testing/client';
import { ServerLine } from '#testing/ServerLine';
import type { MailItemRender } from './MailItemRender.ts';
import type { MailView } from './MailView.ts';

const HONEY = [{ type: eItemType.ITEM, id: 2114, count: 2 }];
const MINUTE = 60;

let game: TestClient;
let view: MailView;
const titles = () => App.getModel('MailModel').getMailList().map(({ title }) => title); // biome-ignore format: short
const row = (title: string) => view.list.getRow<MailItemRender & { data: { title: string } }>(titles().indexOf(title))!;
const send = (title: string, more = {}) => sendMail(game.player, { title, text: `${title}。`, ...more });

/** Each letter comes a second after the one before. */
beforeEach(async () => {
  game = await startClient();
  game.player.state('mail').mails = [];
  game.player.push(ProtoMap.mailList, { isClear: true });
  for (const [title, more] of [['旧信'], ['蜂蜜', { gifts: HONEY }], ['急信', { lasts: MINUTE }]] as const) {
    send(title, more);
    game.pass(1000);
  }
  view = game.openWindow<MailView>('MailView');
});

it('the newest unread letter lies on top when she comes, and a new one below until she comes again', () => {
  expect(titles()).toEqual(['急信', '蜂蜜', '旧信']);
  game.tap(row('急信'));
  send('新信');
  expect(titles()).toEqual(['急信', '蜂蜜', '旧信', '新信']);
  App.ViewMgr.close('MailView');
  view = game.openWindow<MailView>('MailView');
  expect(titles()).toEqual(['新信', '蜂蜜', '旧信', '急信']);
});

it('the letter that she opens moves to the top, and doesn’t jump there', () => {
  for (let i = 0; i < 9; i++) send(`第${i}封`);
  game.pass(300);
  game.tap(row('旧信'));
  const onTheWay = view.list.scrollY;
  game.pass(200);
  const top = row('旧信').y;
  expect([onTheWay > 0, onTheWay < top, view.list.scrollY]).toEqual([true, true, top]);
});

it('a double tap opens a letter, and doesn’t close it again', () => {
  const { x, y } = row('急信').localToStage(100, 30);
  game.drum(x, y);
  expect(row('急信').currentState).toBe('extend');
});

it('an open letter stays open when others go, and closes when it ends itself', () => {
  game.tap(row('旧信'));
  const isOpen = (title: string) => row(title).currentState === 'extend';
  expect([game.textOf(row('旧信')), isOpen('旧信')]).toEqual([expect.stringContaining('旧信。'), true]);
  game.pass(MINUTE * 1000);
  expect([titles(), isOpen('旧信'), isOpen('蜂蜜')]).toEqual([['蜂蜜', '旧信'], true, false]);
  App.getModel('MailModel').delMail([App.getModel('MailModel').getMailList()[1]!.mailId]);
  expect(App.getModel('MailModel').curOpenIdx).toBe(-1);
});

it('a letter stays open while the line breaks and comes back', () => {
  game.tap(row('旧信'));
  ServerLine.isDead = true;
  game.pass(6000);
  ServerLine.isDead = false;
  game.pass(6000);
  // All letters have been told anew, in the order in which they came.
  expect([titles(), row('旧信').currentState]).toEqual([['旧信', '蜂蜜', '急信'], 'extend']);
});

it('gifts that she has got are ticked whenever their letter is open', () => {
  const ticks = () => (row('蜂蜜').listGifts.madeRows as SlotItem[]).map(slot => slot.part('imgGx')!.visible);
  game.tap(view.btnGetAll);
  game.pass(100);
  App.ViewMgr.close('PopupView');
  game.pass(500);
  game.tap(row('蜂蜜'));
  game.pass(300);
  expect(ticks()).toEqual([true]);
});

it('gifts are collected once, and letters that hold some are not thrown away with the read ones', () => {
  const honey = () => App.getModel('BagModel').getItemNum(HONEY[0]!.id);
  const before = honey();
  const confirm = () => {
    game.tap(view.btnDelete);
    game.pass(500);
    game.tap((game.window('CommonTipsView') as unknown as { eOneBtn: DisplayObject }).eOneBtn);
    game.pass(500);
  };
  for (const title of titles()) {
    game.tap(row(title));
    game.pass(300);
  }
  expect(App.getModel('MailModel').getRedPoint()).toBe(1);
  confirm();
  expect(titles()).toEqual(['蜂蜜']);
  game.tap(view.btnGetAll);
  App.getCtrl('MailCtrl').CGetMailAtt(eMailGetType.get_all_att);
  game.pass(100);
  expect([honey() - before, App.getModel('MailModel').getRedPoint()]).toEqual([2, 0]);
  App.ViewMgr.close('PopupView');
  game.pass(2000);
  confirm();
  expect([titles(), view.grpEmpty.visible]).toEqual([[], true]);
});
