import type { eHomework, PassQuestConf } from '#config/rows/passCheck';
import type { Quest } from '#proto/gen/pass';
import { total } from '../deeds.ts';
import type { Player } from '../Player.ts';
import { table } from '../tables.ts';

/** How much had been done when it was given, and the stages claimed. */
export interface Homework {
  begun: number;
  claimed: number;
}

/** By the ids of the quests. */
export type Satchel = Record<number, Homework>;

const rows = () => Object.values(table('PassQuestConf'));
/** What was written after she got hers comes with the next. */
const inside = (satchel: Satchel) => rows().filter(({ id }) => satchel[id]);
const stagesOf = ({ id }: PassQuestConf) => Object.values(table('PassQuestStageConf')[id] ?? {});

/** New homework of these kinds: deeds count from now on. What has been done `ahead` counts too. */
export function handOut(player: Player, kinds: readonly eHomework[], ahead: Record<number, number> = {}): Satchel {
  const given = rows().filter(({ type }) => kinds.includes(type));
  return Object.fromEntries(
    given.map(({ id, target }) => [id, { begun: total(player, target) - (ahead[id] ?? 0), claimed: 0 }]),
  );
}

export const records = (player: Player, satchel: Satchel): Quest[] =>
  inside(satchel).map(row => record(player, satchel, row));

/** What a deed has changed: nothing of what is finished. */
export function changed(player: Player, satchel: Satchel, deed: number): Quest[] {
  return inside(satchel)
    .filter(row => row.target === deed && satchel[row.id]!.claimed < stagesOf(row).length)
    .map(row => record(player, satchel, row));
}

/** Takes the next stage of one, or with id 0 all that have been reached. Gives the experience: 0 when there is none. */
export function handIn(player: Player, satchel: Satchel, id: number, isPaid: boolean): number {
  let exp = 0;
  for (const row of inside(satchel)) {
    if ((id && row.id !== id) || (row.isExtra && !isPaid)) continue;
    const { process, awardedStage } = record(player, satchel, row);
    const reached = stagesOf(row)
      .slice(awardedStage, id ? awardedStage + 1 : undefined)
      .filter(({ targetCount }) => process >= targetCount);
    satchel[row.id]!.claimed += reached.length;
    for (const stage of reached) exp += stage.exp;
  }
  return exp;
}

function record(player: Player, satchel: Satchel, row: PassQuestConf): Quest {
  const { begun, claimed } = satchel[row.id]!;
  const most = stagesOf(row).at(-1)?.targetCount ?? 0;
  return { id: row.id, process: Math.min(total(player, row.target) - begun, most), awardedStage: claimed };
}
