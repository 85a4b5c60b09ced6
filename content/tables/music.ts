import type { Tables } from '../types.ts';

/** Kind 1: music, 2: effects; then the ids that the client asks for. */
export default {
  MusicConf: {
    1: {
      1: { resName: 'bg_main_mp3' },
      2: { resName: 'bg_wish_mp3' },
      3: { resName: 'bg_gift_mp3' },
      4: { resName: 'bg_story_mp3' },
      5: { resName: 'bg_battle_mp3' },
      13: { resName: 'bg_bond_mp3' },
    },
    2: {
      6: { resName: 'click_ty_mp3' },
      7: { resName: 'open_ty_mp3' },
      8: { resName: 'close_ty_mp3' },
      10: { resName: 'get_award_mp3' },
    },
  },
} satisfies Tables;
