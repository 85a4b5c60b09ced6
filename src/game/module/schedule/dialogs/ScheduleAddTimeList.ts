import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import type { ScheduleExpConf } from '#config/rows/schedule';
import { App } from '#core/App';
import { formatLang, StringUtils } from '#core/texts/StringUtils';
import type { Parts } from '#engine';
import { kindName } from '../themes.ts';

export const canChoose = ({ type, num }: ScheduleExpConf) =>
  ScheduleConfHelp.getScheduleTaskTypeList(type).length >= num;

export interface ScheduleAddTimeList extends Parts<'ScheduleAddTimeListSkin'> {}

/** How long a trip may take, and what it brings then. */
export class ScheduleAddTimeList extends BaseItemRender<ScheduleExpConf> {
  constructor() {
    super();
    this.skinName = 'ScheduleAddTimeListSkin';
    this.touchChildren = false;
  }

  override set selected(value: boolean) {
    super.selected = value;
    this.imgSelected.visible = value;
  }
  override get selected(): boolean {
    return super.selected;
  }

  protected override dataChanged(): void {
    const row = this._data;
    if (!row) return;
    this.labTime.text = `${row.time}${App._T.find('SEC')}`;
    const markup = formatLang(App._T.find('ScheduleTips10'), kindName(row.type), row.exp);
    this.labExp.textFlow = StringUtils.parseHtmlText(markup);
    this.grpLock.visible = !canChoose(row);
  }
}
