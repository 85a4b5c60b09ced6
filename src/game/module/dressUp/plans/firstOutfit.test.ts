import { expect, it } from 'vitest';
import { useSheet } from '#common/dressUp/testing/useSheet';
import { CreateRoleConfHelp } from '#config/helpers/CreateRoleConfHelp';
import { App } from '#core/App';
import { startClient } from '#testing/client';
import type { ClientDressUpView } from '../client/ClientDressUpView.ts';

it('a new player puts on what she is offered, and the story goes on', async () => {
  const game = await startClient({ player: null });
  const view = game.openWindow<ClientDressUpView>('ClientDressUpView');
  const sheet = useSheet(game, view.viewItemSelector);
  const marked = () =>
    (view.viewItemSelector.listTab.madeRows as unknown as { data: { name: string }; imgNew: { visible: boolean } }[])
      .filter(tab => tab.imgNew.visible)
      .map(tab => tab.data.name);
  sheet.open('连衣裙');
  expect([sheet.names(), marked()]).toEqual([[], ['上衣', '下装', '鞋子']]);
  for (const tab of ['上衣', '鞋子', '下装']) {
    expect(view.btnGo.visible).toBe(false);
    sheet.open(tab);
    sheet.tap(sheet.names()[0]!);
  }
  game.pass(600);
  expect([view.btnGo.visible, view.viewItemSelector.visible]).toEqual([true, false]);
  const { defaultCloths, dressUpClothes } = CreateRoleConfHelp.conf();
  const { tempModel } = App.getModel('DressUpModel');
  expect(tempModel.dataToInfo().clotheIds).toEqual([...defaultCloths, ...dressUpClothes]);
  game.tap(view.btnGo);
  game.pass(1000);
  expect(game.window('ClientDressUpView')).toBeNull();
});
