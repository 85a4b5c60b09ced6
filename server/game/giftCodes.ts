import type { Award } from '#config/rows/award';
import { clothes, diamonds } from '#content/awards';
import { feature } from '../feature.ts';
import type { Player } from '../Player.ts';
import { sendMail } from './mail.ts';

declare module '../feature.ts' {
  interface PlayerState {
    /** The codes that the player has used. */
    giftCodes: string[];
  }
}

/** The demo world's codes and what they bring, by mail. */
export const GIFTS: Readonly<Record<string, readonly Award[]>> = {
  SPRING: [diamonds(60), clothes(20022)],
};

export default feature({ name: 'giftCodes', create: () => [] });

/** Gives the present of a code, once, and what is in the way otherwise. */
export function useGiftCode(player: Player | undefined, text: string): string | null {
  const code = text.trim().toUpperCase();
  if (!Object.hasOwn(GIFTS, code)) return '兑换码不存在';
  if (!player) return '请先进入游戏';
  const used = player.state('giftCodes');
  if (used.includes(code)) return '兑换码已使用';
  used.push(code);
  sendMail(player, {
    title: '兑换码礼物',
    text: '暗号对上了。\n礼物归你，暗号归我。\n——小城邮局',
    gifts: GIFTS[code]!,
  });
  player.game.store.save(player.file);
  return null;
}
