/** The commands of testers. */
export class GameCmd {
  /** Adverts are played by a window of the game's own. */
  static bOpenAd = false;

  /** Runs what begins with "@". */
  static catchCmd(_text: string): void {}

  /** Shows a line on the console. */
  static trace(_text: string): void {}
}
