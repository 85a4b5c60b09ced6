import { flyToPurse } from '#common/widgets/money/toPurse';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { eItemType } from '#config/itemTypes';
import { App } from '#core/App';
import { RoleAttrConst } from '#core/RoleAttrConst';
import type { PlotList } from './PlotList.ts';

/** So often it is asked whether she would see it, and so long it takes. */
const [LOOK, FLIGHT] = [200, 700];

/** What a section has paid flies to her purse from its stop, as soon as she sees both. */
export class Pay {
  private stop: PlotList | null = null;

  /** `isSeen`: nothing lies over the way. */
  constructor(private readonly isSeen: () => boolean) {}

  get isOver(): boolean {
    return !this.stop;
  }

  comeFrom(stop: PlotList): void {
    this.stop = stop;
    App.TimerMgr.doTimer(LOOK, 0, this.fly, this);
  }

  private fly(): void {
    const { stop } = this;
    if (!stop || !this.isSeen()) return;
    App.TimerMgr.remove(this.fly, this);
    const money = PlotConfHelp.getPlotSectionConf(stop.data!.id)!.awards.filter(
      ({ type }) => type === eItemType.VIRTUAL_MONEY,
    );
    flyToPurse(money.map(({ id }) => ({ attribute: RoleAttrConst.getVirtualTypeKey(id), from: stop.imgStop })));
    App.TimerMgr.doTimer(FLIGHT, 1, this.end, this);
  }

  end(): void {
    this.stop = null;
    App.TimerMgr.removeAll(this);
  }
}
