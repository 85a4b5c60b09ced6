import { expect, test } from 'vitest';
import { App } from '#core/App';
import { pushEvent } from '#core/ctrl/busEvents';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient } from './client.ts';

test('a request gets the local server’s real answer, and its pushes', async () => {
  const heard: string[] = [];
  const listener = ({ sign }: { sign: string }) => heard.push(sign);
  App.MessageCenter.addListener(pushEvent(ProtoMap.actorUpdateActor.id), listener, heard);
  const game = await startClient();
  expect(heard).toEqual(['今天也要穿得开心']);
  App.Session.request(ProtoMap.actorUpdateSign, { sign: '你好' }, null, null);
  game.pass(1100);
  expect([heard.at(-1), game.player.state('role').sign]).toEqual(['你好', '你好']);
  expect(App.GameLogic.serverTime).toBeCloseTo(Date.now(), -4);
  expect([App._T.find('CONFIRM'), App._C.bInited()]).toEqual(['确定', true]);
});
