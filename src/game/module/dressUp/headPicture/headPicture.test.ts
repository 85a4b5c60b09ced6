import { expect, it, vi } from 'vitest';
import { RoleEvents } from '#common/events/RoleEvents';
import { App } from '#core/App';
import { stage, Texture } from '#engine';
import { ImageSource } from '#engine/display/Texture';
import { startClient } from '#testing/client';
import { DressUpHeadPictureView } from './DressUpHeadPictureView.ts';
import { uploadHead } from './uploadHead.ts';

const toast = vi.spyOn(App.TipsCtrl, 'popTip');
const bare = [-10000, -40000, -50000, -80000];

it('the picture is hers at once, and the back end keeps it', async () => {
  const game = await startClient();
  const role = App.getModel('RoleModel');
  const changes = vi.fn();
  role.addEventListen('head_attr_change_event', changes, role);
  const panel = stage.addChild(Object.assign(new DressUpHeadPictureView(), { width: 720, height: 1280 }));
  const picture = new Texture(new ImageSource(200, 200));
  panel.setHead(picture, bare);
  game.pass(50);
  game.tap(panel.btnOk);
  expect([panel.stage, role.roleHeadBitmapData]).toEqual([null, picture]);
  expect(changes).toHaveBeenCalled();
  await game.webAnswers();
  expect(toast).toHaveBeenLastCalledWith('头像保存成功');
});

it('of two pictures only the later one is sent, once', async () => {
  const game = await startClient();
  toast.mockClear();
  const sent = vi.spyOn(App.Http, 'sendHttpMsg');
  const signs = vi.spyOn(App.getCtrl('RoleCtrl'), 'CHeadImgSign').mockImplementationOnce(() => {});
  uploadHead(bare);
  uploadHead([20014]);
  game.pass(100);
  await game.webAnswers();
  expect(signs).toHaveBeenCalledTimes(2);
  expect(sent.mock.calls.map(([path, request]) => [path, request])).toEqual([
    ['k2pilot/head/addJob', expect.objectContaining({ job: '[20014]', serverId: 1 })],
  ]);
  expect(toast.mock.calls).toEqual([['头像保存成功']]);
});

it('a picture that the back end refuses is told', async () => {
  const game = await startClient();
  vi.spyOn(App.getCtrl('RoleCtrl'), 'CHeadImgSign').mockImplementationOnce(() =>
    App.getModel('RoleModel').dispatch(RoleEvents.SEVER_HEAD_SIGN, 'wrong'),
  );
  uploadHead(bare);
  await game.webAnswers();
  expect(toast).toHaveBeenLastCalledWith('上传头像失败');
});
