import { TARGET } from '#content/ids/targets';
import { ProtoMap } from '#proto/ProtoMap';
import { did } from '../deeds.ts';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';
import { adverts } from './comm.ts';

declare module '../feature.ts' {
  interface PlayerState {
    chat: null;
  }
}

/** The channel on which nobody talks. */
const COMMANDS = 0;

/**
 * What testers can have done by a line on the command channel: "@closet add 20014" runs the command "closet" with the
 * words that follow it. Features add theirs.
 */
export const commands = new Map<string, (player: Player, words: readonly string[]) => void>([
  ['newday', player => player.game.skipDay(player)],
]);

export default feature({
  name: 'chat',
  create: () => null,
  requests: [
    on(ProtoMap.chatChat, (player, { channel, msg }) => {
      if (watched(player, msg) || channel !== COMMANDS || !player.game.isTester(player.file.account)) return;
      const [name, ...words] = msg.split(' ');
      if (name!.startsWith('@')) commands.get(name!.slice(1))?.(player, words);
    }),
  ],
});

/** "@ad 16 81234 12" is no command: the player has watched an advert of kind 16, at that moment, for 12. */
function watched(player: Player, msg: string): boolean {
  const [, kind, params] = /@ad (\d+) \d+ ?(.*)/.exec(msg) ?? [];
  if (!kind) return false;
  if (adverts.get(Number(kind))?.(player, params ? params.split(' ') : [])) did(player, TARGET.watchAdverts);
  return true;
}
