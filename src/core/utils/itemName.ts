import { App } from '../App.ts';
import { type NamedRow, neighbourClass } from '../neighbours.ts';

/** Where the row of an item stands, by the kind of the item. */
const rows: Record<number, (id: number) => NamedRow | undefined> = {
  1: id => App._C.find('VirtualDataConf')?.[1]?.[id],
  2: id => App._C.find('ItemConf')?.[id],
  6: id => neighbourClass('ClosetConfHelp').getClosetConf(id),
  7: id => neighbourClass('ClosetConfHelp').getSuitConf(id),
  8: id => neighbourClass('ClosetConfHelp').getClosetConf(id),
  13: id => neighbourClass('FetterConfHelp').getStoryRewardConf(id),
  14: id => neighbourClass('FetterConfHelp').getFetterChatConf(id),
  15: id => neighbourClass('FetterConfHelp').getManConf(id),
  16: id => neighbourClass('HeadFrameConfHelp').getConf(id),
};

/** The name to show for an item of any kind; undefined for an unknown one. */
export function getItemName(id: number, itemType: number): string | undefined {
  return rows[itemType]?.(id)?.name;
}
