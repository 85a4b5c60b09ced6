import { localCommands } from './localCommands.ts';
import { PerformancePanel } from './PerformancePanel.ts';
import { isOn } from './words.ts';

/** The commands that testers give with "@". Those that the client knows run here, all others on the server. */
export class GameCmd {
  /** Adverts are played by a window of the game's own. */
  static bOpenAd = false;

  /** Runs "@closetDressBat 5 2" and tells so; false for a text that the client has no command for. */
  static catchCmd(text: string): boolean {
    const [name = '', ...words] = text.split(' ');
    if (!name.startsWith('@')) return false;
    const command = localCommands.get(name.slice(1));
    if (name === '@openAd') GameCmd.bOpenAd = isOn(words[0]);
    else command?.(words);
    return command !== undefined || name === '@openAd';
  }

  /** Shows a line on the performance panel, as long as that is there. */
  static trace(text: string): void {
    PerformancePanel.find()?.trace(text);
  }
}
