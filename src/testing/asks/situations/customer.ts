import { App } from '#core/App';
import { ProtoMap } from '#proto/ProtoMap';
import { commands } from '#server/commands';
import type { Situations } from '../Evening.ts';

export default {
  CustomerChatView: {
    'it is her turn': ({ player }) => {
      commands.get('guest')!(player, []);
      return [App.getModel('CustomerModel').getTopicData(3), true];
    },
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
