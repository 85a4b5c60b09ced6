import type { Groups } from '../types.ts';

/** The login screen, with the heroine and what moves behind her. */
const login = [
  'login_json',
  ...['scene', 'model'].flatMap(name => [`${name}_ske_json`, `${name}_tex_json`, `${name}_tex_png`]),
];

const archives = (...names: (string | number)[]) => names.map(name => `${name}_bin`);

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
    'kit_json',
    // It turns where something is late, and can't be late itself.
    'com_load_reel_png',
    ...login,
  ],
  res_ui_login: login,
  /** The main scene, and what every heroine is made of. */
  res_def: ['kit_json', 'kit_rest_json', 'commom_json', ...archives('body', 10000, 40000, 50000, 80000)],
  res_ux_BaseView: ['mainUI_json'],
  /** The story of a new player, and what she wears first. */
  res_new_role: ['dialogue_json', ...archives(10052, 40052, 50052, 70052)],
} satisfies Groups;
