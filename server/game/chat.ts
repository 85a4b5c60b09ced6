import { ProtoMap } from '#proto/ProtoMap';
import { feature, on } from '../feature.ts';
import type { Player } from '../Player.ts';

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
export const commands = new Map<string, (player: Player, words: readonly string[]) => void>();

export default feature({
  name: 'chat',
  create: () => null,
  requests: [
    on(ProtoMap.chatChat, (player, { channel, msg }) => {
      const [name, ...words] = msg.split(' ');
      if (channel === COMMANDS && name!.startsWith('@')) commands.get(name!.slice(1))?.(player, words);
    }),
  ],
});
