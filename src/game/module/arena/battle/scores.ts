import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { bigTypeOf, eClosetSlot, eClosetSlotName, eClotheType } from '#config/outfits/closetTypes';
import { App } from '#core/App';
import type { ChallengeData, Suit } from '#proto/gen/arena';
import type { PropValue } from '#proto/gen/comm';

const { CL_HAIR, CL_COAT, CL_SKIRT, CL_CLOTHES, CL_PANTS, CL_MAKEUP, CL_JEWELRY, CL_SOCKS, CL_SHOE } = eClotheType;
/** From the head down; the last are shown first. */
const ORDER = [CL_HAIR, CL_COAT, CL_SKIRT, CL_MAKEUP, CL_JEWELRY, CL_SOCKS, CL_SHOE];

export interface ScoreRow {
  label: string;
  score: number;
}

/** What one side scores in a round. */
export interface RoundScore {
  /** What she has by herself and by her cards, before a garment is counted. */
  base: number;
  rows: ScoreRow[];
  total: number;
}

const attribute = (values: readonly PropValue[], type: number) => values.find(value => value.type === type)?.value ?? 0;

export function roundScore(fighter: ChallengeData | null, round: number, theme: number): RoundScore {
  const type = theme + 3;
  const suit = fighter?.suitList[round];
  const own = attribute(fighter?.propValues ?? [], type) || Number(App.getModel('RoleModel').attrValue(type) ?? 0);
  const base = own + cardsValue(suit, type);
  const groups = new Map<number, number>();
  let clothes = 0;
  for (const { id, propValues } of suit?.clothesList ?? []) {
    const group = bigTypeOf(ClosetConfHelp.getClosetConf(id).slot);
    const value = attribute(propValues, type);
    groups.set(group, (groups.get(group) ?? 0) + value);
    clothes += value;
  }
  return { base, rows: rowsOf(groups), total: base + clothes };
}

function cardsValue(suit: Suit | undefined, type: number): number {
  let sum = 0;
  for (const { propValues, skillProps } of suit?.cardSlots ?? []) {
    sum += attribute(propValues, type);
    for (const skill of skillProps) sum += Math.floor(attribute(skill.propValues, type));
  }
  return sum;
}

/** Top and bottom count together, in the dress's place. */
function rowsOf(groups: ReadonlyMap<number, number>): ScoreRow[] {
  const of = (group: number) => groups.get(group) ?? 0;
  return ORDER.map(group => {
    if (group === CL_SKIRT && of(CL_CLOTHES)) return { label: '上下装', score: of(CL_CLOTHES) + of(CL_PANTS) };
    const slot = group === CL_JEWELRY ? eClosetSlot.CLS_JEWELRY_All : (group as number as eClosetSlot);
    return { label: eClosetSlotName[slot], score: of(group) };
  });
}
