/** The light in the city: also the folder in which its pictures of that light lie. */
export enum GameSceneState {
  DAY = 1,
  NIGHT = 2,
}

/** What all that shows the city's light shares. It outlives the map, and a module of its own keeps imports one-way. */
export class GameSceneLight {
  static currGameSceneState = GameSceneState.DAY;
}
