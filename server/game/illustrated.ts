import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award } from '../belongings.ts';
import { feature, on, type Start } from '../feature.ts';
import { grow, type Level } from '../levels.ts';
import { raises } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { isSuitComplete } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    handbook: HandbookState;
  }
}

export interface HandbookState {
  /** The suits for which she has had the reward, and those that she has collected by quality and by attribute. */
  awarded: number[];
  byQuality: number[];
  byAttribute: number[];
  /** By quality, 3 to 5, and by attribute, 1 to 3. */
  qualities: Record<number, Level>;
  attributes: Record<number, Level>;
}

/** The client shows an open box for this value. */
const TAKEN = 2;
const BY_QUALITY = 1;
/** A suit brings so much a star. */
const EXP = 10;

/** After some weeks: the suits that are collected, and those whose reward has not been taken, or can't be yet. */
const COLLECTED = [10009, 10010, 10018, 10020];
const UNREWARDED = [
  ...[10012, 10013, 10014, 10015, 10016, 10017, 10022, 10023, 10024, 10025, 10027, 10028, 10029, 10054],
];

built.add(SystemInfo.TUJIAN_SUIT).add(SystemInfo.TUJIAN_LEVEL);

/** The handbook of suits: complete ones bring a reward, and raise what clothes of their kind are worth. */
export default feature({
  name: 'handbook',
  order: 60,
  create: firstPages,

  enter(player) {
    const { awarded, byQuality, byAttribute, qualities, attributes } = player.state('handbook');
    const known = new Set([...awarded, ...byQuality, ...byAttribute]);
    player.push(ProtoMap.closetIllustrationInfo, { suitList: [...known].map(id => recordOf(player, id)) });
    // Also those that have not begun: without a first level the client opens no notice for the second.
    player.push(ProtoMap.closetIllustrationLevelInfo, {
      qualityList: Object.entries(qualities).map(([quality, level]) => ({ quality: Number(quality), ...level })),
      attrList: Object.entries(attributes).map(([attrType, level]) => ({ attrType: Number(attrType), ...level })),
    });
  },

  requests: [
    on(ProtoMap.closetIllustrationAward, (player, { suitId }) => {
      const { awarded } = player.state('handbook');
      const suit = table('SuitConf')[suitId];
      if (!suit) return undefined;
      if (isSuitComplete(player, suitId) && !awarded.includes(suitId)) {
        awarded.push(suitId);
        award(player, suit.awards);
      }
      return { suit: recordOf(player, suitId) };
    }),

    on(ProtoMap.closetIllustrationCollect, (player, { suitId, type }) => {
      const suit = table('SuitConf')[suitId];
      const { byQuality, byAttribute, qualities, attributes } = player.state('handbook');
      const [collected, levels, key, rows] =
        type === BY_QUALITY
          ? [byQuality, qualities, suit?.quality ?? 0, table('QualityIllustrationConf')]
          : [byAttribute, attributes, suit?.mainAttr ?? 0, table('AttrIllustrationConf')];
      const level = levels[key];
      if (!suit || !level || collected.includes(suitId) || !isSuitComplete(player, suitId)) return;
      collected.push(suitId);
      grow(level, EXP * suit.quality, rows[key]!);
      player.push(ProtoMap.closetIllustrationInfo, { suitList: [recordOf(player, suitId)] });
      player.push(ProtoMap.closetIllustrationLevelInfo, {
        qualityList: type === BY_QUALITY ? [{ quality: key, ...level }] : [],
        attrList: type === BY_QUALITY ? [] : [{ attrType: key, ...level }],
      });
    }),
  ],
});

raises.push((player, { quality, mainAttr }, theme) => {
  const { qualities, attributes } = player.state('handbook');
  const ofQuality = table('QualityIllustrationConf')[quality]?.[qualities[quality]?.level ?? 0]?.buff ?? 0;
  const ofTheme = table('AttrIllustrationConf')[theme]?.[attributes[theme]?.level ?? 0]?.buff ?? 0;
  return ofQuality + (theme === mainAttr ? ofTheme : 0);
});

function recordOf(player: Player, id: number) {
  const { awarded, byQuality, byAttribute } = player.state('handbook');
  return {
    id,
    isAwarded: awarded.includes(id) ? TAKEN : 0,
    qualityCollected: Number(byQuality.includes(id)),
    attrCollected: Number(byAttribute.includes(id)),
  };
}

function firstPages(start: Start): HandbookState {
  const levels = (keys: number[]) => Object.fromEntries(keys.map(key => [key, { level: 0, exp: 0 }]));
  const state = { awarded: [], byQuality: [], byAttribute: [], qualities: levels([3, 4, 5]), attributes: levels([1, 2, 3]) }; // biome-ignore format: a record
  if (start === 'new') return state;
  for (const id of COLLECTED) {
    const { quality, mainAttr } = table('SuitConf')[id]!;
    grow(state.qualities[quality]!, EXP * quality, table('QualityIllustrationConf')[quality]!);
    grow(state.attributes[mainAttr]!, EXP * quality, table('AttrIllustrationConf')[mainAttr]!);
  }
  const awarded = Object.keys(table('SuitConf'))
    .map(Number)
    .filter(id => !UNREWARDED.includes(id));
  return { ...state, awarded, byQuality: [...COLLECTED], byAttribute: [...COLLECTED] };
}
