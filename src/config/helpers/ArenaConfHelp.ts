import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { registerClasses } from '#core/classes';
import { RoleAttrConst } from '#core/RoleAttrConst';
import type { PropValue } from '#proto/gen/comm';
import { derived, table } from '../ConfigUtil.ts';
import type { ArenaCommConf, ArenaRankConf, ArenaSeasonConf, ArenaShopConf } from '../rows/arena.ts';
import type { Award } from '../rows/award.ts';
import { awardsFor, UNRANKED } from '../rules/ladder.ts';

type Theme = 'charm' | 'grace' | 'lively';

/** The ladder's tables. */
export class ArenaConfHelp {
  /** The tab that was last open in the ladder's shop: 0 for this season, more for past ones. */
  static shopTabIndex = 0;

  static getArenaSeasonConf(season: number): ArenaSeasonConf | undefined {
    return table('ArenaSeasonConf')[season];
  }

  static getArenaShopConf(goodsId: number): ArenaShopConf | undefined {
    return table('ArenaShopConf')[goodsId];
  }

  static getArenaRankConf(dan: number): ArenaRankConf | undefined {
    return table('ArenaRankConf')[dan];
  }

  static getArenaCommConf(): ArenaCommConf {
    return table('ArenaCommConf');
  }

  static getArenaWeekAwards(dan: number, rank: number): readonly Award[] {
    return awardsFor(table('ArenaWeekAwardConf')[dan], rank);
  }

  static getArenaSeasonAward(dan: number, rank: number): readonly Award[] {
    return awardsFor(table('ArenaSeasonAwardConf')[dan], rank);
  }

  static getArenaDanUpAwardConf(dan: number): readonly Award[] {
    return table('ArenaDanUpAwardConf')[dan]?.awards ?? [];
  }

  static get arenaShopMap(): Map<number, ArenaShopConf[]> {
    return shopBySeason();
  }

  /** What a season sells. Whoever sorts the list sorts it for everybody. */
  static getArenaShopList(season: number): ArenaShopConf[] | undefined {
    return shopBySeason().get(season);
  }

  static getArenaRank(rank: number): string {
    return rank === UNRANKED ? App._T.find('ArenaTips18') : `${rank}`;
  }

  /** The attribute that a theme (1, 2 or 3) asks for, by its key. */
  static getThemeStrById(theme: number): Theme {
    return RoleAttrConst.AttrName[theme + 3] as Theme;
  }

  /** What the server has reckoned, by attribute. Of two values for one the later counts. */
  static getThemeAttrs(values: readonly PropValue[]): Record<number, number> {
    const attributes: Record<number, number> = { [AttrEnum.charm]: 0, [AttrEnum.grace]: 0, [AttrEnum.lively]: 0 };
    for (const { type, value } of values) attributes[type] = value ?? 0;
    return attributes;
  }
}

const shopBySeason = derived(() => {
  const seasons = new Map<number, ArenaShopConf[]>();
  for (const row of Object.values(table('ArenaShopConf'))) {
    seasons.set(row.season, [...(seasons.get(row.season) ?? []), row]);
  }
  return seasons;
});

registerClasses({ ArenaConfHelp });
