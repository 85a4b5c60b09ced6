import { ProtoMap } from '#proto/ProtoMap';
import type { Situations } from '../Evening.ts';

export default {
  CustomerView: {
    // Else what a guest has left is shown first.
    '': ({ player }) => {
      const list = player.state('guestItem');
      for (const item of list) item.isNew = false;
      player.push(ProtoMap.guestItemList, { list });
    },
  },
} satisfies Situations;
