import { ClosetConfHelp } from '../helpers/ClosetConfHelp.ts';
import { eItemType } from '../itemTypes.ts';
import type { Award } from '../rows/award.ts';

/** The suit that the first garment among the awards belongs to: windows show the player all of it. */
export function prizeSuit(awards: readonly Award[]): number | undefined {
  const garment = awards.find(({ type }) => type === eItemType.CLOTHES);
  return garment && ClosetConfHelp.getClosetConf(garment.id)?.suitId;
}
