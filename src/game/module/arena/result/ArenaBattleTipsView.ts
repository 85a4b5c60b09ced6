import { showVerdict } from '#common/battle/showVerdict';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import type { Callback } from '#core/CallFunc';
import { getClotheAttrIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { Actor } from '#proto/gen/arena';
import { claimFight } from './claimFight.ts';
import type { ArenaBattleTipsRow, BattleResultData } from './fastResult.ts';

export interface ArenaBattleTipsView extends Parts<'PVPResuleTipsViewSkin'> {}

/** How a fight has ended. The tap that closes it claims what it has brought. */
export class ArenaBattleTipsView extends BaseUxView {
  private goOn: () => void = () => {};

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PVPResuleTipsViewSkin';
  }

  override open(
    rows: readonly ArenaBattleTipsRow[],
    data: BattleResultData,
    totals: readonly [number, number],
    showBg: boolean,
    closeFn?: Callback | null,
    receiver?: unknown,
    opponent?: Actor,
  ): void {
    super.open();
    UxUtils.setList(this.list, rows);
    [this.labScore0.text, this.labScore1.text] = totals.map(String) as [string, string];
    this.goOn = () => {
      claimFight(data, opponent, showBg);
      closeFn?.call(receiver);
    };
    showVerdict(this, data.result, showBg, () => this.addTouchEvent(this, this.leave));
  }

  private leave(): void {
    this.closeSelf();
    this.goOn();
  }
}

export interface ArenaBattleTipsList extends Parts<'PVPResuleTipsListSkin'> {}

/** What both have scored for one theme. */
export class ArenaBattleTipsList extends BaseItemRender<ArenaBattleTipsRow> {
  constructor() {
    super();
    this.skinName = 'PVPResuleTipsListSkin';
  }

  protected override dataChanged(): void {
    if (!this._data) return;
    const { id, name, head, headFrame, curTotalScore, theme } = this._data;
    const sides = [
      [this.head0, this.labName0, this.labPower0],
      [this.head1, this.labName1, this.labPower1],
    ] as const;
    for (const [i, [headCom, labName, labPower]] of sides.entries()) {
      headCom.data = { actorId: id[i]!, head: head[i] || 0, headFrame: headFrame[i] || 1 };
      labName.text = name[i]!;
      labPower.text = `${curTotalScore[i]}`;
    }
    this.imgAttr.source = getClotheAttrIcon(theme);
  }
}
