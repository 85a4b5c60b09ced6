import type { Tables } from '#config/ConfigUtil';
import { tableOf } from '../rows.ts';

const KINDS = [5, 6, 7, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20];

export default {
  /** One place for every kind of advert. */
  AdPosIdConf: tableOf(KINDS.map(kind => [kind, { 0: { adPosId: 100 + kind } }])),
} satisfies Partial<Tables>;
