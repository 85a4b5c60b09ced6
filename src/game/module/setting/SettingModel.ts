import { SettingEvents } from '#common/events/SettingEvents';
import type { UnseenGift } from '#config/rows/welfare';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import { GameLogic } from '#core/time/GameLogic';
import { isNewDaySince } from '#core/time/newDay';
import type { Setting, SSettings } from '#proto/gen/actor';

declare module '#core/App' {
  interface Models {
    SettingModel: SettingModel;
  }
}

/** Whether shops recommend their wares, and when that was last decided. */
interface Recommend {
  time: number;
  isOpen: boolean;
}

/** In the order in which they are stored; whatever is not named here begins with "0". */
const DEFAULTS: Partial<Record<SettingKey, string>> = {
  [SettingKey.MUSIC]: '1',
  [SettingKey.SOUND_EFFECT]: '1',
  [SettingKey.MESSAGE]: '1',
  [SettingKey.DRAGON_PLAY]: '1',
  [SettingKey.AUTOFIT_SCREEN]: '0,0',
  [SettingKey.OPENED_RECOMMEND]: '{}',
  [SettingKey.OPEN_RECOMMEND]: JSON.stringify({ time: 0, isOpen: true }),
  [SettingKey.IS_OPEN_GUILD_CHAT_NOTICE]: '1',
  [SettingKey.ARENA_FAST_CHALLENGE]: '-1',
  [SettingKey.PLOT_NEXT_ANIM]: '{}',
  [SettingKey.TIME_LIMIT_GIFT_RED_TIME]: '{}',
  [SettingKey.CLOTHING_DECOMPOSE_REDS]: '{}',
  [SettingKey.TOWER_FAST_CHALLENGE]: '{}',
};

/** The player's settings, which the server keeps. `set…` methods of one setting save it at once. */
export class SettingModel extends SettingEvents {
  /** The stored settings are there. */
  bInit = false;
  /** Something has changed since the last save. */
  curChangeState = false;
  /** The next list is the stored one once more, after a reconnect, and no answer to a save. */
  private comesAgain = false;
  private readonly settings: Setting[] = Object.values(SettingKey).map(key => ({ key, value: DEFAULTS[key] ?? '0' }));

  getSetting(key: string): string {
    return this.find(key)?.value ?? '0';
  }

  /** Without `notify` nobody hears of it, and it waits for the next save. */
  setSetting(key: string, value: string, notify = true): void {
    const setting = this.find(key);
    if (setting?.value === value) return;
    if (setting) setting.value = value;
    else this.settings.push({ key, value });
    if (!notify) return;
    this.curChangeState = true;
    this.dispatch(SettingModel.createEventName(key), value);
    this.dispatch(SettingModel.CLIENT_SETTING_CHANGE);
  }

  getClientSettings(): readonly Setting[] {
    return this.settings;
  }

  clearChangeMark(): void {
    this.curChangeState = false;
  }

  // ---- what the server tells

  expectStoredList(): void {
    this.comesAgain = true;
  }

  /** The stored list, the first time. Later ones answer a save: what the player has chosen meanwhile is newer. */
  saveServSetting({ settings }: SSettings): void {
    const isAnswer = this.bInit && !this.comesAgain;
    this.comesAgain = false;
    if (isAnswer && this.getSetting(SettingKey.IS_TIPS) === '1') App.TipsCtrl.popTip(App._T.find('PopTips42'));
    if (this.bInit) return;
    this.bInit = true;
    for (const { key, value } of settings) this.setSetting(key, value);
  }

  // ---- settings of the features

  /** Gives the time at which the shop's recommendation was opened before. */
  setOpenedRecommend(businessId: number): number | undefined {
    return this.saveEntry(SettingKey.OPENED_RECOMMEND, businessId, GameLogic.getInstance().serverTime);
  }

