/*
 * Hands out the rewards for the scores that shops reach, one stage for each request. The state
 * keeps a count of passed stages per shop, while the score is worked out from the shop in the
 * `business` state when she asks.
 */
import { SystemInfo } from '#config/SystemInfo';
import { scoreOf } from '#config/shops/shopFigures';
import type { Process } from '#proto/gen/business';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** How many stages of its score each shop has passed. */
    businessScore: Process[];
  }
}

/** Whoever has played for weeks has passed these, along the street. */
const PASSED = [3, 3, 1];

built.add(SystemInfo.BUSINESS_SCORE);

/** The public judges the shops. */
export default feature({
  name: 'businessScore',
  order: 1,
  // The place in the list gives the shop: 1 and 2 have passed three stages, 3 has passed one.
  create: start => (start === 'new' ? [] : PASSED.map((process, i) => ({ businessId: i + 1, process }))),

  enter(player) {
    player.push(ProtoMap.businessScoreInfo, { processes: player.state('businessScore') });
  },

  requests: [
    on(ProtoMap.businessScoreGetAward, (player, { businessId }) => {
      const processes = player.state('businessScore');
      // A shop without a record starts from 0, and the record joins the list only once a stage is
      // passed, so refusals leave no trace.
      const passed = processes.find(process => process.businessId === businessId) ?? { businessId, process: 0 };
      const shop = player.state('business').shops.find(one => one.businessId === businessId);
      // After the last stage there is no next row, and the request is refused.
      const stage = table('BusinessScoreConf')[businessId]?.[passed.process + 1];
      const isOpen = shop && shop.level >= table('BusinessConf')[businessId]!.scoreUnlockLevel;
      if (!isOpen || !stage || scoreOf(table, shop) < stage.score) return tell(player, '评分还没有达到目标');
      // Counted before the award, so asking again is measured against the following stage.
      passed.process++;
      if (!processes.includes(passed)) processes.push(passed);
      player.push(ProtoMap.businessScoreInfo, { processes: [passed] });
      award(player, stage.award);
    }),
  ],
});
