import { App } from '../App.ts';
import { needClass } from '../findClass.ts';

/** Where the row of an item stands, by the kind of the item. */
const rows: Record<number, (id: number) => { name: string } | undefined> = {
  1: id => App._C.find('VirtualDataConf')?.[1]?.[id],
  2: id => App._C.find('ItemConf')?.[id],
  6: id => needClass('ClosetConfHelp').getClosetConf(id),
  7: id => needClass('ClosetConfHelp').getSuitConf(id),
  8: id => needClass('ClosetConfHelp').getClosetConf(id),
  13: id => needClass('FetterConfHelp').getStoryRewardConf(id),
  14: id => needClass('FetterConfHelp').getFetterChatConf(id),
  15: id => needClass('FetterConfHelp').getManConf(id),
  16: id => needClass('HeadFrameConfHelp').getConf(id),
};

/** The name to show for an item of any kind; undefined for an unknown one. */
export function getItemName(id: number, itemType: number): string | undefined {
  return rows[itemType]?.(id)?.name;
}
