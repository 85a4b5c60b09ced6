import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import type { PlotMatchRuleConf } from '#config/rows/plot';
import { App } from '#core/App';
import { ViewConf } from '../ViewConf.ts';

/** The theme that clothes are valued by: the player's choice, else that of the open editor; 0 for none. */
export function activeTheme(): number {
  const { searchs, theme } = App.getModel('DressUpModel');
  return searchs.theme || theme;
}

/** Whether a guest who is being dressed wishes for anything of this type. Without a guest everything will do. */
export function isTypeWished(type: number): boolean {
  return App.getModel('DressUpModel').search?.some(wish => wish.type === type) ?? true;
}

export function isWished({ type, color, category, element }: ClosetConf): boolean {
  const { search } = App.getModel('DressUpModel');
  const suits = (wish: NonNullable<typeof search>[number]) =>
    wish.type === type && (wish.color === color || wish.category === category || wish.element === element);
  return search?.some(suits) ?? true;
}

/** The piece that the open contest of the story asks for. */
export function requiredPiece(): ClosetConf | null {
  const { key } = ViewConf.PlotClothesTipsView;
  const [rule] = (App.ViewMgr.isShow(key) && App.ViewMgr.getViewParam(key)) || [];
  const { clothes } = (rule ?? {}) as Partial<PlotMatchRuleConf>;
  return clothes ? ClosetConfHelp.getClosetConf(clothes) : null;
}
