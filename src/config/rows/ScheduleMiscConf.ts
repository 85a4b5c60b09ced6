import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    ScheduleMiscConf: ScheduleMiscConf;
  }
}

export interface ScheduleMiscConf {
  /** Trips a day. */
  taskNumMax: number;
  /** So many more for this price, or for an advert, so many times a day. */
  exchangeTaskNum: number;
  exchangeCost: Award[];
  costExchangeMax: number;
  freeExchangeMax: number;
}
