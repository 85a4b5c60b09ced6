import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import type { CallFunc } from '#core/CallFunc';
import { registerClasses } from '#core/classes';
import { Http } from '#core/net/Http';
import { Version } from '#core/start/Version';
import { TimeFormat } from '#core/time/dateTexts';
import { GameLogic } from '#core/time/GameLogic';
import { httpLoad } from '#engine/net/HttpClient';
import { ClientReportDataType, type SDKReportDataType } from './events.ts';

/** What came of a gift code: 0, or why it isn't taken. */
export interface CodeReply {
  code: number;
  msg: string;
}

/**
 * Tells the operator how the game fares: what players do and how long it takes them, errors, their opinions, and what
 * they write in the chat. Nothing is told twice, and nobody waits for it.
 */
export class Reporter {
  /** Something that is counted, with a number where that says more. The local test mode tells nothing. */
  static log(event: ClientReportDataType, value = -1, text = ''): void {
    if (!AppVars.dbg && App.DeviceUtils.isLocation) return;
    const { pfid, srvid, user, isnew, login_ip } = AppVars;
    const name = NAMES[event] ?? ClientReportDataType[event];
    const note = value > -1 ? `${text}_${value}` : text;
    send('load', [pfid, srvid, user, 'load', name, isnew, note, login_ip, now(), '']);
  }

  static error(text: string): void {
    const { pfid, srvid, user, isnew, login_ip, appid, version, v } = AppVars;
    const tag = `${version || v || 0}_${Version.build}_${system()}`;
    send('error', [pfid, srvid, user, 'error', text, isnew, tag, login_ip, now(), appid]);
  }

  static errorTest(): void {
    throw new Error(`error test at ${now()}`);
  }

  /** Calls back with whether the operator has taken it; not at all without a connection. */
  static feedback(text: string, category: number, callback: CallFunc): void {
    const { pfid, srvid, user } = AppVars;
    const { id, name, level, vip } = player();
    send('feedback', [pfid, srvid, user, id, name, text, Version.build, level, category, vip], reply =>
      callback.exep([reply.startsWith('true')]),
    );
  }

  /** A line of the chat, with the one whom it is for where that is one player. */
  static chatLog(channel: number, text = '', time = 0, targetId = 0, targetName = ''): void {
    const { pfid, srvid, user, login_ip } = AppVars;
    const { id, name, vip } = player();
    const sent = time || Math.floor(GameLogic.getInstance().serverTime / 1000);
    send('chat', [srvid, user, id, name, channel, text, sent, login_ip, pfid, targetId, targetName, vip]);
  }

  static exchangeCode(code: string, callback: CallFunc): void {
    const { kamaUrl, srvid, user } = AppVars;
    if (!kamaUrl) return console.log('kamaUrl is null');
    console.log(`exchangeCode :${code}`);
    const query = Http.Obj2Str({ sid: srvid, actorid: player().id, account: user, cdkey: code });
    get(`${kamaUrl}?&${query}`, text => {
      const reply = parse(text);
      if (reply) callback.exep([reply]);
    });
  }

  static reportDataToSDK(milestone: SDKReportDataType, data: object = {}): void {
    App.platform.reportDataToPlatform(milestone, data);
  }
}

/** Sent under other names than their own. */
const NAMES: Partial<Record<ClientReportDataType, string>> = { [ClientReportDataType.createRoleSuccess]: 'createRole' };

/** The fields of a record stand between bars. What isn't known yet is left empty. */
function send(kind: string, fields: unknown[], onReply?: (text: string) => void): void {
  if (!AppVars.loadurl) return;
  const record = fields.map(field => field ?? '').join('|');
  console.log(`report :${record}`);
  get(`${AppVars.loadurl}&${Http.Obj2Str({ counter: kind, data: record })}`, onReply);
}

function get(url: string, onText: (text: string) => void = () => {}): void {
  httpLoad(url, null, { onText, onError() {} });
}

function parse(text: string): CodeReply | null {
  try {
    const reply: unknown = JSON.parse(text);
    return reply && typeof reply === 'object' ? (reply as CodeReply) : null;
  } catch {
    return null;
  }
}

function player() {
  const attribute = (id: AttrEnum) => App.getModel('RoleModel')?.attrValue(id);
  return {
    id: attribute(AttrEnum.actorId),
    name: attribute(AttrEnum.name),
    level: attribute(AttrEnum.level),
    vip: App.getModel('WeifareModel')?.getVipInfo()?.level,
  };
}

/** By the device's clock. */
function now(): string {
  return App.DateUtils.getFormatBySecond(Date.now() / 1000, TimeFormat.DATE_AND_CLOCK);
}

function system(): string {
  return /Android|iPhone|iPad|Windows|Mac OS|Linux/.exec(globalThis.navigator?.userAgent ?? '')?.[0] ?? '';
}

registerClasses({ Reporter });
