/** What the player waits for from the start to the main screen, in this order. */
export enum eLoadingStep {
  notSet = 0,
  /** The core resources. */
  loadingGameCfg = 1,
  /** The tables are decoded. */
  unZip = 2,
  /** The main screen's resources. */
  loadingMainUiRes = 3,
  /** What the player's figure wears. */
  loadingClothes = 4,
  createMainUI = 5,
}
