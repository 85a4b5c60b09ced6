import { AchieveEvents } from '#common/events/AchieveEvents';
import { BeginnerTaskEvents } from '#common/events/BeginnerTaskEvents';
import { FriendEvents } from '#common/events/FriendEvents';
import { MailEvents } from '#common/events/MailEvents';
import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { QuestEvents } from '#common/events/QuestEvents';
import { SettingEvents } from '#common/events/SettingEvents';
import { WeifareEvents } from '#common/events/WeifareEvents';
import { WeifareConfHelp } from '#config/helpers/WeifareConfHelp';
import { App } from '#core/App';
import { SettingKey } from '#core/SettingKey';
import type { RedRule } from '../redPoints.ts';
import { eFunIds } from './FunBtnConst.ts';

/** The player has not looked at it yet. */
const unseen = (key: SettingKey): RedRule => ({
  isRed: () => Number(App.getModel('SettingModel').getSetting(key)) === 0,
  after: { SettingModel: [SettingEvents.createEventName(key)] },
});

export const funBtnReds: Partial<Record<number, RedRule>> = {
  [eFunIds.SHOP]: {
    isRed: () => WeifareConfHelp.getShopAllRed(),
    after: { WeifareModel: [WeifareEvents.ACTOR_VIP_INFO_CHANGE, WeifareEvents.ACTOR_PRIVILEGE_CARD_CHANGE] },
  },
  [eFunIds.FU_LI]: {
    isRed: () => WeifareConfHelp.getAllRed(),
    after: {
      AchieveModel: [AchieveEvents.NEW_DAY],
      BeginnerTaskModel: [BeginnerTaskEvents.BEGINNER_QUEST_INFO_CHANGE],
      QuestModel: [QuestEvents.ON_MAIN_QUEST_DATA_CHANGED],
      PassCheckModel: [PassCheckEvents.PASS_INFO_CHANGE, PassCheckEvents.PASS_UPDATA_QUEST_CHANGE],
      WeifareModel: [WeifareEvents.WELFARE_DAILYAWARD_INFO_CHANGE, WeifareEvents.WELFARE_SIGNIN_INFO_CHANGE],
    },
    patience: 1,
    every: 1000,
  },
  [eFunIds.MAIL]: {
    isRed: () => App.getModel('MailModel').getRedPoint() > 0,
    after: { MailModel: [MailEvents.DEL_MAIL, MailEvents.UPDATE_MAIL_LIST] },
  },
  [eFunIds.FRIENDS]: {
    isRed: () => App.getModel('FriendModel').getFriendQueryList().length > 0,
    after: { FriendModel: [FriendEvents.FRIEND_QUERY_LIST, FriendEvents.FRIEND_INFO_CHANGE] },
  },
  [eFunIds.QUESTIONNAIRE]: unseen(SettingKey.QUESTIONNAIRE_SHOW),
  [eFunIds.FEEDBACK]: unseen(SettingKey.FEEDBACK_SHOW),
};
