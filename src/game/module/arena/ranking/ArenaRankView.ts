import { DressUpEvents } from '#common/events/DressUpEvents';
import { RoomView } from '#common/RoomView';
import { RankingSlides } from '#common/ranking/slides';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { addButtonClickSound } from '#core/utils/touch';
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
export class ArenaRankView extends RoomView {
  /** Whose outfit shows. */
  private dataInfo: Actor | null = null;
  private panel: OutfitPanel | null = null;
  private slides!: RankingSlides;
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
    this.slides = new RankingSlides(this);
    this.addEvent(Ev.CHANGE, this.tabBar, this.sortRank);
    this.addEvent(Ev.CHANGE, this.tabBar1, this.sortRank1);
    this.addEvent(Ev.CHANGE, this.tabBar2, this.sortTab);
    this.addEvent(Ev.ITEM_TAP, this.list, this.setTabEff);
    const taps = [
      [this.btnBack, this.closeSelf],
      [this.btnSee, this.showDetails],
      [this.eMyRankBase, this.chooseMyself],
      [this.imgBg, this.hideDetails],
    ] as const;
    for (const [part, act] of taps) this.addTouchEvent(part, () => !this.slides.isAnim && act.call(this));
    for (const button of [this.btnBack, this.btnSee, this.eMyRankBase]) addButtonClickSound(button);
  }

  override open(): void {
    super.open();
    this.grpDetails.visible = false;
    this.tabBar.selectedIndex = 0;
    this.sortRank();
    this.setLabTime();
  }

  protected override addModelEvents(): void {
    const dressUp = App.getModel('DressUpModel');
    dressUp.addEventListen(DressUpEvents.SUIT_ID_CHANGED, this.updateDress, this);
    dressUp.addEventListen(DressUpEvents.SUIT_DATA_CHANGED, this.updateDress, this);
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
    this.labEmpty.visible = !list.length;
    const own = this.type === LAST_WEEK ? this.model.getRankInfo(THIS_SEASON) : this.shown;
    const position = own?.self ? own.list.findIndex(({ actorId }) => actorId === own.self!.actorId) + 1 : 0;
    this.eMyRankBase.data = this.ownRow(own?.self ?? null);
    const percent = position ? Math.ceil((position / own!.list.length) * 100) : 100;
    this.eMyRankBase.setMyInfo(this.type === LAST_WEEK ? undefined : `前${percent}%`);
    // Whoever looks at an outfit goes on looking at that one.
    if (!this.grpDetails.visible) App.TimerMgr.setDelayFrame(3, this.chooseFirst, this, []);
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

  private chooseFirst(): void {
    if (this.grpDetails.visible) return;
    this.list.selectedIndex = 0;
    this.setTabEff();
  }

  private setTabEff(): void {
    this.dataInfo = (this.list.selectedItem as Actor | undefined) ?? null;
    this.eMyRankBase.selected = false;
    this.updateDress();
  }

  private chooseMyself(): void {
    if (!this.eMyRankBase.dataInfo?.rankInfo) return App.TipsCtrl.popTip('尚无挑战记录');
    this.list.selectedIndex = -1;
    this.eMyRankBase.selected = true;
    this.dataInfo = this.eMyRankBase.dataInfo as Actor;
    this.updateDress();
  }

  private updateDress(): void {
    if (!this.grpDetails.visible || this.slides.isAnim) this.panel?.dress(this.dataInfo);
  }

  // ---- an outfit

  private get themes(): readonly number[] {
    return this.shown?.theme ?? [];
  }

  private showDetails(): void {
    if (!this.dataInfo) return;
    this.labTitle.visible = false;
    this.panel!.show(this.dataInfo, this.themes);
    this.slides.modelMoveCenter();
  }

  private sortTab(): void {
    if (this.dataInfo) this.panel!.sortTab(this.dataInfo, this.themes);
  }

  private hideDetails(): void {
    if (!this.grpDetails.visible) return;
    this.labTitle.visible = true;
    this.panel!.dress(this.dataInfo);
    this.slides.modelMoveCenter1();
  }

  override close(): void {
    super.close();
    this.reopening.stop();
    this.slides?.stop();
    App.TimerMgr.removeAll(this);
    this.panel?.release();
    this.panel = null;
  }
}
