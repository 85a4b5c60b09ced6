import { RoomView } from '#common/RoomView';
import { CommonTipsViewParam } from '#common/tips/CommonTipsViewParam';
import { GameWinManager } from '#common/unlock/GameWinManager';
import { MoneyCom } from '#common/widgets/money/MoneyCom';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { CallFunc } from '#core/CallFunc';
import { overLengthChangeEx } from '#core/numbers/numberTexts';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { Ease, type Group, type Parts, Tween } from '#engine';
import { GuildModel } from '../GuildModel.ts';
import type { GuildPropParam } from '../GuildPropParam.ts';
import { clockText, emblemOf, withoutBreaks } from '../guildTexts.ts';

/** The cell of the guild's own coin. */
const COINS = 2;
/** The exchange shops' page of the guild. */
const SHOP = [1, 2];

const NOTICE_LINES = 3;

const RULES = { home: 32, search: 31 };

export interface GuildView extends Parts<'GuildViewSkin'> {}

/** The hall of her guild; for who has none, the way to one. */
export class GuildView extends RoomView {
  private level = 0;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildViewSkin';
    this.grpHome.visible = false;
  }

  protected override initUI(): void {
    super.initUI();
    const { ViewConf } = App;
    const doors = [
      [this.grpEmblem, ViewConf.GuildInfoTipsView],
      [this.btnNotice, ViewConf.GuildNoticeTipsView],
      [this.btnMembers, ViewConf.GuildMemerTipsView],
      [this.btnDonate, ViewConf.GuildDonateTipsView],
      [this.btnWelfare, ViewConf.GuildWelfareTipsView],
      [this.btnRank, ViewConf.GuildRankTipsView],
      [this.btnFunds, ViewConf.GuildCapitalTipsView],
    ] as const;
    for (const [door, entry] of doors) this.addTouchEvent(door, () => App.ViewMgr.open(entry));
    this.addTouchEvent(this.btnShop, () => GameWinManager.setWinID(SystemInfo.SHOP, [...SHOP]));
    this.addTouchEvent(this.btnCopy, this.copyNumber);
  }

  override open(): void {
    super.open();
    this.showMoney();
    if (!this.guild.getMyGuild()) this.search.open();
  }

  protected override addModelEvents(): void {
    const { guild } = this;
    for (const event of [
      GuildModel.GUILD_JOIN_LIST_CHANGE,
      GuildModel.GUILD_MEMBER_DEL_CHANGE,
      GuildModel.GUILD_MEMBER_UPDATE_CHANGE,
      GuildModel.GUILD_DONATE_CHANGE,
      GuildModel.GUILD_WELFARE_CHANGE,
    ]) {
      guild.addEventListen(event, this.showReds, this);
    }
    guild.addEventListen(GuildModel.GUILD_UPDATE_COIN_CHANGE, this.showCoins, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_RED_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.show, this);
    guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.show, this, true);
  }

  override close(): void {
    super.close();
    App.TimerMgr.remove(this.countDown, this);
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  // ---- money

  private showMoney(): void {
    const { iconPath } = ItemDataFactory.getItemData(0, eItemType.GUILD_COIN);
    const cell = MoneyCom.getMoneyComData;
    this.setMoneyTopBar([
      cell({ attrEnum: AttrEnum.diamond, bRunNum: true }),
      cell({ attrEnum: AttrEnum.starCoin }),
      cell({ specialMoneyUrl: iconPath, count: this.guild.getGuildCoin() }),
    ]);
    const explain = () => App.ViewMgr.open(App.ViewConf.ItemTips, [0, eItemType.GUILD_COIN]);
    this.bagMoneyTopBar!.bingSpecialAddBtnCb(COINS, new CallFunc(explain, this));
  }

  private showCoins(): void {
    this.bagMoneyTopBar?.updateSpecialMoney(COINS, this.guild.getGuildCoin());
  }

  // ---- the hall

  private show(): void {
    App.TimerMgr.remove(this.countDown, this);
    const guild = this.guild.getMyGuild();
    if (!guild && this.grpHome.visible) return this.closeSelf();
    this.grpHome.visible = guild !== null;
    this.search.visible = !guild;
    this.ruleBtn.ruleId = guild ? RULES.home : RULES.search;
    if (guild) this.showGuild(guild);
    this.showReds();
  }

  private showGuild(guild: GuildPropParam): void {
    const row = GuildConfHelp.getGuildLevelConf(guild.guildLevel)!;
    this.imgHead.source = emblemOf(guild.guildHead);
    this.labName.text = guild.guildName;
    this.labId.text = `编号 ${guild.guildId}`;
    this.labLevel.text = `${guild.guildLevel}级`;
    this.labPresident.text = `会长 ${guild.presidentName}`;
    this.labRank.text = guild.rank ? String(guild.rank) : '无排名';
    this.labMembers.text = `${guild.membersNum}/${row.memberNum}`;
    this.labActive.text = String(overLengthChangeEx(guild.activityCount));
    this.labFunds.text = String(overLengthChangeEx(guild.capital));
    this.showNotice(guild);
    this.btnNotice.visible = (this.guild.getMyPos() ?? 0) > 0;
    App.DisplayUtils.setVisibleAndLayout(this.imgHighest, GuildConfHelp.isHighestLevel(guild.guildLevel));
    this.imgFull.visible = guild.capital >= row.maxFund;
    this.showWarning(guild);
    if (this.level && guild.guildLevel > this.level) this.celebrate();
    this.level = guild.guildLevel;
  }

  /** Its lines are broken as they were written, if there is room for them. */
  private showNotice({ notice }: GuildPropParam): void {
    const { labNotice } = this;
    labNotice.text = notice;
    labNotice.validateNow();
    if (labNotice.numLines > NOTICE_LINES) labNotice.text = withoutBreaks(notice);
  }

  private celebrate(): void {
    Tween.get(this.grpEmblem, { override: true })
      .to({ scaleX: 1.04, scaleY: 1.04 }, 120, Ease.quadOut)
      .to({ scaleX: 1, scaleY: 1 }, 180, Ease.quadIn);
  }

  private showWarning({ guildName, deductFailDay }: GuildPropParam): void {
    const { maintainDissDays, maintainTipsDays } = GuildConfHelp.getGuildCommConf();
    const isPublic = GuildConfHelp.getIsShowPublicity();
    const days = `连续${deductFailDay}日因维护资金不足无法维护，`;
    this.grpWarn.visible = isPublic || deductFailDay >= maintainTipsDays;
    this.labWarn.text = isPublic
      ? '*联盟进入解散公示期，公示期内可由会长取消解散。\n公示期内未取消，倒计时结束后联盟正式解散*'
      : `联盟当前已${days}\n连续${maintainDissDays}日无维护联盟将自动解散`;
    this.labTime.visible = this.labTime.includeInLayout = isPublic;
    if (isPublic) App.TimerMgr.doTimer(1000, 0, this.countDown, this);
    if (isPublic || !deductFailDay || !this.guild.getMyPos() || this.guild.isDeductFailOne) return;
    this.guild.isDeductFailOne = true;
    const text = `您的联盟${guildName}已${days}连续${maintainDissDays}日无维护联盟将自动解散。`;
    App.ViewMgr.open(App.ViewConf.CommonTipsView, [new CommonTipsViewParam('联盟资金', text, 1, ['好 的'])]);
  }

  private countDown(): void {
    this.labTime.text = `联盟解散公示中：${clockText(GuildConfHelp.getDismissLeft())}`;
  }

  private showReds(): void {
    for (const [door, isRed] of [
      [this.btnMembers, GuildConfHelp.getApprovalRed()],
      [this.btnDonate, GuildConfHelp.getDonateRed()],
      [this.btnWelfare, GuildConfHelp.getWelfareRed()],
    ] as const) {
      RedPointUtils.showRedPoint2(door, isRed, 0, 1, 150, 6);
    }
  }

  private copyNumber(): void {
    const success = () => App.TipsCtrl.popTip('联盟编号复制成功');
    App.platform.copy({ data: String(this.guild.getMyGuild()?.guildId ?? ''), success });
  }
}
