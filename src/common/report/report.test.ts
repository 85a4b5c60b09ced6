import { beforeEach, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { DateUtils } from '#core/time/DateUtils';
import { ClientReportDataType } from './events.ts';
import { Reporter } from './Reporter.ts';

const own: Record<number, unknown> = { [AttrEnum.actorId]: 10_001, [AttrEnum.name]: '林小满', [AttrEnum.level]: 3 };
let requests: URL[];
let reply: string | null;
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 3, 5, 7, 8, 9) });
  vi.spyOn(console, 'log').mockReturnValue();
  vi.stubGlobal('AppVars', { loadurl: 'http://r/?appv=1', kamaUrl: 'http://codes/', srvid: 2, user: 'ann', pfid: 0 });
  vi.stubGlobal('fetch', async (url: string) => {
    requests.push(new URL(url));
    return new Response(reply, { status: reply === null ? 500 : 200 });
  });
  App.provide({
    DateUtils: () => DateUtils.getInstance(),
    DeviceUtils: () => ({ isLocation: true, IsNative: false }) as never,
  });
  App.models.RoleModel = { attrValue: (id: number) => own[id] } as never;
  requests = [];
  reply = 'true';
});
const sent = () => requests.map(url => [url.searchParams.get('counter'), url.searchParams.get('data')]);
const answered = () => new Promise(setImmediate);

it('events are counted, but not those of a local test', () => {
  Reporter.log(ClientReportDataType.loginGame);
  AppVars.dbg = true;
  Reporter.log(ClientReportDataType.createRoleSuccess);
  Reporter.log(ClientReportDataType.plotClothesTime, 0, '1_2');
  expect(sent()).toEqual([
    ['load', '0|2|ann|load|createRole||||2026-4-5 07:08:09|'],
    ['load', '0|2|ann|load|plotClothesTime||1_2_0||2026-4-5 07:08:09|'],
  ]);
});

it('whatever a player writes arrives whole', () => {
  const text = 'a&b#c|d=1';
  Reporter.chatLog(1, text, 99);
  Reporter.error(text);
  expect(sent()[0]).toEqual(['chat', `2|ann|10001|林小满|1|${text}|99||0|0||`]);
  expect(sent()[1]![1]).toContain(`|error|${text}|`);
  AppVars.loadurl = '';
  Reporter.error(text);
  expect(requests).toHaveLength(2);
});

it.each([
  ['true', [true]],
  ['no room', [false]],
  [null, []],
])('feedback is answered with %j', async (answer, told) => {
  const heard: boolean[] = [];
  reply = answer;
  Reporter.feedback('真好看', 1, new CallFunc((taken: boolean) => heard.push(taken), heard));
  await answered();
  expect(heard).toEqual(told);
  expect(sent()[0]![1]).toMatch(/^0\|2\|ann\|10001\|林小满\|真好看\|build-\d+\|3\|1\|$/);
});

it('gift codes go to their own address, and only a proper reply counts', async () => {
  const heard: object[] = [];
  const exchange = async (answer: string) => {
    reply = answer;
    Reporter.exchangeCode('A&B', new CallFunc((told: object) => heard.push(told), heard));
    await answered();
  };
  await exchange('{"code":1,"msg":"没有"}');
  await exchange('oops');
  AppVars.kamaUrl = '';
  await exchange('{"code":0}');
  expect(heard).toEqual([{ code: 1, msg: '没有' }]);
  expect(requests.map(String)).toEqual(Array(2).fill('http://codes/?&sid=2&actorid=10001&account=ann&cdkey=A%26B'));
});
