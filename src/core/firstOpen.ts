import { App } from './App.ts';
import type { BaseModel } from './BaseModel.ts';
import { getClass } from './classes.ts';

/** What the server keeps for the client. */
type CommModel = BaseModel & {
  bClientDataInit?: boolean;
  getClientDataValue(key: string): unknown;
  setClientDataByKey(key: string, value: unknown): void;
};
type CommCtrl = { sendClientData(): void };
type Guide = { checkAnDoGuideByType(trigger: number, argument: number): boolean };

const CLIENT_DATA_CHANGE = 'client_data_change';
/** The tutorial's trigger for the first opening of a system. */
const FIRST_OPEN = 3;

/** Systems that were opened before the server had told anything, with the keys of their windows. */
const waiting = new Map<number, string>();

/**
 * Tells the tutorial, once in a player's life, that she has opened a system, and has the server remember it. What the
 * server remembers already has to arrive first: saved before that, the new record would take its place.
 */
export function recordFirstOpen(system: number, viewKey: string): void {
  const model = App.models.CommModel as CommModel | undefined;
  if (!model) return;
  if (!model.bClientDataInit) {
    waiting.set(system, viewKey);
    model.addEventListen(CLIENT_DATA_CHANGE, recordWaiting, waiting);
    return;
  }
  const key = `opened_${system}`;
  if (model.getClientDataValue(key) !== undefined && model.getClientDataValue(key) !== null) return;
  (getClass('NewGuideMgr') as unknown as Guide | undefined)?.checkAnDoGuideByType(FIRST_OPEN, system);
  model.setClientDataByKey(key, 1);
  (App.ctrls.CommCtrl as unknown as CommCtrl).sendClientData();
}

function recordWaiting(): void {
  const opened = [...waiting];
  waiting.clear();
  for (const [system, viewKey] of opened) if (App.ViewMgr.isShow(viewKey)) recordFirstOpen(system, viewKey);
}
