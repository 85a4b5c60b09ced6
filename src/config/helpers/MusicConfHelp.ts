import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';

export class MusicConfHelp {
  /** The resource of a piece of music (kind 1) or of an effect (2). */
  static getMusicUrl(id: number, kind: number): string {
    return table('MusicConf')[kind]![id]!.resName;
  }
}

registerClasses({ MusicConfHelp });
