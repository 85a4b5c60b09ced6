import { SystemInfo } from '#config/SystemInfo';
import { GET } from '#content/ids/ways';
import type { CUpdate } from '#proto/gen/airship';
import { ProtoMap } from '#proto/ProtoMap';
import { tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { isClean } from '../words.ts';

declare module '../feature.ts' {
  interface PlayerState {
    airship: AirshipState;
  }
}

interface AirshipState extends CUpdate {
  airshipSkinList: number[];
  bannerSkinList: number[];
}

/** The city needs the server for nothing but its airship, and for the light, which the client keeps by itself. */
built.add(SystemInfo.DAY_OR_NIGHT);

/** Longer words don't fit on a banner. */
const MOST = 12;

export default feature({
  name: 'airship',
  create: start => ({
    airshipSkinId: 1,
    bannerSkinId: 1,
    bannerContent: '春日时装周',
    airshipSkinList: start === 'new' ? [1] : [1, 2],
    bannerSkinList: start === 'new' ? [1] : [1, 3],
  }),

  enter(player) {
    player.push(ProtoMap.airshipInfo, player.state('airship'));
  },

  requests: [
    on(ProtoMap.airshipUpdate, (player, { airshipSkinId, bannerSkinId, bannerContent }) => {
      const state = player.state('airship');
      const isOwn = state.airshipSkinList.includes(airshipSkinId) && state.bannerSkinList.includes(bannerSkinId);
      if (!isOwn) return tell(player, '尚未拥有该外观');
      if (!bannerContent || bannerContent.length > MOST || !isClean(bannerContent))
        return tell(player, '横幅内容不可用');
      Object.assign(state, { airshipSkinId, bannerSkinId, bannerContent });
      player.push(ProtoMap.airshipInfo, state);
    }),
  ],
});

/**
 * A page of the calendar is full: it brings the next ship or banner that she hasn't got. She isn't told of it, since no
 * window shows them yet.
 */
export function giveLook(player: Player): void {
  const state = player.state('airship');
  const [look] = [
    ...Object.values(table('AirshipSkinConf')).map(row => ({ ...row, owned: state.airshipSkinList })),
    ...Object.values(table('BannerSkinConf')).map(row => ({ ...row, owned: state.bannerSkinList })),
  ]
    .filter(({ gainWayId, owned, skinId }) => gainWayId === GET.signIn && !owned.includes(skinId))
    .sort((a, b) => a.skinId - b.skinId);
  if (!look) return;
  look.owned.push(look.skinId);
  player.push(ProtoMap.airshipInfo, state);
}
