import { RES_DIR_CARD_ICON, RES_DIR_DB_EFFECT, RES_DIR_UI } from '#core/res/directories';
import type { ResourceData } from '#engine/assets/sheetFormat';

/** The skeletons among which a card turns over. */
const EFFECTS = ['jihuo_1', 'jihuo_2', 'jihuo_3', 'jihuo_4'];

/** What a card needs to be woken. */
export function activationFiles(cardId: number): ResourceData[] {
  return [
    { name: 'xzsh_bj_png', type: 'image', url: `${RES_DIR_UI}guardHeartBg/xzsh_bj.png` },
    { name: `cardIcon_${cardId}`, type: 'image', url: `${RES_DIR_CARD_ICON}${cardId}.png` },
    ...EFFECTS.flatMap(effect => [
      { name: `${effect}_ske_json`, type: 'json' as const, url: `${RES_DIR_DB_EFFECT}${effect}_ske.json` },
      { name: `${effect}_tex_json`, type: 'json' as const, url: `${RES_DIR_DB_EFFECT}${effect}_tex.json` },
      { name: `${effect}_tex_png`, type: 'image' as const, url: `${RES_DIR_DB_EFFECT}${effect}_tex.png` },
    ]),
  ];
}
