import { type Group, stage } from '#engine';
import { App } from '../App.ts';
import { BaseSpriteLayer } from './BaseSpriteLayer.ts';

/** Puts layers on the screen when it is entered, and takes them off with all their windows when it is left. */
export class BaseScene {
  /** Those that the scene will take off again. */
  private layers: Group[] = [];

  onEnter(): void {}

  onExit(): void {
    App.ViewMgr.clear();
    this.removeAllLayer();
  }

  /** The layer comes on top of those before it. The worlds and the loading screen stay on the stage for the whole run. */
  addLayer(layer: Group): void {
    const { GAME_SCENE, UI_LOADING } = App.LayerManager;
    if (layer === GAME_SCENE) stage.addChildAt(layer, 1);
    else if (layer === UI_LOADING) stage.addChild(layer);
    else this.track(layer, parentOf(layer).children.length);
  }

  /** Only layers on the stage itself have a place of their own; others come on top. */
  addLayerAt(layer: Group, index: number): void {
    if (layer === App.LayerManager.GAME_SCENE) stage.addChild(layer);
    else this.track(layer, layer instanceof BaseSpriteLayer ? index : parentOf(layer).children.length);
  }

  removeLayer(layer: Group): void {
    if (layer.parent === parentOf(layer)) layer.removeFromParent();
    this.layers = this.layers.filter(l => l !== layer);
  }

  layerRemoveAllChild(layer: Group): void {
    layer.removeChildren();
  }

  removeAllLayer(): void {
    for (const layer of [...this.layers]) {
      this.layerRemoveAllChild(layer);
      this.removeLayer(layer);
    }
  }

  getLayers(): readonly Group[] {
    return this.layers;
  }

  private track(layer: Group, index: number): void {
    parentOf(layer).addChildAt(layer, index);
    if (!this.layers.includes(layer)) this.layers.push(layer);
  }
}

function parentOf(layer: Group): Group {
  return layer instanceof BaseSpriteLayer ? stage : App.StageUtils.getUIStage();
}
