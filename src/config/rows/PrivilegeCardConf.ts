declare module '#config/ConfigUtil' {
  interface Tables {
    /** The week card (1) and the month card (2). */
    PrivilegeCardConf: Record<number, PrivilegeCardConf>;
  }
}

export interface PrivilegeCardConf {
  bonuses: { id: number; p: number[] }[];
}
