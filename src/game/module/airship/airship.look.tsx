import { App } from '#core/App';
import { Ev } from '#engine';
import type { Scenes } from '#look';
import { AirshipView } from './AirshipView.ts';

/** Nothing in the game opens it yet. */
export default {
  AirshipView() {
    const view = new AirshipView(App.LayerManager.UI_SYSTEM);
    view.once(Ev.CREATED, () => view.open());
    return view;
  },
} satisfies Scenes;
