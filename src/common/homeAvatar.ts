import { App } from '#core/App';
import type { ClothesWallSceneView } from '#game/module/dressUp/ClothesWallSceneView';

/** The player's heroine at home needn't move behind a window that covers her. Over the city there is none. */
export function showHomeAvatar(visible: boolean): void {
  const her = App.ViewMgr.getView<ClothesWallSceneView>('ClothesWallSceneView')?.avatarDBEffect;
  if (her) her.visible = visible;
}
