import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ownHead } from '#common/widgets/heads/ownHead';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { type Parts, Tween } from '#engine';

export interface MatchTrialBattleTipsRow {
  /** As the server has reckoned it. */
  curTotalScore: number;
  /** 1 charm, 2 grace, 3 lively; 0 for none. */
  theme: number;
}

export interface MatchTrialBattleTipsList extends Parts<'PVEResuleTipsListSkin'> {}

/** The player, and what her outfit was worth. */
export class MatchTrialBattleTipsList extends BaseItemRender<MatchTrialBattleTipsRow> {
  private readonly count = { score: 0 };

  constructor() {
    super();
    this.skinName = 'PVEResuleTipsListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { curTotalScore, theme } = this._data;
    this.head.data = ownHead();
    this.labName.text = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
    this.imgAttr.visible = theme > 0;
    this.imgAttr.source = theme ? getClotheAttrIcon(theme) : '';
    this.labPower.left = theme ? 236 : 178;
    this.countTo(curTotalScore);
  }

  private countTo(score: number): void {
    const show = () => {
      this.labPower.text = `${Math.round(this.count.score)}`;
    };
    Tween.get(this.count, { override: true, onChange: show }).to({ score }, 500);
  }
}
