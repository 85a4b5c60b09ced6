import { ownHead } from '#common/widgets/heads/ownHead';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ease, type Group, type Parts, Tween } from '#engine';
import type { Actor, RankInfo } from '#proto/gen/arena';
import { badgeOf, danName } from '../ArenaDanList.ts';
import type { BattleResultData } from './fastResult.ts';

/** Half of the way from one place to the other. */
const HALF = 500;

export interface BattleResultView extends Parts<'BattleResultPanelSkin'> {}

/** Where both stand after a fight that the player has won. They change places, if there is something to change. */
export class BattleResultView extends BaseUxView {
  private isMoving = false;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'BattleResultPanelSkin';
  }

  override open(data: BattleResultData, selfName: string, enemy: Actor | undefined, showBg: boolean): void {
    super.open();
    const { result, score, rankInfo, preRankInfo } = data;
    const { self: before, enemy: other } = preRankInfo;
    this.grpBg.visible = showBg;
    this.labResult.text = result ? '胜利' : '失败';
    this.labDes.visible = !result;
    this.imgDan.source = badgeOf(rankInfo?.dan);
    this.labScore.text = `本次评分:${score}`;
    this.labName0.text = enemy?.name ?? '';
    this.labName1.text = selfName;
    this.showStanding(0, other);
    this.showStanding(1, before);
    this.head0.data = { head: enemy?.head ?? 0, headFrame: enemy?.headFrame ?? 1, actorId: enemy?.actorId ?? 0 };
    this.head1.data = ownHead();
    this.addTouchEvent(this, this.leave);

    const hasRisen = (rankInfo?.dan ?? 0) > before.dan;
    const wasBelow = isHigher(other, before);
    if (hasRisen || (result && wasBelow)) this.exchange(before, other, rankInfo);
    else this.closeSelf();
  }

  private showStanding(i: 0 | 1, { dan, rank }: RankInfo): void {
    this[`labRank${i}`].text = `${danName(dan)}\n段位排名：${ArenaConfHelp.getArenaRank(rank)}`;
    this[`imgDan${i}`].source = badgeOf(dan);
  }

  private exchange(before: RankInfo, other: RankInfo, now: RankInfo | null): void {
    this.isMoving = true;
    const places = [this.grpRank0.y, this.grpRank1.y] as const;
    const middle = (places[0] + places[1]) / 2;
    const move = (i: 0 | 1, standing: RankInfo) =>
      Tween.get<DisplayObject>(this[`grpRank${i}`], { override: true })
        .to({ y: middle }, HALF, Ease.sineOut)
        .call(() => this.showStanding(i, standing))
        .to({ y: places[1 - i] }, HALF, Ease.sineIn);
    move(0, before);
    move(1, now ?? other).call(() => {
      this.isMoving = false;
    });
  }

  private leave(): void {
    if (this.isMoving) return;
    this.grpRank.visible = false;
    this.closeSelf();
  }

  override close(): void {
    super.close();
    for (const panel of [this.grpRank0, this.grpRank1]) Tween.removeTweens(panel);
  }
}

/** Places are counted within each dan. */
const isHigher = (a: RankInfo, b: RankInfo) => a.dan > b.dan || (a.dan === b.dan && a.rank < b.rank);
