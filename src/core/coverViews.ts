import type { Group } from '#engine';
import { tell } from '#engine/assets/files';
import { App } from './App.ts';
import { BaseUxView } from './BaseUxView.ts';
import { isUpperCoverView } from './viewEntry.ts';

/** Hides what lies beneath the uppermost window that covers the screen, and shows everything else. */
export function updateCover(layers: readonly Group[], isOpen: (key: string) => boolean): void {
  const { GAME_SCENE, UI_MAIN } = App.LayerManager;
  let covered = false;
  for (const layer of layers) {
    layer.visible = !covered;
    if (covered) continue;
    for (const view of [...layer.children].reverse()) {
      if (!view.stage) continue;
      view.visible = !covered;
      if (view instanceof BaseUxView && isUpperCoverView(view.viewKey) && isOpen(view.viewKey)) covered = true;
    }
  }
  UI_MAIN.visible = GAME_SCENE.visible = !covered;
  for (const view of GAME_SCENE.children) if (view instanceof BaseUxView) tell(() => view.setVisible(!covered));
}
