/** What the player's settings are stored under. Values are texts; switches are "1" or "0". */
export enum SettingKey {
  MUSIC = 'music',
  SOUND_EFFECT = 'sound_effect',
  MESSAGE = 'message',
  /** Skeletal animations play. */
  DRAGON_PLAY = 'dragon_play',
  /** Pixels left free at the top and at the bottom, "0,0". */
  AUTOFIT_SCREEN = 'autoFit_screen',
  OPENED_RECOMMEND = 'opened_recommend',
  OPEN_RECOMMEND = 'open_recommend',
  /** The last save came from the settings window: its end is told. */
  IS_TIPS = 'is_tips',
  IS_OPEN_GUILD_CHAT_NOTICE = 'guildChatNotice',
  /** "-1" until the player has chosen. */
  ARENA_FAST_CHALLENGE = 'arena_fast_challenge',
  PLOT_CHAPTER = 'plot_chapter',
  PLOT_NEXT_ANIM = 'plot_next_anim',
  MATCH_TRIAL_FAST_CHALLENGE = 'match_trial_fast_challenge',
  SHOP_CLOTHES_SELECTED_INDEX = 'shop_clothes_selected_index',
  WISH_BG_ICON_TAB_INDEX = 'wish_bg_icon_tab_index',
  QUESTIONNAIRE_SHOW = 'questionnaire_show',
  TIME_LIMIT_GIFT_RED_TIME = 'time_limit_gift_red_time',
  CLOTHING_DECOMPOSE_REDS = 'clothing_decompose_reds',
  WISH_AD_BTN_TIME = 'wish_ad_btn_time',
  TOWER_FAST_CHALLENGE = 'tower_fast_challenge',
  FEEDBACK_SHOW = 'feedback_show',
  MATCH_TRIAL_TIME = 'match_trial_time',
}
