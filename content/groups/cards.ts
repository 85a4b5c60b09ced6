import type { Groups } from '../types.ts';

const skeleton = (name: string) => ['ske_json', 'tex_json', 'tex_png'].map(file => `${name}_${file}`);

export default {
  /** A card turns over as soon as the player says so. */
  res_ux_NewGuardHeartActivationTipsView: [
    'xzsh_bj_png',
    ...['levelup_card', 'jihuo_1', 'jihuo_2', 'jihuo_3', 'jihuo_4'].flatMap(skeleton),
  ],
} satisfies Groups;
