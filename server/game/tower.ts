import type { Award } from '#config/rows/award';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on, type Start } from '../feature.ts';
import { type ContestOutfit, isAdmitted, powerOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { built, mayUse } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, seconds } from '../time.ts';
import { climbs, leaders, ranking } from '../towers/rankings.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** By attribute: 1 charm, 2 grace, 3 lively. */
    tower: Record<number, Climb>;
  }
}

/** How far she has come in one of the towers. */
export interface Climb {
  /** The floors that she has cleared. */
  level: number;
  outfit: ContestOutfit;
  /** When she began, and how many days she had needed when she cleared the last one. */
  since: number;
  days: number;
  /** What she has won and not yet been shown. */
  won: Award[];
}

const TOWERS = [1, 2, 3];

built.add(SystemInfo.TOWER);

/** Three lighthouses that are climbed once, floor by floor, each for another theme. */
export default feature({
  name: 'tower',
  order: 70,
  create: firstClimbs,

  age(climbs, passed) {
    for (const climb of Object.values(climbs)) if (climb.since) climb.since -= passed;
  },

  enter(player) {
    climbs(player);
    tellTowers(player, TOWERS);
  },

  requests: [
    on(ProtoMap.towerSaveSuit, (player, { attrType, suit }) => {
      const climb = climbOf(player, attrType);
      if (!climb) return;
      if (!isAdmitted(player, suit)) return tell(player, '这套搭配不能上塔');
      climb.outfit = suit;
      tellTowers(player, [attrType]);
    }),

    /** What she wins is paid when she has seen the show. */
    on(ProtoMap.towerChallenge, (player, { attrType }) => {
      const climb = climbOf(player, attrType);
      if (!climb) return undefined;
      const floor = table('TowerConf')[attrType]![climb.level + 1];
      if (!floor || !climb.outfit.clothesList.length) {
        return tell(player, floor ? '先配好一身再上塔' : '已全部通关');
      }
      climb.since ||= seconds();
      const power = powerOf(player, climb.outfit, attrType);
      const result = power >= floor.power;
      if (result) {
        climb.won.push(...floor.awards);
        reach(player, climb, floor.level);
      }
      return { result, power, attrType, level: climb.level };
    }),

    on(ProtoMap.towerGetChallengeAward, (player, { attrType }) => {
      const climb = climbOf(player, attrType);
      if (!climb) return;
      payOut(player, [climb]);
      // She may be the leader now, or have gone on as such.
      player.push(ProtoMap.towerSRankList, leaders(player, attrType));
    }),

    on(ProtoMap.towerCRankList, (player, { attrType, isFirst }) => {
      if (isFirst && isAllowed(player)) {
        // The page was closed during the show.
        payOut(player, Object.values(player.state('tower')));
        for (const tower of TOWERS) player.push(ProtoMap.towerSRankList, leaders(player, tower));
      } else if (!isFirst && climbOf(player, attrType)) {
        player.push(ProtoMap.towerSRankList, ranking(player, attrType));
      }
    }),
  ],
});

const isAllowed = (player: Player) => mayUse(player, SystemInfo.TOWER);

/** In silence where there is no such tower. */
const climbOf = (player: Player, tower: number): Climb | undefined =>
  isAllowed(player) ? player.state('tower')[tower] : undefined;

function reach(player: Player, climb: Climb, level: number): void {
  climb.level = level;
  climb.days = Math.floor((seconds() - climb.since) / DAY) + 1;
  climbs(player);
}

/** All at once, so that they are shown together. */
function payOut(player: Player, climbs: readonly Climb[]): void {
  const won = climbs.flatMap(climb => climb.won.splice(0));
  if (won.length) award(player, won);
}

/** Also those that she hasn't begun: without them their doors stay shut. */
function tellTowers(player: Player, towers: readonly number[]): void {
  const towerList = towers.map(attrType => {
    const { level, outfit: suit } = player.state('tower')[attrType]!;
    return { attrType, level, suit };
  });
  player.push(ProtoMap.towerInfo, { towerList });
}

/** After some weeks: a few floors of one tower, all but the last of another, the third untouched. */
const PLAYED: Record<number, { level: number; clothes: number[]; card: number; days: number }> = {
  1: { level: 6, clothes: [10018, 20018, 30018, 70018, 100018, 110018, 210018], card: 10018, days: 16 },
  3: { level: 19, clothes: [10019, 20019, 30019, 70019, 130019, 140019, 230019], card: 10020, days: 25 },
};

function firstClimbs(start: Start): Record<number, Climb> {
  return Object.fromEntries(
    TOWERS.map((tower): [number, Climb] => {
      const { level = 0, clothes = [], card, days = 0 } = (start === 'played' && PLAYED[tower]) || {};
      const outfit = {
        clothesList: clothes.map(id => ({ id })),
        cardSlots: card ? [{ slotId: 1, cardId: card }] : [],
      };
      return [tower, { level, outfit, since: days && seconds() - days * DAY, days, won: [] }];
    }),
  );
}

/** "@tower 3 19": as if she had cleared so many floors of the lively tower. */
commands.set('tower', (player, [tower, level]) => {
  const climb = player.state('tower')[Number(tower)];
  const top = Object.keys(table('TowerConf')[Number(tower)] ?? {}).length;
  if (!climb || !(Number(level) >= 0)) return;
  climb.since ||= seconds();
  reach(player, climb, Math.min(Math.floor(Number(level)), top));
  tellTowers(player, [Number(tower)]);
});