  /** Nothing for a shop whose recommendation has never been opened. */
  getOpenedRecommend(businessId: number): number | undefined {
    return this.record<Record<number, number>>(SettingKey.OPENED_RECOMMEND)?.[businessId];
  }

  /** Opens by itself once a day; else it is as the player wants it, or stays. */
  setOpenRecommend(isOpen?: boolean): Recommend {
    const last = this.record<Recommend>(SettingKey.OPEN_RECOMMEND);
    const decided = {
      time: GameLogic.getInstance().serverTime,
      isOpen: !last || isNewDaySince(last.time) || (isOpen ?? last.isOpen),
    };
    this.save(SettingKey.OPEN_RECOMMEND, JSON.stringify(decided));
    return decided;
  }

  setArenaFastChallenge(on: boolean): void {
    this.save(SettingKey.ARENA_FAST_CHALLENGE, on ? '1' : '0');
  }

  setMatchTrialFastChallenge(on: boolean): void {
    this.save(SettingKey.MATCH_TRIAL_FAST_CHALLENGE, on ? '1' : '0');
  }

  setPlotChapterChallenge(chapterId: number): void {
    this.save(SettingKey.PLOT_CHAPTER, `${chapterId}`);
  }

  /** Gives 1 when the chapter's animation has been shown before. */
  setPlotNextAnim(chapterId: number): number | undefined {
    return this.saveEntry(SettingKey.PLOT_NEXT_ANIM, chapterId, 1);
  }

  setShopClothesSelectedIndex(index: number): void {
    this.save(SettingKey.SHOP_CLOTHES_SELECTED_INDEX, `${index}`);
  }

  /** The newest gift that she hasn't seen yet; nothing without an id when she has seen them all. */
  getTimeLimitGiftRedTime(): UnseenGift {
    return this.record<UnseenGift>(SettingKey.TIME_LIMIT_GIFT_RED_TIME) ?? {};
  }

  setTimeLimitGiftRedTime(gift: UnseenGift): void {
    this.save(SettingKey.TIME_LIMIT_GIFT_RED_TIME, JSON.stringify(gift));
  }

  setQuestionnaireShow(shown: number): void {
    this.save(SettingKey.QUESTIONNAIRE_SHOW, `${shown}`);
  }

  setClothingDecomposeReds(times: object): void {
    this.save(SettingKey.CLOTHING_DECOMPOSE_REDS, JSON.stringify(times));
  }

  setWishAdBtnTime(time: number): void {
    this.save(SettingKey.WISH_AD_BTN_TIME, `${time}`);
  }

  setTowerFastChallenge(switches: object): void {
    this.save(SettingKey.TOWER_FAST_CHALLENGE, JSON.stringify(switches));
  }

  setFeedbackShow(shown: number): void {
    this.save(SettingKey.FEEDBACK_SHOW, `${shown}`);
  }

  setMatchTrialTime(time: number): void {
    this.save(SettingKey.MATCH_TRIAL_TIME, `${time}`);
  }

  setGuildChatNotice(on: boolean): void {
    this.save(SettingKey.IS_OPEN_GUILD_CHAT_NOTICE, on ? '1' : '0');
  }

  private save(key: SettingKey, value: string): void {
    this.setSetting(key, value);
    this.setSetting(SettingKey.IS_TIPS, '0', false);
    App.getCtrl('SettingCtrl').CSetting();
  }

  /** Gives the entry's old value. */
  private saveEntry(key: SettingKey, entry: number, value: number): number | undefined {
    const entries = this.record<Record<number, number>>(key) ?? {};
    const before = entries[entry];
    this.save(key, JSON.stringify({ ...entries, [entry]: value }));
    return before;
  }

  private record<T extends object>(key: SettingKey): T | null {
    try {
      const value: unknown = JSON.parse(this.getSetting(key));
      return value && typeof value === 'object' ? (value as T) : null;
    } catch {
      return null;
    }
  }

  private find(key: string): Setting | undefined {
    return this.settings.find(setting => setting.key === key);
  }
}
