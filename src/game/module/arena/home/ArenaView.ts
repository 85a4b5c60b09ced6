import { RoleEvents } from '#common/events/RoleEvents';
import { GuideConst } from '#common/guide/GuideConst';
import { NewGuideMgr } from '#common/guide/NewGuideMgr';
import { RoomView } from '#common/RoomView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { hearOfSystems } from '#common/unlock/hearOfSystems';
import { ViewConf } from '#common/ViewConf';
import { MoneyCom } from '#common/widgets/money/MoneyCom';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { UNRANKED } from '#config/rules/ladder';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { UxUtils } from '#core/stage/UxUtils';
import { formatLang } from '#core/texts/StringUtils';
import { delayFrame } from '#core/time/wrappers';
import type { BaseUxView } from '#core/windows/BaseUxView';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { type DisplayObject, type Group, type Parts, toRgb } from '#engine';
import { color } from '#engine/skin';
import type { Actor, SChallenge } from '#proto/gen/arena';
import { ArenaModel, type RanksBefore } from '../ArenaModel.ts';
import { Reopening } from '../Reopening.ts';
import { showFastResult } from '../result/fastResult.ts';
import { awardsLeft, challengeCap, dateOf, freeRefreshesLeft, isArenaOpen } from '../rules.ts';
import { eBuyReason } from './ArenaBuyChallengeTipsView.ts';
import { Climber } from './Climber.ts';
import { FastSwitch } from './FastSwitch.ts';
import { OpponentShutter } from './OpponentShutter.ts';

const A = 'assets/ui/places/arena/';
const RULES = 23;
/** The cell of her own coins. */
const COINS = 3;
/** The exchange shops' page for them. */
const SHOP = [1, 1];
/** The picture of the sky, where the steps stand so high above the lower edge. */
const SKY = { width: 720, height: 1560 };
const STEPS = 612;

export interface ArenaView extends Parts<'ArenaViewSkin'> {}

