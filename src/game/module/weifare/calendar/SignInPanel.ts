import { WeifareEvents } from '#common/events/WeifareEvents';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { BaseUxComponent } from '#core/windows/BaseUxComponent';
import type { Parts } from '#engine';
import type { SSignInInfo } from '#proto/gen/welfare';
import { missedDay } from './makingUp.ts';

/** The quilt has so many patches in a line. */
const ROW = 4;

export interface SignInPanel extends Parts<'SignInPanelSkin'> {}

/** A quilt on the line: she sews a patch onto it for every day on which she comes. */
export class SignInPanel extends BaseUxComponent {
  constructor() {
    super();
    this.skinName = 'SignInPanelSkin';
  }

  open(): void {
    App.getModel('WeifareModel').addEventListen(WeifareEvents.WELFARE_SIGNIN_INFO_CHANGE, this.updataList, this);
    this.updataList();
  }

  /** The server has told of the days; or, without a message, she has just opened the page. */
  updataList(info?: SSignInInfo): void {
    const signInDays = App.getModel('WeifareModel').getSignInData()?.signInDays ?? 0;
    const days = WeifareConfHelp.getSignInList(this.month);
    const lines = Math.ceil(days.length / ROW);
    this.labCount.text = formatLang('累计签到：{0}天', signInDays);
    UxUtils.setList(
      this.listLine,
      Array.from({ length: lines }, (_, i) => (i === 0 ? 'first' : i === lines - 1 ? 'last' : 'middle')),
    );
    if (info) return UxUtils.setList(this.list, days);
    UxUtils.delaySetList(this.list, days);
    const next = days.findIndex(({ day }) => day === signInDays + 1);
    const line = Math.floor((next < 0 ? days.length - 1 : next) / ROW);
    UxUtils.scrollToIndex(this.scroller, this.listLine, Math.max(0, line - 1));
  }

  /** A full page stays until there is something to sew onto the next one. */
  private get month(): number {
    const { signInDays = 0, isTodaySigned = false } = App.getModel('WeifareModel').getSignInData() ?? {};
    const next = isTodaySigned && !missedDay() ? undefined : WeifareConfHelp.getSignInConf(signInDays + 1);
    return (next ?? WeifareConfHelp.getSignInConf(signInDays))?.month ?? 1;
  }
}
