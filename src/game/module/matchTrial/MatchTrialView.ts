import { showFight } from '#common/battle/showFight';
import { BagEvents } from '#common/events/BagEvents';
import { RoomView } from '#common/RoomView';
import { ViewConf } from '#common/ViewConf';
import { ArenaConfHelp } from '#config/helpers/ArenaConfHelp';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { MatchTrialConfHelp } from '#config/helpers/MatchTrialConfHelp';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { eItemType } from '#config/itemTypes';
import { eClosetSlot } from '#config/outfits/closetTypes';
import type { MatchTrialConf } from '#config/rows/matchTrial';
import { eBonus } from '#config/rules/privilegeCards';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { SettingKey } from '#core/SettingKey';
import { UxUtils } from '#core/stage/UxUtils';
import { delayFrame } from '#core/time/wrappers';
import { ColorUtil } from '#core/utils/ColorUtil';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import type { ViewMgr } from '#core/windows/ViewMgr';
import { Ev, type Group, type Parts } from '#engine';
import { role } from '#engine/skin';
import type { SChallenge } from '#proto/gen/matchtrial';
import { ProtoMap } from '#proto/ProtoMap';
import { Flacon } from './Flacon.ts';
import { MatchTrialModel } from './MatchTrialModel.ts';
import type { Scent } from './ScentTab.ts';

/** The levels stand in two groups. */
const GROUP = 4;
const RULE = { all: 3, withAdverts: 41 };

export interface MatchTrialView extends Parts<'MatchTrialViewSkin'> {}

