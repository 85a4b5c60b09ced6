import { App } from '#core/App';
import { RES_DIR_GIFT_GAME_LINES } from '#core/res/directories';
import { SingtonClass } from '#core/SingtonClass';
import { resources } from '#engine/assets/ResourceLoader';

/** The bonus box speaks from a script of its own. */
export const BIG_REWARD_SCRIPT_ID = 9999;
const PERSONALITIES = [1, 2, 3, 4];

const groupOf = (script: number) => `giftOpenLines${script}`;

/** What the sellers say on each floor. Scripts are loaded as they are needed. */
export class GiftOpenLinesMgr extends SingtonClass {
  /** Calls back when the script is there, as far as there is one. */
  loadCfg(script: number, callback: (() => void) | null = null, receiver: unknown = null): void {
    const files = script === BIG_REWARD_SCRIPT_ID ? ['actor1'] : [...PERSONALITIES.map(who => `actor${who}`), 'plc'];
    const names = files.map(file => `${file}_${script}_json`);
    names.forEach((name, i) => {
      App.ResourceUtils.createResource(name, 'json', `${RES_DIR_GIFT_GAME_LINES}${script}/${files[i]}.json`);
    });
    const group = groupOf(script);
    App.ResourceUtils.createGroup(group, names);
    App.ResourceUtils.loadGroup(group, callback, null, callback, receiver);
  }

  /** What one of them may say there: his own lines, and those that all of them have. */
  getCfg(script: number, personality: number): string[] {
    const own = resources.get<string[]>(this.getResName(script, personality));
    if (!own) return [];
    return [...own, ...(resources.get<string[]>(this.getResName(script)) ?? [])];
  }

  freeConf(script: number): void {
    const group = groupOf(script);
    if (!resources.getGroup(group)) return;
    resources.releaseGroup(group);
    resources.createGroup(group, []);
  }

  getResName(script: number, personality?: number): string {
    return personality ? `actor${personality}_${script}_json` : `plc_${script}_json`;
  }
}