/** The ladder: her place on it, and whom she may challenge. */
export class ArenaView extends RoomView {
  private isFirst = true;
  /** The last fight has brought her a new dan. */
  private hasRisen = false;
  private readonly climber = new Climber(this);
  private readonly fast = new FastSwitch(this);
  private readonly opponents = new OpponentShutter(this);
  private readonly reopening = new Reopening(left => {
    this.labSettlementTime.visible = left !== null;
    if (left !== null) this.labSettlementTime.text = formatLang(App._T.find('ArenaTips3'), left);
  });

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'ArenaViewSkin';
  }

  private get ctrl() {
    return App.getCtrl('ArenaCtrl');
  }
  private get model() {
    return App.getModel('ArenaModel');
  }

  protected override initUI(): void {
    super.initUI();
    this.showMoney();
    UxUtils.setList(this.eList, []);
    this.content.visible = false;
    App.TimerMgr.delayFrame(3, this.showContent, this);
    this.listenToTaps();
  }

  private showContent(): void {
    this.content.visible = true;
  }

  override open(): void {
    super.open();
    for (const part of [this.grpRefresh, this.eChallengeGroup, this.eSettlementGroup, this.grpFast, this.grpFastTips]) {
      part.visible = false;
    }
    this.ctrl.CArenaCGetAward();
    this.ctrl.CArenaInfo();
    this.labRoleName.text = App.getModel('RoleModel').attrValue(AttrEnum.name) ?? '';
    this.updataShow();
  }

  protected override addModelEvents(): void {
    const { model } = this;
    const opened = () => this.updataList(true);
    App.getModel('RoleModel').addEventListen(RoleEvents.UPDATE_SYS_OPEN_STATE, opened, this);
    hearOfSystems(this.updataShowBtn, this);
    this.updataShowBtn();
    model.addEventListen(ArenaModel.ARENA_INFO_CHANGE, this.updataInfo, this);
    model.addEventListen(ArenaModel.ARENA_UPDATE_ENEMY_CHANGE, opened, this);
    model.addEventListen(ArenaModel.ARENA_UPDATE_SURPLUSCHALLENGE_CHANGE, this.updataChallengeCount, this);
    model.addEventListen(ArenaModel.ARENA_CHALLENGE_CHANGE, this.onChallengeChange, this);
    model.addEventListen(ArenaModel.ARENA_UPDATAREFRESHCOUNT_CHANGE, this.updataFreeRefresh, this);
    model.addEventListen(ArenaModel.ARENA_AWARDCOUNT_CHANGE, this.updataAwardCount, this);
    model.addEventListen(ArenaModel.ARENA_SHOPINFO_CHANGE, this.updateArenaCoin, this, true);
    model.addEventListen(ArenaModel.ARENA_UPDATASEASON_CHANGE, this.updataSeason, this);
    model.addEventListen(ArenaModel.ARENA_UPDATASUIT_CHANGE, this.setThemeValue, this);
  }

  override close(): void {
    super.close();
    this.reopening.stop();
    App.TimerMgr.removeAll(this);
    this.opponents.stop();
    this.climber.leave();
    App.getModel('ClosetModel').hideMenu(false);
  }

  // ---- money

  private showMoney(): void {
    const cell = MoneyCom.getMoneyComData;
    const { iconPath } = ItemDataFactory.getItemData(0, eItemType.ARENA_COIN);
    this.setMoneyTopBar([
      cell({ attrEnum: AttrEnum.redDiamond, bRunNum: true }),
      cell({ attrEnum: AttrEnum.diamond, bRunNum: true }),
      cell({ attrEnum: AttrEnum.starCoin }),
      cell({ specialMoneyUrl: iconPath, count: this.model.getArenaCoin() }),
    ]);
    const explain = () => App.ViewMgr.open(ViewConf.ItemTips, [0, eItemType.ARENA_COIN]);
    this.bagMoneyTopBar!.bingSpecialAddBtnCb(COINS, new CallFunc(explain, this));
  }

  updateArenaCoin(): void {
    this.bagMoneyTopBar?.updateSpecialMoney(COINS, this.model.getArenaCoin());
  }

  // ---- what the server tells

  updataInfo(): void {
    if (this.isFirst) this.guide();
    this.isFirst = false;
    this.updataShow();
    this.updataList(false);
    this.updataLabTime();
    this.updataAwardCount();
    this.updataFreeRefresh();
    this.updataChallengeCount();
    this.updataNewSeason();
  }

  /** On her first visit she may be shown around: what is new comes before that, or not at all. */
  private guide(): void {
    const isOpen = GameWinManager.getIsOpen(SystemInfo.ARENA, false) && isArenaOpen();
    if (!NewGuideMgr.getInstance().checkAnDoGuideByType(GuideConst.arenaGuide, Number(isOpen))) return;
    if (isOpen) this.ctrl.openSettleAccounts();
    else this.ctrl.CArenaCWeekConfirm();
  }

  @delayFrame(3)
  updataNewSeason(): void {
    if (App.ViewMgr.isShow('ArenaSettleAccountsTipsView') || App.ViewMgr.isShow('ArenaNewSeasonTipsView')) return;
    this.ctrl.openSettleAccounts();
  }

  /** The ladder has closed, or opened again. */
  updataSeason(): void {
    this.updataShow();
    this.ctrl.CArenaCGetAward();
    this.ctrl.CArenaInfo();
  }

  onChallengeChange(result: [SChallenge, RanksBefore, Actor]): void {
    if (this.fast.isOn) showFastResult(...result);
    else this.showFight(result);
    this.updataShow(true);
    const [{ rank }, { self: before }] = result;
    this.hasRisen = (rank?.dan ?? 0) > before.dan;
  }

  /** Without its pictures she still sees how it has ended. */
  private showFight(fight: [SChallenge, RanksBefore, Actor]): void {
    let stage: BaseUxView | null = null;
    const ended = () => {
      if (!stage?.isInit()) showFastResult(...fight);
    };
    stage = App.ViewMgr.open(ViewConf.ArenaBattleSceneView, fight, new CallFunc(ended, this));
  }

  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    if (this.hasRisen) this.celebrate();
  }

  /** What the fight has brought is asked for as its result closes, and has the screen first. */
  @delayFrame(1)
  private celebrate(): void {
    App.Session.whenOver(() => {
      if (!this.hasRisen || App.ViewMgr.getStageTopView() !== this) return;
      this.hasRisen = false;
      this.climber.hop();
    });
  }

  // ---- the ladder

  updataShow(afterChallenge = false): void {
    const { base, rank } = this.model.getArenaInfo() ?? {};
    if (!base) return;
    const season = ArenaConfHelp.getArenaSeasonConf(base.seasonId);
    if (season) {
      for (const sky of [this.eBgImage, this.imgSkyLeft, this.imgSkyRight]) sky.source = `${season.iconBg}_jpg`;
    }
    [this.imgTheme1, this.imgTheme2].forEach((image, i) => {
      image.source = `${A}theme_${base.theme[i]}.png`;
    });
    [this.mcAttr1, this.mcAttr2].forEach((clip, i) => {
      const name = `eff_${ArenaConfHelp.getThemeStrById(base.theme[i]!)}_attr`;
      if (clip.effectSource === name) return;
      Object.assign(clip, { effectSource: name, playCount: -1 }).play();
    });
    const place = rank?.rank ?? UNRANKED;
    this.labRank.text = ArenaConfHelp.getArenaRank(place);
    App.DisplayUtils.setVisibleAndLayout(this.labPlace, place !== UNRANKED);
    this.eDanBase.data = rank ?? null;
    const { refreshCost } = ArenaConfHelp.getArenaCommConf();
    this.imgRefresh.source = ItemDataFactory.getItemData(refreshCost.id, refreshCost.type).iconPath;
    this.labRefresh.text = `${refreshCost.count}`;

    const isOpen = isArenaOpen();
    this.grpRefresh.visible = this.eChallengeGroup.visible = isOpen;
    this.eSettlementGroup.visible = !isOpen;
    if (isOpen) this.reopening.stop();
    else if (!this.reopening.start()) return;
    this.setThemeValue();
    this.fast.update(afterChallenge);
  }

  setThemeValue(): void {
    const { theme } = this.model.getArenaInfo()?.base ?? {};
    if (!theme) return;
    const strengths = theme.map((one, i) =>
      this.model.getClothesTypeAttr(this.model.getClothesList(i), this.model.getCardSlotsList(i), one),
    );
    this.labStrength.text = `${strengths.reduce((sum, strength) => sum + strength, 0)}`;
    this.climber.dress();
  }

  private updataLabTime(): void {
    const row = ArenaConfHelp.getArenaSeasonConf(this.model.getArenaInfo()?.base?.seasonId ?? 0);
    this.labSeasonTime.text = row ? `${dateOf(row.startTime)}~${dateOf(row.endTime)}` : '';
  }

  // ---- opponents

  updataList(isAnimated: boolean): void {
    this.opponents.show(isAnimated);
  }

  updataChallengeCount(): void {
    const left = this.model.getChallengeCount();
    this.labChallengeTimes.textFlow = [
      { text: `${left}`, style: { textColor: toRgb(toneOf(left)) } },
      { text: `/${challengeCap()}` },
    ];
  }

  updataAwardCount(): void {
    this.labRewardNum.text = `${awardsLeft()}`;
    this.labRewardNum.textColor = toneOf(awardsLeft());
  }

  updataFreeRefresh(): void {
    const left = freeRefreshesLeft();
    const { freeRefreshCount } = ArenaConfHelp.getArenaCommConf();
    this.labFreeRefresh.text = formatLang(App._T.find('ArenaTips4'), left, freeRefreshCount);
    App.DisplayUtils.setVisibleAndLayout(this.labFreeRefresh, left > 0);
    App.DisplayUtils.setVisibleAndLayout(this.eRefreshConsumeGroup, left <= 0);
  }

  updataShowBtn(): void {
    App.DisplayUtils.setVisibleAndLayout(this.btnShop, GameWinManager.getIsShow(SystemInfo.WEIFARE_EXCHANGE));
  }

  // ---- taps

  private listenToTaps(): void {
    const { ViewMgr } = App;
    const taps: [DisplayObject, () => void][] = [
      [this.imgAddChallenge, () => this.buy()],
      [this.btnMyClothes, () => this.dressUp()],
      [this.btnRecord, () => ViewMgr.open(ViewConf.ArenaRecordTipsView)],
      [this.btnRank, () => ViewMgr.open(ViewConf.ArenaRankView)],
      [this.btnShop, () => GameWinManager.setWinID(SystemInfo.WEIFARE_EXCHANGE, [...SHOP])],
      [this.grpFast, () => this.fast.turn()],
      [this.btnRefresh, () => this.refresh()],
      [this.grpRank, () => App.showRuleTipsById(RULES)],
      [this.btnBack, () => this.closeSelf()],
    ];
    for (const [part, act] of taps) this.addTouchEvent(part, act);
  }

  private buy(): void {
    const isFull = this.model.getChallengeCount() >= challengeCap();
    App.ViewMgr.open(ViewConf.ArenaBuyChallengeTipsView, [isFull ? eBuyReason.FULL : eBuyReason.ROOM]);
  }

  private dressUp(): void {
    App.ViewMgr.open(ViewConf.ArenaClothesTipsView, null, new CallFunc(this.cInfo, this));
  }

  cInfo(): void {
    this.ctrl.CArenaInfo();
  }

  private refresh(): void {
    if (!this.model.getArenaInfo()) return;
    const { refreshCost } = ArenaConfHelp.getArenaCommConf();
    const gold = App.getModel('RoleModel').attrValue(AttrEnum.goldCoin) ?? 0;
    if (freeRefreshesLeft() > 0 || gold >= refreshCost.count) {
      this.ctrl.CRefresh();
      App.TipsCtrl.popTip(App._T.find('PopTips6'));
    } else {
      const { _T } = App;
      const message = new CommonTipsViewParam(_T.find('TITLE1'), _T.find('ArenaTips7'), 1);
      App.ViewMgr.open(ViewConf.CommonTipsView, [message]);
    }
  }

  // ---- its look

  /** The sky reaches up to the screen's edge, and its steps stay beneath her feet. */
  override resetViewSize(): void {
    super.resetViewSize();
    const { backdrop, content, grpSky } = this;
    const { width, height } = backdrop;
    const feet = content.y - backdrop.y + content.height - STEPS;
    const scale = Math.max(1, feet / (SKY.height - STEPS));
    const x = (width - SKY.width * scale) / 2;
    Object.assign(grpSky, { x, y: feet - (SKY.height - STEPS) * scale, scaleX: scale, scaleY: scale });
    backdrop.clip = { x: 0, y: 0, width, height };
    this.opponents.fit(content.width);
    this.climber.fit(content.height - STEPS);
  }
}

const toneOf = (left: number) => (left > 0 ? color.mint[700] : color.blush[700]);
