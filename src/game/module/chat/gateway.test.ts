import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { ADMgr } from '#platform/ADMgr';
import { ProtoMap } from '#proto/ProtoMap';
import { startClient } from '#testing/client';

let asked: unknown[][];
beforeEach(async () => {
  vi.restoreAllMocks();
  const { player } = await startClient({ tables: { AdPosIdConf: { 7: [{ adPosId: 70 }, { adPosId: 71 }] } } });
  asked = [];
  vi.spyOn(App.Session, 'request').mockImplementation((entry, body) => {
    if (entry === ProtoMap.chatChat) asked.push(['said', ...Object.values(body as object)]);
  });
  vi.spyOn(App.platform, 'recharge').mockImplementation(({ payIndex }) => asked.push(['paid', payIndex]) > 0);
  vi.spyOn(ADMgr, 'showAd').mockImplementation(({ adPosId, clientParams }) => {
    const [server, who, kind, time, ...params] = clientParams.split('|');
    expect([server, who, Number(time) > 0]).toEqual(['1', String(player.actorId), true]);
    asked.push(['advert', adPosId, kind, ...params]);
  });
});

it.each([
  [2, '今天也要好好穿衣服', [['said', 2, '今天也要好好穿衣服', 0]]],
  [0, '@recharge 9', [['paid', 9]]],
  [2, '@recharge 9', [['said', 2, '@recharge 9', 0]]],
  [
    0,
    '@ad 7',
    [
      ['advert', '70', '7'],
      ['said', 0, '@ad 7 <time>', 0],
    ],
  ],
  [
    0,
    '@ad 7 1',
    [
      ['advert', '71', '7', '1'],
      ['said', 0, '@ad 7 <time> 1', 0],
    ],
  ],
  [
    0,
    '@ad 7 ',
    [
      ['advert', '70', '7', ''],
      ['said', 0, '@ad 7 <time> ', 0],
    ],
  ],
  [
    0,
    '@ad 7 1 2',
    [
      ['advert', '0', '7', '1', '2'],
      ['said', 0, '@ad 7 <time> 1 2', 0],
    ],
  ],
])('on channel %s "%s" leads to %j', (channel, text, expected) => {
  App.DeviceUtils.isLocation = false;
  App.getCtrl('ChatCtrl').CChat(channel, text);
  App.DeviceUtils.isLocation = true;
  const withoutTime = asked.map(fields => fields.map(field => String(field).replace(/(@ad \d+) \d+/, '$1 <time>')));
  expect(withoutTime).toEqual(expected.map(fields => fields.map(String)));
});
