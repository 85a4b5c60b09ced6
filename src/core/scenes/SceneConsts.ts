/** Scene ids of the scene manager. */
export const SceneConsts = {
  Main: 1,
  LOADING: 2,
  LoginScene: 3,
} as const;
