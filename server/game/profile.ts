import { eItemType } from '#config/itemTypes';
import { SystemInfo } from '#config/SystemInfo';
import type { HeadFrame } from '#proto/gen/actor';
import { ProtoMap } from '#proto/ProtoMap';
import { keepers, pay, tell } from '../belongings.ts';
import { feature, on } from '../feature.ts';
import { guildOf } from '../guilds/guilds.ts';
import { inOneLine } from '../lines.ts';
import { nameError, plainName } from '../names.ts';
import type { Player } from '../Player.ts';
import type { PlayerFile } from '../Store.ts';
import { built } from '../systems.ts';
import { table } from '../tables.ts';
import { DAY, seconds } from '../time.ts';
import { headJobSign } from '../web/tokens.ts';
import { copies } from './closet.ts';

declare module '../feature.ts' {
  interface PlayerState {
    profile: ProfileState;
  }
}

export interface ProfileState {
  /** The head frames that she owns; those with an end are lent. */
  frames: HeadFrame[];
  /** What she wears on the picture that she has had made; without one she looks like everybody. */
  headClothes?: number[];
}

const SIGN_LENGTH = 30;
/** Everybody has it. */
const FIRST_FRAME = 1;
const REFUSALS: Record<number, string> = {
  [-6]: '这个名字已经有人用了',
  [-12]: '名字里有不能使用的字符',
  [-16]: '名字太短了',
  [-17]: '名字太长了',
};

built.add(SystemInfo.FEEDBACK);

/** How the player appears to others: name, signature, head and frame. */
export default feature({
  name: 'profile',
  create(start) {
    const lent = (headFrame: number, days: number) => ({ headFrame, endTime: seconds() + days * DAY });
    const kept = (headFrame: number) => ({ headFrame, endTime: 0 });
    return { frames: start === 'new' ? [kept(1)] : [...[1, 2, 3, 4].map(kept), lent(7, 12)] };
  },

  enter: tellFrames,

  age({ frames }, seconds) {
    for (const frame of frames) if (frame.endTime) frame.endTime -= seconds;
  },

  requests: [
    on(ProtoMap.actorRename, (player, request) => {
      const name = plainName(request.name);
      const refusal = REFUSALS[nameError(name, player.game.store)];
      if (refusal) return tell(player, refusal);
      const { renameItemId: id } = table('ActorCommConf');
      if (!pay(player, { type: eItemType.ITEM, id, count: 1 })) return tell(player, '改名卡不足');
      player.file.name = name;
      tellWho(player);
    }),
    on(ProtoMap.actorUpdateSign, (player, request) => {
      const sign = inOneLine(request.sign);
      if (!sign || sign.length > SIGN_LENGTH) return;
      player.state('role').sign = sign;
      tellWho(player);
    }),
    on(ProtoMap.actorUpdateHead, player => {
      player.state('role').head++;
      tellWho(player);
    }),
    on(ProtoMap.actorUpdateHeadFrame, (player, { headFrame }) => {
      const frame = player.state('profile').frames.find(owned => owned.headFrame === headFrame);
      if (!frame || (frame.endTime && frame.endTime <= seconds())) return tell(player, '头像框已过期');
      player.state('role').headFrame = headFrame;
      tellWho(player);
    }),
    /** In clothes of her own. What everybody has, like plain hair, is numbered below 0. */
    on(ProtoMap.actorHeadImgSign, (player, { clothesIds }) => {
      const isOwn = clothesIds.every(id => id < 0 || copies(player, id));
      if (isOwn) player.state('profile').headClothes = [...clothesIds];
      return { sign: isOwn ? headJobSign(player.actorId, clothesIds, player.game.store.secret) : '' };
    }),
    on(ProtoMap.actorActorInfo, (player, { actorId }) => {
      const other = player.game.store.byId(actorId);
      return other ? { ...cardOf(other), guildName: guildOf(player.game, actorId)?.name ?? '' } : {};
    }),
  ],
});

keepers.set(eItemType.HEAD_FRAME, {
  count: (player, id) => Number(player.state('profile').frames.some(({ headFrame }) => headFrame === id)),
  /** What is lent to her for longer goes on from the end that it had. */
  change(player, id) {
    const row = table('HeadFrameConf')[id];
    if (!row || keepsFrame(player, id)) return;
    const { endTime = 0 } = player.state('profile').frames.find(({ headFrame }) => headFrame === id) ?? {};
    lendFrame(player, id, row.time && Math.max(seconds(), endTime) + row.time);
  },
});

/** It is hers for good. */
export const keepsFrame = (player: Player, id: number): boolean =>
  player.state('profile').frames.some(({ headFrame, endTime }) => headFrame === id && !endTime);

/** Until a moment; 0 is for good. */
export function lendFrame(player: Player, id: number, endTime: number): void {
  const others = player.state('profile').frames.filter(({ headFrame }) => headFrame !== id);
  player.state('profile').frames = [...others, { headFrame: id, endTime }];
  tellFrames(player);
}

/** Who wears it has her first one again. */
export function takeFrame(player: Player, id: number): void {
  const { frames } = player.state('profile');
  player.state('profile').frames = frames.filter(({ headFrame }) => headFrame !== id);
  tellFrames(player);
  if (player.state('role').headFrame !== id) return;
  player.state('role').headFrame = FIRST_FRAME;
  tellWho(player);
}

/** Tells the player what others see of her. */
export function tellWho(player: Player): void {
  const { head, sign, headFrame } = player.state('role');
  player.push(ProtoMap.actorUpdateActor, { name: player.file.name, head, sign, headFrame });
}

function tellFrames(player: Player): void {
  player.push(ProtoMap.actorHeadFrameList, { list: player.state('profile').frames });
}

function cardOf({ actorId, name, state }: PlayerFile) {
  const { head, sign, headFrame } = state.role!;
  const { pieces, plans, worn } = state.closet!;
  const clotheIds = plans.find(plan => plan.id === worn)?.clotheIds ?? [];
  return { actorId, name, head, sign, headFrame: `${headFrame}`, collectionCount: pieces.length, clotheIds };
}
