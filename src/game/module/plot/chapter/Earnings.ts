import { ePlotTarget, type PlotSectionConf } from '#config/rows/plot';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { formatLang } from '#core/texts/StringUtils';
import { TimeFormat } from '#core/time/dateTexts';
import type { PlotList } from './PlotList.ts';

const SECOND = 1000;
/** Nobody counts down longer than that. */
const MOST = 100 * 3600 * SECOND;

/** What the shops still have to earn before the story goes on, in the row of its section. */
export class Earnings {
  constructor(
    private readonly parts: PlotList,
    private readonly row: () => PlotSectionConf,
  ) {}

  show(): void {
    App.TimerMgr.remove(this.tick, this.parts);
    const [kind, , count] = this.row().target;
    if (kind !== ePlotTarget.GOLD && kind !== ePlotTarget.HEART_COINS) return;
    this.parts.eTips1Label.text = formatLang(
      App._T.find('plotTips4'),
      count,
      kind === ePlotTarget.GOLD ? '金币' : '心币',
    );
    this.parts.eProgress.maximum = count;
    this.tick();
  }

  /** Runs on the row, so that it ends with that. */
  private readonly tick = () => {
    const { eProgress, eTips2Label, eTimeLabel, eOkBtn, eSpeedBtn } = this.parts;
    const row = this.row();
    const [, , count] = row.target;
    const plot = App.getModel('PlotModel');
    if (plot.isPassed(row.id)) {
      eProgress.value = count;
      eTips2Label.text = `${count}/${count}`;
      eTimeLabel.text = '';
      return;
    }
    const perSecond = this.perSecond;
    const left = plot.getEndTime(row, perSecond) - App.GameLogic.serverTime;
    const had = Math.min(plot.getProgress(), count);
    const isDone = perSecond > 0 && (left <= 0 || had === count);
    const earned = isDone ? count : perSecond ? Math.max(0, Math.floor(count - (left / SECOND) * perSecond)) : had;
    eProgress.value = earned;
    eTips2Label.text = `${earned}/${count}`;
    eOkBtn.visible = isDone && row.id === plot.getSectionId();
    eSpeedBtn.visible = eTimeLabel.visible = !eOkBtn.visible;
    const isLong = left >= MOST;
    const time = isLong
      ? App._T.find('plotTips5')
      : App.DateUtils.getFormatBySecond(Math.ceil(Math.max(0, left) / SECOND), TimeFormat.CLOCK);
    eTimeLabel.text = formatLang(App._T.find('plotTips6'), time);
    if (!isDone && !isLong) App.TimerMgr.doTimer(SECOND, 1, this.tick, this.parts);
  };

  private get perSecond(): number {
    const attribute = this.row().target[0] === ePlotTarget.GOLD ? AttrEnum.goldCoinSpeed : AttrEnum.starCoinSpeed;
    return Number(App.getModel('RoleModel').attrValue(attribute) ?? 0) / 3600;
  }
}
