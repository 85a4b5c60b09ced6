import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import type { Parts } from '#engine';
import type { RankInfo } from '#proto/gen/arena';

const NO_BADGE = 'arenaDan0_png';

/** The badge and the name of a dan; both exist for whoever has none. */
export const badgeOf = (dan = 0) => ArenaConfHelp.getArenaRankConf(dan)?.icon ?? NO_BADGE;
export const danName = (dan = 0) => ArenaConfHelp.getArenaRankConf(dan)?.name ?? '无段位';

export interface ArenaDanList extends Parts<'ArenaDanListSkin'> {}

/** Somebody's dan. */
export class ArenaDanList extends BaseItemRender<Pick<RankInfo, 'dan'>> {
  constructor() {
    super();
    this.skinName = 'ArenaDanListSkin';
    this.touchEnabled = false;
  }

  protected override dataChanged(): void {
    this.setData(this._data?.dan);
  }

  setData(dan?: number): void {
    this.labDanLevel.text = danName(dan);
    this.imgDanLevel.source = badgeOf(dan);
  }
}
