import { createServer, type Server } from 'node:http';
import type { Game } from '../Game.ts';
import { useGiftCode } from '../game/giftCodes.ts';
import { NOTICES } from '../game/notices.ts';
import { preparePlayer } from './accounts.ts';
import { headAt, keepHead } from './heads.ts';
import { headJobSign, tokenFor } from './tokens.ts';

/** The operator's side beside the game itself. Each answers a path below the platform id with JSON. */
export type Page = (query: URLSearchParams, game: Game) => object | Promise<object>;

export interface Addresses {
  web: number;
  reports: number;
  socket: number;
}

/** Of the server that the account finds: 1 smooth, 2 crowded, 3 under maintenance. */
const STATUS = new Map([
  ['crowded', 2],
  ['repair', 3],
]);

function pages(ports: Addresses): Record<string, Page> {
  return {
    '/login/serverlist': query => {
      const account = query.get('account') ?? '';
      const server = {
        server_id: 1,
        name: '花语大道',
        server_status: STATUS.get(account) ?? 1,
        serverId: 1,
        labServer: '春风一区',
      };
      // The client takes the pairs as they stand, and encodes what it sends back. No name makes a pair of its own.
      const params = `account=${account.replace(/[&=]/g, encodeURIComponent)}`;
      return { ...(account !== 'closed' && { server }), params };
    },
    '/login': (query, game) => {
      const account = query.get('account') ?? '';
      preparePlayer(game, account);
      return {
        isBan: account === 'banned' ? '1' : '0',
        spverify: account === 'wrong' ? 'a'.repeat(32) : tokenFor(account, game.store.secret),
        srvaddr: '127.0.0.1',
        srvport: ports.socket,
        pfid: 0,
        appid: '',
        loadurl: `http://127.0.0.1:${ports.reports}/report?appv=1.0`,
        kamaUrl: `http://127.0.0.1:${ports.web}/k2pilot/cdk/exchange`,
        login_ip: '127.0.0.1',
        isnew: game.store.ofAccount(account).length ? 0 : 1,
        wenJuanUrl: '',
        knowsRepeats: 1,
        headTextureSevPath: `http://127.0.0.1:${ports.web}/heads/`,
      };
    },
    '/api/notice': () => NOTICES,
    '/api': () => ({ code: 0, data: {} }),
    '/payment/createOrder': () => ({ code: 0, data: {} }),
    '/head/addJob': (query, game) => {
      const clothes = (query.get('job') ?? '').match(/-?\d+/g)?.map(Number) ?? [];
      const player = game.store.byId(Number(query.get('token')));
      if (!player || query.get('sign') !== headJobSign(player.actorId, clothes, game.store.secret))
        return { code: 403 };
      keepHead(game, player, clothes);
      return { code: 200 };
    },
    '/cdk/exchange': (query, game) => {
      const player = game.player(Number(query.get('actorid')));
      const refusal = useGiftCode(player, query.get('cdkey') ?? '');
      return refusal ? { code: 1, msg: refusal } : { code: 0, msg: '' };
    },
  };
}

/** Gives what is at an address; nothing where there is no page. */
export type Answer<T> = (url: URL) => Promise<T | undefined>;

export function webPages(game: Game, ports: Addresses): Answer<string> {
  const routes = pages(ports);
  return async url => {
    const page = routes[url.pathname.replace(/^\/[^/]+/, '')];
    return page && JSON.stringify(await page(url.searchParams, game));
  };
}

export function webServer(game: Game, ports: Addresses): Server {
  const pages = webPages(game, ports);
  return answering(async url => (await headAt(url, game)) ?? pages(url));
}

/** Takes the client's reports and throws them away. */
export function reportServer(): Server {
  return answering(async () => 'true');
}

function answering(answer: Answer<string | Uint8Array>): Server {
  return createServer((request, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Content-Type', 'text/plain; charset=utf-8');
    request.resume();
    // Not every line that is sent is an address: "//" isn't.
    const find = async () => answer(new URL(request.url ?? '/', 'http://localhost'));
    find()
      .then(found => {
        response.statusCode = found === undefined ? 404 : 200;
        response.end(found);
      })
      .catch(() => {
        response.statusCode = 500;
        response.end();
      });
  });
}
