import type { Groups } from '../types.ts';

/** What the start of the client loads, step by step. */
export default {
  /** The loading screen itself. */
  res_ux_loading: ['kit_json'],
  /** The core, before the login screen. */
  res_game_core: ['global_json', 'config_cfg', 'i18n_cn_json', 'filterword_txt', 'found_name_json', 'commom_json'],
  /** The main scene. */
  res_ux_BaseView: ['mainUI_json'],
} satisfies Groups;
