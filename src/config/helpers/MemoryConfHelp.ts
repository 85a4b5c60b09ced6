import { App } from '#core/App';
import { registerClasses } from '#core/classes';
import { table } from '../ConfigUtil.ts';
import type { RecollectionPicConf } from '../rows/memory.ts';

export class MemoryConfHelp {
  /** The pictures that the player owns. */
  static getPicList(): RecollectionPicConf[] {
    const memory = App.getModel('MemoryModel');
    return Object.values(table('RecollectionPicConf') ?? {}).filter(({ picId }) => memory.getIsPicId(picId));
  }
}

registerClasses({ MemoryConfHelp });
