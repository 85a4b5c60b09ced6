import { beforeEach, expect, it } from 'vitest';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { stage } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import { RoleEvents } from '../../events/RoleEvents.ts';
import { ButtonList } from './ButtonList.ts';
import { ClothBtnList, TuJianBtnList } from './menuButtons.ts';

let game: TestClient;
let clothes: ButtonList;
let books: ButtonList;

beforeEach(async () => {
  game = await startClient();
  App.getModel('RoleModel').setAttrValue(AttrEnum.sysPreview, -1);
  App.getModel('RoleModel').setAttrValue(AttrEnum.nextSysPreview, -1);
  clothes = stage.addChild(Object.assign(new ButtonList(), { x: 40, y: 600 }));
  books = stage.addChild(Object.assign(new ButtonList(), { x: 400, y: 600 }));
  clothes.bindData(ClothBtnList);
  books.bindData({ ...TuJianBtnList, groupName: ClothBtnList.groupName });
  return () => stage.removeChildren();
});

it('opens its buttons above itself, one menu of a group at a time, and closes at a tap anywhere else', () => {
  game.tap(clothes.labText);
  expect([clothes.grpList.top, game.textOf(clothes)]).toEqual([-120, '服 装 服装商店 服装制作 服装分解']);
  game.tap(books.labText);
  expect([game.textOf(clothes), game.textOf(books)]).toEqual(['服 装', '图 鉴 衣服图鉴 套装图鉴 等级图鉴']);
  stage.tap(300, 1200);
  game.pass(50);
  expect(game.textOf(books)).toBe('图 鉴');
});

it('lists only systems that are there, and stays open when one of them opens', () => {
  const role = App.getModel('RoleModel');
  role.setAttrValue(AttrEnum.sysPreview, ~(1 << (SystemInfo.CLOTHES_MAKE - 1)));
  game.tap(clothes.labText);
  expect(game.textOf(clothes)).toBe('服 装 服装商店 服装分解');
  role.setAttrValue(AttrEnum.sysPreview, -1);
  role.dispatch(RoleEvents.UPDATE_SYS_OPEN_STATE, []);
  game.pass(50);
  expect(game.textOf(clothes)).toBe('服 装 服装商店 服装制作 服装分解');
});
