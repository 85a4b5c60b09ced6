import { App } from '#core/App';
import type { Scenes } from '#look';
import { TaskPanel } from './TaskPanel.ts';

/** No window leads to it. */
export default {
  TaskPanel() {
    const panel = Object.assign(new TaskPanel(), { width: 720, height: 1280 });
    App.getModel('MemoryModel').onRecollectionInfo({ picId: 2, picList: [1, 2, 3] });
    panel.open();
    return panel;
  },
} satisfies Scenes;
