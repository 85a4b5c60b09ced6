import { App } from '#core/App';
import { ProtoMap } from '#proto/ProtoMap';
import { commands } from '#server/commands';
import { seconds } from '#server/time';
import type { Situations } from '../Evening.ts';
import { having } from '../having.ts';

const REGULAR = 1;

export default {
  CustomerChatView: {
    'it is her turn': ({ player }) => {
      commands.get('guest')!(player, []);
      return [App.getModel('CustomerModel').getTopicData(3), true];
    },
    'the guest is writing': having(
      player => {
        const { messageList } = player.state('customer').topics.find(({ id }) => id === REGULAR)!;
        messageList.at(-1)!.time = seconds() + 600;
      },
      () => [App.getModel('CustomerModel').getTopicData(REGULAR), true],
    ),
  },
  CustomerView: {
    // Else what a guest has left is shown first.
    '': ({ player }) => {
      const list = player.state('guestItem');
      for (const item of list) item.isNew = false;
      player.push(ProtoMap.guestItemList, { list });
    },
  },
} satisfies Situations;
