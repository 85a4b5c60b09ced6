declare module '#config/ConfigUtil' {
  interface Tables {
    /** [voucher id, from 1] */
    VoucherConf: Record<number, VoucherConf>;
  }
}

/** Advert coupons for the points of the day. */
export interface VoucherConf {
  id: number;
  exp: number;
  voucherNum: number;
}
