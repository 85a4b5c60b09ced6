declare module '#config/ConfigUtil' {
  interface Tables {
    SceneObjCenterConf: SceneObjCenterConf;
  }
}

/** Seconds between two cars and between two ships. */
export interface SceneObjCenterConf {
  enterCarSpace: [from: number, to: number];
  enterShipSpace: [from: number, to: number];
}
