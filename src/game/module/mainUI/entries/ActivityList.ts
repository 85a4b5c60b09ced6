import { ClientReportDataType } from '#common/report/events';
import { Reporter } from '#common/report/Reporter';
import { whatShePays } from '#common/report/whatShePays';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { ViewConf, type ViewConfEntry } from '#common/ViewConf';
import { UIOperationConfHelp } from '#config/helpers/UIOperationConfHelp';
import type { EntryConf } from '#config/rows/mainUI';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { Collection, type ItemTap, type List } from '#engine';
import type { AidCity1 } from '../panels/AidCity1.ts';

/** Its number in the table of entries. */
const COLUMN = 2;

/** The activities at the left of the main screen. One that has ended stays until the player can see it go. */
export class ActivityList {
  readonly listDataProvider = new Collection<EntryConf>();
  /** Of the rows that are asked to go: an earlier question doesn't count any more. */
  private asked = 0;

  constructor(private readonly list: List) {
    list.collection = this.listDataProvider;
  }

  update(): void {
    const rows = entries();
    if (rows.length >= this.listDataProvider.length) UxUtils.replaceAC(this.listDataProvider, rows);
  }

  /** Those that have ended fade; when the last has, the others close up. */
  updateWithFade(): void {
    const question = ++this.asked;
    const rows = [...this.list.madeRows] as unknown as AidCity1[];
    let waiting = rows.length;
    const refresh = () => UxUtils.replaceAC(this.listDataProvider, entries());
    if (!waiting) return void refresh();
    for (const row of rows) {
      row.setCloseAnim(() => {
        if (--waiting === 0 && question === this.asked) refresh();
      });
    }
  }
}

/** With the privilege cards, the operator counts who looks at them: those who have paid before, and who has which card. */
export function openActivity({ item: { sysId, entrance } }: ItemTap<EntryConf>): void {
  if (sysId === SystemInfo.WEIFARE_MONTH_CARD) {
    Reporter.log(ClientReportDataType.mainMonthCard, -1, whatShePays());
  }
  if (sysId) GameWinManager.setWinID(sysId);
  else App.ViewMgr.open((ViewConf as Record<string, ViewConfEntry>)[entrance[0]]);
}

function entries(): EntryConf[] {
  return UIOperationConfHelp.getMainuiConfs()[COLUMN] ?? [];
}
