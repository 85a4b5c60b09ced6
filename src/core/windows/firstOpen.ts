import type { GuideConst } from '#common/guide/GuideConst';
import { App } from '../App.ts';
import { findClass } from '../findClass.ts';

const CLIENT_DATA_CHANGE = 'client_data_change';
const FIRST_OPEN: GuideConst.firstOpenWin = 3;

/** Systems that were opened before the server had told anything, with the keys of their windows. */
const waiting = new Map<number, string>();

/**
 * Tells the tutorial, once in a player's life, that she has opened a system, and has the server remember it. What the
 * server remembers already has to arrive first: saved before that, the new record would take its place.
 */
export function recordFirstOpen(system: number, viewKey: string): void {
  const model = App.getModel('CommModel');
  if (!model) return;
  if (!model.bClientDataInit) {
    waiting.set(system, viewKey);
    model.addEventListen(CLIENT_DATA_CHANGE, recordWaiting, waiting);
    return;
  }
  const key = `opened_${system}`;
  if (model.getClientDataValue(key) !== undefined && model.getClientDataValue(key) !== null) return;
  // A tutorial that begins with it sets the key itself, as soon as the player has seen enough.
  if (findClass('NewGuideMgr')?.getInstance().checkAnDoGuideByType(FIRST_OPEN, system)) return;
  model.setClientDataByKey(key, 1);
  App.getCtrl('CommCtrl').sendClientData();
}

function recordWaiting(): void {
  const opened = [...waiting];
  waiting.clear();
  for (const [system, viewKey] of opened) if (App.ViewMgr.isShow(viewKey)) recordFirstOpen(system, viewKey);
}