/** The salon of the examiners: each morning they ask for another theme, and each level for more of it. */
export class MatchTrialView extends RoomView {
  private readonly model = App.getModel('MatchTrialModel');
  private readonly ctrl = App.getCtrl('MatchTrialCtrl');
  private flacon!: Flacon;
  private theme = 0;
  /** What the running challenge asks for: the day may change before its answer comes. */
  private challenged: { theme: number; row: MatchTrialConf } | null = null;
  /** From the stage. */
  private comeBack: (() => void) | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'MatchTrialViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.flacon = new Flacon(this);
    this.ruleBtn.ruleId = globalThis.AppVars?.isAd ? RULE.withAdverts : RULE.all;
    this.setMoneyTopBar([
      { attrEnum: AttrEnum.diamond, bRunNum: true },
      { attrEnum: AttrEnum.starCoin },
      { attrEnum: AttrEnum.goldCoin },
    ]);
    this.addEvent(Ev.CHANGE, this.tabBar, this.onCityEvent);
    for (const levels of this.groups) this.addEvent(Ev.CHANGE, levels, this.onListEvent);
    this.addTouchEvent(this.btnBack, this.closeSelf);
    this.addTouchEvent(this.grpFast, this.switchShow);
    this.addTouchEvent(this.btnSuit, this.dressUp);
    this.addTouchEvent(this.btnChallenge, this.challenge);
  }

  override open(): void {
    super.open();
    App.getModel('SettingModel').setMatchTrialTime(App.GameLogic.serverTime);
    this.ctrl.CMatchTrialInfo();
  }

  protected override addModelEvents(): void {
    this.model.addEventListen(MatchTrialModel.MATCHTRIAL_INFO_CHANGE, this.onInfo, this, true);
    this.model.addEventListen(MatchTrialModel.MATCHTRIAL_CHALLENGE_CHANGE, this.updataChalleng, this);
    const bag = App.getModel('BagModel');
    bag.addEventListen(BagEvents.ADD_ITEMS, this.updataItemList, this);
    bag.addEventListen(BagEvents.UPDATE_ITEMS, this.updataItemList, this);
  }

  /** Each theme has levels of its own: she begins at the last one that she has passed. */
  private onInfo(): void {
    const { theme = 0, passNum = 0 } = this.model.getMatchTrialInfo() ?? {};
    if (theme === this.theme) return this.updataInit();
    this.theme = theme;
    this.choose(Math.max(0, passNum - 1));
  }

  // ---- the chosen level

  private get groups() {
    return [this.list, this.list1];
  }

  /** The chosen level, counted from 0. */
  private get chosen(): number {
    const group = Math.max(0, this.tabBar.selectedIndex);
    return group * GROUP + Math.max(0, this.groups[group]!.selectedIndex);
  }

  private choose(level: number): void {
    const group = Math.min(1, Math.floor(level / GROUP));
    this.tabBar.selectedIndex = group;
    this.groups.forEach((levels, i) => {
      levels.visible = i === group;
    });
    this.updataList();
    this.groups[group]!.selectedIndex = level - group * GROUP;
    this.updataInit();
  }

  private onCityEvent(): void {
    this.choose(this.tabBar.selectedIndex * GROUP);
  }

  private onListEvent(): void {
    App.SoundMgr.playUIClick();
    this.updataInit();
  }

  private get row(): MatchTrialConf | undefined {
    return MatchTrialConfHelp.getMatchTrialConf(this.model.getMatchTrialInfo()?.theme ?? 0, this.chosen + 1);
  }

  // ---- what the salon shows

  private updataInit(): void {
    if (!this.model.getMatchTrialInfo()) return;
    this.updataInfo();
    this.updataList();
    this.updataItemList();
  }

  private updataInfo(): void {
    const { theme, power, passNum, surplusChallenge, challengeCnt } = this.model.getMatchTrialInfo()!;
    const { row } = this;
    if (!row) return;
    const { challengeMaxCnt, openJumbChallengeCnt } = MatchTrialConfHelp.getMatchTrialMiscConf();
    this.labNeed.text = `${row.passPower}`;
    this.labPower.text = power ? `${power}` : '——';
    this.labPower.textColor = !power
      ? role.textSoft
      : power >= row.passPower
        ? ColorUtil.COMMON_BUY_GREEN
        : ColorUtil.COMMON_BUY_RED;
    this.labCount.text = `${surplusChallenge}`;
    this.labCount.textColor = surplusChallenge > 0 ? ColorUtil.COMMON_BUY_GREEN : ColorUtil.COMMON_BUY_RED;
    this.labCountMax.text = `/${challengeMaxCnt + WeifareConfHelp.getMonthCardBuff(eBonus.TRIAL_CHALLENGES)}`;
    this.grpFast.visible = challengeCnt >= openJumbChallengeCnt;
    this.imgFast.visible = this.grpFast.visible && this.isFast;
    this.imgDress.source = this.dressIcon;
    this.imgNpc.source = ItemConfHelp.getCheckNpcItemIcon(row.npcIcon);
    this.btnChallenge.skinName = passNum >= this.chosen ? 'ComBtn2Skin' : 'ComBtnDisabledSkin';
    this.flacon.show(theme, power, row.passPower);
    this.sparkle(theme);
  }

  /** What hangs on the stand: her dress, or her top. */
  private get dressIcon(): string {
    const rows = (this.model.getMatchTrialInfo()!.suit?.clothesList ?? []).map(({ id }) =>
      ClosetConfHelp.getClosetConf(id),
    );
    const row = rows.find(({ slot }) => slot === eClosetSlot.CLS_SKIRT || slot === eClosetSlot.CLS_CLOTHES);
    return ItemConfHelp.getItemIcon(row, eItemType.CLOTHES);
  }

  /** Round the stopper, which wears the theme's sign. */
  private sparkle(theme: number): void {
    const clip = `eff_${ArenaConfHelp.getThemeStrById(theme)}_attr`;
    if (this.mcTheme.effectSource === clip) return;
    this.mcTheme.effectSource = clip;
    this.mcTheme.play();
  }

  private updataList(): void {
    const { theme, passNum } = this.model.getMatchTrialInfo()!;
    const scents = Array.from({ length: 2 * GROUP }, (_, i): Scent => {
      const name = MatchTrialConfHelp.getMatchTrialConf(theme, i + 1)?.name ?? '';
      return { num: i + 1, name, isPassed: i < passNum, isLocked: i > passNum };
    });
    this.groups.forEach((levels, group) => {
      UxUtils.setList(levels, scents.slice(group * GROUP, (group + 1) * GROUP));
    });
    this.updateTabBarName();
  }

  /** A red point marks the level that she would win now, and its group. */
  @delayFrame(3)
  private updateTabBarName(): void {
    const next = this.model.isPowerRed() ? this.model.getMatchTrialInfo()!.passNum : -1;
    this.groups.forEach((levels, group) => {
      for (const tab of levels.madeRows) {
        RedPointUtils.showRedPoint2(tab as unknown as Group, group * GROUP + tab.itemIndex === next, 0, 1, -4, -4);
      }
      const tab = this.tabBar.getRow(group);
      if (tab) RedPointUtils.showRedPoint2(tab as unknown as Group, Math.floor(next / GROUP) === group, 0, 1, -6, 4);
    });
  }

  private updataItemList(): void {
    UxUtils.setList(
      this.listAwards,
      this.row?.awards.filter(({ type }) => type === eItemType.ITEM),
    );
  }

  // ---- taps

  private get isFast(): boolean {
    return App.getModel('SettingModel').getSetting(SettingKey.MATCH_TRIAL_FAST_CHALLENGE) === '1';
  }

  private switchShow(): void {
    App.SoundMgr.playUIClick();
    this.imgFast.visible = !this.imgFast.visible;
    App.getModel('SettingModel').setMatchTrialFastChallenge(this.imgFast.visible);
  }

  /** The outfit may be worth something else when she comes back. */
  private dressUp(): void {
    const back = new CallFunc(this.ctrl.askAgain, this.ctrl);
    App.ViewMgr.open(ViewConf.MatchTrialClothesTipsView, [this.chosen + 1], back);
  }

  /** She is judged for one level at a time, whatever she taps until the answer comes. */
  private challenge(): void {
    if (App.Session.isWaitingFor(ProtoMap.matchTrialChallenge)) return;
    const { passNum, suit, surplusChallenge, theme } = this.model.getMatchTrialInfo()!;
    const { row, chosen } = this;
    if (!row || passNum < chosen) App.TipsCtrl.popTip('请先通过前置关卡');
    else if (!suit?.clothesList.length) this.dressUp();
    else if (surplusChallenge < 1) App.ViewMgr.open(ViewConf.MatchTrialChallengeNumTipsView);
    else {
      this.challenged = { theme, row };
      this.flacon.press();
      this.ctrl.CMatchTrialChallenge(chosen + 1, 1);
    }
  }

  // ---- the verdict

  private updataChalleng({ result, power }: SChallenge): void {
    const { challenged } = this;
    const { suit } = this.model.getMatchTrialInfo()!;
    if (!challenged || !suit) return;
    this.challenged = null;
    const { theme, row } = challenged;
    const fight = { outfit: suit, theme, asked: row.passPower, power, isWon: result, isFast: this.imgFast.visible };
    this.comeBack = showFight(
      fight,
      () => this.updataInit(),
      () => this.ctrl.CMatchTrialGetChallengeAward(),
    );
  }

  override setToTop(manager: ViewMgr): void {
    super.setToTop(manager);
    this.comeBack?.();
  }

  override close(): void {
    super.close();
    this.flacon.stop();
  }
}
