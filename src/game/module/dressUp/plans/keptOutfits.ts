import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { clock } from '#engine';
import type { SDressUpInfo, Suit } from '#proto/gen/closet';
import type { Fields } from '#proto/message';
import { isSame, wear } from '../Outfit.ts';

/** A connection that is dead without a word is noticed after five seconds: only then has the server refused. */
const PATIENCE = 8_000;
/** What she wished for longer ago may not be what she wants now: she may have played on another phone. */
const LASTS = 10 * 60_000;

interface Wish {
  actorId: number;
  since: number;
  /** Sends it. */
  send: () => void;
  isKept: (told: SDressUpInfo) => boolean;
}

/** By what each one is about. They outlive the log-in that a lost connection may end with. */
const wishes = new Map<string, Wish>();

/** Saves a plan, and sends it again when the connection is lost before the server has told that it is saved. */
export function keepPlan(plan: Fields<Suit>, send: () => void): void {
  const { id, suitName, clotheIds = [] } = plan;
  const isPlan = (told: Suit) =>
    told.id === id && (!suitName || told.suitName === suitName) && isSame(wear(told.clotheIds), wear(clotheIds));
  keep(`plan ${id}`, send, ({ suitList }) => suitList.some(isPlan));
}

export function keepWorn(id: number, send: () => void): void {
  keep('worn', send, ({ suitId }) => suitId === id);
}

function keep(about: string, send: () => void, isKept: Wish['isKept']): void {
  // The later wish counts, and is sent last.
  wishes.delete(about);
  wishes.set(about, { actorId: playerId(), since: clock.now, send, isKept });
  send();
  watch();
}

/** The server has told outfits: all of them at an entry, which is the moment to repeat what hasn't reached it. */
export function outfitsTold(told: SDressUpInfo): void {
  for (const [about, wish] of wishes) {
    const isOver = wish.actorId !== playerId() || clock.now - wish.since > LASTS;
    if (isOver || wish.isKept(told)) wishes.delete(about);
  }
  const isEntry = told.suitId > 0 && told.suitList.length > 0;
  if (!isEntry || !wishes.size) return;
  for (const { send } of wishes.values()) send();
  watch();
}

function watch(): void {
  App.TimerMgr.remove(giveUp, wishes);
  App.TimerMgr.doTimer(PATIENCE, 1, giveUp, wishes);
}

function giveUp(): void {
  if (!wishes.size || !App.Session.isConnected) return;
  wishes.clear();
  App.TipsCtrl.popTip('保存失败，请重试');
}

function playerId(): number {
  return App.getModel('RoleModel').attrValue(AttrEnum.actorId) ?? 0;
}
