import { RankingView } from '#common/ranking/RankingView';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { Ev, type Group, type Parts } from '#engine';
import type { Actor, SRankList } from '#proto/gen/arena';
import { ArenaModel } from '../ArenaModel.ts';
import { Reopening } from '../Reopening.ts';
import { isArenaOpen } from '../rules.ts';
import type { RankRow } from './ArenaRankList.ts';
import { OutfitPanel } from './OutfitPanel.ts';

/** The lists: this season as it stands, and how the last season and the last week have ended. */
const [THIS_SEASON, LAST_SEASON, LAST_WEEK] = [1, 2, 3];

export interface ArenaRankView extends Parts<'ArenaRankViewSkin'> {}

/** Who stands where on the ladder, and what she wears there. */
export class ArenaRankView extends RankingView<Actor> {
  private panel: OutfitPanel | null = null;
  private readonly reopening = new Reopening(left => {
    this.grpTime.visible = left !== null;
    if (left !== null) this.labTime.text = formatLang(App._T.find('ArenaTips20'), left);
  });

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaRankViewSkin';
  }

  private get model() {
    return App.getModel('ArenaModel');
  }

  protected override initUI(): void {
    super.initUI();
    this.panel = new OutfitPanel(this);
    this.addEvent(Ev.CHANGE, this.tabBar, this.sortRank);
    this.addEvent(Ev.CHANGE, this.tabBar1, this.sortRank1);
    this.addEvent(Ev.CHANGE, this.tabBar2, this.sortTab);
  }

  override open(): void {
    super.open();
    this.grpDetails.visible = false;
    this.tabBar.selectedIndex = 0;
    this.sortRank();
    this.setLabTime();
  }

  protected override addModelEvents(): void {
    super.addModelEvents();
    this.model.addEventListen(ArenaModel.ARENA_INFO_CHANGE, this.updataList, this);
    this.model.addEventListen(ArenaModel.ARENA_RANKLIST_CHANGE, this.updataList, this, true);
  }

  private setLabTime(): void {
    this.grpTime.visible = false;
    this.reopening.stop();
    if (this.model.getArenaInfo() && !isArenaOpen()) this.reopening.start();
  }

  // ---- the lists

  private sortRank(): void {
    const isSeason = this.tabBar.selectedIndex === 0;
    this.grpTabBar1.visible = isSeason && (this.model.getArenaInfo()?.base?.seasonId ?? 0) > 1;
    if (isSeason) this.tabBar1.selectedIndex = 1;
    this.sortRank1();
  }

  private sortRank1(): void {
    App.getCtrl('ArenaCtrl').CRankList(this.type);
    this.scroller.stop();
    this.list.scrollY = 0;
    this.updataList();
  }

  private get type(): number {
    if (this.tabBar.selectedIndex === 1) return LAST_WEEK;
    return this.tabBar1.selectedIndex === 0 ? LAST_SEASON : THIS_SEASON;
  }

  private get shown(): SRankList | undefined {
    return this.model.getRankInfo(this.type);
  }

  private updataList(): void {
    const list = this.shown?.list ?? [];
    UxUtils.setList(this.list, list);
    // Until the list is there, nobody knows whether it is empty.
    this.labEmpty.visible = this.shown !== undefined && !list.length;
    const own = this.type === LAST_WEEK ? this.model.getRankInfo(THIS_SEASON) : this.shown;
    const position = own?.self ? own.list.findIndex(({ actorId }) => actorId === own.self!.actorId) + 1 : 0;
    this.eMyRankBase.visible = own !== undefined;
    this.eMyRankBase.data = this.ownRow(own?.self ?? null);
    const percent = position ? Math.ceil((position / own!.list.length) * 100) : 100;
    this.eMyRankBase.setMyInfo(this.type === LAST_WEEK ? undefined : `前${percent}%`);
    this.chooseFirst();
  }

  private ownRow(self: Actor | null): RankRow {
    const role = App.getModel('RoleModel');
    return {
      name: role.attrValue(AttrEnum.name) ?? '',
      headFrame: role.attrValue(AttrEnum.headFrame) ?? 1,
      ...self,
      head: role.roleHeadBitmapData ?? self?.head ?? 0,
    };
  }

  protected override refusal({ rankInfo }: Actor): string | undefined {
    return rankInfo ? undefined : '尚无挑战记录';
  }

  protected override updateDress(): void {
    if (!this.grpDetails.visible || this.slides.isAnim) this.panel?.dress(this.dataInfo);
  }

  // ---- an outfit

  private get themes(): readonly number[] {
    return this.shown?.theme ?? [];
  }

  protected override showDetails(chosen: Actor): void {
    this.panel!.show(chosen, this.themes);
  }

  private sortTab(): void {
    if (this.dataInfo) this.panel!.sortTab(this.dataInfo, this.themes);
  }

  override close(): void {
    super.close();
    this.reopening.stop();
    this.panel?.release();
    this.panel = null;
  }
}
