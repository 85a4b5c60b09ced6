import { eItemType } from '#config/itemTypes';
import type { Setting } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers } from '../belongings.ts';
import { commands } from '../commands.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { openSystems } from '../systems.ts';
import { table } from '../tables.ts';
import { dayOf, seconds, startOf } from '../time.ts';
import { tellWho } from './profile.ts';

declare module '../feature.ts' {
  interface PlayerState {
    role: RoleState;
  }
}

export interface RoleState {
  /** How many head pictures she has had made; before the first she has everybody's. */
  head: number;
  headFrame: number;
  sign: string;
  diamond: number;
  redDiamond: number;
  starCoin: number;
  goldCoin: number;
  /** Earned an hour. */
  starCoinSpeed: number;
  goldCoinSpeed: number;
  charm: number;
  grace: number;
  lively: number;
  settings: Setting[];
  /** The client's own flags, as it sent them. */
  clientData: string;
}

/** She has had every guide. */
const KNOWS_HER_WAY = JSON.stringify(
  Object.fromEntries(Object.keys(table('NewGuideConf')).map(id => [`${id}_didImportantStep`, 1])),
);

/** The calendar counts from the morning of her own first day. */
const firstMorning = (player: Player) => startOf(dayOf(player.file.createdAt));
const FIRST_MORNING = 999;

/** What the player has and wants: attributes, settings, the client's flags. The client waits for these first. */
export default feature({
  name: 'role',
  order: -10,
  create: start => ({
    head: 0,
    headFrame: start === 'new' ? 1 : 2,
    sign: start === 'new' ? '' : '今天也要穿得开心',
    diamond: start === 'new' ? 100 : 2480,
    redDiamond: start === 'new' ? 0 : 60,
    starCoin: start === 'new' ? 500 : 12_640,
    goldCoin: start === 'new' ? 2_000 : 1_286_000,
    starCoinSpeed: start === 'new' ? 60 : 280,
    goldCoinSpeed: start === 'new' ? 3_600 : 86_400,
    charm: 0,
    grace: 0,
    lively: 0,
    // Nobody is sent to the feedback form before she has seen the town.
    settings: [{ key: 'feedback_show', value: '1' }],
    clientData: start === 'new' ? '' : KNOWS_HER_WAY,
  }),

  enter(player) {
    const role = player.state('role');
    player.push(ProtoMap.actorServerTime, { serverTime: seconds() });
    player.push(ProtoMap.commSClientData, { data: role.clientData });
    player.push(ProtoMap.actorSSettings, { settings: role.settings });
    const [low, high] = openSystems(player);
    player.push(ProtoMap.actorInit, {
      propSet: [role.diamond, role.starCoin, role.charm, role.grace, role.lively, low, high, role.redDiamond],
      propSetDouble: [role.starCoinSpeed, role.goldCoin, role.goldCoinSpeed],
      openServerTime: firstMorning(player),
    });
    tellWho(player);
  },

  /** A skipped day moves it. */
  newDay(player) {
    player.push(ProtoMap.actorUpdateProp, { values: [{ type: FIRST_MORNING, value: firstMorning(player) }] });
  },

  requests: [
    on(ProtoMap.commCClientData, (player, { data }) => {
      player.state('role').clientData = data;
    }),
    on(ProtoMap.actorCSettings, (player, { settings }) => {
      player.state('role').settings = settings;
      player.push(ProtoMap.actorSSettings, { settings });
    }),
  ],
});

/** "@money 2 -300" takes 300 heart coins from her, or all that she has. */
commands.set('money', (player, [id, count]) => {
  const purse = keepers.get(eItemType.VIRTUAL_MONEY)!;
  const by = Math.max(-purse.count(player, Number(id)), Math.trunc(Number(count)));
  if (by) purse.change(player, Number(id), by, true);
});
