import type { Award } from './Award.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    BusinessCommConf: BusinessCommConf;
  }
}

/** Settings of the shops. */
export interface BusinessCommConf {
  /** So many hours of income can wait to be collected. */
  capacityRadio: number;
  /** How often the hot product can be looked up. */
  adAnalyseTimes: number;
  /** The clothes that everybody starts with. */
  initAsset: Award[];
}
