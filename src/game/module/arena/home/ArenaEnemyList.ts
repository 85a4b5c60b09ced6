import { ViewConf } from '#common/ViewConf';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { App } from '#core/App';
import { addButtonClickSound, addButtonShader } from '#core/utils/touch';
import type { Parts, StageTouch } from '#engine';
import { color, role } from '#engine/skin';
import type { Actor, RankInfo } from '#proto/gen/arena';
import { badgeOf, danName } from '../ArenaDanList.ts';
import { eBuyReason } from './ArenaBuyChallengeTipsView.ts';

/** Who saved both outfits may fight. */
const OUTFITS = 2;

export interface ArenaEnemyList extends Parts<'ArenaEnemyListSkin'> {}

/** Somebody to challenge: on gold when she stands a dan higher. */
export class ArenaEnemyList extends BaseItemRender<Actor> {
  constructor() {
    super();
    this.skinName = 'ArenaEnemyListSkin';
    addButtonShader(this);
    addButtonClickSound(this);
  }

  protected override onAdded(): void {
    super.onAdded();
    this.addTouchEvent(this.roleCom, this.look);
    this.addTouchEvent(this.imgSee, this.look);
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { name, head, headFrame, actorId, rankInfo } = this._data;
    const { dan = 0, rank = 0, power = 0 } = rankInfo ?? {};
    this.name = `enemy_${this.itemIndex}`;
    const isAbove = dan > (App.getModel('ArenaModel').getArenaInfo()?.rank?.dan ?? 0);
    const ground = isAbove ? 'yellow' : 'gray';
    this.imgBg.source = `arena_view_json.bg_jjtz_${ground}`;
    this.imgWord.source = `arena_view_json.bgwb_jjtz_${ground}`;
    this.imgName.source = `arena_view_json.bgname_jjtz_${ground}`;
    this.imgCaption.source = `arena_view_json.wb_${isAbove ? 'jjtz' : 'tz'}`;
    this.imaDan.source = badgeOf(dan);
    this.labName.text = name;
    this.roleCom.data = { head, headFrame, actorId };
    App.DisplayUtils.setVisibleAndLayout(this.labPlace, !isAbove);
    this.labDanRank.text = isAbove ? danName(dan) : ArenaConfHelp.getArenaRank(rank);
    this.labDanRank.textColor = isAbove ? color.gold[700] : color.plum[500];
    this.labStrength.text = `${power}`;
    this.labStrength.textColor = isAbove ? color.blush[600] : role.text;
  }

  /** What she wears. */
  private look(touch: StageTouch): void {
    touch.stopPropagation();
    const { theme } = App.getModel('ArenaModel').getArenaInfo()?.base ?? {};
    App.ViewMgr.open(ViewConf.ArenaDetailsTipsView, [this._data, theme]);
  }

  protected override onClick(touch: StageTouch): void {
    super.onClick(touch);
    const model = App.getModel('ArenaModel');
    const info = model.getArenaInfo();
    if (!info || !this._data) return;
    if (info.suitList.length < OUTFITS) App.ViewMgr.open(ViewConf.ArenaUpdataAttrTipsView);
    else if (!model.getChallengeCount()) App.ViewMgr.open(ViewConf.ArenaBuyChallengeTipsView, [eBuyReason.NONE_LEFT]);
    else {
      const before = { self: copy(info.rank), enemy: copy(this._data.rankInfo) };
      App.getCtrl('ArenaCtrl').CArenaChallenge(this.itemIndex + 1, before, this._data);
    }
  }
}

const copy = (rank: RankInfo | null): RankInfo => ({ dan: 0, rank: 0, power: 0, ...rank });
