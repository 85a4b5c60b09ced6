import type { DisplayObject, Group } from '#engine';
import { tell } from '#engine/assets/files';
import { App } from '../App.ts';
import { BaseUxView } from './BaseUxView.ts';
import { isUpperCoverView } from './viewEntry.ts';

/** Hides what lies beneath the uppermost window that covers the screen, and shows everything else. */
export function updateCover(layers: readonly Group[], isOpen: (key: string) => boolean): void {
  let covered = false;
  for (const layer of layers) {
    layer.visible = !covered;
    if (covered) continue;
    for (const view of [...layer.children].reverse()) {
      if (!view.stage) continue;
      view.visible = !covered;
      if (covers(view, isOpen)) covered = true;
    }
  }
  showMain(!covered);
}

/** A covering window that hides beneath another one covers nothing: what it had hidden stands behind that one again. */
export function uncover(layers: readonly Group[], isOpen: (key: string) => boolean): void {
  for (const layer of layers) {
    layer.visible = true;
    if (layer.children.some(view => view.visible && covers(view, isOpen))) return;
  }
  if (!App.LayerManager.UI_MAIN.visible) showMain(true);
}

function covers(view: DisplayObject, isOpen: (key: string) => boolean): boolean {
  return view instanceof BaseUxView && isUpperCoverView(view.viewKey) && isOpen(view.viewKey);
}

function showMain(visible: boolean): void {
  const { GAME_SCENE, UI_MAIN } = App.LayerManager;
  UI_MAIN.visible = GAME_SCENE.visible = visible;
  for (const view of GAME_SCENE.children) if (view instanceof BaseUxView) tell(() => view.setVisible(visible));
}
