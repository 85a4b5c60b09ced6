import type { Groups } from '../types.ts';

/** The login screen, with the heroine and what moves behind her. */
const login = [
  'login_json',
  ...['scene', 'model'].flatMap(name => [`${name}_ske_json`, `${name}_tex_json`, `${name}_tex_png`]),
];

/** What the start of the client loads, step by step. */
export default {
  /** The loading screen itself. */
  res_ux_loading: ['loading_json', 'login_bg_jpg', 'logo_png'],
  /** The core, before the login screen. */
  res_game_core: [
    'global_json',
    'config_cfg',
    'i18n_cn_json',
    'filterword_txt',
    'found_name_json',
    'commom_json',
    'kit_json',
    ...login,
  ],
  res_ui_login: login,
  /** The main scene. */
  res_def: ['kit_json', 'commom_json'],
  res_ux_BaseView: ['mainUI_json'],
  /** The story of a new player. */
  res_new_role: ['street_jpg'],
} satisfies Groups;
