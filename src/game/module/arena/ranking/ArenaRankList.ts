import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { UNRANKED } from '#config/rules/ladder';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Parts, Texture } from '#engine';
import { color, role } from '#engine/skin';
import type { Actor } from '#proto/gen/arena';
import { badgeOf } from '../ArenaDanList.ts';

/** Words on a light rung, and on the player's own, which is dark until it is chosen. */
const INKS = {
  light: { name: role.text, strength: color.blush[600], percent: color.gold[700] },
  dark: { name: '#FFF4DC', strength: '#FFE49A', percent: '#FFE49A' },
};
/** So many get a medal. */
const MEDALS = 3;

/** Somebody on the list. The player's own picture may be there already. */
export type RankRow = Partial<Omit<Actor, 'head'>> & { head?: number | Texture };

export interface ArenaRankList extends Parts<'ArenaRankListSkin'> {}

/** A rung of the ladder: who stands there. */
export class ArenaRankList extends BaseItemRender<RankRow> {
  constructor() {
    super();
    this.skinName = 'ArenaRankListSkin';
    this.invalidateState();
  }

  get dataInfo(): RankRow | null {
    return this._data;
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { head, headFrame, actorId, name = '', rankInfo, attr } = this._data;
    this.roleHeadCom.data = { head: head ?? 0, headFrame: headFrame ?? 1, actorId: actorId ?? 0 };
    this.labRoleName.text = name;
    this.grpRank1.visible = this.imgRank.visible = false;
    this.imgDanLevel.source = badgeOf(rankInfo?.dan);
    App.DisplayUtils.setVisibleAndLayout(this.imgDanLevel, (rankInfo?.rank ?? UNRANKED) !== UNRANKED);
    if (!rankInfo) {
      this.grpRank.visible = true;
      this.labRank.text = App._T.find('ArenaTips34');
      this.labDanLevel.text = '无排名';
      this.showStrength(0);
      return;
    }
    this.labDanLevel.text = ArenaConfHelp.getArenaRank(rankInfo.rank);
    const { theme = [] } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
    const own = ArenaConfHelp.getThemeAttrs(attr?.propValues ?? []);
    this.showStrength(rankInfo.power || theme.reduce((sum, one) => sum + (own[one + 3] ?? 0), 0));
    this.setRank(this.itemIndex + 1);
  }

  private showStrength(strength: number): void {
    this.labStrength.text = formatLang(App._T.find('ArenaTips17'), strength);
  }

  setRank(position: number): void {
    const hasMedal = position >= 1 && position <= MEDALS;
    this.grpRank1.visible = false;
    this.imgRank.visible = hasMedal;
    this.grpRank.visible = !hasMedal;
    if (hasMedal) this.imgRank.source = `arena_view_json.ui_No.${position}`;
    else this.labRank.text = `${position}`;
  }

  override invalidateState(): void {
    super.invalidateState();
    this.imgDanDi.source = `arena_view_json.ui_tab_0${this.selected ? 1 : 2}`;
    this.imgEff.visible = this.imgBg.visible = this.selected;
    this.write();
  }

  private write(): void {
    const { name, strength, percent } = this.imgBg2.visible && !this.selected ? INKS.dark : INKS.light;
    this.labRoleName.textColor = this.labDanLevel.textColor = name;
    this.labStrength.textColor = strength;
    this.labRank1.textColor = percent;
  }

  /** The player's own rung: with a text it says how far up the whole list she is. */
  setMyInfo(text?: string): void {
    this.imgBg2.visible = true;
    this.write();
    this.imgBg1.visible = this.imgRank.visible = this.grpRank.visible = false;
    this.grpRank1.visible = text !== undefined;
    this.labRank1.text = text ?? '';
  }
}
