import { table } from '#config/ConfigUtil';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { App } from '#core/App';
import { formatLang, formatLang2, plainText } from '#core/texts/StringUtils';
import type { Msg_Notice } from '#proto/gen/chat';

type Formatter = (value: string) => string;
type Action = (params: Msg_Notice['params']) => void;

const RARE = '#ed9d02';

/** How `BroadcastConf` has its parameters written, by the names that it calls them. */
const formatters = new Map<string, Formatter>([
  ['getName', value => value],
  ['getStar', value => formatLang(App._T.find('BroadcastTips1'), RARE, value)],
  [
    'getClothName',
    value => {
      const piece = ClosetConfHelp.getClosetConf(Number(value));
      return piece ? formatLang(App._T.find('BroadcastTips2'), RARE, piece.name) : '';
    },
  ],
]);

/** What the look buttons of `BroadcastConf` do. */
const actions = new Map<string, Action>([
  [
    'clothTip',
    params => {
      const piece = ClosetConfHelp.getClosetConf(Number(params.at(-1)?.value));
      if (piece) App.ViewMgr.open(App.ViewConf.ClotheTipsView, [piece]);
    },
  ],
]);

/** The town's news: their texts, and where their look buttons lead. */
export class LinkUtil {
  /** The template as markup, filled with the parameters. These hold names: whatever signs they have stay text. */
  static repTxt(template: string, params: Msg_Notice['params'], funcStr = ''): string {
    const names = funcStr.split('_');
    const values = params.map(({ value }, i) => {
      const text = plainText(value);
      return formatters.get(names[i] ?? '')?.(text) ?? text;
    });
    return formatLang2(template, values);
  }

  static goto(notice: Msg_Notice | null): void {
    if (notice) LinkUtil.actionOf(notice)?.(notice.params);
  }

  /** Whether there is anything to look at. */
  static leadsOn(notice: Msg_Notice | null): boolean {
    return notice !== null && LinkUtil.actionOf(notice) !== undefined;
  }

  private static actionOf({ noticeId }: Msg_Notice): Action | undefined {
    return actions.get(table('BroadcastConf')?.[noticeId]?.gotoFunc ?? '');
  }
}
