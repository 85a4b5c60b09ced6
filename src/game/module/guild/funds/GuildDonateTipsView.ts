import type { AvatarDBEffect } from '#avatar/AvatarDBEffect';
import { newAvatar } from '#avatar/newAvatar';
import { ShopEvents } from '#common/events/ShopEvents';
import { RoomView } from '#common/RoomView';
import { GuildConfHelp } from '#config/helpers/GuildConfHelp';
import { ItemDataFactory } from '#config/ItemData';
import { App } from '#core/App';
import { isResting, letRest } from '#core/stage/resting';
import { RedPointUtils } from '#core/utils/RedPointUtils';
import { type Button, Ease, type Group, type Label, type Parts, Tween } from '#engine';
import { size } from '#engine/skin';
import { GuildModel } from '../GuildModel.ts';
import { jarOf } from './jar.ts';

const [ADVERT, STARS, DIAMONDS] = [1, 2, 3];
const SPENT = '捐献次数已达上限';

export interface GuildDonateTipsView extends Parts<'GuildDonateTipsViewSkin'> {}

/** The counter with the guild's jar: everybody puts in a button. */
export class GuildDonateTipsView extends RoomView {
  protected override lowest = size.stage.h;
  /** How busy the guild was when she last looked. */
  private activity: number | undefined;
  private readonly avatar: AvatarDBEffect;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'GuildDonateTipsViewSkin';
    this.avatar = newAvatar();
    this.avatar.avatarDBData.setDressByArr(ownClothes());
    this.grpHer.addChild(this.avatar);
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.btn1, this.openAdvert);
    this.addTouchEvent(this.btn2, () => this.give(STARS, this.btn2));
    this.addTouchEvent(this.btn3, () => this.give(DIAMONDS, this.btn3));
  }

  protected override addModelEvents(): void {
    this.guild.addEventListen(GuildModel.GUILD_MYGUILD_CHANGE, this.showFunds, this);
    this.guild.addEventListen(GuildModel.GUILD_UPDATE_CHANGE, this.showFunds, this, true);
    this.guild.addEventListen(GuildModel.GUILD_DONATE_CHANGE, this.showKinds, this, true);
    App.getModel('ShopModel').addEventListen(ShopEvents.SHOP_INFO_CHANGE, this.showKinds, this);
  }

  private get guild() {
    return App.getModel('GuildModel');
  }

  private showFunds(): void {
    const guild = this.guild.getMyGuild();
    if (!guild) return this.closeSelf();
    const { capital, activityCount } = guild;
    const before = this.activity;
    this.activity = activityCount;
    this.labFunds.text = String(capital);
    this.imgJar.source = jarOf(guild);
    if (before === undefined || activityCount <= before) return;
    App.TipsCtrl.popTip(`联盟活跃度+${activityCount - before}`);
    this.dropButton();
  }

  /** One falls into the jar. */
  private dropButton(): void {
    Tween.get(this.imgFalling, { override: true })
      .set({ y: 0, alpha: 1 })
      .to({ y: 190 }, 400, Ease.quadIn)
      .to({ alpha: 0 }, 80);
  }

  private showKinds(): void {
    for (const kind of [ADVERT, STARS, DIAMONDS]) {
      const { donateTimes, addFund, addActive, addCoin } = GuildConfHelp.getGuildDonateConf(kind);
      const texts = {
        labFund: `联盟资金+${addFund}`,
        labActive: `活跃度+${addActive}`,
        labCoin: `赠送${addCoin}`,
        labTimes: `次数：${this.leftToday(kind)}/${donateTimes}`,
      };
      for (const [name, text] of Object.entries(texts)) this.part<Label>(name + kind)!.text = text;
    }
    const isFree = !this.guild.getDonate()?.freeStarDonated;
    this.labTimes2.visible = !isFree;
    this.btn2.skinName = isFree ? 'BtnPrimarySSkin' : 'BtnPrimarySIconSkin';
    showPrice(this.btn2, STARS);
    showPrice(this.btn3, DIAMONDS);
    if (isFree) this.btn2.label = '首次免费';
    RedPointUtils.showRedPoint2(this.grpFree, isFree, 0, 1, 0, 0);
  }

  /** So many donations of that kind she may still make today. */
  private leftToday(kind: number): number {
    const { adCnt = 0, starCnt = 0, diamondCnt = 0 } = this.guild.getDonate() ?? {};
    return GuildConfHelp.getGuildDonateConf(kind).donateTimes - [0, adCnt, starCnt, diamondCnt][kind]!;
  }

  private openAdvert(): void {
    if (this.leftToday(ADVERT) > 0) App.ViewMgr.open(App.ViewConf.GuildLMJX);
    else App.TipsCtrl.popTip(SPENT);
  }

  private give(kind: number, button: Button): void {
    if (isResting(button)) return;
    const isFree = kind === STARS && !this.guild.getDonate()?.freeStarDonated;
    if (this.leftToday(kind) <= 0 && !isFree) return App.TipsCtrl.popTip(SPENT);
    App.getCtrl('GuildCtrl').CGuildCDonate(kind);
    letRest(button);
  }
}

function showPrice(button: Button, kind: number): void {
  const price = ItemDataFactory.getItemDataBySerData(GuildConfHelp.getGuildDonateConf(kind).cost!);
  button.icon = price.iconPath;
  button.label = String(price.getShowNum());
}

function ownClothes(): readonly number[] {
  const outfits = App.getModel('DressUpModel');
  return outfits.data ? outfits.getSuitClothes(outfits.data.suitId) : [];
}
