declare module '#config/ConfigUtil' {
  interface Tables {
    SceneObjectConf: Record<number, SceneObjectConf>;
  }
}

/** Something that moves through the city. */
export interface SceneObjectConf {
  id: number;
  /** Picture name below assets/ui/scene/sceneObj/<light>/. */
  name: string;
  /** Pixels a second. */
  speed: number;
}
