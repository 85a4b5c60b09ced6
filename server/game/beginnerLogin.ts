import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    beginnerLogin: BeginnerLoginState;
  }
}

export interface BeginnerLoginState {
  /** On how many days she has come, and how many of them have been rewarded. */
  loginDays: number;
  awardDays: number;
}

const SET = 1;
const days = () => table('BeginnerLoginConf')[SET]!;

built.add(SystemInfo.BEGINNER_LOGIN);

/** Who is new finds a gift on each of the first seven mornings. */
export default feature({
  name: 'beginnerLogin',
  create: start => (start === 'new' ? { loginDays: 1, awardDays: 0 } : { loginDays: 7, awardDays: 7 }),

  enter: tell,

  newDay(player) {
    const state = player.state('beginnerLogin');
    state.loginDays = Math.min(state.loginDays + 1, Object.keys(days()).length);
    tell(player);
  },

  requests: [
    on(ProtoMap.beginnerGetLoginAward, player => {
      const state = player.state('beginnerLogin');
      const row = days()[state.awardDays + 1];
      if (!row || state.awardDays >= state.loginDays) return;
      state.awardDays++;
      tell(player);
      award(player, row.awards);
    }),
  ],
});

function tell(player: Player): void {
  const { loginDays: loginDayCnt, awardDays: awardDayCnt } = player.state('beginnerLogin');
  player.push(ProtoMap.beginnerLoginInfo, { loginDayCnt, awardDayCnt, awardSetId: SET });
}
