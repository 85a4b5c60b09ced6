import { Group } from '#engine';
import type { Scenes } from '#look';
import { DragonFileLoadingCom } from './DragonFileLoadingCom.ts';
import { TurnAreaLoadingCom } from './TurnAreaLoadingCom.ts';

export default {
  /** The spinner of a lost connection, and the progress of clothes above it. */
  busy: () => {
    const group = Object.assign(new Group(), { width: 720, height: 640 });
    for (const sign of [new TurnAreaLoadingCom(), new DragonFileLoadingCom()]) group.addChild(sign).show();
    return group;
  },
} satisfies Scenes;
