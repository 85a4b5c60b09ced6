declare module '#config/ConfigUtil' {
  interface Tables {
    /** [kind of target] */
    TaskTypeConf: Record<number, object>;
  }
}

export {};
